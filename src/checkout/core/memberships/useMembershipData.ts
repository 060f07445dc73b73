import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { QUERY_NOTHING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { Membership } from '@/api/records/memberships'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { useHostContext } from '@/host/context/HostContext'
import { getShouldFeatureMemberships } from '@/host/memberships/featured/getShouldFeatureMemberships'
import {
  useFirstMembershipsForAppointment,
  useFirstMembershipsForSession,
} from '@/host/memberships/featured/useFeaturedMemberships'

import { buildAppointmentAttendeeArray } from './appointmentAttendees'
import { type CompatibilityArgs, getCompatibilityRead } from './compatibilityReads'
import { categorizeMemberships } from './membershipRules'

export type CheckoutMembershipData = {
  categorizedMemberships: Partial<Record<MembershipTypes, CompatibleBoughtMembership[]>>
  membershipTypes: MembershipTypes[]
  membershipTypesLength: number
  featuredMemberships: Membership[]
  featuredMembershipsLength: number
  featuredMembershipsTotalCount?: number
  isMembershipFetchingComplete: boolean
  isFeaturedMembershipFetchingComplete: boolean
  /** Without them nobody knows how the member can pay. */
  isMembershipFetchingFailed: boolean
  shouldFeatureMemberships: boolean
}

type MembershipDataInput = Omit<CompatibilityArgs, 'hostId' | 'attendees'> & {
  isMembershipPaymentDisabled: boolean
  isDepositPayment: boolean
  isGuestOnlyCheckout: boolean
  addons?: readonly AppointmentServiceAddon[]
  tickets: AdditionalTicketsState
}

const NO_READ = { key: QUERY_NOTHING, fetcher: async () => [] } as const

/** The member's memberships that can pay, and those on sale that could. */
export const useMembershipData = ({
  isMembershipPaymentDisabled,
  isDepositPayment,
  isGuestOnlyCheckout,
  addons = [],
  tickets,
  ...args
}: MembershipDataInput): CheckoutMembershipData => {
  const { user } = useAuth()
  const { hostId } = useHostContext()
  const { entityType, ids, buyForMemberId } = args
  const attendees = buildAppointmentAttendeeArray({
    memberId: user.memberId,
    buyForMemberId,
    appointmentAddonIds: addons.map(({ id }) => id),
    // Not only those whom the chosen membership can bring: the question would depend on its own answer.
    guests: tickets.appointmentGuests,
    isMemberComing: tickets.includeMainTicket,
    areGuestsOnPasses: true,
  })
  const read = isMembershipPaymentDisabled ? undefined : getCompatibilityRead({ ...args, hostId, attendees })
  const { key, fetcher } = read ?? NO_READ
  const compatible = usePlavernQuery(key, fetcher, { enabled: read !== undefined })
  const memberships = read && compatible.data
  // An earlier answer can lack what was bought since: the way to pay is not chosen by it.
  const isUpToDate = compatible.isFetchedAfterMount || !compatible.isFetching

  const shouldFeatureMemberships = !memberships || getShouldFeatureMemberships(memberships)
  const canFeature = memberships !== undefined && shouldFeatureMemberships
  const forSession = useFirstMembershipsForSession(canFeature ? ids.sessionId : undefined)
  const forAppointment = useFirstMembershipsForAppointment(canFeature ? ids.appointmentServiceId : undefined)
  const featured = entityType === EntityType.APPOINTMENT ? forAppointment : forSession
  const firstPage = featured.data?.pages[0]

  const { groups, types } = categorizeMemberships(memberships ?? [], {
    isDepositPayment,
    isForGuests: isGuestOnlyCheckout || tickets.isAppointmentWithGuests,
  })

  return {
    categorizedMemberships: groups,
    membershipTypes: types,
    membershipTypesLength: types.length,
    featuredMemberships: firstPage?.payload ?? [],
    featuredMembershipsLength: firstPage?.payload.length ?? 0,
    featuredMembershipsTotalCount: firstPage?.pagination.totalCount,
    isMembershipFetchingComplete: !read || (memberships !== undefined && isUpToDate),
    // Offers that could not be loaded are left out: they hold nobody up.
    isFeaturedMembershipFetchingComplete: !featured.isLoading,
    isMembershipFetchingFailed: compatible.isError && !compatible.data,
    shouldFeatureMemberships,
  }
}
