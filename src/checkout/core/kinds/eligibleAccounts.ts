import type { MemberAccount } from '@/api/records/children'
import type { SessionMemberStatus } from '@/api/records/sessions'
import type { CheckoutMemberAccount } from '@/checkout/core/cart/cartTypes'

type EligibleAccountsInput = {
  allMemberAccounts: readonly MemberAccount[]
  /** Of a session. */
  statuses?: readonly Pick<SessionMemberStatus, 'member'>[]
  isWaitlistJoin: boolean
}

/** Who can book: accounts that are booked already only bring guests, and wait for nobody. */
export const getEligibleMemberAccounts = ({
  allMemberAccounts,
  statuses = [],
  isWaitlistJoin,
}: EligibleAccountsInput): CheckoutMemberAccount[] =>
  allMemberAccounts
    .map(account => ({
      ...account,
      supportGuestBookingOnly: statuses.some(({ member }) => member.id === account.id),
    }))
    .filter(({ supportGuestBookingOnly }) => !isWaitlistJoin || !supportGuestBookingOnly)

type Account = CheckoutMemberAccount

/** The chosen account as long as it can book, else the first that can. */
export const pickAccount = (accounts: readonly Account[], chosenId?: number): Account | undefined =>
  accounts.find(({ id }) => id === chosenId) ?? accounts[0]
