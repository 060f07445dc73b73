/*
 * Turns stored videos into the records a member gets, and keeps track of what each member bought
 * and marked as favourite. toVideoSummary gives the short record, and toVideo extends it with
 * links, price and access. Purchases and favourites live in two sets on the world, keyed by member
 * and video, while access by membership is looked up in world.boughtMemberships at each call.
 * Nothing about access is stored on the video itself, so the same video can come out differently
 * for two members.
 */
import { ContentStatus, MembershipTypes, PriceTypes } from '@/api/enumerations/wire'
import type { CollectionVideo, CollectionVideoSummary } from '@/api/records/ondemand'

import { found } from '../../http/refusal'
import type { Member } from '../people'
import { FILES } from '../pictures'
import { DAY, after, iso } from '../time'
import type { World } from '../world'
import { COLLECTIONS, type StoredVideo } from './createVideos'

/** What members may give for a video that has no fixed price. */
export const DYNAMIC_PRICE = { min: 3, max: 20 }

const NEW_FOR_DAYS = 7

/**
 * Both ids are needed, as the sets hold the entries of all members together: member 101 and video
 * 7 give `101/7`.
 */
const keyOf = (member: Member, videoId: number) => `${member.memberId}/${videoId}`

export const findOndemandMembership = (world: World, member: Member, hostId: number) =>
  world.boughtMemberships.find(
    bought =>
      bought.host.id === hostId &&
      bought.memberId === member.memberId &&
      bought.type === MembershipTypes.ON_DEMAND_SUBSCRIPTION,
  )

/**
 * One of three grounds is enough: a price of 0, a purchase, or an on-demand membership at the
 * video's own host. A membership opens the video without making its status PURCHASED.
 */
const hasVideoAccess = (world: World, member: Member, video: StoredVideo) =>
  video.price === 0 ||
  world.boughtVideos.has(keyOf(member, video.id)) ||
  findOndemandMembership(world, member, video.hostId) !== undefined

export const toVideoSummary = (world: World, member: Member, video: StoredVideo): CollectionVideoSummary => {
  const { id, name, profileImage } = found(
    world.hosts.find(host => host.id === video.hostId),
    'Host',
  )
  // Strictly later than seven days ago, so a video exactly that old is no longer new. A purchase
  // hides this, as PURCHASED is tested first.
  const isNew = video.publishedAt > after(world.now(), -NEW_FOR_DAYS * DAY)
  return {
    id: video.id,
    title: video.title,
    createdAt: iso(video.publishedAt),
    durationInSeconds: video.durationInSeconds,
    image: video.image,
    status: world.boughtVideos.has(keyOf(member, video.id))
      ? ContentStatus.PURCHASED
      : isNew
        ? ContentStatus.NEW
        : null,
    host: { id, name, profileImage },
  }
}

/**
 * At most one of the two links is set, by isStreamed, and both stay null without access. A fixed
 * price sends 0 for both dynamic bounds.
 */
export const toVideo = (world: World, member: Member, video: StoredVideo): CollectionVideo => {
  const summary = toVideoSummary(world, member, video)
  const hasAccess = hasVideoAccess(world, member, video)
  return {
    ...summary,
    host: found(summary.host, 'Host'),
    description: video.about,
    hasAccess,
    hlsLink: hasAccess && video.isStreamed ? FILES.stream : null,
    link: hasAccess && !video.isStreamed ? FILES.film : null,
    pdfAttachment: video.pdfAttachment,
    isFavorite: world.favouriteVideos.has(keyOf(member, video.id)),
    collectionId: video.collectionId,
    collectionName: COLLECTIONS.find(({ id }) => id === video.collectionId)?.title ?? '',
    priceType: video.isDynamic ? PriceTypes.DYNAMIC : PriceTypes.FIXED_PRICE,
    price: video.price,
    dynamicPriceMin: video.isDynamic ? DYNAMIC_PRICE.min : 0,
    dynamicPriceMax: video.isDynamic ? DYNAMIC_PRICE.max : 0,
  }
}

export const setFavourite = (world: World, member: Member, videoId: number, isFavourite: boolean) => {
  if (isFavourite) world.favouriteVideos.add(keyOf(member, videoId))
  else world.favouriteVideos.delete(keyOf(member, videoId))
}

/**
 * The order is that of world.videos, not the order in which the member marked them.
 */
export const favouritesOf = (world: World, member: Member) =>
  world.videos.filter(({ id }) => world.favouriteVideos.has(keyOf(member, id)))

/**
 * The key must have the form of keyOf, or hasVideoAccess misses the purchase. The list of one item
 * fits what `pay` expects from `complete`.
 */
export const addBoughtVideo = (world: World, accountId: number, video: StoredVideo) => {
  world.boughtVideos.add(`${accountId}/${video.id}`)
  return [{ id: video.id }]
}
