/*
 * Draws one chip for each payment type that the checkout offers and marks the one that the cart
 * holds. It keeps no choice of its own: a press goes to the checkout's selectPaymentType, and the
 * mark follows cart.paymentType.
 */
import { useTranslation } from 'react-i18next'

import { PaymentType } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'
import { phoneSystem } from '@/platform/device/device'
import { SelectionState } from '@ui/cards/SelectableContainer'

import { ChipRow, ChipRowSkeleton } from '../ChipRow'
import { FailedReads } from '../page/FailedReads'

/**
 * Translation keys. The Record type makes a payment type without a label fail to compile. The
 * wallet's label is settled once, when the module loads: 'ios' gives Apple Pay, anything else
 * Google Pay.
 */
const labelIds: Record<PaymentType, string> = {
  [PaymentType.CARD]: 'payment-type-card',
  [PaymentType.DIRECT_DEBIT]: 'payment-type-direct-debit',
  [PaymentType.APPLE_OR_GOOGLE_PAY]:
    phoneSystem === 'ios' ? 'payment-type-apple-pay' : 'payment-type-google-pay',
  [PaymentType.MEMBERSHIP]: 'payment-type-memberships',
  [PaymentType.PAY_LATER]: 'payment-type-pay-later',
  [PaymentType.YAPPY]: 'payment-type-yappy',
}

/** How to pay. */
export function PaymentTypeSection() {
  const { t } = useTranslation()
  const { availablePaymentTypes, arePaymentTypesKnown, areHostMethodsFailed } = useCheckout(
    ({ paymentTypes }) => paymentTypes,
  )
  const chosenType = useCheckout(({ cart }) => cart.paymentType)
  const selectPaymentType = useCheckout(checkout => checkout.selectPaymentType)

  // A failed read of the host's methods doesn't end up here by itself: its notice stands below the
  // chips, so the types that are available can still be chosen.
  if (!arePaymentTypesKnown) return <ChipRowSkeleton />
  return (
    <>
      <ChipRow
        items={availablePaymentTypes.map(type => ({
          key: type,
          label: t(labelIds[type]),
          state: type === chosenType ? SelectionState.Selected : SelectionState.Unselected,
          onPress: () => selectPaymentType(type),
        }))}
      />
      {areHostMethodsFailed && <FailedReads />}
    </>
  )
}
