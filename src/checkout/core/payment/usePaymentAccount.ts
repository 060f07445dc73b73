import { getHostStripeAccount } from '@/api/operations/hosts'
import { QUERY_HOST_STRIPE_ACCOUNT } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { EntityIdVariable } from '@/api/records/payments'
import { useHost } from '@/host/context/useHost'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

type PaymentAccountArgs = {
  /** The place of an appointment can still be open. */
  areIdsKnown: boolean
  ids: EntityIdVariable
  buyForMemberId?: number
  homeLocationId?: number
  isGiftCard: boolean
}

/** The host can have several accounts at the payment service: this purchase goes to one of them. */
export const usePaymentAccount = ({
  areIdsKnown,
  ids,
  buyForMemberId,
  homeLocationId,
  isGiftCard,
}: PaymentAccountArgs) => {
  const { host, hostId } = useHost()
  const { appointmentServiceId, appointmentVenueId, appointmentReservationId } = ids
  const isPlaceMissing =
    appointmentServiceId !== undefined && (appointmentVenueId ?? appointmentReservationId) === undefined
  const query = { hostId, buyForMemberId, homeLocationId, ...ids, ...(isGiftCard && { isGiftCard }) }

  const { data, isFetching, isLoadingError } = usePlavernQuery(
    [QUERY_HOST_STRIPE_ACCOUNT, query],
    getHostStripeAccount(query),
    {
      enabled: areIdsKnown && !isPlaceMissing && buyForMemberId !== undefined,
      keepPreviousData: true,
      onSuccess: account => {
        if (account?.accountId) return
        errorReporting.addBreadcrumb({
          category: 'checkout',
          level: 'error',
          message: 'Received empty host stripe connected account',
          data: query,
        })
      },
    },
  )
  return {
    hostStripeAccount: (data?.accountId ? data : host?.stripeConnect) ?? undefined,
    isStripeAccountFetching: isFetching,
    // Without it the money could go to another of the host's accounts.
    paymentAccountRead: { isKnown: !isFetching && !isLoadingError, isFailed: isLoadingError },
  }
}
