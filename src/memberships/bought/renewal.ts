import type { Host } from '@/api/records/hosts'
import type { BoughtMembership } from '@/api/records/memberships'

/** What the rules ask of a bought membership. */
export type RenewingMembership = Pick<
  BoughtMembership,
  | 'endDate'
  | 'membershipActivateOnFirstUse'
  | 'membershipAutoRenew'
  | 'scheduledRenew'
  | 'renewalsLeftUntilMax'
  | 'renewalCancelled'
  | 'canBeCancelledDueToMinimumAutoRenews'
  | 'isShared'
  | 'isFreezed'
  | 'isComplementary'
>

/** A membership that starts at its first use has no end until then. */
const isActivatedMembership = ({ membershipActivateOnFirstUse, endDate }: RenewingMembership) =>
  !membershipActivateOnFirstUse || Boolean(endDate)

export const getWillBeAutoRenewed = (bought: RenewingMembership) =>
  Boolean(bought.scheduledRenew && bought.renewalsLeftUntilMax !== 0) ||
  (!isActivatedMembership(bought) && bought.membershipAutoRenew)

type CancellationRefusal = 'shared' | 'frozen' | 'restrictedByContract' | 'linked'

/** The first reason counts: it's the one that the member is told. */
const getRefusal = (bought: RenewingMembership): CancellationRefusal | undefined => {
  if (bought.isShared) return 'shared'
  if (bought.isFreezed) return 'frozen'
  if (!bought.canBeCancelledDueToMinimumAutoRenews) return 'restrictedByContract'
  return bought.isComplementary ? 'linked' : undefined
}

type CancellationStanding = { isAllowed: boolean; refusal?: CancellationRefusal }

/** Whether the member may end a running renewal; nothing when none runs, or when the host ends them itself. */
export const getRenewalCancellation = (
  bought: RenewingMembership,
  host: Pick<Host, 'membershipSettings'> | undefined,
  now: number,
): CancellationStanding | undefined => {
  const { endDate, membershipAutoRenew, renewalCancelled } = bought
  const isRunning =
    Boolean(endDate) && Date.parse(endDate ?? '') > now && membershipAutoRenew && !renewalCancelled
  if (!isRunning) return undefined

  const refusal = getRefusal(bought)
  if (refusal) return { isAllowed: false, refusal }
  return host?.membershipSettings?.disableMembershipCancellationByUser ? undefined : { isAllowed: true }
}
