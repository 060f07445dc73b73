import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { getMemberHostLatestPaymentMethod } from '@/api/operations/hosts'
import { QUERY_MEMBER_HOST_CARDS } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

type Args = { hostId: number; stripeAccountId?: number }

/** The card that the member last saved at the host. */
export const useCardOnFile = ({ hostId, stripeAccountId }: Args) => {
  const paymentMethodType = PaymentMethodTypes.CARD
  const { data: cardOnFile, isLoading: isCardOnFileLoading } = usePlavernQuery(
    [QUERY_MEMBER_HOST_CARDS, hostId, { stripeAccountId, paymentMethodType }],
    getMemberHostLatestPaymentMethod({
      hostId,
      stripeConnectedAccountId: stripeAccountId,
      paymentMethodType,
    }),
    { staleTime: STALE_TIME_15MIN },
  )
  return { cardOnFile, isCardOnFileLoading }
}
