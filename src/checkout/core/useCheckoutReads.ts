/*
 * Wraps server reads in hooks that hand back a small result in place of the raw query. The hooks
 * don't call one another; what they share is the host and member contexts, from which they take
 * ids and the timezone. Key and request are built from the same values, so a changed id leads to a
 * read of its own. Where a read makes no sense without its id, it is disabled while the id is
 * undefined, and the 0 in key and request is mere filler.
 */
import { AttendanceOptions, EntityType } from '@/api/enumerations/entities'
import { useAuth } from '@/api/auth/AuthContext'
import {
  getAskAtCheckoutCustomerFields,
  getHostMemberWaiversStatus,
  getHostStripeAccount,
} from '@/api/operations/hosts'
import { getHostProductInventories } from '@/api/operations/products'
import { getMemberSession, getSessionTiers } from '@/api/operations/sessions'
import { getMemberSpotfillerAttempt } from '@/api/operations/spotfillerAttempts'
import {
  QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
  QUERY_HOST_MEMBERS_WAIVERS,
  QUERY_HOST_PRODUCT_INVENTORIES,
  QUERY_HOST_STRIPE_ACCOUNT,
  QUERY_MEMBER_SESSION_FULL,
  QUERY_MEMBER_SESSION_TIERS,
  QUERY_MEMBER_SPOTFILLER_ATTEMPT,
} from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN, STALE_TIME_INFINITE } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import type { CheckoutEntity, EntityIdVariable } from './cart/cartTypes'
import type { CheckoutChoices } from './cart/checkoutChoices'
import type { HostCheckoutParams } from './checkoutParams'
import { useEntityRead } from './kinds/useEntityRead'

// What the checkout reads beside the price, one hook for each thing.

/** What is bought: of a hybrid class the half that the member attends. */
export const useCheckoutEntity = (params: HostCheckoutParams, choices: CheckoutChoices) => {
  const { hostId, timezone } = useHostContext()
  const { memberChildrenIds: childMemberIds } = useMemberHosts()
  const { user } = useAuth()
  const { entityType: type, hybridOnlineSessionId } = params
  const { accountId, attendanceOption, sessionTierId: tierId } = choices

  // Online takes both the choice and an id for that half; without hybridOnlineSessionId the read
  // uses params.id.
  const isOnline = attendanceOption === AttendanceOptions.ONLINE && hybridOnlineSessionId !== undefined
  // Buying for oneself is passed as undefined, so an id here means that somebody else is the
  // buyer's choice.
  const buyForMemberId = accountId === user.memberId ? undefined : accountId
  const read = useEntityRead({
    type,
    id: isOnline ? hybridOnlineSessionId : params.id,
    hostId,
    timezone,
    childMemberIds,
    buyForMemberId,
    tierId,
  })
  // A gift card needs no data from the read, so it gets an entity with empty data right away.
  const giftCard: CheckoutEntity | undefined = type === EntityType.GIFT_CARD ? { type, data: {} } : undefined
  return { ...read, entity: read.entity ?? giftCard }
}

/** The session that a membership books right after its purchase. */
export const useAutoBookSession = (sessionId?: number) => {
  const { timezone } = useHostContext()
  const { data } = usePlavernQuery(
    [QUERY_MEMBER_SESSION_FULL, sessionId ?? 0, { timezone }],
    getMemberSession({ sessionId: sessionId ?? 0, timezone }),
    { enabled: sessionId !== undefined },
  )
  // Keeps whatever the cache may hold under the filler id 0 from passing for a session.
  return sessionId === undefined ? undefined : data
}

/**
 * Without an attemptId, and also after a failed first read, attempt is undefined and
 * isAttemptFetching false, so the caller has to check the id itself to tell the two apart.
 */
export const useOfferAttempt = (attemptId?: number) => {
  const { hostId } = useHostContext()
  const { data: attempt, isFetching: isAttemptFetching } = usePlavernQuery(
    [QUERY_MEMBER_SPOTFILLER_ATTEMPT, hostId, attemptId ?? 0],
    getMemberSpotfillerAttempt({ hostId, attemptId: attemptId ?? 0 }),
    // An offer that can't be read is one that no longer stands: the page says so.
    { enabled: attemptId !== undefined, onError: undefined },
  )
  return { attempt, isAttemptFetching }
}

