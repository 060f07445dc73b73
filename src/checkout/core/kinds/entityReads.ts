/*
 * Tells for each entity type how its record is loaded: the query key, the fetcher and the step
 * that turns the record into a checkout entity. The path runs from the type and the ids to a read,
 * and from what its fetcher brings through toEntity; where the entry is undefined there is nothing
 * to load. The keys hold the same arguments as their fetchers, so requests that differ don't share
 * an entry.
 */
import type { PlavernQueryKey } from '@/api/queries/queryKey'

import { EntityType } from '@/api/enumerations/entities'
import type { Fetcher } from '@/api/core/request'
import { getHostCourse } from '@/api/operations/courses'
import { getMembership } from '@/api/operations/memberships'
import { getHostProduct } from '@/api/operations/products'
import { getMemberSession } from '@/api/operations/sessions'
import { getHostVideo } from '@/api/operations/videos'
import {
  QUERY_HOST_COLLECTION_VIDEOS,
  QUERY_HOST_COURSE_DETAIL,
  QUERY_HOST_PRODUCT,
  QUERY_MEMBER_MEMBERSHIPS,
  QUERY_MEMBER_SESSION_FULL,
} from '@/api/queries/queryKeys'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

export type EntityReadArgs = {
  id: number
  hostId: number
  timezone: string
  childMemberIds: number[]
  /** Left out for the member's own account. */
  buyForMemberId?: number
  tierId?: number
}

/**
 * The record type is widened to unknown, so that reads of different records fit into one table.
 */
type EntityRead = {
  key: PlavernQueryKey
  fetcher: Fetcher<unknown>
  toEntity: (record: unknown) => CheckoutEntity
}

/**
 * Data ties fetcher and toEntity together while a read is defined; afterwards the compiler no
 * longer notices a record that came from another fetcher.
 */
const defineRead = <Data>(
  key: PlavernQueryKey,
  fetcher: Fetcher<Data>,
  toEntity: (data: Data) => CheckoutEntity,
): EntityRead => ({
  key,
  fetcher,
  // The entry of this key holds what this fetcher brings.
  toEntity: record => toEntity(record as Data),
})

/** Where the record of what is bought comes from. Appointments and gift cards are made by the member. */
export const entityReads: Record<EntityType, ((args: EntityReadArgs) => EntityRead) | undefined> = {
  // The account and the children belong in the key because they are part of the request: the same
  // session read for another member gets its own entry.
  [EntityType.SESSION]: ({ id: sessionId, timezone, childMemberIds, buyForMemberId, tierId }) =>
    defineRead(
      [QUERY_MEMBER_SESSION_FULL, sessionId, { timezone, childMemberIds, buyForMemberId, tierId }],
      getMemberSession({ sessionId, timezone, childMemberIds, buyForMemberId, tierId }),
      data => ({ type: EntityType.SESSION, data }),
    ),
  [EntityType.MEMBERSHIP]: ({ id: membershipId, buyForMemberId }) =>
    defineRead(
      [QUERY_MEMBER_MEMBERSHIPS, { membershipId, buyForMemberId }],
      getMembership({ membershipId, buyForMemberId }),
      data => ({ type: EntityType.MEMBERSHIP, data }),
    ),
  // The operation calls the id collectionVideoId and the key calls it videoId; both carry the same
  // value.
  [EntityType.ONDEMAND_VIDEO]: ({ id: videoId, hostId }) =>
    defineRead(
      [QUERY_HOST_COLLECTION_VIDEOS, { hostId, videoId }],
      getHostVideo({ hostId, collectionVideoId: videoId }),
      data => ({ type: EntityType.ONDEMAND_VIDEO, data }),
    ),
  [EntityType.ONDEMAND_COURSE]: ({ id: courseId, hostId }) =>
    defineRead(
      [QUERY_HOST_COURSE_DETAIL, { hostId, courseId }],
      getHostCourse({ hostId, courseId }),
      data => ({
        type: EntityType.ONDEMAND_COURSE,
        data,
      }),
    ),
  [EntityType.PRODUCT]: ({ id: productId, hostId }) =>
    defineRead([QUERY_HOST_PRODUCT, { hostId, productId }], getHostProduct({ hostId, productId }), data => ({
      type: EntityType.PRODUCT,
      data,
    })),
  [EntityType.APPOINTMENT]: undefined,
  [EntityType.GIFT_CARD]: undefined,
}
