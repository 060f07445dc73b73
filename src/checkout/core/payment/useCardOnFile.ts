import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { getMemberHostLatestPaymentMethod } from '@/api/operations/hosts'
import { QUERY_MEMBER_HOST_CARDS } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { SavedPaymentMethodType } from '@/api/records/hosts'

type Args = {
  hostId: number
  stripeAccountId?: number
  paymentMethodType?: SavedPaymentMethodType
  isNeeded?: boolean
}

/** The card, or the bank account, that the member last saved at the host. */
export const useCardOnFile = ({
  hostId,
  stripeAccountId,
  paymentMethodType = PaymentMethodTypes.CARD,
  isNeeded = true,
}: Args) =>
  usePlavernQuery(
    [QUERY_MEMBER_HOST_CARDS, hostId, { stripeAccountId, paymentMethodType }],
    getMemberHostLatestPaymentMethod({
      hostId,
      stripeConnectedAccountId: stripeAccountId,
      paymentMethodType,
    }),
    // Where a saved card or account would stand, its absence is explained.
    { enabled: isNeeded, staleTime: STALE_TIME_15MIN, onError: undefined },
  )
