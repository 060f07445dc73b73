/*
 * Checks a purchase for the waivers it still needs, then stores in the shared world what it tells
 * about the buyer. rememberBuyer gets the unsigned texts from openDocuments and throws before its
 * first write, so a refused purchase leaves no trace. keepAddress is exported as well, for storing
 * an address on its own.
 */
import { WaiverType } from '@/api/enumerations/wire'
import type { BillingAddress } from '@/api/records/payments'

import { Mismatch } from '../http/fields'
import type { Member } from './people'
import type { World } from './world'

type BuyerDetails = {
  buyForMemberId?: number
  homeLocationId?: number
  waiverTypes?: WaiverType[]
  isWaiverAccepted?: boolean
  billingAddress?: BillingAddress
}

type Purchased = { isMembership?: boolean; isOther?: boolean }

/** Texts that the host has and the account hasn't accepted, as far as they concern what is bought. */
const openDocuments = (
  world: World,
  hostId: number,
  { accountId, isChild }: { accountId: number; isChild: boolean },
  { isMembership = false, isOther = false }: Purchased,
) => {
  const host = world.hosts.find(({ id }) => id === hostId)
  if (!host?.showWaiverCheckbox) return []
  const documents: [WaiverType, string | null | undefined, boolean][] = [
    [WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS, host.membershipWaiver, isMembership],
    [WaiverType.WAIVER, host.terms, isOther],
    [WaiverType.CHILD_WAIVER, host.childWaiverText, isOther && isChild],
    [WaiverType.PRIVACY_POLICY, host.privacyPolicy, true],
  ]
  return documents
    .filter(([type, words, isNeeded]) => {
      // An empty or missing text needs no signature. The key has to be built exactly as in
      // rememberBuyer, or a signed text would be asked for again.
      return isNeeded && words && !world.acceptedWaivers.has(`${accountId}/${hostId}/${type}`)
    })
    .map(([type]) => type)
}

/** What a purchase says about its buyer stays known: signed documents, home location and address. */
export const rememberBuyer = (
  world: World,
  member: Member,
  hostId: number,
  details: BuyerDetails,
  purchased: Purchased = { isOther: true },
) => {
  if (details.buyForMemberId === member.memberId) {
    throw new Mismatch("body.buyForMemberId: only for another account than the member's own")
  }
  const accountId = details.buyForMemberId ?? member.memberId
  // Types that come without isWaiverAccepted count as not accepted.
  const accepted = details.isWaiverAccepted ? (details.waiverTypes ?? []) : []
  // An account other than the member's own is treated as a child. Signatures and home location are
  // stored under that account, the address under the member.
  const buyer = { accountId, isChild: accountId !== member.memberId }
  const missing = openDocuments(world, hostId, buyer, purchased).filter(type => !accepted.includes(type))
  if (missing.length > 0) throw new Mismatch(`body.waiverTypes: not accepted yet: ${missing.join(', ')}`)

  for (const type of accepted) world.acceptedWaivers.add(`${accountId}/${hostId}/${type}`)
  if (details.billingAddress) keepAddress(world, member, details.billingAddress)
  if (details.homeLocationId !== undefined) {
    world.homeLocations.set(`${accountId}/${hostId}`, details.homeLocationId)
  }
}

export const keepAddress = (world: World, { memberId }: Member, address: BillingAddress) => {
  // Only street and zipcode are compared, so the same address with another difference isn't added
  // twice.
  const isKnown = world.addresses.some(
    known =>
      known.memberId === memberId && known.address === address.address && known.zipcode === address.zipcode,
  )
  if (!isKnown) world.addresses.push({ id: world.newId(), memberId, ...address })
}
