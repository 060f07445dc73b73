import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { OfferStatus } from '@/checkout/core/price/offer'

export type PaymentTypesInput = {
  entity?: CheckoutEntity
  /** What the host takes, in its order. */
  hostMethodTypes: readonly PaymentMethodTypes[]
  /** The host has an account at the payment service, and uses it. */
  hasPaymentAccount: boolean
  isPlatformPaySupported: boolean
  membershipTypesLength: number
  offerStatus: OfferStatus
  derivedData: Pick<
    EntityDerivedData,
    'isWaitlistJoin' | 'isMembershipPaymentRequired' | 'isMembershipFreeTrial' | 'isGuestOnlyCheckout'
  > & {
    /** Nothing is to be paid, by whoever books it. */
    isFree: boolean
    /** Only a card is left for payments that follow. */
    isPaidLater: boolean
  }
}

const DIRECT_DEBIT_TYPES: readonly PaymentMethodTypes[] = [
  PaymentMethodTypes.BECS,
  PaymentMethodTypes.ACH_DIRECT_DEBIT,
  PaymentMethodTypes.IDEAL,
]

type Rule = (input: PaymentTypesInput) => boolean

const canPayByCard: Rule = ({ hostMethodTypes, hasPaymentAccount, derivedData }) =>
  hostMethodTypes.includes(PaymentMethodTypes.CARD) &&
  hasPaymentAccount &&
  !derivedData.isMembershipPaymentRequired

/** Ways that take money once and leave no card behind. */
const canPayOnce: Rule = ({ derivedData }) =>
  !derivedData.isWaitlistJoin && !derivedData.isMembershipFreeTrial

const canPayByDirectDebit: Rule = input =>
  input.hostMethodTypes.some(type => DIRECT_DEBIT_TYPES.includes(type)) &&
  input.hasPaymentAccount &&
  input.offerStatus !== OfferStatus.ACTIVE &&
  !input.derivedData.isMembershipPaymentRequired &&
  canPayOnce(input)

const canPayByYappy: Rule = ({ hostMethodTypes, offerStatus, derivedData }) =>
  hostMethodTypes.includes(PaymentMethodTypes.YAPPY) &&
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE

const canPayLater: Rule = ({ offerStatus, derivedData }) =>
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isFree &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE

/** In the order in which they are offered; the first is chosen at the start. */
const RULES: [type: PaymentType, isPossible: Rule][] = [
  [PaymentType.MEMBERSHIP, ({ membershipTypesLength }) => membershipTypesLength > 0],
  [PaymentType.CARD, canPayByCard],
  [PaymentType.DIRECT_DEBIT, canPayByDirectDebit],
  [
    PaymentType.APPLE_OR_GOOGLE_PAY,
    input => input.isPlatformPaySupported && canPayByCard(input) && canPayOnce(input),
  ],
  [PaymentType.YAPPY, canPayByYappy],
  [PaymentType.PAY_LATER, canPayLater],
]

export const getAvailablePaymentTypes = (input: PaymentTypesInput) => {
  const waysToPay = input.derivedData.isPaidLater
    ? [PaymentType.CARD]
    : (describeEntity(input.entity)?.waysToPay ?? [])
  return RULES.flatMap(([type, isPossible]) => (waysToPay.includes(type) && isPossible(input) ? [type] : []))
}

/** In the host's order. */
export const getDirectDebitTypes = (hostMethodTypes: readonly PaymentMethodTypes[]) =>
  hostMethodTypes.filter(type => DIRECT_DEBIT_TYPES.includes(type))
