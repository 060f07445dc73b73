import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { MemberAccount } from '@/api/records/children'
import type { MemberHomeLocation } from '@/api/records/homeLocations'
import type { Host, HostLocation, MemberWaiversStatus } from '@/api/records/hosts'
import type { CustomQuestion } from '@/api/records/customQuestion'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { ProductVariant } from '@/api/records/products'
import { getSessionSpotsLeft } from '@/bookings/rules/capacity'
import type { CheckoutEntity, CheckoutMemberAccount } from '@/checkout/core/cart/cartTypes'
import {
  type CheckoutWaiver,
  type DocumentToSign,
  getAllRequiredDocumentsToSign,
  getWaiversToShow,
} from '@/checkout/core/documents/waivers'
import {
  type CheckoutGuestPassInfo,
  getCheckoutMembershipGuestPassInfo,
} from '@/host/memberships/tiles/guestPassInfo'

import { getEligibleMemberAccounts, pickAccount } from './eligibleAccounts'
import { isWaitlistJoin as getIsWaitlistJoin } from './waitlistJoin'

export const MONEY_PAYMENT_TYPES: readonly PaymentType[] = [
  PaymentType.CARD,
  PaymentType.DIRECT_DEBIT,
  PaymentType.APPLE_OR_GOOGLE_PAY,
  PaymentType.YAPPY,
]

export type EntityDerivedData = {
  isWaitlistJoin: boolean
  selectedCredits: number
  isSubscription: boolean
  isPackageMoney: boolean
  isPackageEvents: boolean
  roomId?: number
  isMembershipPaymentRequired: boolean
  waivers: CheckoutWaiver[]
  documentsToSign: DocumentToSign[]
  showWaiver: boolean
  showHomeLocation: boolean
  isChildMember: boolean
  customQuestions?: CustomQuestion[] | null
  isHybridSession: boolean
  memberAccounts: CheckoutMemberAccount[]
  productVariants?: ProductVariant[]
  isCustomGiftCardValue: boolean
  isMembershipFreeTrial: boolean
  isMoneyPayment: boolean
  subscriptionGuestPassInfo: CheckoutGuestPassInfo | null
  isPaymentPlanAllowed: boolean
  isGuestOnlyCheckout: boolean
  numberOfAvailableSpots: number | null
}

export type EntityDerivedInput = {
  entity?: CheckoutEntity
  accountId?: number
  paymentType?: PaymentType
  membershipType?: MembershipTypes
  boughtMemberships?: CompatibleBoughtMembership[]
  allMemberAccounts: MemberAccount[]
  host?: Host
  waiversStatus: readonly MemberWaiversStatus[]
  /** Missing while they aren't known. */
  memberHomeLocations?: readonly MemberHomeLocation[]
  homeLocations: readonly HostLocation[]
  autoBookEntityType?: EntityType
  hybridOnlineSessionId?: number
  giftCardValue?: number
}

/** Where the thing takes place, if anywhere. */
const getEntityLocationId = (entity?: CheckoutEntity) => {
  if (entity?.type === EntityType.APPOINTMENT) return entity.data.selectedVenue?.locationId
  if (entity?.type === EntityType.SESSION) return entity.data.locationInfo?.id
  if (entity?.type === EntityType.PRODUCT) return entity.data.locationId
  return undefined
}

const getIsMembershipRequired = (entity: CheckoutEntity | undefined, isWaitlistJoin: boolean) => {
  if (entity?.type === EntityType.SESSION) return entity.data.requireMembershipBooking
  return (
    entity?.type === EntityType.APPOINTMENT &&
    entity.data.selectedService.isMembershipPaymentRequired &&
    !isWaitlistJoin
  )
}

const getCustomQuestions = (entity?: CheckoutEntity) => {
  if (entity?.type === EntityType.APPOINTMENT) return entity.data.selectedService.customQuestions
  if (entity?.type === EntityType.SESSION || entity?.type === EntityType.MEMBERSHIP) {
    return entity.data.customQuestions
  }
  return undefined
}

type HomeLocationInput = Pick<
  EntityDerivedInput,
  'entity' | 'host' | 'memberHomeLocations' | 'homeLocations'
