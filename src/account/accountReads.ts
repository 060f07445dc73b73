/*
 * Gathers the account screens' reads as hooks, each pairing a cache key with its request. Whatever
 * a request depends on, such as host ids, types or page size, is part of its key too, so that
 * results for different inputs are kept apart; a new parameter must be added in both places. The
 * two paged reads give the same page size to the request and to the next-page rule, which must
 * agree for a full page to be recognised.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { CursorPaginationSort, type MembershipTypes } from '@/api/enumerations/wire'
import { getFAQ } from '@/api/operations/account'
import { getMemberBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getMemberCards } from '@/api/operations/cards'
import { getReferralLink, getReferredList } from '@/api/operations/referrals'
import { getPrivacySettings, getSettingsPushNotifications } from '@/api/operations/settings'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import {
  QUERY_FAQ,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
  QUERY_MEMBER_CARDS,
  QUERY_MEMBER_REFERRAL_LINK,
  QUERY_MEMBER_REFERRAL_LIST,
  QUERY_PRIVACY_SETTINGS,
  QUERY_SETTINGS_PUSH_NOTIFICATIONS,
} from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/**
 * Takes no input, so a constant key is enough and the screens that call it share one entry.
 */
export const usePushSettings = () =>
  usePlavernQuery([QUERY_SETTINGS_PUSH_NOTIFICATIONS], getSettingsPushNotifications())

/**
 * Kept under its own key, so refreshing the push settings leaves these alone.
 */
export const usePrivacySettings = () => usePlavernQuery([QUERY_PRIVACY_SETTINGS], getPrivacySettings())

/**
 * The same for any host, hence no host id in the key.
 */
export const useFaq = () => usePlavernQuery([QUERY_FAQ], getFAQ())

/** The link by which the member's friends come to a host. */
export const useReferralLink = (hostId: number) =>
  usePlavernQuery([QUERY_MEMBER_REFERRAL_LINK, hostId], getReferralLink(hostId))

/** Who came by the member's links, at all hosts. */
export const useReferredFriends = (pageSize: number) =>
  usePlavernInfiniteQuery([QUERY_MEMBER_REFERRAL_LIST, { pageSize }], getReferredList({ pageSize }), {
    getNextPageParam: nextPageWhileFull(pageSize),
  })

// Without hosts nothing is read.

/** The cards and bank accounts that hosts have on file. */
export const usePaymentMethods = (hostIds: number[]) =>
  usePlavernQuery([QUERY_MEMBER_CARDS, hostIds], getMemberCards({ hostIds }), { enabled: hostIds.length > 0 })

/** What the member has bought, the latest first. */
export const useBoughtMemberships = (types: MembershipTypes[], hostIds: number[]) =>
  usePlavernInfiniteQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIPS, types, { hostIds }],
    getMemberBoughtMemberships({
      types,
      hostIds,
      pageSize: DEFAULT_PAGE_SIZE,
      order: { createdAt: CursorPaginationSort.DESC },
    }),
    { getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE), enabled: hostIds.length > 0 },
  )
