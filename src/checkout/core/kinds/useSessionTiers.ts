import { getSessionTiers } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION_TIERS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { SessionTier } from '@/api/records/sessions'

export type SessionTiersState = {
  selectedSessionTier?: SessionTier
  sessionTiers: SessionTier[]
  sessionTiersLength: number
  isSessionTiersFetching: boolean
  selectSessionTier: (tier?: SessionTier) => void
}

type TiersArgs = { sessionId?: number; chosenId?: number; onChoose: (tierId?: number) => void }

/** A class can be sold in tiers, each with places and a price of its own. */
export const useSessionTiers = ({ sessionId = 0, chosenId, onChoose }: TiersArgs): SessionTiersState => {
  const { data: sessionTiers = [], isFetching } = usePlavernQuery(
    [QUERY_MEMBER_SESSION_TIERS, sessionId],
    getSessionTiers(sessionId),
    { enabled: sessionId > 0 },
  )
  return {
    selectedSessionTier: sessionTiers.find(({ id }) => id === chosenId),
    sessionTiers,
    sessionTiersLength: sessionTiers.length,
    isSessionTiersFetching: isFetching && sessionTiers.length === 0,
    selectSessionTier: tier => onChoose(tier?.id),
  }
}
