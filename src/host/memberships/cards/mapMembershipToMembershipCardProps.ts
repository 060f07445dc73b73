/*
 * Turns a plan on sale into card props, with its price worded into the buy button. The usage and
 * end texts are taken from the plan alone, without a purchase. Earlier purchases listed on the
 * plan feed two other things: the status badge, from the member's own purchase, and the avatars,
 * from everybody who holds one.
 */
import { t } from 'i18next'

import { PriceTypes } from '@/api/enumerations/wire'
import type { MemberAccount } from '@/api/records/children'
import type { Membership } from '@/api/records/memberships'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import type { MembershipCardProps } from '@/components/memberships/MembershipCard'
import { mapMembersToAvatarBadgeData } from '@/components/people/avatarBadges'

import { getBoughtMembershipStatus } from './boughtMembershipStatus'
import { getEndsDateText, getEndsText } from './endsTexts'
import { getHoldersOfPurchases } from './membershipHolders'
import { getMembershipUsageLimits } from './usageLimits'

/** A plan's price, or the range of a price that the member chooses. */
export const getMembershipPriceFormated = (plan: Membership, currency?: string | null) => {
  const { priceType, priceBeforeProration, minimumPrice, maximumPrice } = plan
  // A price of 0 fails this test and ends as undefined, so callers must deal with free plans
  // themselves.
  if (priceType === PriceTypes.FIXED_PRICE && priceBeforeProration) {
    return formatCurrencyValue(priceBeforeProration, currency)
  }
  // Both bounds must be set and above zero in effect: a minimum of 0 gives no range at all.
  if (priceType === PriceTypes.DYNAMIC && minimumPrice && maximumPrice) {
    return `${formatCurrencyValue(minimumPrice, currency)} - ${formatCurrencyValue(maximumPrice, currency)}`
  }
  return undefined
}

const getButtonText = (plan: Membership, currency?: string | null) => {
  // Free plans are caught before the formatter, which has no text for 0. The strict comparison
  // keeps a plan with a null price from being called free.
  if (plan.priceType === PriceTypes.FIXED_PRICE && plan.priceBeforeProration === 0) return t('Buy for free')
  const localizedPrice = getMembershipPriceFormated(plan, currency)
  // No price text means no button text either.
  return localizedPrice && t('Buy for {{localizedPrice}}', { localizedPrice })
}

type MembershipPlanCard = {
  membership: Membership
  hideStatusBadge?: boolean
  currency?: string | null
  memberAccounts?: MemberAccount[]
  /** The signed-in member: the badge tells of their own purchase, not of a child's. */
  parentMemberId?: number
  /** Tells what has begun, in milliseconds. */
  now?: number
}

/** A plan on sale as a card; the list adds the actions. */
export const mapMembershipToMembershipCardProps = ({
  membership,
  hideStatusBadge = false,
  currency,
  memberAccounts,
  parentMemberId,
  now,
}: MembershipPlanCard): MembershipCardProps => {
  const { id, name, boughtMemberships } = membership
  // The first purchase with a matching owner decides the badge. Without `parentMemberId` no
  // owner's id matches, and the card has no status.
  const ownPurchase = hideStatusBadge
    ? undefined
    : boughtMemberships?.find(({ memberId }) => memberId === parentMemberId)

  // Unlike the badge, the avatars cover purchases of all the member's accounts, shared ones
  // included. Without `memberAccounts` the holder lookup finds nobody and the list is empty.
  return {
    id,
    title: name,
    ...getMembershipUsageLimits(membership, currency),
    endsText: getEndsText(membership),
    endsAtDateString: getEndsDateText(membership),
    status: ownPurchase && getBoughtMembershipStatus(ownPurchase, now),
    members: mapMembersToAvatarBadgeData(getHoldersOfPurchases(boughtMemberships ?? [], memberAccounts)),
    buttonText: getButtonText(membership, currency),
  }
}
