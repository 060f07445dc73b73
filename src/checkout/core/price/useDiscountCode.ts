import { verifyDiscountCode } from '@/api/operations/credits'
import { QUERY_SESSION_DISCOUNT } from '@/api/queries/queryKeys'
import { STALE_TIME_INFINITE } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

import { convertVerifyDiscountResult } from './paymentPlan'
import type { DiscountCodeInfo } from './priceTypes'

/** The member's code as it counts here: it was verified for one half of a hybrid class, the other can refuse it. */
export const useDiscountCode = (held?: DiscountCodeInfo, sessionId?: number) => {
  const { hostId } = useHostContext()
  const isAsked = held !== undefined && held.sessionId !== sessionId
  const accessCode = held?.discount.usedCode ?? ''
  const request = {
    hostId,
    price: 0,
    accessCode,
    sessionId,
    isCustomGiftCard: false,
    isMembershipProrated: false,
  } as const

  const { data, isLoadingError } = usePlavernQuery(
    [QUERY_SESSION_DISCOUNT, { hostId, sessionId, accessCode }],
    verifyDiscountCode(request),
    // A refusal is told once, and the price is shown without the code.
    { enabled: isAsked, staleTime: STALE_TIME_INFINITE, refetchOnWindowFocus: false, hasNoFace: true },
  )
  if (!isAsked) return { discountCode: held, isDiscountKnown: true }
  if (data) return { discountCode: convertVerifyDiscountResult(data), isDiscountKnown: true }
  return { discountCode: isLoadingError ? undefined : held, isDiscountKnown: isLoadingError }
}
