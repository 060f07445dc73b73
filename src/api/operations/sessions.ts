/*
 * Reads one session in its full or basic form, along with its payment plan, tiers, restrictions,
 * spots and participants. Both forms go through withLists for the lists they alone have and then
 * through fillLists for those they share. The full form also gets times in a chosen zone added at
 * the end. Everything else is returned as the server sent it, apart from an empty payment plan,
 * which becomes null.
 */
import { memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_SESSIONS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { PaymentPlan, RestrictionCheck } from '@/api/records/payments'
import type { BasicSession, FullSession, SessionParticipant, SessionTier } from '@/api/records/sessions'

import { decorateSessionWithTimezoneTimestamps } from './decorateSessionWithTimezoneTimestamps'

/**
 * Handles the lists that both forms of a session share. The type parameter keeps the form, so a
 * FullSession comes back as a FullSession. A session without a semester keeps its null or
 * undefined, since the && stops before withLists would get it.
 */
const fillLists = <Form extends BasicSession | FullSession>(session: Form): Form => ({
  ...withLists(session, 'sessionStatus', 'sessionMemberStatuses'),
  semester: session.semester && withLists(session.semester, 'occurrences'),
})

/**
 * Apart from the session and the zone, these fields describe for whom and at which tier the
 * session is asked; they go to the server as the query.
 */
type MemberSessionArgs = {
  sessionId: number
  childMemberIds?: number[]
  buyForMemberId?: number
  tierId?: number
  /** The zone of the added times; without it, the device's. */
  timezone?: string
}

export const getMemberSession = ({
  sessionId,
  childMemberIds,
  buyForMemberId,
  tierId,
  timezone,
}: MemberSessionArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The query is written out field by field, which keeps timezone from the server. A new
    // argument has to be added here as well to be sent.
    const { data } = await api.get<FullSession>(memberPath(user, API_SESSIONS, sessionId), {
      params: { childMemberIds, buyForMemberId, tierId },
    })
    // These two lists are named only for the full form; the basic one names its teachers and
    // courseClasses instead.
    const session = withLists(data, 'fixedTicketPricePriceRules', 'customQuestions')
    // The lists are filled first, so the decorated session is made from the completed one.
    return decorateSessionWithTimezoneTimestamps({ session: fillLists(session), timezone })
  })

/**
 * Unlike getMemberSession, this adds no times in a zone, so it takes no timezone and its result
 * can't stand in where those times are needed.
 */
export const getMemberBasicSession = (sessionId: number, childMemberIds?: number[]) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<BasicSession>(memberPath(user, API_SESSIONS, sessionId, 'basic'), {
      params: { childMemberIds },
    })
    return fillLists(withLists(data, 'teachers', 'courseClasses'))
  })

export const getSessionPaymentPlan = (sessionId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    // includeFixedDate is always sent as true and callers can't change it; the payment plan of a
    // membership is asked without it.
    const { data } = await api.get<PaymentPlan | '' | null>(
      memberPath(user, API_SESSIONS, sessionId, 'payment-plan'),
      { params: { includeFixedDate: true } },
    )
    // Both an empty body and a JSON null mean that there is no plan, and callers see null for
    // either.
    return data || null
  })

export const getSessionTiers = (sessionId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<SessionTier[]>(memberPath(user, API_SESSIONS, sessionId, 'tiers'))
    return data
  })

/**
 * forMemberId is the account to check, which may differ from the user in the path.
 */
export const getIsSessionRestricted = (sessionId: number, forMemberId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<RestrictionCheck>(
      memberPath(user, API_SESSIONS, sessionId, 'is-restricted'),
      { params: { forMemberId } },
    )
    return data
  })

/** Ids of room spots. */
export const getSessionTakenSpots = ({ sessionId }: { sessionId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<number[]>(memberPath(user, API_SESSIONS, sessionId, 'taken-spots'))
    return data
  })

/** Ids of room spots. */
export const getSessionBlockedSpots = ({ sessionId }: { sessionId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<number[]>(memberPath(user, API_SESSIONS, sessionId, 'blocked-spots'))
    return data
  })

type ParticipantsArgs = { sessionId: number; pageSize?: number }

/**
 * A paged list: the handler runs for one page at a time, and pageParam falls back to
 * DEFAULT_PAGE_PARAM when none is given.
 */
export const getWorkoutCompatibleSessionParticipants = ({ sessionId, ...query }: ParticipantsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<SessionParticipant>>(
      memberPath(user, API_SESSIONS, sessionId, 'workout-compatible', 'participants'),
      { params: { page: pageParam, ...query } },
    )
    return data
  })
