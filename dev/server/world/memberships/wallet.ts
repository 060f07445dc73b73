/*
 * Finds out which memberships and account credits can pay a bill, takes the amounts from them and
 * gives them back after a cancellation. `payFromWallet` builds on the list from
 * `findMeansOfPayment`, works out every charge first and only then changes balances. `giveBack`
 * runs the same charges with the opposite sign, so a caller has to keep them together with the
 * kind of the bill. The balances live in the world's `boughtMemberships` and `accountCredits` and
 * are changed in place.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership } from '@/api/records/memberships'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { Mismatch } from '../../http/fields'
import { refuse } from '../../http/refusal'
import { rulesOf } from '../hosts'
import type { World } from '../world'
import type { Charge } from './credits'

/** What memberships have to pay for. */
export type Bill = {
  hostId: number
  /** The account that attends or owns. */
  accountId: number
  /**
   * Decides which types of membership can pay and which usage counter moves.
   */
  kind: 'session' | 'appointment' | 'video' | 'membership' | 'product'
  /**
   * Price and credits are two ways to pay the same bill: settling one of them clears the other.
   */
  price: number
  credits: number
  /**
   * Start and end of a membership are held against this moment, which may lie in the future.
   */
  date: Date
  guests?: number
}

const { PROMOTIONAL } = BoughtMembershipMoneyCreditsType
/**
 * Subtracting decimals leaves tiny remainders: 0.8 - 0.7 - 0.1 is slightly more than 0. Anything
 * under half a cent counts as paid.
 */
const HALF_A_CENT = 0.005

const SUBSCRIPTIONS: MembershipTypes[] = [
  MembershipTypes.SUBSCRIPTION,
  MembershipTypes.ON_DEMAND_SUBSCRIPTION,
]

const paysFor = (type: MembershipTypes, kind: Bill['kind']) => {
  // Money pays for all kinds. The on-demand case has to come before the last line, which would let
  // such a subscription pay for sessions.
  if (type === MembershipTypes.PACKAGE_MONEY) return true
  if (type === MembershipTypes.ON_DEMAND_SUBSCRIPTION) return kind === 'video'
  // Nothing else has a price in event credits.
  return kind === 'session' || kind === 'appointment'
}

const isHolder = (bought: BoughtMembership, accountId: number) =>
  bought.memberId === accountId || bought.sharedWithMemberIds.includes(accountId)

/** Why a membership can't pay, in the words that the member reads. */
const findObstacle = (bought: BoughtMembership, bill: Bill) => {
  // The checks run from top to bottom and the first hit is the reason shown. Both date comparisons
  // are strict, so a bill dated exactly at the start or the end still passes.
  const time = bill.date.getTime()
  if (bought.isFreezed) return 'This membership is frozen'
  if (bought.startDate && Date.parse(bought.startDate) > time)
    return 'This membership has not started by then'
  // A membership with a scheduled renewal still pays after its end date, as it will have been
  // renewed by then. Ending the renewal sets `scheduledRenew` to null, and from then on the end
  // date counts.
  if (bought.endDate && Date.parse(bought.endDate) < time && !bought.scheduledRenew) {
    return 'This membership has expired by then'
  }
  // Several packs can pay together, so that one needn't hold all the credits.
  if (bought.type === MembershipTypes.PACKAGE_EVENTS && !bought.classesLeft) return 'There is no credit left'
  if (bought.type === MembershipTypes.PACKAGE_MONEY && !bought.moneyLeft) return 'There is no credit left'
  if (isLimitReached(bought, bill)) return 'The limit of this period is reached'
  return undefined
}

const isLimitReached = (bought: BoughtMembership, { kind }: Bill) => {
  // A combined limit replaces the separate ones. With a limit of 8, seven uses leave room for one
  // more and eight don't. Null means no limit.
  if (bought.combinedUsageLimit !== null) return (bought.combinedUsage ?? 0) >= bought.combinedUsageLimit
  // Whatever isn't an appointment counts as a session, just as `apply` books it.
  const [used, limit] =
    kind === 'appointment'
      ? [bought.usedAppointments, bought.usageLimitForAppointments]
      : [bought.usedSessions, bought.usageLimitForSessions]
  return limit !== null && (used ?? 0) >= limit
}

/** The memberships and credits that could pay a bill, with the reason where they can't. */
export const findMeansOfPayment = (world: World, bill: Bill): CompatibleBoughtMembership[] => {
  // Memberships of another host, another holder or an unsuitable type are left out. Those that fit
  // but can't pay at the moment stay in the list with their reason, so that the member can read
  // it.
  const memberships = world.boughtMemberships
    .filter(
      bought =>
        bought.host.id === bill.hostId && isHolder(bought, bill.accountId) && paysFor(bought.type, bill.kind),
    )
    .map((bought): CompatibleBoughtMembership => {
      const incompatibility = findObstacle(bought, bill)
      return {
        id: bought.id,
        membershipId: bought.membership.id,
        name: bought.membership.name,
        type: bought.type,
        classesLeft: bought.classesLeft,
        totalClasses: bought.totalClasses,
        moneyLeft: bought.moneyLeft,
        totalMoney: bought.membership.money,
        moneyCreditsType: bought.moneyCreditsType,
        hostId: bill.hostId,
        startDate: bought.startDate,
        endDate: bought.endDate,
        incompatibility,
        allowOverbooking: incompatibility !== undefined && isLimitReached(bought, bill),
        guestUsageData: bought.isGuestPassEnabled
          ? {
              guestCombinedUsageLimits: {
                baseLimit: bought.guestUsageLimit ?? 0,
                used: bought.usedGuestPasses,
              },
              priceInEventCredits: 1,
              isGuestPassNewCustomersOnly: false,
            }
          : null,
      }
    })
  // Unlike memberships, used-up credits are dropped without a reason. The sum mixes credits and
  // money on purpose: it only has to show that something is left.
  const credits = world.accountCredits
    .filter(
      credit =>
        credit.hostId === bill.hostId &&
        credit.memberId === bill.accountId &&
        paysFor(credit.type, bill.kind),
    )
    .filter(credit => (credit.classesLeft ?? 0) + (credit.moneyLeft ?? 0) > 0)
    .map((credit): CompatibleBoughtMembership => ({
      ...credit,
      membershipId: null,
      name: null,
      totalClasses: credit.classesLeft,
      totalMoney: credit.moneyLeft,
      startDate: null,
      endDate: null,
      allowOverbooking: false,
      guestUsageData: null,
    }))
  return [...memberships, ...credits]
}

