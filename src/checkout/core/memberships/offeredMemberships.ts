/*
 * Turns the member's memberships of one kind into offers to choose from, and finds the packs that
 * a choice stands for. A pack that is tied to a plan or refused stays an offer of its own, while
 * the others are folded into one offer, or into two where money credits are parted by source.
 * Picking and toggling take these offers but return the real packs behind them, since a folded
 * membership is only a sum under an id of its own. Order matters throughout, as packs are used up
 * in the order in which they were chosen.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import { areCreditsEnough } from '@/checkout/core/payment/areCreditsEnough'
import {
  getMembershipAvailability,
  type MembershipAvailability,
  MembershipAvailabilityType,
} from '@/host/memberships/tiles/membershipAvailability'

/** A choice among the member's memberships. Credits that belong to no plan are one choice, however many packs they are. */
export type OfferedMembership = {
  id: number
  membership: CompatibleBoughtMembership
  packs: CompatibleBoughtMembership[]
  availability: MembershipAvailability
}

type Offer = Omit<OfferedMembership, 'availability'>

/**
 * Fixed ids for the folded offers, so that a toggle finds the same offer again even when the packs
 * in it have changed. They differ from each other because two folds can be on offer together.
 */
const ALL_CREDITS = -1
const REAL_MONEY_CREDITS = -2
const PROMOTIONAL_CREDITS = -3

/**
 * A refused pack stays out of the fold, or its credits would be counted in a sum that can't be
 * spent in full.
 */
const isFoldable = ({ membershipId, incompatibility }: CompatibleBoughtMembership) =>
  !membershipId && !incompatibility

const isPromotional = ({ moneyCreditsType }: CompatibleBoughtMembership) =>
  moneyCreditsType === BoughtMembershipMoneyCreditsType.PROMOTIONAL

const sum = (values: (number | null)[]) => values.reduce<number>((total, value) => total + (value ?? 0), 0)

/**
 * Apart from the id and the sums, the fields are those of the first pack and don't describe the
 * whole. No packs give an empty array, which lets the callers spread the result without a check.
 */
const fold = (id: number, packs: CompatibleBoughtMembership[]): Offer[] => {
  const [first] = packs
  if (!first) return []
  const membership = {
    ...first,
    id,
    classesLeft: sum(packs.map(({ classesLeft }) => classesLeft)),
    moneyLeft: sum(packs.map(({ moneyLeft }) => moneyLeft)),
  }
  return [{ id, membership, packs }]
}

type OfferSettings = { type?: MembershipTypes; enableNonTaxableMoneyCredits?: boolean }

const getOffers = (
  memberships: readonly CompatibleBoughtMembership[],
  { type, enableNonTaxableMoneyCredits }: OfferSettings,
): Offer[] => {
  const toOffer = (membership: CompatibleBoughtMembership): Offer => ({
    id: membership.id,
    membership,
    packs: [membership],
  })
  // Subscriptions are never folded, even without a plan, because a single one pays.
  if (type === MembershipTypes.SUBSCRIPTION) return memberships.map(toOffer)

  const foldable = memberships.filter(isFoldable)
  // The two filters split the foldable packs without overlap: a pack with no source recorded goes
  // with the real money. Promotional credits stand first and so are picked first.
  const accountCredits =
    type === MembershipTypes.PACKAGE_MONEY && enableNonTaxableMoneyCredits
      ? [
          ...fold(PROMOTIONAL_CREDITS, foldable.filter(isPromotional)),
          ...fold(
            REAL_MONEY_CREDITS,
            foldable.filter(pack => !isPromotional(pack)),
          ),
        ]
      : fold(ALL_CREDITS, foldable)
  // Last: packs that were bought for something like this are used up first.
  return [...memberships.filter(membership => !isFoldable(membership)).map(toOffer), ...accountCredits]
}

type Company = {
  isGuestOnlyCheckout?: boolean
  /** Who come along whatever pays. */
  guestCount?: number
}

/**
 * Availability is judged on the folded membership, not on each pack in it.
 */
export const getOfferedMemberships = (
  memberships: readonly CompatibleBoughtMembership[],
  { isGuestOnlyCheckout = false, guestCount, ...settings }: OfferSettings & Company,
): OfferedMembership[] =>
  getOffers(memberships, settings).map(offer => ({
    ...offer,
    availability: getMembershipAvailability({
      membership: offer.membership,
      isGuestOnlyCheckout,
      guestCount,
    }),
  }))

/** In the unit that the pack is counted in. */
export const getCreditsLeft = ({ type, moneyLeft, classesLeft }: CompatibleBoughtMembership) =>
  (type === MembershipTypes.PACKAGE_MONEY ? moneyLeft : classesLeft) ?? 0

/**
 * Adds plain floating-point numbers, so compare the total through areCreditsEnough and not
 * directly.
 */
export const sumCredits = (memberships: readonly CompatibleBoughtMembership[]) =>
  memberships.reduce((total, membership) => total + getCreditsLeft(membership), 0)

/** As many packs as the price takes, in their order. */
export const pickCredits = (
  offered: readonly OfferedMembership[],
  price: number,
  currency?: string | null,
) => {
  const picked: CompatibleBoughtMembership[] = []
  let credits = 0
  for (const { membership, packs } of offered) {
    // Checked before a pack is added, so a price of 0 picks nothing. If the packs run out first,
    // all usable ones are returned although they don't cover the price.
    if (areCreditsEnough(credits, price, { type: membership.type, currency })) break
    const left = getCreditsLeft(membership)
    if (membership.incompatibility || left <= 0) continue
    // A folded offer goes in whole, even when some of its packs would do.
    picked.push(...packs)
    credits += left
  }
  return picked
}

/** One subscription pays: the chosen one while it may, else the first that needs no confirmation. */
export const pickSubscription = (
  offered: readonly OfferedMembership[],
  chosen: readonly CompatibleBoughtMembership[] = [],
) => {
  const available = offered
    .filter(({ availability }) => availability.type === MembershipAvailabilityType.AVAILABLE)
    .map(({ membership }) => membership)
  // Matched by id, so the record returned is the one on offer and not the copy in the earlier
  // choice. Only the first chosen one counts.
  const kept = available.find(({ id }) => id === chosen[0]?.id)
  return kept ?? available.find(({ allowOverbooking }) => !allowOverbooking)
}

type Toggle = {
  offered: readonly OfferedMembership[]
  chosen: readonly CompatibleBoughtMembership[]
  id: number
}

export const isOfferChosen = ({ packs }: OfferedMembership, chosen: readonly CompatibleBoughtMembership[]) =>
  packs.some(pack => chosen.some(({ id }) => id === pack.id))

/** Puts a pack behind the chosen ones, which are used up in this order, or takes it back. */
export const toggleCredits = ({ offered, chosen, id }: Toggle) => {
  // An id that isn't on offer yields no packs, which leaves the choice as it was.
  const packs = offered.find(offer => offer.id === id)?.packs ?? []
  const others = chosen.filter(membership => !packs.some(pack => pack.id === membership.id))
  // If even one pack of the offer was chosen, all of them are taken back; otherwise all are added.
  // With [9] chosen, a fold of 1 and 2 gives [9, 1, 2], and toggling it again gives [9].
  return others.length < chosen.length ? others : [...chosen, ...packs]
}
