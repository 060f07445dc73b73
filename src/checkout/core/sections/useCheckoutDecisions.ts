/*
 * Combines the checkout's state with data about the host and the member, and derives from them the
 * restrictions, the appointment overlaps and the page structure. The first two have to come before
 * the structure, because it takes both as facts.
 */
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { useAppointmentOverlaps } from '@/checkout/core/recurring/useAppointmentOverlaps'
import { useAccessRestrictions } from '@/checkout/core/restrictions/useAccessRestrictions'
import { useHost } from '@/host/context/useHost'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getCheckoutStructure } from './getCheckoutStructure'

/** What follows from the checkout's state: why not to pay, and what stands on the pages. */
export const useCheckoutDecisions = (state: CheckoutState): CheckoutDecisions => {
  const { host, hostId } = useHost()
  const hostFeatureFlags = useHostFeatureFlags()
  const { memberChildrenLength } = useMemberHosts()
  const accessRestrictions = useAccessRestrictions(state)

  const { isAppointmentRecurringBookingSet, recurringAppointmentBookingSettings } =
    state.recurringAppointmentBookingState
  // Settings are handed over only while recurring booking is set, so that settings left behind
  // after it is switched off don't count.
  const { overlaps } = useAppointmentOverlaps({
    entity: state.cart.entity,
    hostId,
    settings: isAppointmentRecurringBookingSet ? recurringAppointmentBookingSettings : undefined,
  })

  const structure = getCheckoutStructure({
    ...state,
    accessRestrictions,
    overlaps,
    host,
    hostFeatureFlags,
    memberChildrenLength,
  })
  return { accessRestrictions, overlaps, structure }
}
