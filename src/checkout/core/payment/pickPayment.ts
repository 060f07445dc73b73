import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import type { LatestPaymentMethod } from '@/api/records/hosts'
import type { CardPaymentMethod, CheckoutPaymentMethod } from '@/checkout/core/cart/cartTypes'
import type { CheckoutChoices, ShownPayment } from '@/checkout/core/cart/checkoutChoices'
import type { EntityDescription } from '@/checkout/core/kinds/kind'

import type { PaymentTypesState } from './usePaymentTypes'

type PaymentTypeInput = {
  chosen?: PaymentType
  /** By the page, and nothing that decides about it was chosen since. */
  shown?: Omit<ShownPayment, 'basis'>
  paymentTypes: PaymentTypesState
  /** That can pay. */
  membershipTypes: readonly MembershipTypes[]
  description?: EntityDescription
  /** Nothing is to be paid, now or later. */
  isFree: boolean
}

/**
 * The chosen way to pay while it's offered, else the first. What the page has shown counts as chosen: once that is
 * gone nothing is, or the next press would pay by what the member never saw.
 */
export const pickPaymentType = ({
  chosen,
  shown,
  paymentTypes,
  membershipTypes,
  description,
  isFree,
}: PaymentTypeInput) => {
  if (description?.isPaidAtHost) return PaymentType.PAY_LATER
  const { availablePaymentTypes, isFirstTypeCertain } = paymentTypes
  const isShownMembershipGone = shown?.membershipType && !membershipTypes.includes(shown.membershipType)
  const offered = availablePaymentTypes.filter(
    type => type !== PaymentType.MEMBERSHIP || !isShownMembershipGone,
  )
  if (chosen && offered.includes(chosen)) return chosen
  if (shown) return offered.find(type => type === shown.paymentType)
  return isFirstTypeCertain && !isFree ? offered[0] : undefined
}

/** What the money comes from, as the host's fees depend on it. */
export const pickPaymentMethodType = (
  paymentType: PaymentType | undefined,
  offeredDebits: readonly PaymentMethodTypes[],
  chosen?: PaymentMethodTypes,
) => {
  switch (paymentType) {
    case PaymentType.CARD:
    case PaymentType.APPLE_OR_GOOGLE_PAY:
      return PaymentMethodTypes.CARD
    case PaymentType.DIRECT_DEBIT:
      return chosen && offeredDebits.includes(chosen) ? chosen : offeredDebits[0]
    default:
      return undefined
  }
}

export const toCardMethod = ({
  paymentMethod: id,
  last4,
  expiresAt,
}: LatestPaymentMethod): CardPaymentMethod => ({
  type: PaymentMethodTypes.CARD,
  id,
  // Whatever of it is unknown: what pays is shown.
  cardData: { last4: last4 ?? '', expiresAt: expiresAt ?? undefined },
})

type PaymentMethodInput = {
  paymentType?: PaymentType
  paymentMethodType?: PaymentMethodTypes
  choices: Pick<CheckoutChoices, 'paymentMethod' | 'paymentAccountId'>
  /** The host's payment account that is paid. */
  paymentAccountId?: number
  cardOnFile?: LatestPaymentMethod | null
  bankAccountOnFile?: LatestPaymentMethod | null
  description?: EntityDescription
  phoneSystem: 'ios' | 'android'
}

/** The chosen card or bank account, else the one that the member has saved. */
export const pickPaymentMethod = ({
  paymentType,
  paymentMethodType,
  choices: { paymentMethod: chosen, paymentAccountId: chosenForId },
  paymentAccountId,
  cardOnFile,
  bankAccountOnFile,
  description,
  phoneSystem,
}: PaymentMethodInput): CheckoutPaymentMethod | undefined => {
  if (paymentType === PaymentType.APPLE_OR_GOOGLE_PAY) {
    return phoneSystem === 'ios'
      ? { type: PaymentMethodTypes.CARD, isApplePay: true }
      : { type: PaymentMethodTypes.CARD, isGooglePay: true }
  }
  const type = description?.isOnlyCardTaken ? PaymentMethodTypes.CARD : paymentMethodType
  // It is known to one of the host's payment accounts alone.
  if (chosen && chosen.type === type && chosenForId === paymentAccountId) return chosen

  if (type === PaymentMethodTypes.CARD) return cardOnFile ? toCardMethod(cardOnFile) : undefined
  return type === PaymentMethodTypes.ACH_DIRECT_DEBIT && bankAccountOnFile
    ? { type, id: bankAccountOnFile.paymentMethod }
    : undefined
}
