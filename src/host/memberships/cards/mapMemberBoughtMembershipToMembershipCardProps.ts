/*
 * Turns a membership that somebody has bought into the props of its card. The purchase supplies
 * id, status and holders, while the plan nested in it supplies the title and the base of the end
 * texts. The status is worked out first because it decides whether the usage lines come from the
 * plan or from the purchase.
 */
import type { MemberAccount } from '@/api/records/children'
import type { Host } from '@/api/records/hosts'
import type { BoughtMembership } from '@/api/records/memberships'
import type { MembershipCardProps } from '@/components/memberships/MembershipCard'
import { MembershipStatus } from '@/components/memberships/membershipStatus'
import { mapMembersToAvatarBadgeData } from '@/components/people/avatarBadges'

import { getBoughtMembershipStatus, getMembershipContractStatus } from './boughtMembershipStatus'
import { getEndsDateText, getEndsText } from './endsTexts'
import { getHolderAccountsForBoughtMembership } from './membershipHolders'
import { getMemberBoughtMembershipUsageLimits, getMembershipUsageLimits } from './usageLimits'

type BoughtMembershipCard = {
  boughtMembership: BoughtMembership
  hideContractBadge?: boolean
  /** For lists that mix hosts; takes the host from `hostsMap`. */
  showHostInfo?: boolean
  memberAccounts?: MemberAccount[]
  /**
   * Keyed by host id; a host that is not in it leaves the card without host info.
   */
  hostsMap?: Record<number, Host>
  /** Of the money left; without it the shown host's counts. */
  currency?: string | null
  /** Tells what has begun, in milliseconds. */
  now?: number
}

export const mapMemberBoughtMembershipToMembershipCardProps = ({
  boughtMembership,
  hideContractBadge = false,
  showHostInfo = false,
  memberAccounts,
  hostsMap,
  currency,
  now,
}: BoughtMembershipCard): MembershipCardProps => {
  const { id, membership: plan } = boughtMembership
  // Without `showHostInfo` this stays undefined, and the currency then rests on the `currency`
  // argument alone.
  const host = showHostInfo ? hostsMap?.[boughtMembership.host.id] : undefined
  const moneyCurrency = currency ?? host?.currency
  const status = getBoughtMembershipStatus(boughtMembership, now)
  // No account list leaves `members` undefined, whereas an empty list gives an empty set of
  // holders.
  const holders = memberAccounts && getHolderAccountsForBoughtMembership({ boughtMembership, memberAccounts })

  // A purchase that has not started shows the plan's whole allowance; any other status shows the
  // purchase's own figures. Both status helpers get the same `now`, so the two badges are judged
  // by one moment.
  return {
    id,
    title: plan.name,
    ...(status === MembershipStatus.NOT_STARTED
      ? getMembershipUsageLimits(plan, moneyCurrency)
      : getMemberBoughtMembershipUsageLimits(boughtMembership, moneyCurrency)),
    endsText: getEndsText(plan, boughtMembership),
    endsAtDateString: getEndsDateText(plan, boughtMembership),
    status,
    contractStatus: hideContractBadge ? undefined : getMembershipContractStatus(boughtMembership, now),
    host,
    members: holders && mapMembersToAvatarBadgeData(holders),
  }
}
