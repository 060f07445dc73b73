/*
 * Works out from the entity, the member's accounts and the host's settings what a checkout has to
 * show and ask. The entity is described first; its waitlist state then decides which accounts are
 * eligible, one of those is picked, and that account in turn decides about waivers, the home
 * location and guest-only booking. The steps therefore have to keep this order. Nothing is kept
 * between calls, and without an entity there is still a result, built on an empty description.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { MemberAccount } from '@/api/records/children'
import type { MemberHomeLocation } from '@/api/records/homeLocations'
import type { Host, HostLocation, MemberWaiversStatus } from '@/api/records/hosts'
import type { CustomQuestion } from '@/api/records/customQuestion'
import type { ProductVariant } from '@/api/records/products'
import { getSessionSpotsLeft } from '@/bookings/availability/capacity'
import type { CheckoutEntity, CheckoutMemberAccount } from '@/checkout/core/cart/cartTypes'
import {
  type CheckoutWaiver,
  type DocumentToSign,
  getAllRequiredDocumentsToSign,
  getWaiversToShow,
} from '@/checkout/core/documents/waivers'

import { getEligibleMemberAccounts, pickAccount } from './eligibleAccounts'
import type { EntityDescription } from './kind'
import { describeEntity } from './kinds'

export type EntityDerivedData = {
  isWaitlistJoin: boolean
  roomId?: number
  isMembershipPaymentRequired: boolean
  waivers: CheckoutWaiver[]
  documentsToSign: DocumentToSign[]
  /**
   * False for goods even while a waiver is open; documentsToSign is worked out separately.
   */
  showWaiver: boolean
  showHomeLocation: boolean
  isChildMember: boolean
  customQuestions?: CustomQuestion[] | null
  /**
   * Follows from the id of an online session in the input, not from the entity.
   */
  isHybridSession: boolean
  memberAccounts: CheckoutMemberAccount[]
  productVariants?: ProductVariant[]
  /**
   * True for a gift card until the input has a value; 0 counts as one.
   */
  isCustomGiftCardValue: boolean
  isMembershipFreeTrial: boolean
  isGuestOnlyCheckout: boolean
  /**
   * Is null for whatever isn't a session.
   */
  numberOfAvailableSpots: number | null
}

export type EntityDerivedInput = {
  entity?: CheckoutEntity
  /**
   * Only a wish: if this account isn't eligible, the first eligible one is used.
   */
  accountId?: number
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

type HomeLocationInput = Pick<
  EntityDerivedInput,
  'entity' | 'host' | 'memberHomeLocations' | 'homeLocations'
> & { accountId?: number; locationId?: number | null }

/** The host wants to know at which of its locations the account is at home, and it hasn't said. */
const getIsHomeLocationAsked = ({
  entity,
  host,
  memberHomeLocations,
  homeLocations,
  accountId,
  locationId,
}: HomeLocationInput) => {
  const settings = host?.memberHomeLocationSettings
  const isOffered = settings?.isEnabled && homeLocations.length > 0
  // While the list isn't known the answer is no, so that an account that may have a home location
  // isn't asked too early.
  if (!isOffered || !memberHomeLocations || accountId === undefined) return false
  if (memberHomeLocations.some(({ memberId }) => memberId === accountId)) return false

  // With home locations 5 and 8, buying at 5 asks nothing unless the host always asks. Buying at
  // 9, or something without a place, does ask, since no id matches. A gift card asks regardless of
  // place.
  return (
    Boolean(settings.alwaysRequireHomeLocationOnCheckout) ||
    entity?.type === EntityType.GIFT_CARD ||
    !homeLocations.some(({ id }) => id === locationId)
  )
}

/** What follows from the thing that is bought, and from who buys it. */
export const getEntityDerivedData = (input: EntityDerivedInput): EntityDerivedData => {
  const { entity, host } = input
  const description: Partial<EntityDescription> = describeEntity(entity) ?? {}
  const { isWaitlistJoin = false, isTrial: isMembershipFreeTrial = false } = description
  const session = entity?.type === EntityType.SESSION ? entity.data : undefined

  const memberAccounts = getEligibleMemberAccounts({
    allMemberAccounts: input.allMemberAccounts,
    statuses: session?.sessionMemberStatuses,
    isWaitlistJoin,
  })
  // Stays undefined if no account is eligible; the child and guest flags are then false and no
  // home location is asked.
  const account = pickAccount(memberAccounts, input.accountId)
  const isChildMember = account?.isChildAccount ?? false
  const isGuestOnlyCheckout = account?.supportGuestBookingOnly ?? false

  // A membership that books a class counts as both types, so the waivers of both can apply.
  const entityTypes = [entity?.type, input.autoBookEntityType].filter(type => type !== undefined)
  const waivers = getWaiversToShow({
    entityTypes,
    host,
    status: input.waiversStatus.find(({ memberId }) => memberId === account?.id),
    isChildMember,
  })

  // For the home location, the accountId after the spread replaces the requested one: if 101 was
  // requested but only 111 is eligible, the home location of 111 counts.
  return {
    isWaitlistJoin,
    roomId: session?.roomId ?? undefined,
    isMembershipPaymentRequired: Boolean(description.isMembershipRequired) || isGuestOnlyCheckout,
    waivers,
    documentsToSign: getAllRequiredDocumentsToSign(entity, waivers),
    showWaiver: waivers.some(({ isWaiverAccepted }) => !isWaiverAccepted) && !description.isGoods,
    showHomeLocation: getIsHomeLocationAsked({
      ...input,
      accountId: account?.id,
      locationId: description.locationId,
    }),
    isChildMember,
    customQuestions: description.questions,
    isHybridSession: input.hybridOnlineSessionId !== undefined,
    memberAccounts,
    productVariants: entity?.type === EntityType.PRODUCT ? entity.data.variants : undefined,
    isCustomGiftCardValue: entity?.type === EntityType.GIFT_CARD && input.giftCardValue === undefined,
    isMembershipFreeTrial,
    isGuestOnlyCheckout,
    numberOfAvailableSpots: session ? getSessionSpotsLeft(session) : null,
  }
}
