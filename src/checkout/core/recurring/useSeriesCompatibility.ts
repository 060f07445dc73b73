/*
 * Asks the server whether one bought membership covers a series for a given number of tickets, and
 * hands back the reason when it does not. One condition gates both results, so a question that
 * isn't asked reads as neither loading nor incompatible.
 */
import { getBoughtMembershipSeriesCompatibility } from '@/api/operations/boughtMemberships'
import { QUERY_MEMBER_BOUGHT_MEMBERSHIP_SERIES_COMPATIBILITY } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

type SeriesCompatibilityArgs = {
  isAsked: boolean
  boughtMembershipId?: number
  sessionId?: number
  numberOfTickets: number
}

/** Whether a subscription can pay for all sessions of a series. */
export const useSeriesCompatibility = ({
  isAsked,
  boughtMembershipId = 0,
  sessionId = 0,
  numberOfTickets,
}: SeriesCompatibilityArgs) => {
  // Missing ids default to 0, and 0 > 0 fails, so no request is enabled until both are there.
  const enabled = isAsked && boughtMembershipId > 0 && sessionId > 0
  const { data, isLoading } = usePlavernQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIP_SERIES_COMPATIBILITY, boughtMembershipId, sessionId, numberOfTickets],
    getBoughtMembershipSeriesCompatibility({ boughtMembershipId, sessionId, numberOfTickets }),
    { enabled, hasNoFace: true },
  )
  // Null means no known reason, which is also what comes back while loading; isLoading tells the
  // two apart.
  return { isLoading: enabled && isLoading, incompatibility: (enabled && data?.incompatibility) || null }
}
