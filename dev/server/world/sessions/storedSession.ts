import type { SessionType } from '@/api/enumerations/wire'
import type { PaymentPlan, RestrictionReasonType } from '@/api/records/payments'
import type { FullSession, Room, SemesterOccurrence, SessionTier } from '@/api/records/sessions'

type BookingRules = Pick<
  FullSession,
  | 'ticketPriceType'
  | 'dynamicTicketPriceMin'
  | 'dynamicTicketPriceMax'
  | 'fixedTicketPricePriceRules'
  | 'requireMembershipBooking'
  | 'disableMemberships'
  | 'customQuestions'
  | 'enableCheckoutRecurringBooking'
  | 'enableCheckoutPayLaterBooking'
  | 'isRestrictedByAge'
  | 'minEligibleAge'
  | 'maxEligibleAge'
  | 'isTuitionExclusive'
  | 'tuitionId'
  | 'isTuitionRegistrationFeePaidUponBooking'
>

/** A session as the host planned it. What a member sees of it is worked out from this and the bookings. */
export type StoredSession = {
  id: number
  hostId: number
  type: SessionType
  name: string
  about: string
  picture: string | null
  startsAt: Date
  endsAt: Date
  minutes: number
  teacherIds: number[]
  placeId: number
  isOnline: boolean
  /** The online or in-person half of the same class. */
  twinId: number | null
  price: number
  credits: number
  capacity: number | null
  /** Places taken by people who have no account in this world. */
  othersBooked: number
  hasWaitlist: boolean
  waitlistCapacity: number | null
  othersWaiting: number
  salesCutoff: number | null
  isCancelled: boolean
  tagIds: number[]
  room: Room | null
  tiers: SessionTier[]
  fullTierIds: number[]
  paymentPlan: PaymentPlan | null
  occurrences: SemesterOccurrence[]
  classes: Date[]
  workoutId: number | null
  /** Nobody of this world may book it, for this reason. */
  restriction: RestrictionReasonType | null
  rules: Partial<BookingRules>
}

export type SessionPlan = Pick<
  StoredSession,
  'id' | 'hostId' | 'name' | 'about' | 'startsAt' | 'endsAt' | 'teacherIds' | 'placeId' | 'price'
> &
  Partial<StoredSession>