/** Memberships of one kind pay together; promotional money stays apart where the host wants it. */
const checkCombination = (world: World, { hostId }: Bill, chosen: CompatibleBoughtMembership[]) => {
  const kinds = new Set(chosen.map(({ type }) => type))
  // The set holds only true or false, so all sources that aren't promotional count as one.
  const sources = new Set(chosen.map(({ moneyCreditsType }) => moneyCreditsType === PROMOTIONAL))
  const areSourcesApart = rulesOf(world, hostId).featureFlags.enableNonTaxableMoneyCredits ?? false
  if (kinds.size > 1 || (areSourcesApart && sources.size > 1)) {
    throw new Mismatch("body.boughtMembershipIds: these can't pay together")
  }
}

/** Takes a bill from the chosen memberships, one after the other, and says what each gave. */
export const payFromWallet = (world: World, bill: Bill, boughtMembershipIds: number[]): Charge[] => {
  // Looking the ids up in this list also checks host, holder and type: an id that isn't in it is a
  // mismatch. The order of the ids is the order of payment.
  const means = findMeansOfPayment(world, bill)
  const chosen = boughtMembershipIds.map(id => {
    const option = means.find(candidate => candidate.id === id)
    if (!option) throw new Mismatch(`body.boughtMembershipIds: ${id} can't pay here`)
    return option
  })
  checkCombination(world, bill, chosen)
  const charges: Charge[] = []
  // What is still open. Each membership in the loop lowers it, and at the end both amounts have to
  // be gone.
  const due = { credits: bill.credits, money: bill.price }
  const isCovered = () => due.credits <= 0 && due.money < HALF_A_CENT

  for (const option of chosen) {
    if (option.incompatibility && !option.allowOverbooking) throw refuse(400, option.incompatibility)
    const charge: Charge = { boughtMembershipId: option.id, credits: 0, money: 0, uses: 0, guestPasses: 0 }
    if (SUBSCRIPTIONS.includes(option.type)) {
      // One use of a subscription settles the whole bill, whatever its price. Guests are counted
      // here alone, against the guest passes.
      charge.uses = 1
      charge.guestPasses = bill.guests ?? 0
      Object.assign(due, { credits: 0, money: 0 })
    } else if (option.type === MembershipTypes.PACKAGE_EVENTS) {
      // A bill of 4 credits on packs that hold 1, 2 and 3 takes 1, then 2, then 1, and the last
      // pack keeps 2. Once the credits are paid, the price in money is void.
      charge.credits = Math.min(option.classesLeft ?? 0, due.credits)
      due.credits -= charge.credits
      if (due.credits <= 0) due.money = 0
    } else {
      // The same in money: a price of 20 on balances of 12.3 and 118.5 takes 12.3 and then 7.7.
      charge.money = Math.min(option.moneyLeft ?? 0, due.money)
      due.money -= charge.money
      if (due.money < HALF_A_CENT) due.credits = 0
    }
    charges.push(charge)
  }
  // No balance has changed up to here, so a refusal leaves all memberships as they were.
  if (!isCovered()) throw refuse(400, 'The chosen memberships do not cover the price')
  charges.forEach(charge => apply(world, charge, bill.kind, 1))
  return charges
}

export const giveBack = (world: World, charges: Charge[], kind: Bill['kind']) => {
  charges.forEach(charge => apply(world, charge, kind, -1))
}

const apply = (world: World, charge: Charge, kind: Bill['kind'], direction: 1 | -1) => {
  const bought = world.boughtMemberships.find(({ id }) => id === charge.boughtMembershipId)
  const purse = bought ?? world.accountCredits.find(({ id }) => id === charge.boughtMembershipId)
  // A membership that has since been removed is passed over, so giving back to it has no effect.
  if (!purse) return
  // Null means that the purse doesn't count in this unit, and it has to stay null. A direction of
  // -1 turns the subtraction into an addition.
  if (purse.classesLeft !== null) purse.classesLeft -= charge.credits * direction
  if (purse.moneyLeft !== null) purse.moneyLeft = roundMoney(purse.moneyLeft - charge.money * direction)
  // Account credits have a balance but no usage counters, so they are done here.
  if (!bought) return
  bought.usedGuestPasses += charge.guestPasses * direction
  const uses = charge.uses * direction
  bought.combinedUsage = (bought.combinedUsage ?? 0) + uses
  if (kind === 'appointment') bought.usedAppointments = (bought.usedAppointments ?? 0) + uses
  else bought.usedSessions = (bought.usedSessions ?? 0) + uses
}

/**
 * Keeps balances at whole cents: 12.3 - 4.1 gives 8.200000000000001 and is stored as 8.2.
 */
export const roundMoney = (amount: number) => Math.round(amount * 100) / 100
