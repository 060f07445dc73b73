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
    /** Nothing is due now, but payments follow. */
    isAllDueLater: boolean
  }
}

const DIRECT_DEBIT_TYPES: readonly PaymentMethodTypes[] = [
  PaymentMethodTypes.BECS,
  PaymentMethodTypes.ACH_DIRECT_DEBIT,
  PaymentMethodTypes.IDEAL,
]

/** Ways that can be charged later without the member. */
const CHARGED_AGAIN: readonly PaymentType[] = [PaymentType.CARD, PaymentType.DIRECT_DEBIT]

type Rule = (input: PaymentTypesInput) => boolean

const canPayByCard: Rule = ({ hostMethodTypes, hasPaymentAccount, derivedData }) =>
  hostMethodTypes.includes(PaymentMethodTypes.CARD) &&
  hasPaymentAccount &&
  !derivedData.isMembershipPaymentRequired

/** Not later, for a place that has become free or after a trial. */
const isPaidAtOnce: Rule = ({ derivedData }) =>
  !derivedData.isWaitlistJoin && !derivedData.isMembershipFreeTrial

const canPayByDirectDebit: Rule = input =>
  input.hostMethodTypes.some(type => DIRECT_DEBIT_TYPES.includes(type)) &&
  input.hasPaymentAccount &&
  input.offerStatus !== OfferStatus.ACTIVE &&
  !input.derivedData.isMembershipPaymentRequired &&
  isPaidAtOnce(input)

const canPayByYappy: Rule = ({ hostMethodTypes, offerStatus, derivedData }) =>
  hostMethodTypes.includes(PaymentMethodTypes.YAPPY) &&
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE

const canPayAtHost: Rule = ({ offerStatus, derivedData }) =>
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isFree &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE

/** In the order in which they are offered; the first is chosen at the start. */
const RULES: Record<PaymentType, Rule> = {
  [PaymentType.MEMBERSHIP]: ({ membershipTypesLength }) => membershipTypesLength > 0,
  [PaymentType.CARD]: canPayByCard,
  [PaymentType.DIRECT_DEBIT]: canPayByDirectDebit,
  [PaymentType.APPLE_OR_GOOGLE_PAY]: input =>
    input.isPlatformPaySupported && canPayByCard(input) && isPaidAtOnce(input),
  [PaymentType.YAPPY]: canPayByYappy,
  [PaymentType.PAY_LATER]: canPayAtHost,
}
const TYPES = Object.keys(RULES) as PaymentType[]

export const getAvailablePaymentTypes = (input: PaymentTypesInput) => {
  const waysToPay = describeEntity(input.entity)?.waysToPay ?? []
  const isOffered = (type: PaymentType) =>
    waysToPay.includes(type) && (!input.derivedData.isAllDueLater || CHARGED_AGAIN.includes(type))
  return TYPES.filter(type => isOffered(type) && RULES[type](input))
}

/** In the host's order. */
export const getDirectDebitTypes = (hostMethodTypes: readonly PaymentMethodTypes[]) =>
  hostMethodTypes.filter(type => DIRECT_DEBIT_TYPES.includes(type))
