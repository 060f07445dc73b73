/*
 * Lists and counts a host's sessions, and reads its rooms and the coming installments of a
 * tuition. Both session lists end in decoratePage, which fills the lists of each session and adds
 * times in the wanted zone. For this the zone is split from the other arguments before the
 * request, and whatever remains becomes the query. The count and the room have nothing to do with
 * zones and skip that step.
 */
import { memberHostPath } from '@/api/core/apiPath'
import type { PagedResponse } from '@/api/core/paging'
import { DEFAULT_PAGE_PARAM } from '@/api/core/paging'
import { API_ROOMS, API_SESSIONS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { SessionType } from '@/api/enumerations/wire'
import type {
  HostSession,
  HostSessionsCount,
  Room,
  Session,
  TuitionInstallments,
} from '@/api/records/sessions'

import { decorateSessionWithTimezoneTimestamps } from './decorateSessionWithTimezoneTimestamps'

/**
 * Any field added here is sent to the server unless getHostSessions takes it out by name, as it
 * does with hostId and timezone.
 */
type HostSessionsArgs = {
  hostId: number
  /** Only for showing the times: the server never gets it. */
  timezone?: string
  pageSize?: number
  /** The in-person and the online session of one class come as one entry. */
  groupHybridSessions?: boolean
  isNotClosed?: boolean
  isNotCancelled?: boolean
  locationIds?: number[]
  teacherIds?: number[]
  tagIds?: number[]
  /** 0 is Sunday. */
  daysOfWeek?: number[]
  childMemberIds?: number[]
  dateFrom?: string
  dateTo?: string
  currentTime?: string
  sessionType?: SessionType
}

/** Takes a function, so that each page is asked with what holds by then. */
export const getHostSessions = (getArgs: () => HostSessionsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // Called inside the handler and not in getHostSessions itself: read there, the arguments would
    // stay the same for all pages.
    const { hostId, timezone, ...query } = getArgs()
    const { data } = await api.get<PagedResponse<HostSession>>(memberHostPath(user, hostId, API_SESSIONS), {
      params: { page: pageParam, ...query },
    })
    return decoratePage(data, timezone)
  })

/**
 * Has far fewer filters than HostSessionsArgs; besides the page number, only pageSize ends up in
 * the query.
 */
type WorkoutCompatibleHostSessionsArgs = {
  hostId: number
  workoutId: number
  timezone?: string
  pageSize?: number
}

/**
 * Takes plain arguments and not a function, so all pages of one call share the same workout, zone
 * and page size.
 */
export const getWorkoutCompatibleHostSessions = ({
  hostId,
  workoutId,
  timezone,
  ...query
}: WorkoutCompatibleHostSessionsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // The workout is part of the path, so it must not appear in the query as well; that's why it
    // is taken out above.
    const { data } = await api.get<PagedResponse<Session>>(
      memberHostPath(user, hostId, API_SESSIONS, 'workout-compatible', workoutId),
      { params: { page: pageParam, ...query } },
    )
    return decoratePage(data, timezone)
  })

/**
 * Copies the page and replaces its payload, so the paging fields survive and an empty page stays
 * empty. Being a const, it isn't hoisted for use, but the functions above call it only when a
 * request runs, after the module has loaded. The type parameter lets both kinds of session keep
 * their own fields.
 */
const decoratePage = <Timed extends HostSession>(page: PagedResponse<Timed>, timezone?: string) => ({
  ...page,
  payload: page.payload.map(session =>
    decorateSessionWithTimezoneTimestamps({
      session: withLists(session, 'sessionStatus', 'sessionMemberStatuses'),
      timezone,
    }),
  ),
})

/**
 * dateFrom is required here, though it's optional for the list, and there is no end date: the
 * count is open towards the future.
 */
type HostSessionsCountArgs = {
  hostId: number
  dateFrom: string
  locationIds?: number[]
  isNotCancelled?: boolean
  isNotClosed?: boolean
}

export const getHostSessionsCount = ({
  hostId,
  dateFrom,
  locationIds,
  isNotCancelled,
  isNotClosed,
}: HostSessionsCountArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The filters are named one by one, so a new one in HostSessionsCountArgs has no effect until
    // it's added here too. To match a list, the count must be given the same filters.
    const { data } = await api.get<HostSessionsCount>(memberHostPath(user, hostId, API_SESSIONS, 'count'), {
      params: { dateFrom, locationIds, isNotCancelled, isNotClosed },
    })
    return data
  })

export const getHostRoom = ({ hostId, roomId }: { hostId: number; roomId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Room>(memberHostPath(user, hostId, API_ROOMS, roomId))
    // Nodes and spotLabelPairs both go through withLists, so code that draws the room gets them
    // treated the same way.
    return withLists(data, 'nodes', 'spotLabelPairs')
  })

/**
 * hostId and tuitionId lead to the tuition; the optional fields describe the purchase and go into
 * the query.
 */
type UpcomingTuitionInstallmentsArgs = {
  hostId: number
  tuitionId: number
  totalTuitionPriceInCurrency?: number
  numberOfTicketsToBuy?: number
  buyForMemberId?: number
}

/** Null stands for a session without tuition: nothing is asked then. */
export const getUpcomingTuitionInstallments = (args: UpcomingTuitionInstallmentsArgs | null) =>
  authenticatedRequest(async ({ api, user }) => {
    // Has to come before the destructuring below, which would throw on null. The result is null as
    // well, so callers can tell this case from an answer.
    if (!args) return null

    const { hostId, tuitionId, ...query } = args
    const { data } = await api.get<TuitionInstallments>(
      memberHostPath(user, hostId, 'tuitions', tuitionId, 'upcoming-installments'),
      { params: query },
    )
    return data
  })
