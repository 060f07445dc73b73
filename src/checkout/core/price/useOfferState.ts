/*
 * Reads a spotfiller attempt and turns it into the state of an offer, handed back together with
 * the setter it was given. The hook holds no switch of its own: isOfferOn and its setter belong to
 * the caller.
 */
import { getMemberSpotfillerAttempt } from '@/api/operations/spotfillerAttempts'
import { QUERY_MEMBER_SPOTFILLER_ATTEMPT } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

import { getSpotfillerOfferState, type Offer } from './offer'

export type OfferState = Offer & { setIsSpotfillerOfferActive: (isActive: boolean) => void }

type OfferArgs = {
  attemptId?: number
  /** Of the session once it has loaded. */
  sessionId?: number
  isOfferOn: boolean
  setIsSpotfillerOfferActive: (isActive: boolean) => void
}

export const useOfferState = ({
  attemptId,
  sessionId,
  isOfferOn,
  setIsSpotfillerOfferActive,
}: OfferArgs): OfferState => {
  const { hostId } = useHostContext()
  // Without an attempt id the query is off, and the 0 only fills its key and request.
  const { data: attempt, isFetching: isAttemptFetching } = usePlavernQuery(
    [QUERY_MEMBER_SPOTFILLER_ATTEMPT, hostId, attemptId ?? 0],
    getMemberSpotfillerAttempt({ hostId, attemptId: attemptId ?? 0 }),
    // An offer that can't be read is one that no longer stands: the page says so.
    { enabled: attemptId !== undefined, onError: undefined },
  )
  // Judged anew on each render, so the result follows the attempt, the session and the switch as
  // they change.
  const offer = getSpotfillerOfferState({ attemptId, attempt, isAttemptFetching, sessionId, isOfferOn })
  return { ...offer, setIsSpotfillerOfferActive }
}
