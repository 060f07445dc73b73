/*
 * Reads what the app needs to know about hosts: the hosts themselves, their payment set-up,
 * customer fields, locations, teachers and tags. The functions return fetchers, and the request is
 * made when the fetcher runs with the client and the signed-in user. Paths for one known host are
 * built by memberHostPath, those for several hosts by memberPath. Teachers and tags can be read in
 * two ways, as numbered pages for browsing or by ids as a plain list.
 */
import { memberHostPath, memberPath } from '@/api/core/apiPath'
import type { PagedResponse } from '@/api/core/paging'
import { DEFAULT_PAGE_PARAM } from '@/api/core/paging'
import { API_CORPORATE, API_HOSTS, API_MEMBER_CARDS, API_TAGS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withoutGaps } from '@/api/core/withLists'
import type { PaymentMethodTypes, TagTypes } from '@/api/enumerations/entities'
import type {
  CustomerFields,
  Host,
  HostEntitiesCount,
  HostFees,
  HostLocation,
  HostStripeAccount,
  LatestPaymentMethod,
  MemberIdLookup,
  MemberWaiversStatus,
  SavedPaymentMethodType,
  Tag,
  Teacher,
} from '@/api/records/hosts'
import type { EntityIdVariable } from '@/api/records/payments'

export const getHost = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Host>(memberHostPath(user, hostId))
    return data
  })

/**
 * Takes many ids as a query parameter, so one request is enough for several hosts.
 */
export const getHosts = ({ hostIds }: { hostIds: number[] }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Host[]>(memberPath(user, API_HOSTS), { params: { hostIds } })
    return data
  })

/**
 * The corporate id stands in the path before the hosts, so this isn't a filter on the list that
 * getHosts reads.
 */
export const getCorporateHosts = ({ corporateId }: { corporateId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Host[]>(memberPath(user, API_CORPORATE, corporateId, API_HOSTS))
    return data
  })

export const getMemberFollowingHosts = () =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Host[]>(memberPath(user, API_HOSTS, 'following'))
    // This list may have gaps, unlike the others here that are passed on as they come; callers can
    // read each host without a null check.
    return withoutGaps(data)
  })

/**
 * Gives no result. Anything shown from the followed hosts has to be asked for again to reflect the
 * change.
 */
export const assignMemberToHost = ({ hostIds }: { hostIds: number[] }) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.post(memberPath(user, API_HOSTS, 'assign'), { hostIds })
  })

/**
 * The shape of the answer is left as unknown, so a caller has to check it before reading a field.
 */
export const getHostEmailTemplates = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(memberHostPath(user, hostId, 'email-templates'))
    return data
  })

/** The kinds of payment method that the host takes. */
export const getHostPaymentMethods = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PaymentMethodTypes[]>(memberHostPath(user, hostId, 'payment-methods'))
    return data
  })

/**
 * dateFrom is a text that is passed on as it is; the caller decides on its format.
 */
export const getHostEntitiesCounts = (hostId: number, dateFrom: string) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<HostEntitiesCount>(memberHostPath(user, hostId, 'entities-count'), {
      params: { dateFrom },
    })
    return data
  })

/** One entry for each account. */
export const getHostMemberWaiversStatus = (hostId: number, childrenMemberIds: number[]) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<MemberWaiversStatus[]>(memberHostPath(user, hostId, 'member-waivers'), {
      params: { childrenMemberIds },
    })
    return data
  })

type HostMemberFeesArgs = {
  hostId: number
  paymentMethodType?: PaymentMethodTypes
  /** The price that the fees apply to. */
  priceInCurrency?: number
}

/**
 * Both the method and the price are optional. Only hostId is taken out, for the path, and whatever
 * is left of the arguments becomes the query.
 */
export const getHostMemberFees = ({ hostId, ...query }: HostMemberFeesArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<HostFees>(memberHostPath(user, hostId, 'fees'), { params: query })
    return data
  })

/**
 * Combined with EntityIdVariable, so the thing being bought is named by the fields of that type,
 * beside the optional ones here.
 */
type HostStripeAccountArgs = EntityIdVariable & {
  hostId: number
  buyForMemberId?: number
  homeLocationId?: number
  isGiftCard?: boolean
}

/**
 * Those entity fields travel in the rest of the arguments and reach the query without being listed
 * here.
 */
export const getHostStripeAccount = ({ hostId, ...query }: HostStripeAccountArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<HostStripeAccount>(memberHostPath(user, hostId, 'stripe-accounts'), {
      params: query,
    })
    return data
  })

type MemberIdForUserEmailArgs = { hostId: number; userEmail: string }

/**
 * The email goes out as a query parameter, where axios encodes signs such as '+' that would
 * otherwise change its meaning.
 */
