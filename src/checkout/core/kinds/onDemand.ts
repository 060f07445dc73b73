/*
 * Describes an on-demand video and an on-demand course to the checkout, each as one object of
 * functions. The id and host go through getRecordRead, which pairs a query key with its request
 * and tags the answer with the entity type; describe then turns the loaded record into a name, a
 * price and ways to pay. Neither is a booking. A video can be paid with a membership, so it alone
 * brings a read of the memberships that could pay.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { PriceTypes } from '@/api/enumerations/wire'
import { getCollectionVideosCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getHostCourse } from '@/api/operations/courses'
import { getHostVideo } from '@/api/operations/videos'
import {
  QUERY_HOST_COLLECTION_VIDEOS,
  QUERY_HOST_COURSE_DETAIL,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE,
} from '@/api/queries/queryKeys'

import { defineRecordRead, type Kind } from './kind'

export const video: Kind<typeof EntityType.ONDEMAND_VIDEO> = {
  isBooking: false,
  getIds: ({ id }) => ({ videoId: id }),
  // The key holds the same host and video as the request, so another video never gets this one's
  // cached answer.
  getRecordRead: ({ id: videoId, hostId }) =>
    defineRecordRead(
      [QUERY_HOST_COLLECTION_VIDEOS, { hostId, videoId }],
      getHostVideo({ hostId, collectionVideoId: videoId }),
      data => ({ type: EntityType.ONDEMAND_VIDEO, data }),
    ),
  getPayingMembershipsRead: ({ hostId, buyForMemberId }) => ({
    key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE, { hostId, buyForMemberId }],
    fetcher: getCollectionVideosCompatibleBoughtMemberships({ hostId, buyForMemberId }),
  }),
  describe: ({ id, title, price, priceType, dynamicPriceMin, dynamicPriceMax }) => ({
    name: title,
    pricedItem: { videoId: id },
    // The bounds are spread in for a dynamic price only; otherwise the spread of false adds no
    // keys. A dynamic video at 10 with bounds 5 and 20 gives all three numbers, a fixed one just
    // fixedPrice 10.
    getPrice: () => ({
      fixedPrice: price,
      ...(priceType === PriceTypes.DYNAMIC && { dynamicPriceMin, dynamicPriceMax }),
      priceRulesIds: [],
    }),
    waysToPay: [PaymentType.MEMBERSHIP, PaymentType.CARD],
  }),
}

export const course: Kind<typeof EntityType.ONDEMAND_COURSE> = {
  isBooking: false,
  getIds: ({ id }) => ({ courseId: id }),
  getRecordRead: ({ id: courseId, hostId }) =>
    defineRecordRead(
      [QUERY_HOST_COURSE_DETAIL, { hostId, courseId }],
      getHostCourse({ hostId, courseId }),
      data => ({ type: EntityType.ONDEMAND_COURSE, data }),
    ),
  // Card is the only way to pay, which is why this kind has no getPayingMembershipsRead.
  describe: ({ id, title, price }) => ({
    name: title,
    pricedItem: { courseId: id },
    getPrice: () => ({ fixedPrice: price, priceRulesIds: [] }),
    waysToPay: [PaymentType.CARD],
  }),
}
