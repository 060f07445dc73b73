import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { withIdempotenceKey } from '@/api/clients/withIdempotenceKey'
import { readErrorBody } from '@/api/core/errors'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { rechargeCredits } from '@/api/operations/credits'
import {
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
  QUERY_MEMBER_CARDS,
  QUERY_MEMBER_HOST_CARDS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import type { CardPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHostContext } from '@/host/context/HostContext'
import { randomUuid } from '@/platform/crypto/randomUuid'
import { useToast } from '@ui/toast/toastContext'

type TopUp = { amount: number; card: CardPaymentMethod }

/** Charges a card and adds the money to the credits of the account that the checkout is for. */
export const useTopUp = () => {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { hostId } = useHostContext()
  const { showError } = useToast()
  const invalidateQueries = useInvalidateQueries()
  const { setupExistingCard } = useCardSetupOperations()
  const stripeConnectedAccount = useCheckout(({ cart }) => cart.hostStripeAccount)
  const forMemberId = useCheckout(({ cart }) => cart.memberAccount?.id)

  const isRunning = useRef(false)
  const unanswered = useRef<{ request: string; key: string }>(undefined)
  const [isPaying, setIsPaying] = useState(false)

  const recharge = async ({ amount, card }: TopUp) => {
    const request = { hostId, amount, paymentMethod: { ...card, cardData: card.cardData ?? {} }, forMemberId }
    const text = JSON.stringify(request)
    // The same once more after a lost answer must not charge the card twice.
    const key = unanswered.current?.request === text ? unanswered.current.key : randomUuid()
    unanswered.current = { request: text, key }
    try {
      await withIdempotenceKey(rechargeCredits(request), key)({ api, user })
    } catch (failure) {
      if (!readErrorBody(failure)) {
        throw new Error(
          t('We can’t tell yet whether your payment went through. Press again: you never pay twice.'),
          { cause: failure },
        )
      }
      unanswered.current = undefined
      throw new Error(t('Payment unsuccessful - an error has occurred.'), { cause: failure })
    }
    unanswered.current = undefined
  }

  const topUp = async ({ amount, card }: TopUp) => {
    if (isRunning.current) return false
    isRunning.current = true
    setIsPaying(true)
    try {
      await setupExistingCard({ paymentMethodId: card.id, hostId, stripeConnectedAccount }).catch(cause => {
        throw new Error(t('Error while saving the card'), { cause })
      })
      await recharge({ amount, card })
    } catch (failure) {
      showError(failure instanceof Error ? failure.message : String(failure))
      return false
    } finally {
      isRunning.current = false
      setIsPaying(false)
    }

    void invalidateQueries(
      QUERY_MEMBER_CARDS,
      QUERY_MEMBER_HOST_CARDS,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE,
      QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE,
    )
    return true
  }

  return { topUp, isPaying }
}
