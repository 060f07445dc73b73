import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { EntityType } from '@/api/enumerations/entities'
import { QUERY_NOTHING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutMembershipData } from '@/checkout/core/checkoutValue'
import { isWaitlistJoin } from '@/checkout/core/kinds/waitlistJoin'
import { getShouldFeatureMemberships } from '@/host/memberships/featured/getShouldFeatureMemberships'
import {
  useFirstMembershipsForAppointment,
  useFirstMembershipsForSession,
} from '@/host/memberships/featured/useFeaturedMemberships'

import { getCompatibilityRead } from './compatibilityReads'
import { categorizeMemberships, getIsMembershipPaymentDisabled } from './membershipRules'

type MembershipDataInput = {
  entity?: CheckoutEntity
  hostId: number
  buyForMemberId?: number
  attendees: AppointmentAttendee[]
  isDepositPayment: boolean
  isGuestOnlyCheckout: boolean
  isAppointmentWithGuests: boolean
}

const NO_READ = { key: QUERY_NOTHING, fetcher: async () => [] } as const

/** The member's memberships that can pay, and those on sale that could. */
export const useMembershipData = ({
  isDepositPayment,
  isGuestOnlyCheckout,
  isAppointmentWithGuests,
  ...args
}: MembershipDataInput): CheckoutMembershipData => {
  const { entity } = args
  const read = getIsMembershipPaymentDisabled(entity) ? undefined : getCompatibilityRead(args)
  const { key, fetcher } = read ?? NO_READ
  const compatible = usePlavernQuery(key, fetcher, { enabled: read !== undefined })
  const memberships = read && compatible.data

  const shouldFeatureMemberships = !memberships || getShouldFeatureMemberships(memberships)
  const canFeature =
    memberships !== undefined && shouldFeatureMemberships && !isWaitlistJoinOfAppointment(entity)
  const forSession = useFirstMembershipsForSession(
    canFeature && entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    SMALL_PAGE_SIZE,
  )
  const forAppointment = useFirstMembershipsForAppointment(
    canFeature && entity?.type === EntityType.APPOINTMENT ? entity.data.selectedService.id : undefined,
    SMALL_PAGE_SIZE,
  )
  const featured = entity?.type === EntityType.APPOINTMENT ? forAppointment : forSession
  const firstPage = featured.data?.pages[0]

  const { groups, types } = categorizeMemberships(memberships ?? [], {
    isDepositPayment,
    isForGuests: isGuestOnlyCheckout || isAppointmentWithGuests,
  })
  const isMembershipFetchingComplete = !read || compatible.isSuccess
  // Offers that could not be loaded are left out: they hold nobody up.
  const isFeaturedMembershipFetchingComplete = !featured.isLoading

  return {
    categorizedMemberships: groups,
    membershipTypes: types,
    membershipTypesLength: types.length,
    featuredMemberships: firstPage?.payload ?? [],
    featuredMembershipsLength: firstPage?.payload.length ?? 0,
    featuredMembershipsTotalCount: firstPage?.pagination.totalCount,
    isMembershipFetchingComplete,
    isFeaturedMembershipFetchingComplete,
    isAllMembershipFetchingComplete: isMembershipFetchingComplete && isFeaturedMembershipFetchingComplete,
    shouldFeatureMemberships,
    isMembershipFetchingFailed: compatible.isError && !compatible.data,
  }
}

const isWaitlistJoinOfAppointment = (entity?: CheckoutEntity) =>
  entity?.type === EntityType.APPOINTMENT && isWaitlistJoin(entity)
