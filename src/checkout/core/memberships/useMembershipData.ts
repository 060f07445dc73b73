/*
 * Reads which of the member's memberships can pay for the thing at checkout, groups them by kind,
 * and asks for memberships on sale where those should be shown. The attendees are built first
 * because the read takes them, and `kinds` then supplies the read for the entity type, if it has
 * one. The answer decides both the groups and whether featured memberships are requested. Besides
 * the data, the result tells how far it can be relied on, since an earlier answer is kept while
 * the next one loads.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { QUERY_NOTHING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { Membership } from '@/api/records/memberships'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { PayingMembershipsArgs } from '@/checkout/core/kinds/kind'
import { kinds } from '@/checkout/core/kinds/kinds'
import { type RequiredRead, toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostContext } from '@/host/context/HostContext'
import { getShouldFeatureMemberships } from '@/host/memberships/featured/getShouldFeatureMemberships'
import {
  useFirstMembershipsForAppointment,
  useFirstMembershipsForSession,
} from '@/host/memberships/featured/useFeaturedMemberships'

import { buildAppointmentAttendeeArray } from './appointmentAttendees'
import { categorizeMemberships } from './membershipRules'

export type CheckoutMembershipData = {
  categorizedMemberships: Partial<Record<MembershipTypes, CompatibleBoughtMembership[]>>
  membershipTypes: MembershipTypes[]
  membershipTypesLength: number
  featuredMemberships: Membership[]
  featuredMembershipsLength: number
  featuredMembershipsTotalCount?: number
  /**
   * Stricter than the flag below: false while the answer for earlier arguments stands in for the
   * current one. True at once when there is nothing to read.
   */
  isMembershipFetchingComplete: boolean
  /** Also by an earlier answer, while the next one is on its way. */
  areMembershipTypesCertain: boolean
  isFeaturedMembershipFetchingComplete: boolean
  membershipsRead: RequiredRead
  shouldFeatureMemberships: boolean
}

type MembershipDataInput = Omit<PayingMembershipsArgs, 'hostId' | 'attendees'> & {
  entityType: EntityType
  /** The thing can't be paid for with memberships at all. */
  areMembershipsRefused?: boolean
  isDepositPayment: boolean
  isGuestOnlyCheckout: boolean
  addons?: readonly AppointmentServiceAddon[]
  /** Of an appointment. */
  guests: readonly AdditionalTicket[]
}

/**
 * Stands in when there is nothing to read: a hook has to be called on every render, so the query
 * gets a key and a fetcher but is disabled.
 */
const NO_READ = { key: QUERY_NOTHING, fetcher: async () => [] } as const

/** The member's memberships that can pay, and those on sale that could. */
export const useMembershipData = ({
  entityType,
  areMembershipsRefused,
  isDepositPayment,
  isGuestOnlyCheckout,
  addons = [],
  guests,
  ...args
}: MembershipDataInput): CheckoutMembershipData => {
  const { user } = useAuth()
  const { hostId } = useHostContext()
  const { ids, buyForMemberId } = args
  const attendees = buildAppointmentAttendeeArray({
    memberId: user.memberId,
    buyForMemberId,
    appointmentAddonIds: addons.map(({ id }) => id),
    guests,
    isMemberComing: true,
    areGuestsOnPasses: true,
  })
  // Undefined when memberships are refused, or when this kind of entity has no such read.
  const read = areMembershipsRefused
    ? undefined
    : kinds[entityType].getPayingMembershipsRead?.({ ...args, hostId, attendees })
  const { key, fetcher } = read ?? NO_READ
  // Keeping the previous data stops the list from emptying whenever the arguments change, for
  // instance when a guest is added.
  const compatible = usePlavernQuery(key, fetcher, { enabled: read !== undefined, keepPreviousData: true })
  // Without a read, whatever the query still holds from earlier arguments is ignored.
  const memberships = read && compatible.data
  // An earlier answer can lack what was bought since: the way to pay is not chosen by it.
  const isUpToDate = compatible.isFetchedAfterMount || !compatible.isFetching

  // A read that ends without data doesn't count as complete, because `memberships` is then still
  // undefined.
  const isComplete = !read || (memberships !== undefined && isUpToDate && !compatible.isPlaceholderData)

  // True while the memberships are unknown, yet nothing on sale is requested until they are known:
  // `canFeature` asks for both.
  const shouldFeatureMemberships = !memberships || getShouldFeatureMemberships(memberships)
  const canFeature = memberships !== undefined && shouldFeatureMemberships
  // Both hooks run on every render, as hooks must, and the entity type then decides which result
  // is used.
  const forSession = useFirstMembershipsForSession(canFeature ? ids.sessionId : undefined)
  const forAppointment = useFirstMembershipsForAppointment(canFeature ? ids.appointmentServiceId : undefined)
  const featured = entityType === EntityType.APPOINTMENT ? forAppointment : forSession
  const firstPage = featured.data?.pages[0]

  // A single guest is enough to narrow the kinds to subscriptions, unless it's a deposit, which is
  // checked first and leaves money credits only.
  const { groups, types } = categorizeMemberships(memberships ?? [], {
    isDepositPayment,
    isForGuests: isGuestOnlyCheckout || guests.length > 0,
  })

  // The kinds count as certain with a placeholder from earlier arguments too, but not with an
  // answer cached before mounting that is still being fetched again.
  return {
    categorizedMemberships: groups,
    membershipTypes: types,
    membershipTypesLength: types.length,
    featuredMemberships: firstPage?.payload ?? [],
    featuredMembershipsLength: firstPage?.payload.length ?? 0,
    featuredMembershipsTotalCount: firstPage?.pagination.totalCount,
    isMembershipFetchingComplete: isComplete,
    areMembershipTypesCertain:
      !read || (memberships !== undefined && (isUpToDate || compatible.isPlaceholderData)),
    // Offers that could not be loaded are left out: they hold nobody up.
    isFeaturedMembershipFetchingComplete: !featured.isLoading,
    membershipsRead: { ...toRequiredRead(compatible, read !== undefined), isKnown: isComplete },
    shouldFeatureMemberships,
  }
}