> & { accountId?: number }

/** The host wants to know at which of its locations the account is at home, and it hasn't said. */
const getIsHomeLocationAsked = ({
  entity,
  host,
  memberHomeLocations,
  homeLocations,
  accountId,
}: HomeLocationInput) => {
  const settings = host?.memberHomeLocationSettings
  const isOffered = settings?.isEnabled && homeLocations.length > 0
  if (!isOffered || !memberHomeLocations || accountId === undefined) return false
  if (memberHomeLocations.some(({ memberId }) => memberId === accountId)) return false

  const locationId = getEntityLocationId(entity)
  return (
    Boolean(settings.alwaysRequireHomeLocationOnCheckout) ||
    entity?.type === EntityType.GIFT_CARD ||
    !homeLocations.some(({ id }) => id === locationId)
  )
}

/** What follows from the thing that is bought, and from who buys it how. */
export const getEntityDerivedData = (input: EntityDerivedInput): EntityDerivedData => {
  const { entity, paymentType, membershipType, boughtMemberships = [], host } = input
  const isWaitlistJoin = getIsWaitlistJoin(entity)
  const session = entity?.type === EntityType.SESSION ? entity.data : undefined

  const memberAccounts = getEligibleMemberAccounts({
    allMemberAccounts: input.allMemberAccounts,
    statuses: session?.sessionMemberStatuses,
    isWaitlistJoin,
  })
  const account = pickAccount(memberAccounts, input.accountId)
  const isChildMember = account?.isChildAccount ?? false
  const isGuestOnlyCheckout = account?.supportGuestBookingOnly ?? false

  const entityTypes = [entity?.type, input.autoBookEntityType].filter(type => type !== undefined)
  const waivers = getWaiversToShow({
    entityTypes,
    host,
    status: input.waiversStatus.find(({ memberId }) => memberId === account?.id),
    isChildMember,
  })
  const isMoneyPayment = paymentType !== undefined && MONEY_PAYMENT_TYPES.includes(paymentType)
  const isSubscription = membershipType === MembershipTypes.SUBSCRIPTION
  const isMembershipFreeTrial = entity?.type === EntityType.MEMBERSHIP && entity.data.freeTrial
  const subscription = isSubscription ? boughtMemberships[0] : undefined

  return {
    isWaitlistJoin,
    selectedCredits: boughtMemberships.reduce(
      (sum, { type, moneyLeft, classesLeft }) =>
        sum + ((type === MembershipTypes.PACKAGE_MONEY ? moneyLeft : classesLeft) ?? 0),
      0,
    ),
    isSubscription,
    isPackageMoney: membershipType === MembershipTypes.PACKAGE_MONEY,
    isPackageEvents: membershipType === MembershipTypes.PACKAGE_EVENTS,
    roomId: session?.roomId ?? undefined,
    isMembershipPaymentRequired: getIsMembershipRequired(entity, isWaitlistJoin) || isGuestOnlyCheckout,
    waivers,
    documentsToSign: getAllRequiredDocumentsToSign(entity, waivers),
    showWaiver:
      waivers.some(({ isWaiverAccepted }) => !isWaiverAccepted) &&
      entity?.type !== EntityType.PRODUCT &&
      entity?.type !== EntityType.GIFT_CARD,
    showHomeLocation: getIsHomeLocationAsked({ ...input, accountId: account?.id }),
    isChildMember,
    customQuestions: getCustomQuestions(entity),
    isHybridSession: input.hybridOnlineSessionId !== undefined,
    memberAccounts,
    productVariants: entity?.type === EntityType.PRODUCT ? entity.data.variants : undefined,
    isCustomGiftCardValue: entity?.type === EntityType.GIFT_CARD && input.giftCardValue === undefined,
    isMembershipFreeTrial,
    isMoneyPayment,
    subscriptionGuestPassInfo: (subscription && getCheckoutMembershipGuestPassInfo(subscription)) ?? null,
    isPaymentPlanAllowed: !isMembershipFreeTrial && isMoneyPayment && paymentType !== PaymentType.YAPPY,
    isGuestOnlyCheckout,
    numberOfAvailableSpots: session ? getSessionSpotsLeft(session) : null,
  }
}
