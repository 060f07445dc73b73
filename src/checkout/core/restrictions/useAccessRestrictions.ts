import { MembershipTypes } from '@/api/enumerations/wire'
import { getIsAppointmentBoardServiceRestricted } from '@/api/operations/appointments'
import { getIsMembershipRestricted } from '@/api/operations/memberships'
import { getIsSessionRestricted } from '@/api/operations/sessions'
import {
  QUERY_MEMBER_APPOINTMENT_SERVICE_IS_RESTRICTED,
  QUERY_MEMBER_MEMBERSHIP_IS_RESTRICTED,
  QUERY_MEMBER_SESSION_IS_RESTRICTED,
  QUERY_NOTHING,
} from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { EntityIdVariable } from '@/api/records/payments'
import type { AccessRestrictions, CheckoutState, PaymentTypesState } from '@/checkout/core/checkoutValue'
import { getCheckoutMembershipGuestPassInfo } from '@/host/memberships/tiles/guestPassInfo'

import { resolveLocalRestriction, resolveRemoteRestriction } from './restrictions'

const NO_CHECK = { key: QUERY_NOTHING, fetcher: async () => null, isAsked: false } as const

/** Where the server tells whether the account may have the thing; not all things are asked about. */
const getCheck = (ids: EntityIdVariable, forMemberId?: number) => {
  const { sessionId, membershipId, appointmentServiceId: serviceId } = ids
  if (forMemberId === undefined) return NO_CHECK
  if (sessionId !== undefined) {
    return {
      key: [QUERY_MEMBER_SESSION_IS_RESTRICTED, { sessionId, forMemberId }],
      fetcher: getIsSessionRestricted(sessionId, forMemberId),
      isAsked: true,
    } as const
  }
  if (membershipId !== undefined) {
    return {
      key: [QUERY_MEMBER_MEMBERSHIP_IS_RESTRICTED, { membershipId, forMemberId }],
      fetcher: getIsMembershipRestricted(membershipId, forMemberId),
      isAsked: true,
    } as const
  }
  if (serviceId !== undefined) {
    return {
      key: [QUERY_MEMBER_APPOINTMENT_SERVICE_IS_RESTRICTED, { serviceId, forMemberId }],
      fetcher: getIsAppointmentBoardServiceRestricted({ serviceId, forMemberId }),
      isAsked: true,
    } as const
  }
  return NO_CHECK
}

const hasGuestPasses = ({ categorizedMemberships }: CheckoutState['membershipData']) =>
  (categorizedMemberships[MembershipTypes.SUBSCRIPTION] ?? []).some(
    membership => (getCheckoutMembershipGuestPassInfo(membership)?.remainingGuestTickets ?? 0) > 0,
  )

type Args = { state: CheckoutState; paymentTypes: PaymentTypesState; hasPaymentAccount: boolean }

/** Whether the member may not buy the thing, and why: the server's reason first. */
export const useAccessRestrictions = ({
  state,
  paymentTypes,
  hasPaymentAccount,
}: Args): AccessRestrictions => {
  const { cart, derivedData, membershipData, offerState } = state
  const { entity } = cart
  const { key, fetcher, isAsked } = getCheck(state.entityIdVariable, cart.memberAccount?.id)
  const { data, isError } = usePlavernQuery(key, fetcher, { enabled: isAsked })

  const isRestrictionKnown =
    entity !== undefined && isAsked === (data !== undefined) && paymentTypes.arePaymentTypesKnown
  const getRestriction = () =>
    resolveRemoteRestriction(entity?.type, data ?? undefined) ??
    resolveLocalRestriction({
      entity,
      offerStatus: offerState.offerStatus,
      derivedData,
      hasGuestPasses: hasGuestPasses(membershipData),
      hasPaymentAccount,
      membershipTypesLength: membershipData.membershipTypesLength,
      availablePaymentTypesLength: paymentTypes.availablePaymentTypes.length,
      now: new Date(),
    })

  return {
    restriction: isRestrictionKnown ? getRestriction() : undefined,
    isRestrictionKnown,
    isRestrictionFailed: isError && data === undefined,
  }
}
