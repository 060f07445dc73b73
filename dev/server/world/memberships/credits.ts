import type { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'

/** Credits that a member holds at a host without a plan. */
export type AccountCredit = {
  id: number
  hostId: number
  memberId: number
  type: MembershipTypes
  classesLeft: number | null
  moneyLeft: number | null
  moneyCreditsType: BoughtMembershipMoneyCreditsType | null
}

/** What one membership gave for a booking, to be given back when it is cancelled. */
export type Charge = {
  boughtMembershipId: number
  credits: number
  money: number
  uses: number
  guestPasses: number
}