export const getMemberIdForUserEmail = ({ hostId, userEmail }: MemberIdForUserEmailArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<MemberIdLookup>(memberHostPath(user, hostId, 'users', 'memberId'), {
      params: { userEmail },
    })
    return data
  })

type HostCustomerFieldsArgs = { hostId: number; isChildOnly?: boolean; preserveDateOfBirth?: boolean }

/**
 * Parameters are named one by one, so a new argument must be added to the type, the destructuring
 * and the params to reach the server.
 */
export const getHostCustomerFields = ({ hostId, isChildOnly, preserveDateOfBirth }: HostCustomerFieldsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CustomerFields>(memberHostPath(user, hostId, 'customer-fields'), {
      params: { isChildOnly, preserveDateOfBirth },
    })
    return data
  })

type AskAtCheckoutCustomerFieldsArgs = {
  hostId: number
  forMemberId?: number
  sessionId?: number
  membershipId?: number
  preserveDateOfBirth?: boolean
}

/**
 * Gives the same CustomerFields type as getHostCustomerFields, but narrowed by what is being
 * bought and for whom. As there, each argument has to be listed again in the params.
 */
export const getAskAtCheckoutCustomerFields = ({
  hostId,
  forMemberId,
  sessionId,
  membershipId,
  preserveDateOfBirth,
}: AskAtCheckoutCustomerFieldsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CustomerFields>(
      memberHostPath(user, hostId, 'customer-fields', 'ask-at-checkout'),
      { params: { forMemberId, sessionId, membershipId, preserveDateOfBirth } },
    )
    return data
  })

type HostLocationsArgs = { hostId: number; homeLocationsOnly: boolean }

export const getHostLocations = ({ hostId, homeLocationsOnly }: HostLocationsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The flag is required and sent even when false, because axios leaves out only null and
    // undefined.
    const { data } = await api.get<HostLocation[]>(memberHostPath(user, hostId, 'locations'), {
      params: { homeLocationsOnly },
    })
    return data
  })

type LatestPaymentMethodArgs = {
  hostId: number
  stripeConnectedAccountId?: number
  paymentMethodType: SavedPaymentMethodType
}

/** Null when the member has no saved method of that kind at the host. */
export const getMemberHostLatestPaymentMethod = ({
  hostId,
  stripeConnectedAccountId,
  paymentMethodType,
}: LatestPaymentMethodArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The empty string is part of the type because an empty body is read as one, not as null.
    const { data } = await api.get<LatestPaymentMethod | '' | null>(
      memberHostPath(user, hostId, API_MEMBER_CARDS, 'latest'),
      { params: { stripeConnectedAccountId, paymentMethodType } },
    )
    // Must stay || and not ??, which would let the empty string through: '' and null both become
    // null here, while a found method is an object and passes unchanged.
    return data || null
  })

/**
 * Shared by both teacher functions, which ask the same path and differ only in their parameters
 * and in what they return.
 */
const API_TEACHERS = 'teachers'

type HostTeachersArgs = { hostId: number; pageSize?: number }

/**
 * Returns the whole page with its pagination. Without a pageSize the parameter is left out and the
 * server's own size holds.
 */
export const getHostTeachers = ({ hostId, ...query }: HostTeachersArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Teacher>>(memberHostPath(user, hostId, API_TEACHERS), {
      params: { page: pageParam, ...query },
    })
    return data
  })

type HostTeachersByIdsArgs = { hostId: number; teacherIds: number[] }

/**
 * For ids that are already known, such as those of a saved filter. Sends no page number and
 * returns only the payload, so a caller can't tell from the result whether there is a further
 * page.
 */
export const getHostTeachersByIds = ({ hostId, ...query }: HostTeachersByIdsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PagedResponse<Teacher>>(memberHostPath(user, hostId, API_TEACHERS), {
      params: query,
    })
    return data.payload
  })

/** At most one of the ids: the thing whose tags are asked for. */
type HostTagsArgs = {
  hostId: number
  types?: TagTypes[]
  pageSize?: number
  sessionId?: number
  appointmentServiceId?: number
  courseId?: number
  collectionVideoId?: number
  coursePdfId?: number
  courseVideoId?: number
  courseQuizId?: number
  courseAudioId?: number
}

/**
 * The optional ids are ordinary query parameters; nothing here checks that no more than one is
 * set, so the caller has to see to it.
 */
export const getHostTags = ({ hostId, ...query }: HostTagsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Tag>>(memberHostPath(user, hostId, API_TAGS), {
      params: { page: pageParam, ...query },
    })
    return data
  })

type HostTagsByIdsArgs = { hostId: number; tagIds: number[] }

/**
 * The counterpart of getHostTeachersByIds for tags: same path as getHostTags, but a plain list as
 * the result.
 */
export const getHostTagsByIds = ({ hostId, ...query }: HostTagsByIdsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PagedResponse<Tag>>(memberHostPath(user, hostId, API_TAGS), {
      params: query,
    })
    return data.payload
  })
