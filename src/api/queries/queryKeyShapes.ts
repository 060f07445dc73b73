/*
 * Fixes at compile time what each query key holds behind its constant; nothing of it exists at run
 * time. `queryKey.ts` looks up each name here among the constants and derives two types from its
 * tuple: the whole key of an entry, whose parts may still be undefined, and the filter, which may
 * stop after any part and give a record only partly. A constant can therefore be used through
 * these types only once it has an entry of the same name here, and the order of the parts decides
 * which groups of entries a filter can reach.
 */
import type { PaymentMethodTypes, TagTypes } from '@/api/enumerations/entities'
import type { AppointmentOverlapsRequest } from '@/api/records/appointmentBookings'
import type { EntityIdVariable } from '@/api/records/payments'
import type { ReviewSubject } from '@/api/records/reviews'

/**
 * Keys are compared by content: a new array with the same ids is the same entry, but the same ids
 * in another order are another one.
 */
type Ids = readonly number[]

/** What is being bought, and what its price depends on. */
type Purchase = EntityIdVariable & {
  /**
   * A field that is undefined counts as left out when the key is hashed, and the order of fields
   * doesn't matter, so `{ tuitionId: undefined }` and `{}` lead to the same entry.
   */
  buyForMemberId?: number
  homeLocationId?: number
  tuitionId?: number
  isGiftCard?: boolean
}

/** A time, or a part of one, at an appointment board. */
type BoardChoice = {
  /**
   * The only part that is required; a key that can do without a board wraps the type in `Partial`.
   */
  boardId: number
  hostId?: number
  serviceId?: number
  selectedDate?: string
  startsAt?: string
  from?: string
  to?: string
  venueId?: number
  staffId?: number
  additionalStaffId?: number
  durationInMinutes?: number
  appointmentAddonIds?: Ids
  attendeeCount?: number
  includeUnavailable?: boolean
  allowJoinWithMultiTicket?: boolean
}

type MembershipFilter = {
  types?: readonly string[]
  /**
   * Not the same as the `pageSize` that some keys have as their last part: `[5, { pageSize: 10 }]`
   * and `[5, {}, 10]` are two entries.
   */
  pageSize?: number
  offersOnly?: boolean
  autoRenewOnly?: boolean
  childMemberIds?: Ids
}

type SessionsFilter = {
  workoutId?: number
  pageSize?: number
  /**
   * Anything passes the type check, but the value has to survive `JSON.stringify`, by which keys
   * are hashed.
   */
  timeframe?: unknown
  timezone?: string
  /**
   * Null is kept in the hash while undefined is dropped, so `type: null` and no `type` are
   * different entries.
   */
  type?: string | null
  sessionType?: string
  locationIds?: Ids
  teacherIds?: Ids
  tagIds?: Ids
  daysOfWeek?: Ids
  childMemberIds?: Ids
  isNotClosed?: boolean
  isNotCancelled?: boolean
}

type SessionForMember = {
  timezone?: string
  childMemberIds?: Ids
  tierId?: number
  buyForMemberId?: number
  attendance?: string
}

type ChildMembers = { childMemberIds?: Ids }

/**
 * What follows each constant of `queryKeys.ts` in the keys that screens read with: ids first, what varies between
 * variants of one list in a record at the end. A key with several shapes has a union.
 */
export interface QueryKeyShapes {
  // The app and the account.
  QUERY_USER: []
  /**
   * An empty tuple also lets the bare constant pass as the whole key; `toQueryKey` puts it into a
   * list.
   */
  QUERY_HEALTH_CHECK: []
  QUERY_FAQ: []
  QUERY_SIGN_UP_PASSWORD_STRENGTH_REQUIREMENTS: []
  /**
   * Both parts are in the key, so another code for the same email is read anew.
   */
  QUERY_RESET_PASSWORD_STRENGTH_REQUIREMENTS: [email: string, code: string]
  QUERY_MINIMAL_NATIVE_VERSION: []
  QUERY_UPDATE_TIMESTAMP: []
  QUERY_LATEST_STORE_VERSION: []
  QUERY_DEVICE_LOCATION: []
  QUERY_SETTINGS_PUSH_NOTIFICATIONS: []
  QUERY_PRIVACY_SETTINGS: []
  QUERY_NOTHING: []
  QUERY_FEED: [{ hostIds: Ids }]
  QUERY_FEED_POST: [postId: number]
  QUERY_POST_COMMENTS: [postId: number]
  QUERY_POST_COMMENT_REPLIES: [commentId: number]