/**
 * The list is also empty until the read has answered. With an infinite stale time the answer
 * doesn't age, so a change on the server shows up only once this key is invalidated or refetched.
 */
export const useWaiversStatus = () => {
  const { hostId } = useHostContext()
  const { memberChildrenIds } = useMemberHosts()
  const { data = [] } = usePlavernQuery(
    [QUERY_HOST_MEMBERS_WAIVERS, { hostId, memberChildrenIds }],
    getHostMemberWaiversStatus(hostId, memberChildrenIds),
    { staleTime: STALE_TIME_INFINITE },
  )
  return data
}

type CustomerFieldsArgs = { forMemberId?: number; sessionId?: number; membershipId?: number }

/**
 * All arguments are part of the key. Without data, fields is undefined and not an empty list, so
 * that a caller can tell "not known yet" from "nothing to ask".
 */
export const useAskedCustomerFields = (args: CustomerFieldsArgs) => {
  const { hostId } = useHostContext()
  const query = { hostId, ...args, preserveDateOfBirth: true }
  const { data, isLoading } = usePlavernQuery(
    [QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS, query],
    getAskAtCheckoutCustomerFields(query),
    { staleTime: STALE_TIME_5MIN },
  )
  return { fields: data?.fields, isLoading }
}

export const useSessionTiers = (sessionId?: number) => {
  const { data = [], isFetching } = usePlavernQuery(
    [QUERY_MEMBER_SESSION_TIERS, sessionId ?? 0],
    getSessionTiers(sessionId ?? 0),
    { enabled: sessionId !== undefined },
  )
  // Refetching with tiers in hand doesn't count: 3 known tiers give false, and a caller can go on
  // showing them.
  return { sessionTiers: data, isSessionTiersFetching: isFetching && data.length === 0 }
}

/**
 * Failure counts only while there is no data, so inventories read earlier stay usable after a
 * failed refetch. The fetching flag, unlike the one for tiers, is also true during a refetch.
 */
export const useProductInventories = (productId?: number) => {
  const { hostId } = useHostContext()
  const { data, isFetching, isError, refetch } = usePlavernQuery(
    [QUERY_HOST_PRODUCT_INVENTORIES, hostId, productId ?? 0],
    getHostProductInventories({ hostId, productId: productId ?? 0 }),
    { enabled: productId !== undefined },
  )
  return {
    productInventories: data ?? [],
    isProductInventoriesFetching: isFetching,
    isProductInventoriesFailed: isError && !data,
    // The promise is dropped; the outcome comes back through the flags above.
    refetchProductInventories: () => void refetch(),
  }
}

type PaymentAccountArgs = {
  /**
   * Holds the request back until the caller has settled the ids, as each set of ids would ask for
   * an account of its own.
   */
  isKnownWhatFor: boolean
  buyForMemberId?: number
  homeLocationId?: number
  ids: EntityIdVariable
  isGiftCard: boolean
}

/** The host can have several accounts at the payment service: this purchase goes to one of them. */
export const usePaymentAccount = ({
  isKnownWhatFor,
  buyForMemberId,
  homeLocationId,
  ids,
  isGiftCard,
}: PaymentAccountArgs) => {
  const { hostId } = useHostContext()
  // The flag is added only when true, so other purchases carry no such field in key or request.
  const query = { hostId, buyForMemberId, homeLocationId, ...ids, ...(isGiftCard && { isGiftCard }) }
  // When the query changes, the former account stays in data until the new one arrives. A caller
  // that must have the right account has to wait for isPaymentAccountFetching to be false.
  const { data, isFetching } = usePlavernQuery(
    [QUERY_HOST_STRIPE_ACCOUNT, query],
    getHostStripeAccount(query),
    { enabled: isKnownWhatFor && buyForMemberId !== undefined, keepPreviousData: true },
  )
  return { paymentAccount: data?.accountId ? data : undefined, isPaymentAccountFetching: isFetching }
}
