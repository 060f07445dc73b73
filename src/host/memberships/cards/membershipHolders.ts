import type { MemberAccount } from '@/api/records/children'
import type { BoughtMembership, OwnMembershipPurchase } from '@/api/records/memberships'

/** The accounts with these ids, each once; people who are none of the member's accounts are left out. */
const findAccounts = (ids: number[], accounts: MemberAccount[] = []) =>
  [...new Set(ids)]
    .map(id => accounts.find(account => account.id === id))
    .filter(account => account !== undefined)

type BoughtMembershipHolders = {
  boughtMembership: Pick<BoughtMembership, 'memberId' | 'sharedWithMemberIds'>
  memberAccounts?: MemberAccount[]
}

/** The owner first. */
export const getHolderAccountsForBoughtMembership = ({
  boughtMembership: { memberId, sharedWithMemberIds },
  memberAccounts,
}: BoughtMembershipHolders) => findAccounts([memberId, ...sharedWithMemberIds], memberAccounts)

/** The owners of all purchases first. */
export const getHoldersOfPurchases = (purchases: OwnMembershipPurchase[], memberAccounts?: MemberAccount[]) =>
  findAccounts(
    [
      ...purchases.map(({ memberId }) => memberId),
      ...purchases.flatMap(({ sharedWithMemberIds }) => sharedWithMemberIds),
    ],
    memberAccounts,
  )