  // One host, as the member sees it.
  QUERY_HOST: [hostId: number]
  QUERY_HOST_FEATURE_FLAGS: [hostId: number]
  QUERY_HOST_COUNTS: [hostId: number]
  /**
   * With the host in front, the filter `[QUERY_HOST_SESSIONS, 5]` reaches each variant of the list
   * at host 5, whatever its record holds.
   */
  QUERY_HOST_SESSIONS: [hostId: number, SessionsFilter]
  /**
   * Here the host is inside the record. A filter reaches its variants with `{ hostId: 5 }`,
   * because records are matched by the fields that the filter names.
   */
  QUERY_HOST_SESSIONS_COUNT: [
    {
      hostId: number
      hostSelectedLocations?: Ids
      isNotCancelled?: boolean
      isNotClosed?: boolean
    },
  ]
  QUERY_HOST_TEACHERS: [{ hostId: number; teacherIds?: Ids }]
  /**
   * The second part is either the filter or a session's id. Stopping after the host reaches both
   * shapes.
   */
  QUERY_HOST_MEMBERSHIPS:
    | [hostId: number, MembershipFilter, pageSize?: number]
    | [hostId: number, sessionId: number, MembershipFilter, pageSize?: number]
  QUERY_HOST_MEMBERSHIPS_APPOINTMENTS: [hostId: number, { serviceId?: number }, pageSize?: number]
  QUERY_HOST_LOCATIONS: [{ hostId: number; homeLocationsOnly: boolean }]
  QUERY_HOST_CUSTOMER_FIELDS: [{ hostId: number; isChildOnly?: boolean; preserveDateOfBirth?: boolean }]
  QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS: [
    {
      hostId: number
      forMemberId?: number
      sessionId?: number
      membershipId?: number
      preserveDateOfBirth?: boolean
    },
  ]
  QUERY_HOST_COLLECTIONS: [hostId: number]
  /**
   * The shapes differ from the first part on: a filter that begins with the bare host id finds the
   * collections' lists but not the entries of single videos, which need a record.
   */
  QUERY_HOST_COLLECTION_VIDEOS: [hostId: number, collectionId: number] | [{ hostId: number; videoId: number }]
  QUERY_HOST_COURSES: [hostId: number]
  QUERY_HOST_COURSE_DETAIL: [{ hostId: number; courseId: number }]
  QUERY_HOST_COURSE_QUIZ: [{ hostId: number; quizId: number }]
  QUERY_HOST_COURSE_PDF: [pdfId: number]
  QUERY_HOST_COURSE_VIDEO: [{ videoId: number }]
  QUERY_HOST_COURSE_AUDIO: [audioId: number]
  QUERY_HOST_MEMBER_FEES: [
    { hostId: number; price?: number; paymentMethodType?: PaymentMethodTypes } & Purchase,
  ]
  QUERY_HOST_PRICE_VAT: [{ hostId: number; price: number } & Purchase]
  QUERY_HOST_DISCOUNT_VAT: [{ hostId: number; priceDiscount: number } & Purchase]
  QUERY_HOST_PAYMENT_METHODS: [hostId: number]
  QUERY_HOST_STRIPE_ACCOUNT: [{ hostId: number } & Purchase]
  QUERY_HOST_TAGS: [
    {
      hostId: number
      types?: readonly TagTypes[]
      tagIds?: Ids
      sessionId?: number
      appointmentServiceId?: number
      courseId?: number
      collectionVideoId?: number
      coursePdfId?: number
      courseVideoId?: number
      courseQuizId?: number
      courseAudioId?: number
    },
  ]
  QUERY_HOST_VISITS: [hostId: number]
  QUERY_HOST_EVENTS_UPCOMING_INFINITE: [hostId: number, childMemberIds: Ids]
  QUERY_HOST_EVENTS_ATTENDED: [hostId: number, childMemberIds: Ids]
  /**
   * The same parts as above under a constant of its own: an infinite read caches `pages` and
   * `pageParams`, a plain one the bare answer, so one key can't serve both.
   */
  QUERY_HOST_EVENTS_ATTENDED_INFINITE: [hostId: number, childMemberIds: Ids]
  QUERY_HOST_MEMBERS_WAIVERS: [{ hostId: number; memberChildrenIds: Ids }]
  QUERY_HOST_MEMBERS_HOME_LOCATIONS: [{ hostId: number; memberChildrenIds: Ids }]
  QUERY_HOST_MEMBERSHIPS_WITH_GUEST_PASSES_EXIST: [{ hostId: number }]
  QUERY_HOST_MEMBERSHIPS_COUNT: [hostId: number, tab: string]
  QUERY_HOST_WORKOUTS: [hostId: number, { date: string; pageSize?: number }]
  /**
   * No host is in the key, though `getWorkout` takes one: it counts on a workout's id naming the
   * same workout at whatever host.
   */
  QUERY_HOST_WORKOUT: [workoutId: number]
  QUERY_HOST_CUSTOMER_RANKINGS: [hostId: number, { pageSize: number; isActive?: boolean }]
  QUERY_HOST_CUSTOMER_RANKING: [{ customerRankingMemberId: number }]
  QUERY_HOST_PRODUCTS: [hostId: number, { categoryId?: number; locationId?: number }]
  QUERY_HOST_PRODUCT: [{ hostId: number; productId: number }]
  QUERY_HOST_PRODUCT_CATEGORIES: [hostId: number]
  QUERY_HOST_PRODUCT_INVENTORIES: [hostId: number, productId: number]
  QUERY_HOST_GIFT_CARDS_CHOICES: [hostId: number]
  QUERY_HOST_ROOM: [roomId: number]
  QUERY_HOST_SEARCH: [{ searchValue: string; latitude?: string; longitude?: string }]
  QUERY_KISI_LOCKS: [hostId: number]
  QUERY_KISI_LOCK_PURCHASE_INFO: [hostId: number, lockId: number]

