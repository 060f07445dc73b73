/*
 * Finds the host behind a checkout link by loading the linked session or membership and reading
 * the host from it. Both query hooks run on every render, as hooks must, but at most one of them
 * is enabled.
 */
import dayjs from 'dayjs'

import { EntityType } from '@/api/enumerations/entities'
import { getMemberSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION_FULL } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { usePlan } from '@/memberships/plan/usePlan'

import type { CheckoutLink } from './checkoutLink'

/** Loads what a link leads to, to learn whose it is. */
export const useLinkedHost = (link: CheckoutLink | undefined) => {
  const { memberChildrenIds } = useMemberHosts()
  const timezone = dayjs.tz.guess()
  const { entityType, entityId = 0 } = link ?? {}

  const session = usePlavernQuery(
    [QUERY_MEMBER_SESSION_FULL, { sessionId: entityId, timezone }],
    getMemberSession({ sessionId: entityId, childMemberIds: memberChildrenIds, timezone }),
    { enabled: entityType === EntityType.SESSION },
  )
  const membership = usePlan({ membershipId: entityId }, { enabled: entityType === EntityType.MEMBERSHIP })

  // Without a link neither query is enabled, and the idle session query is the one read.
  const { data, isError } = entityType === EntityType.MEMBERSHIP ? membership : session
  // An error counts only while there is no data: once the host is known, a failed refetch changes
  // nothing.
  return { hostId: data?.host?.id, isError: isError && !data }
}
