/*
 * Joins the server's access check and the local rules into one answer. The entity's kind supplies
 * the read for the current member; without a member, or for a kind without such a read, the server
 * isn't asked. A restriction is given only once the entity, the payment types and any answer that
 * was asked for are there.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import { QUERY_NOTHING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { RestrictionCheck } from '@/api/records/payments'
import type { AccessRestrictions, CheckoutState } from '@/checkout/core/checkoutValue'
import { kinds } from '@/checkout/core/kinds/kinds'
import { getCheckoutMembershipGuestPassInfo } from '@/host/memberships/tiles/guestPassInfo'

import { resolveLocalRestriction, resolveRemoteRestriction } from './restrictions'

/**
 * A hook has to run on every render, so it gets this placeholder, disabled, when there is nothing
 * to ask.
 */
const NO_READ = { key: QUERY_NOTHING, fetcher: async () => null } as const

const hasGuestPasses = ({ categorizedMemberships }: CheckoutState['membershipData']) =>
  (categorizedMemberships[MembershipTypes.SUBSCRIPTION] ?? []).some(
    membership => (getCheckoutMembershipGuestPassInfo(membership)?.remainingGuestTickets ?? 0) > 0,
  )

/** Whether the member may not buy the thing, and why: the server's reason first. */
export const useAccessRestrictions = (state: CheckoutState): AccessRestrictions => {
  const { cart, derivedData, membershipData, offerState, paymentTypes } = state
  const { entity } = cart
  const forMemberId = cart.memberAccount?.id
  const { getRestrictionRead } = kinds[state.entityType]
  const read =
    forMemberId === undefined ? undefined : getRestrictionRead?.(state.entityIdVariable, forMemberId)
  const isAsked = read !== undefined
  const { key, fetcher } = read ?? NO_READ
  const { data, isError } = usePlavernQuery<RestrictionCheck | null>(key, fetcher, { enabled: isAsked })

  // The equation holds in two cases: asked and answered, or not asked and no data.
  const isRestrictionKnown =
    entity !== undefined && isAsked === (data !== undefined) && paymentTypes.arePaymentTypesKnown
  // The local rules run only if the server gave no reason. The time is taken anew on each call, so
  // a passed cutoff shows at the next render.
  const getRestriction = () =>
    resolveRemoteRestriction(entity?.type, data ?? undefined) ??
    resolveLocalRestriction({
      entity,
      offerStatus: offerState.offerStatus,
      derivedData,
      hasGuestPasses: hasGuestPasses(membershipData),
      hasPaymentAccount: paymentTypes.hasPaymentAccount,
      membershipTypesLength: membershipData.membershipTypesLength,
      availablePaymentTypesLength: paymentTypes.availablePaymentTypes.length,
      now: new Date(),
    })

  // An error counts as a failure only while there is no data, so an earlier answer outlives a
  // failed refetch.
  return {
    restriction: isRestrictionKnown ? getRestriction() : undefined,
    isRestrictionKnown,
    isRestrictionFailed: isError && data === undefined,
  }
}