  // The signed-in member's own data.
  QUERY_MEMBER_HOSTS: [configuredHostIds: Ids]
  QUERY_MEMBER_CORPORATE_HOSTS: [corporateId: number]
  QUERY_MEMBER_HOSTS_FOLLOWING: [memberId: number]
  QUERY_MEMBER_CHILDREN: []
  QUERY_MEMBER_CARDS: [hostIds: Ids]
  QUERY_MEMBER_CARDS_MISSING_INFO: []
  /**
   * `stripeAccountId` may be a number or a string, and 12 and `'12'` make two entries, so readers
   * of one list have to agree on the form.
   */
  QUERY_MEMBER_HOST_CARDS: [
    hostId: number,
    { stripeAccountId?: number | string; paymentMethodType?: PaymentMethodTypes },
  ]
  QUERY_MEMBER_SMS_CONTACTS: [hostIds: Ids]
  QUERY_MEMBER_ADDRESSES: []
  /**
   * The search text comes last, so a filter that stops after `hostIds` reaches the list with and
   * without a search.
   */
  QUERY_MEMBER_MESSAGES: [memberId: number, hostIds: Ids, searchQuery?: string]
  QUERY_MEMBER_HOST_MESSAGES: [memberId: number, hostId: number]
  /**
   * `[id]` and `[id, {}]` are two entries. As a filter, the shorter one reaches both.
   */
  QUERY_MEMBER_SESSION: [sessionId: number, ChildMembers?]
  /**
   * The session's id stands alone or within the record, so reaching all entries of one session
   * takes two filters.
   */
  QUERY_MEMBER_SESSION_FULL:
    [sessionId: number, SessionForMember] | [{ sessionId: number; timezone?: string }]
  QUERY_MEMBER_SESSION_PAYMENT_PLAN: [sessionId: number]
  QUERY_MEMBER_SESSION_TIERS: [sessionId: number]
  QUERY_MEMBER_SESSION_IS_RESTRICTED: [{ sessionId: number; forMemberId?: number }]
  QUERY_SESSION_TAKEN_SPOTS: [sessionId: number]
  QUERY_SESSION_BLOCKED_SPOTS: [sessionId: number]
  QUERY_SESSION_DETAIL_WORKOUT_PARTICIPANTS: [hostId: number, sessionId: number]
  QUERY_MEMBER_SESSION_BOOKING: [sessionBookingId: number]
  QUERY_MEMBER_SESSION_BOOKING_CANCELATION_STATUS: [sessionBookingId: number]
  QUERY_SESSION_DISCOUNT: [{ hostId: number; sessionId?: number; accessCode: string }]
  QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST: [hostId: number]
  QUERY_MEMBER_SPOTFILLER_ATTEMPT: [hostId: number, attemptId: number]
  QUERY_MEMBER_EVENTS_UPCOMING: [{ hostIds: Ids; childMemberIds?: Ids }]
  QUERY_MEMBER_EVENTS_UPCOMING_INFINITE: [hostIds: Ids]
  QUERY_MEMBER_EVENTS_PAST: [hostIds: Ids]
  QUERY_MEMBER_EVENTS_PAST_INFINITE: [hostIds: Ids]
  QUERY_CUSTOMER_REVIEW: [ReviewSubject]
  QUERY_MEMBER_MEMBERSHIPS: [{ membershipId: number; buyForMemberId?: number }]
  QUERY_MEMBER_MEMBERSHIP_PAYMENT_PLAN: [membershipId: number]
  QUERY_MEMBER_MEMBERSHIP_IS_RESTRICTED: [{ membershipId: number; forMemberId?: number }]
  QUERY_MEMBER_VIDEO_FEATURED_MEMBERSHIPS: [{ hostId: number; videoId: number }]
  QUERY_MEMBER_BOUGHT_MEMBERSHIP_SERIES_COMPATIBILITY: [
    boughtMembershipId: number,
    sessionId: number,
    tickets: number,
  ]
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE: [
    { sessionId: number; tickets?: number; buyForMemberId?: number },
  ]
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE: [
    { serviceId: number; date: string; buyForMemberId?: number; attendees?: readonly object[] },
  ]
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE: [
    { hostId: number; buyForMemberId?: number; videoId?: number },
  ]
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE: [
    { hostId: number; buyForMemberId?: number; membershipId?: number },
  ]
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE: [{ hostId: number; productId?: number }]
  /**
   * Begins with a host's id or with a list of types. A filter by host reaches the first shape
   * only.
   */
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS:
    [hostId: number, MembershipFilter, pageSize?: number] | [types: readonly string[], { hostIds: Ids }?]
  QUERY_MEMBER_BOUGHT_MEMBERSHIP: [boughtMembershipId: number]
  QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS: [
    { hostId: number; totalTuitionPriceInCurrency?: number; numberOfTicketsToBuy?: number } & Purchase,
  ]
  QUERY_MEMBER_HOST_ACCOUNT_CREDITS: [hostId: number]
  QUERY_MEMBER_HOST_GENERATED_KEY: [hostId: number]
  QUERY_APPOINTMENT_RESERVATION: [appointmentReservationId: number]
  QUERY_APPOINTMENT_RESERVATIONS_OVERLAPS: [hostId: number, Partial<AppointmentOverlapsRequest>]
  QUERY_APPOINTMENT_BOARDS: [{ hostId: number }]
  QUERY_APPOINTMENT_BOARD_SERVICES: [{ hostId: number; boardId: number }]
  QUERY_APPOINTMENT_BOARD_VENUES: [BoardChoice]
  /**
   * `Partial` lifts the need for a board, while the record in front of it keeps `hostId` required,
   * which `BoardChoice` alone leaves open.
   */
  QUERY_APPOINTMENT_BOARD_VENUES_RANDOM_PICK: [{ hostId: number } & Partial<BoardChoice>]
  QUERY_APPOINTMENT_BOARD_STAFF: [BoardChoice]
  QUERY_APPOINTMENT_BOARD_AVAILABLE_TIMES: [BoardChoice]
  QUERY_APPOINTMENT_PRICE_RULES: [BoardChoice & { buyForMemberId?: number; numberOfAttendees?: number }]
  QUERY_APPOINTMENT_MATCHING_RESERVATION: [BoardChoice]
  QUERY_MEMBER_APPOINTMENT_SERVICE_IS_RESTRICTED: [{ serviceId: number; forMemberId?: number }]
  QUERY_MEMBER_VIDEO: [{ videoId: number }]
  QUERY_MEMBER_FAVORITE_VIDEOS: [hostIds?: Ids]
  QUERY_MEMBER_FAVORITE_VIDEOS_INFINITE: [hostIds?: Ids]
  /**
   * The key ends with an empty record that can't hold a field. The bare constant is no whole key
   * here, but as a filter it reaches the entry.
   */
  QUERY_MEMBER_COURSE_RENTALS: [Record<string, never>]
  QUERY_MEMBER_COURSE_VIEWS: [{ hostId: number; courseId: number }]
  QUERY_MEMBER_REFERRAL_LINK: [hostId: number]
  /**
   * The record may be missing, but once it is there it has to name the size. The bare constant is
   * a key too, for an entry of its own.
   */
  QUERY_MEMBER_REFERRAL_LIST: [{ pageSize: number }?]
  /**
   * `getWorkoutScorings` accepts a `pageSize` that isn't in the key, so reads that differ only in
   * it share one entry.
   */
  QUERY_MEMBER_HOST_WORKOUT_SCORINGS: [hostId: number]
  QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT: [hostId: number]
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS: [hostId: number]
  /**
   * The second number is the workout's component, while the scores below go by the exercise, the
   * same difference as between the two operations' arguments.
   */
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD: [hostId: number, workoutComponentId: number]
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS: [hostId: number, workoutComponentItemId: number]
  /**
   * `period` and `timeZone` are optional here, though the request needs both. A filter with the
   * host and the exercise alone reaches the chart for each period.
   */
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS_CHART: [
    { hostId: number; workoutComponentItemId: number; period?: number; timeZone?: string },
  ]
}
