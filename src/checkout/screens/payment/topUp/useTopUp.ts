/*
 * Turns an amount and a card into a payment that can be sent, tried again or taken up later, and
 * reports its stage to the screen. topUp fixes the request, the card check and the recharge inside
 * one finish function and hands that to the payment run. A payment kept in paymentsInDoubt comes
 * back through restore in the same shape, so pay treats both alike. Once finish resolves, the
 * queries of cards and memberships are invalidated and onAdded gets the amount.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { createKeyedCall, LostAnswer, restorePayment } from '@/api/clients/keyedCall'
import { type PaymentInDoubt, paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { rechargeCredits } from '@/api/operations/credits'
import {
  QUERIES_OF_BOUGHT_MEMBERSHIPS,
  QUERY_MEMBER_CARDS,
  QUERY_MEMBER_HOST_CARDS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import type { CardPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { doOnce } from '@/checkout/core/payment/doOnce'
import { usePaymentRun } from '@/checkout/core/payment/usePaymentRun'
import { PurchaseRefusal } from '@/checkout/core/purchase/purchase'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { formatFullName } from '@/components/formatting/formatFullName'
import { useHostContext } from '@/host/context/HostContext'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { useToast } from '@ui/toast/toastContext'

type TopUp = { amount: number; card: CardPaymentMethod }
type SentTopUp = { amount: number; finish: () => Promise<void> }

/** Charges a card and adds the money to the credits of the account that the checkout is for. */
export const useTopUp = ({ onAdded }: { onAdded: (amount: number) => void }) => {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { hostId } = useHostContext()
  const { showError } = useToast()
  const invalidateQueries = useInvalidateQueries()
  const { setupExistingCard } = useCardSetupOperations()
  const stripeConnectedAccount = useCheckout(({ cart }) => cart.hostStripeAccount)
  const account = useCheckout(({ cart }) => cart.memberAccount)
  const { formatHostCurrencyValue } = useHostCurrencyFormat()

  // A LostAnswer goes on unchanged, so it stays distinct from a refusal: the charge may have gone
  // through. Anything else becomes a PurchaseRefusal with a translated text and the first failure
  // as its cause.
  const refuse = (failure: unknown): never => {
    if (failure instanceof LostAnswer) throw failure
    throw new PurchaseRefusal(t('Payment unsuccessful - an error has occurred.'), { cause: failure })
  }

  const toSentTopUp = ({ amount, card }: TopUp): SentTopUp => {
    const paymentMethod = { ...card, cardData: card.cardData ?? {} }
    const request = { hostId, amount, paymentMethod, forMemberId: account?.id }
    const sentAt = Date.now()
    // Created outside finish, so that calling finish again goes through this same keyed call and
    // not through a new one.
    const recharge = createKeyedCall(keyedApi => rechargeCredits(request)({ api: keyedApi, user }), {
      isPayment: true,
      onSend: call =>
        paymentsInDoubt.keep({
          memberId: user.memberId,
          hostId,
          kind: 'top-up',
          sentAt,
          name: formatHostCurrencyValue(amount) ?? '',
          details: formatFullName(account ?? user),
          call,
        }),
    })
    // One wrapper for each top-up, shared by repeated calls of finish. A failed setup becomes a
    // PurchaseRefusal.
    const verifyCard = doOnce(() =>
      setupExistingCard({ paymentMethodId: card.id, hostId, stripeConnectedAccount }).catch(cause => {
        throw new PurchaseRefusal(t('Error while saving the card'), { cause })
      }),
    )
    const finish = async () => {
      // The card comes first: when its setup fails, the recharge is never sent.
      await verifyCard()
      await recharge(api).catch(refuse)
    }
    return { amount, finish }
  }

  // A record without a call can't be repeated, so there is nothing to restore. Otherwise only the
  // recharge runs again, without the card setup, and the amount is read from the body of the kept
  // call.
  const restore = ({ call }: PaymentInDoubt): SentTopUp | undefined => {
    if (!call) return undefined
    const recharge = restorePayment(call)
    const { amount } = call.body as { amount: number }
    return { amount, finish: async () => void (await recharge(api).catch(refuse)) }
  }

  const { run, start, tryAgain, forget } = usePaymentRun<SentTopUp>({
    kind: 'top-up',
    pay: async ({ amount, finish }) => {
      await finish()
      // Not awaited, so onAdded doesn't wait for the queries.
      void invalidateQueries(QUERY_MEMBER_CARDS, QUERY_MEMBER_HOST_CARDS, ...QUERIES_OF_BOUGHT_MEMBERSHIPS)
      onAdded(amount)
    },
    restore,
    onRefused: failure => {
      // Other failures show no toast here.
      if (failure instanceof PurchaseRefusal) showError(failure.message)
    },
  })

  return {
    stage: run?.stage,
    earlierTopUp: run?.found,
    topUp: (values: TopUp) => void start(toSentTopUp(values)),
    tryAgain,
    forget,
  }
}
