import { MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

type Memberships = readonly CompatibleBoughtMembership[]

/** In the order in which the kinds are offered; no other kind pays. */
const PAYING_TYPES = [
  MembershipTypes.SUBSCRIPTION,
  MembershipTypes.PACKAGE_EVENTS,
  MembershipTypes.PACKAGE_MONEY,
] as const

type OfferInput = {
  isDepositPayment: boolean
  /** Also an appointment with guests: only a subscription brings them. */
  isForGuests: boolean
}

const getOfferedTypes = ({ isDepositPayment, isForGuests }: OfferInput): readonly MembershipTypes[] => {
  if (isDepositPayment) return [MembershipTypes.PACKAGE_MONEY]
  return isForGuests ? [MembershipTypes.SUBSCRIPTION] : PAYING_TYPES
}

/** The memberships that may pay, by kind. */
export const categorizeMemberships = (memberships: Memberships, input: OfferInput) => {
  const offeredTypes = getOfferedTypes(input)
  const groups: Partial<Record<MembershipTypes, CompatibleBoughtMembership[]>> = {}
  for (const membership of memberships) {
    if (offeredTypes.includes(membership.type)) (groups[membership.type] ??= []).push(membership)
  }
  return { groups, types: PAYING_TYPES.filter(type => groups[type]) }
}

/** The chosen kind while it's offered, else the first. A deposit, known only with the price, takes fewer kinds. */
export const pickMembershipType = (offered: readonly MembershipTypes[], chosen?: MembershipTypes) =>
  chosen && offered.includes(chosen) ? chosen : offered[0]
