/*
 * Has the payment platform turn the typed card into a payment method that the cart can hold. A
 * refusal comes back as a value: it is noted for error reporting, the member sees a toast, and the
 * caller gets undefined, which NewCardForm checks before it goes on.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { CardPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { payments } from '@/platform/payments/payments'
import type { NewCard } from '@/platform/payments/types'
import { useToast } from '@ui/toast/toastContext'

/**
 * Card months count from 1, dayjs months from 0: an expiryMonth of 12 becomes 11, December. The
 * year is set as it comes, so it has to be a full one.
 */
const toPaymentMethod = ({ id, last4, expiryMonth, expiryYear }: NewCard): CardPaymentMethod => ({
  type: PaymentMethodTypes.CARD,
  id,
  cardData: {
    last4,
    // Only month and year carry meaning.
    expiresAt: dayjs()
      .month(expiryMonth - 1)
      .year(expiryYear)
      .toISOString(),
  },
})

/** Makes a means of payment of the card in the field on screen; nothing when it is refused. */
export const useCreateCard = () => {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { showError } = useToast()
  const [isCreating, setIsCreating] = useState(false)

  const createCard = async () => {
    setIsCreating(true)
    const result = await payments.createCard({ email: user.email })
    setIsCreating(false)
    if ('card' in result) return toPaymentMethod(result.card)

    // Only a refusal gets this far, as the return above has taken every result with a card.
    errorReporting.addBreadcrumb({
      level: 'warning',
      category: 'checkout',
      message: 'Stripe payment method not retrieved.',
      data: { refusal: result.refusal },
    })
    showError(t('Card creation failed'))
  }

  return { createCard, isCreating }
}
