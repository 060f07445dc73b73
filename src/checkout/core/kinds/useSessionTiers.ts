/*
 * Reads the tiers of a session and matches the chosen id against them. The choice itself lives
 * with the caller, which passes chosenId in and hears of changes through onChoose.
 */
import { getSessionTiers } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION_TIERS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { SessionTier } from '@/api/records/sessions'
import { type RequiredRead, toRequiredRead } from '@/checkout/core/requiredRead'

export type SessionTiersState = {
  selectedSessionTier?: SessionTier
  sessionTiers: SessionTier[]
  sessionTiersLength: number
  sessionTiersRead: RequiredRead
  selectSessionTier: (tier?: SessionTier) => void
}

type TiersArgs = { sessionId?: number; chosenId?: number; onChoose: (tierId?: number) => void }

/** A class can be sold in tiers, each with places and a price of its own. */
export const useSessionTiers = ({ sessionId = 0, chosenId, onChoose }: TiersArgs): SessionTiersState => {
  // Without a session the id is 0, the read is off and the list stays empty.
  const query = usePlavernQuery([QUERY_MEMBER_SESSION_TIERS, sessionId], getSessionTiers(sessionId), {
    enabled: sessionId > 0,
  })
  // While the tiers load, the list is empty, so a chosen id finds no tier until they arrive.
  const sessionTiers = query.data ?? []
  return {
    selectedSessionTier: sessionTiers.find(({ id }) => id === chosenId),
    sessionTiers,
    sessionTiersLength: sessionTiers.length,
    sessionTiersRead: toRequiredRead(query, sessionId > 0),
    // Calling it without a tier hands on undefined, which clears the choice.
    selectSessionTier: tier => onChoose(tier?.id),
  }
}
