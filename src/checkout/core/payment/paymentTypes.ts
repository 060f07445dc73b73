import { EntityType, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutDerivedData } from '@/checkout/core/checkoutValue'
import { OfferStatus } from '@/checkout/core/price/offer'
import {
  isFreeAppointmentWithRequiredCard,
  isTuitionExclusiveEntity,
} from '@/checkout/core/kinds/entityPayment'

export type PaymentTypesInput = {
  entity?: CheckoutEntity
  /** What the host takes, in its order. */
  hostMethodTypes: readonly PaymentMethodTypes[]
  /** The host has an account at the payment service, and uses it. */
  hasPaymentAccount: boolean
  isPlatformPaySupported: boolean
  membershipTypesLength: number
  isMembershipPaymentDisabled: boolean
  offerStatus: OfferStatus
  derivedData: Pick<
    CheckoutDerivedData,
    | 'isWaitlistJoin'
    | 'isFreeBooking'
    | 'isMembershipPaymentRequired'
    | 'isMembershipFreeTrial'
    | 'isGuestOnlyCheckout'
  >
}

const DIRECT_DEBIT_TYPES: readonly PaymentMethodTypes[] = [
  PaymentMethodTypes.BECS,
  PaymentMethodTypes.ACH_DIRECT_DEBIT,
  PaymentMethodTypes.IDEAL,
]

const BOUGHT_WITH_MEMBERSHIPS: readonly EntityType[] = [
  EntityType.SESSION,
  EntityType.APPOINTMENT,
  EntityType.ONDEMAND_VIDEO,
  EntityType.PRODUCT,
]

const isSessionOrMembership = (entity?: CheckoutEntity) =>
  entity?.type === EntityType.SESSION || entity?.type === EntityType.MEMBERSHIP

/** The card is charged again later, so nothing else will do. */
const isCardOnly = (entity?: CheckoutEntity) =>
  isTuitionExclusiveEntity(entity) || isFreeAppointmentWithRequiredCard(entity)

const canPayWithMembership = ({ entity, ...input }: PaymentTypesInput) =>
  entity !== undefined &&
  (BOUGHT_WITH_MEMBERSHIPS.includes(entity.type) ||
    (entity.type === EntityType.MEMBERSHIP && !entity.data.freeTrial)) &&
  !input.isMembershipPaymentDisabled &&
  input.membershipTypesLength > 0 &&
  !isCardOnly(entity)

const canPayByCard = ({ hostMethodTypes, hasPaymentAccount, derivedData }: PaymentTypesInput) =>
  hostMethodTypes.includes(PaymentMethodTypes.CARD) &&
  hasPaymentAccount &&
  !derivedData.isMembershipPaymentRequired

/** Ways that take money once and leave no card behind. */
const canPayOnce = ({ entity, derivedData }: PaymentTypesInput) =>
  !derivedData.isWaitlistJoin && !derivedData.isMembershipFreeTrial && !isCardOnly(entity)

const canPayByDirectDebit = (input: PaymentTypesInput) =>
  isSessionOrMembership(input.entity) &&
  input.hostMethodTypes.some(type => DIRECT_DEBIT_TYPES.includes(type)) &&
  input.hasPaymentAccount &&
  input.offerStatus !== OfferStatus.ACTIVE &&
  !input.derivedData.isMembershipPaymentRequired &&
  canPayOnce(input)

const canPayWithWallet = (input: PaymentTypesInput) => {
  const { entity, isPlatformPaySupported } = input
  const isSoldInStores =
    entity?.type === EntityType.ONDEMAND_COURSE ||
    entity?.type === EntityType.ONDEMAND_VIDEO ||
    (entity?.type === EntityType.MEMBERSHIP && entity.data.type === MembershipTypes.ON_DEMAND_SUBSCRIPTION)
  return (
    isPlatformPaySupported &&
    canPayByCard(input) &&
    entity !== undefined &&
    !isSoldInStores &&
    canPayOnce(input)
  )
}

const canPayByYappy = ({ entity, hostMethodTypes, offerStatus, derivedData }: PaymentTypesInput) =>
  isSessionOrMembership(entity) &&
  hostMethodTypes.includes(PaymentMethodTypes.YAPPY) &&
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE &&
  !isCardOnly(entity)

const canPayLater = ({ entity, offerStatus, derivedData }: PaymentTypesInput) =>
  entity?.type === EntityType.SESSION &&
  Boolean(entity.data.enableCheckoutPayLaterBooking) &&
  !isTuitionExclusiveEntity(entity) &&
  !derivedData.isGuestOnlyCheckout &&
  !derivedData.isFreeBooking &&
  !derivedData.isWaitlistJoin &&
  offerStatus !== OfferStatus.ACTIVE

/** In the order in which they are offered; the first is chosen at the start. */
const RULES: [type: PaymentType, isAvailable: (input: PaymentTypesInput) => boolean][] = [
  [PaymentType.MEMBERSHIP, canPayWithMembership],
  [PaymentType.CARD, canPayByCard],
  [PaymentType.DIRECT_DEBIT, canPayByDirectDebit],
  [PaymentType.APPLE_OR_GOOGLE_PAY, canPayWithWallet],
  [PaymentType.YAPPY, canPayByYappy],
  [PaymentType.PAY_LATER, canPayLater],
]

export const getAvailablePaymentTypes = (input: PaymentTypesInput) =>
  RULES.flatMap(([type, isAvailable]) => (isAvailable(input) ? [type] : []))

/** In the host's order. */
export const getDirectDebitTypes = (hostMethodTypes: readonly PaymentMethodTypes[]) =>
  hostMethodTypes.filter(type => DIRECT_DEBIT_TYPES.includes(type))
