/*
 * Lists a host's videos and courses, serves single items, and sells both to members. The reading
 * routes filter the arrays in world and shape the results with the world helpers. The paid routes
 * share one order: find the item, work out its price and compare the sent one, remember the buyer,
 * then give pay a callback that records the purchase. Since reads and writes use the same world
 * object, a course rental shows up in the rentals list once that callback has run.
 */
import { decimal, integer, listOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { buyerFields, membershipFields, moneyFields } from '../http/purchaseFields'
import { found } from '../http/refusal'
import { hostApi, memberApi } from '../http/routes'
import { rememberBuyer } from '../world/buyer'
import { payFromWallet } from '../world/memberships/wallet'
import { toCourse, toCourseSummary } from '../world/ondemand/courses'
import { COLLECTIONS, type StoredVideo } from '../world/ondemand/createVideos'
import {
  DYNAMIC_PRICE,
  addBoughtVideo,
  favouritesOf,
  setFavourite,
  toVideo,
  toVideoSummary,
} from '../world/ondemand/videos'
import { pay } from '../world/payments'
import { checkChosenPrice, checkPrice } from '../world/prices/checkPrice'
import { discountOn } from '../world/prices/discounts'
import { creditsFor } from '../world/prices/taxes'
import { iso } from '../world/time'
import type { World } from '../world/world'

/**
 * Shared by the video, course video and course audio progress routes, so a change here alters what
 * all three accept.
 */
const watched = { body: record({ secondsWatched: integer }) }
const favourite = { body: record({ videoId: integer, hostId: integer, memberId: integer }) }

/**
 * The part of the body common to paying with money and paying with memberships. Both handlers find
 * the video by the id in the path; the optional videoId is accepted but not read by them.
 */
const videoFields = {
  ...buyerFields,
  /** Some callers repeat it beside the path. */
  videoId: optional(integer),
  priceInCurrency: decimal,
  userSelectedDynamicPriceInCurrency: optional(decimal),
  discountCode: optional(text),
}

const findVideo = (world: World, id: number) =>
  found(
    world.videos.find(video => video.id === id),
    'Video',
  )

const findCourse = (world: World, id: number) =>
  found(
    world.courses.find(course => course.id === id),
    'Course',
  )

/**
 * Generic so the caller gets back the precise item type: the audio progress route reads courseId
 * from the result, which a plain { id } would not allow.
 */
const findItem = <Item extends { id: number }>(items: Item[], id: number) =>
  found(
    items.find(item => item.id === id),
    'Course item',
  )

/**
 * The least a body must hold to be priced. Course bodies fit too, because the chosen price is
 * optional.
 */
type SentPrice = {
  priceInCurrency: number
  discountCode?: string
  userSelectedDynamicPriceInCurrency?: number
}

/**
 * The server works out the amount itself and compares the sent one with it. With a full price of
 * 20 and a discount of 5, the sent price is checked against 15 and the result is { price: 15,
 * discount: 5 }. Callers spread that result after the body, so the computed figures are the ones
 * charged.
 */
const priceFixed = (full: number, { priceInCurrency, discountCode }: SentPrice) => {
  const discount = discountOn(discountCode, full)
  checkPrice('priceInCurrency', priceInCurrency, full - discount)
  return { price: full - discount, discount }
}

/**
 * A chosen price stands in for the list price before the discount is taken. Choosing 12 with a
 * discount of 2 means priceInCurrency is checked against 10. The choice is checked first, against
 * DYNAMIC_PRICE for a dynamic video and against undefined for others. A chosen 0 still counts as a
 * choice, because ?? falls back on null or undefined alone.
 */
const priceVideo = (video: StoredVideo, sent: SentPrice) => {
  const chosen = sent.userSelectedDynamicPriceInCurrency
  checkChosenPrice(chosen, video.isDynamic ? DYNAMIC_PRICE : undefined)
  return priceFixed(chosen ?? video.price, sent)
}

export const ondemandRoutes = [
  hostApi.get(
    'collections',
    { query: { ...pageQuery, videoCount: integer } },
    ({ world, member, host, query: { videoCount, ...page } }) =>
      toPage(
        COLLECTIONS.filter(({ hostId }) => hostId === host.id).map(({ id, title }) => {
          // Kept whole so that the total counts the full collection while data holds just the
          // first few: 12 videos with a videoCount of 5 give a total of 12 and five summaries.
          const videos = world.videos.filter(({ collectionId }) => collectionId === id)
          return {
            id,
            title,
            totalVideoCount: videos.length,
            data: videos.slice(0, videoCount).map(video => toVideoSummary(world, member, video)),
          }
        }),
        page,
      ),
  ),
  hostApi.get('collections/:collectionId', { query: pageQuery }, ({ world, member, ids, query }) =>
    toPage(
      world.videos
        .filter(({ collectionId }) => collectionId === ids.collectionId)
        .map(video => toVideoSummary(world, member, video)),
      query,
    ),
  ),
  hostApi.get('collections/videos/:videoId', {}, ({ world, member, ids }) =>
    toVideo(world, member, findVideo(world, ids.videoId)),
  ),
  hostApi.patch('collections/videos/:videoId/watched-seconds', watched, ({ world, ids }) => {
    // Called for the lookup alone. The result is dropped, and the handler writes nothing to world.
    findVideo(world, ids.videoId)
  }),

  hostApi.get('courses', { query: pageQuery }, ({ world, member, host, query }) =>
    toPage(
      world.courses
        .filter(({ hostId }) => hostId === host.id)
        .map(course => toCourseSummary(world, member, course)),
      query,
    ),
  ),
  hostApi.get('courses/exist', {}, ({ world, host }) =>
    world.courses.some(({ hostId }) => hostId === host.id),
  ),
  hostApi.get('courses/:courseId', {}, ({ world, member, ids }) =>
    toCourse(world, member, findCourse(world, ids.courseId)),
  ),
  hostApi.get(
    'courses/:courseId/auth',
    {},
    ({ world, member, ids }) => toCourse(world, member, findCourse(world, ids.courseId)).auth,
  ),
  hostApi.get('courses/:courseId/views', {}, ({ world, member, ids }) =>
    world.courseViews
      .filter(({ memberId, courseId }) => memberId === member.memberId && courseId === ids.courseId)
      .map(({ courseVideoId, courseAudioId }) => ({ courseVideoId, courseAudioId })),
  ),
  hostApi.post(
    'courses/:courseId/pay',
    {
      body: record({
        ...buyerFields,
        ...moneyFields,
        priceInCurrency: decimal,
        discountCode: optional(text),
      }),
    },
    ({ world, member, host, ids, body }) => {
      // Finding and pricing come before rememberBuyer, so an error thrown by either leaves the
      // buyer details untouched.
      const course = findCourse(world, ids.courseId)
      const price = priceFixed(course.price, body)
      rememberBuyer(world, member, host.id, body)
      // The order of the spreads matters: price and hostId come after the body and override fields
      // of the same name. The delivery is passed as a function, which leaves it to pay when to run
      // it.
      return pay(world, { ...body, ...price, hostId: host.id }, () => {
        // The rental belongs to the person it was bought for. It then appears in that member's
        // rentals list, not in the payer's.
        const memberId = body.buyForMemberId ?? member.memberId
        // Stored as world time and turned into ISO text when the rentals are read.
        world.courseRentals.push({ memberId, courseId: course.id, rentedAt: world.now() })
        return [{ id: course.id }]
      })
    },
  ),
  hostApi.patch('courses/:courseId/videos/:videoId/watched-seconds', watched, ({ world, member, ids }) => {
    // The path's videoId is renamed to match the stored view, where the video and audio ids sit
    // side by side and the unused one is null. Each call adds a record, so repeated reports for
    // one video give repeated entries in the views route.
    const { courseId, videoId: courseVideoId } = ids
    world.courseViews.push({ memberId: member.memberId, courseId, courseVideoId, courseAudioId: null })
  }),
  hostApi.get('courses/videos/:videoId', {}, ({ world, ids }) =>
    findItem(
      world.courses.flatMap(({ videos }) => videos),
      ids.videoId,
    ),
  ),
  hostApi.get('courses/audios/:audioId', {}, ({ world, ids }) =>
    findItem(
      world.courses.flatMap(({ audios }) => audios),
      ids.audioId,
    ),
  ),
  hostApi.patch('courses/audios/:audioId/watched-seconds', watched, ({ world, member, ids }) => {
    // This path names no course, so the course id is taken from the audio itself. Without it the
    // views route, which filters by course, could not match the record.
    const { courseId, id } = findItem(
      world.courses.flatMap(({ audios }) => audios),
      ids.audioId,
    )
    world.courseViews.push({ memberId: member.memberId, courseId, courseVideoId: null, courseAudioId: id })
  }),
  hostApi.get('courses/pdfs/:pdfId', {}, ({ world, ids }) =>
    findItem(
      world.courses.flatMap(({ pdfs }) => pdfs),
      ids.pdfId,
    ),
  ),
  hostApi.get('courses/quizzes/:quizId', {}, ({ world, ids }) =>
    findItem(
      world.courses.flatMap(({ quizzes }) => quizzes),
      ids.quizId,
    ),
  ),
  hostApi.post(
    'courses/quizzes/:quizId/submit',
    {
      body: record({
        answers: listOf(
          record({ quizId: integer, questionId: integer, optionId: integer, memberId: integer }),
        ),
      }),
    },
    ({ world, ids }) => {
      // Looks the quiz up and drops the result. The answers have passed the body's field checks by
      // now, but the handler neither stores nor marks them.
      findItem(
        world.courses.flatMap(({ quizzes }) => quizzes),
        ids.quizId,
      )
    },
  ),

  memberApi.get('courses/rentals', {}, ({ world, member }) =>
    world.courseRentals
      .filter(({ memberId }) => memberId === member.memberId)
      .map(({ courseId, rentedAt }) => ({ course: { id: courseId }, rentedAt: iso(rentedAt) })),
  ),
  memberApi.get(
    'videos/favorites',
    { query: { ...pageQuery, hostIds: optional(listOf(integer)) } },
    ({ world, member, query }) =>
      toPage(
        favouritesOf(world, member)
          .filter(({ hostId }) => !query.hostIds || query.hostIds.includes(hostId))
          .map(video => toVideo(world, member, video)),
        query,
      ),
  ),
  memberApi.post('videos/favorites', favourite, ({ world, member, body }) =>
    setFavourite(world, member, findVideo(world, body.videoId).id, true),
  ),
  memberApi.delete('videos/favorites', favourite, ({ world, member, body }) =>
    setFavourite(world, member, body.videoId, false),
  ),
  memberApi.post(
    'videos/:videoId/pay',
    { body: record({ ...videoFields, ...moneyFields }) },
    ({ world, member, ids, body }) => {
      // Member routes have no host in their path, so the video supplies the hostId for the buyer
      // details and the payment.
      const video = findVideo(world, ids.videoId)
      const price = priceVideo(video, body)
      rememberBuyer(world, member, video.hostId, body)
      return pay(world, { ...body, ...price, hostId: video.hostId }, () =>
        addBoughtVideo(world, body.buyForMemberId ?? member.memberId, video),
      )
    },
  ),
  memberApi.post(
    'videos/:videoId/membership-pay',
    { body: record({ ...videoFields, ...membershipFields }) },
    ({ world, member, ids, body }) => {
      const video = findVideo(world, ids.videoId)
      // Used for both the wallet and the delivery, so the account whose memberships pay is also
      // the one that receives the video.
      const accountId = body.buyForMemberId ?? member.memberId
      const price = priceVideo(video, body)
      rememberBuyer(world, member, video.hostId, body)
      // One video costs one credit, while price carries what creditsFor makes of the discounted
      // price. The const assertion keeps kind as the literal 'video' instead of widening it to
      // string.
      const bill = {
        hostId: video.hostId,
        accountId,
        kind: 'video',
        price: creditsFor(world, video.hostId, price),
        credits: 1,
        date: world.now(),
      } as const
      // Runs before the delivery below, so an error thrown here means no video is added.
      payFromWallet(world, bill, body.boughtMembershipIds)
      // The wallet has covered the cost, so pay gets a price of 0. Going through it still gives
      // this route the same kind of answer and delivery callback as a money purchase.
      return pay(world, { hostId: video.hostId, price: 0 }, () => addBoughtVideo(world, accountId, video))
    },
  ),
  memberApi.get('ondemand', { query: { hostIds: listOf(integer) } }, ({ world, member, query }) =>
    world.videos
      .filter(({ hostId }) => query.hostIds.includes(hostId))
      .map(video => toVideoSummary(world, member, video)),
  ),
]
