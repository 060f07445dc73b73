/*
 * Reads a host's video collections, pays for videos, and keeps watched time and favorites. Two ids
 * must be kept apart: collectionVideoId names a video within the host's collections, for reading
 * it and for its watched time, while videoId is used for payments and favorites. Collections,
 * their videos and the favorites come in pages; pageParam picks the page and the remaining
 * arguments form the query. Adding, removing and listing favorites share one path and differ by
 * HTTP method.
 */
import { memberHostPath, memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_VIDEOS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type {
  CollectionVideo,
  CollectionVideoSummary,
  PayVideoRequest,
  PayVideoWithMembershipRequest,
  VideoCollection,
} from '@/api/records/ondemand'
import type { PaymentResponse } from '@/api/records/payments'

const COLLECTIONS = 'collections'
const FAVORITES = 'favorites'

/**
 * Two sizes that are easy to confuse: pageSize counts the collections on a page, videoCount the
 * videos inside each of them.
 */
type CollectionsArgs = {
  hostId: number
  /** How many videos each collection brings along. */
  videoCount: number
  pageSize: number
}

export const getHostVideoCollections = ({ hostId, ...query }: CollectionsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<VideoCollection>>(
      memberHostPath(user, hostId, COLLECTIONS),
      { params: { page: pageParam, ...query } },
    )
    // In each collection, 'data' is its list of videos, not the response's data; withLists handles
    // it one collection at a time, and the paging fields stay untouched.
    return { ...data, payload: data.payload.map(collection => withLists(collection, 'data')) }
  })

type CollectionArgs = { hostId: number; collectionId: number; pageSize?: number }

/**
 * Pages through the videos of one collection. These are summaries; the full CollectionVideo comes
 * from getHostVideo.
 */
export const getHostCollection = ({ hostId, collectionId, ...query }: CollectionArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<CollectionVideoSummary>>(
      memberHostPath(user, hostId, COLLECTIONS, collectionId),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type VideoArgs = { hostId: number; collectionVideoId: number }

export const getHostVideo = ({ hostId, collectionVideoId }: VideoArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The path has no collection id: collectionVideoId follows directly after the two fixed
    // segments.
    const { data } = await api.get<CollectionVideo>(
      memberHostPath(user, hostId, COLLECTIONS, API_VIDEOS, collectionVideoId),
    )
    return data
  })

/**
 * Sends a number of seconds and resolves to nothing, so a caller that shows the progress has to
 * keep the value itself or read the video again.
 */
export const setVideoWatchedSeconds = ({
  hostId,
  collectionVideoId,
  secondsWatched,
}: VideoArgs & { secondsWatched: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.patch(
      memberHostPath(user, hostId, COLLECTIONS, API_VIDEOS, collectionVideoId, 'watched-seconds'),
      { secondsWatched },
    )
  })

/**
 * The path is built from the member without a host, unlike payProduct, so videoId alone names what
 * is bought there.
 */
export const payVideo = ({ videoId, ...request }: { videoId: number } & PayVideoRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(memberPath(user, API_VIDEOS, videoId, 'pay'), request)
    return data
  })

export const payVideoWithMembership = ({
  videoId,
  ...request
}: { videoId: number } & PayVideoWithMembershipRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    // The same answer type as payVideo, at another segment and with the membership's request as
    // the body.
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_VIDEOS, videoId, 'membership-pay'),
      request,
    )
    return data
  })

/**
 * Both fields are optional: favorites can be asked for several hosts at once or without naming
 * one.
 */
type FavoriteVideosQuery = { hostIds?: number[]; pageSize?: number }

export const getMemberFavoriteVideos = (query: FavoriteVideosQuery) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<CollectionVideoSummary>>(
      memberPath(user, API_VIDEOS, FAVORITES),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type FavoriteArgs = { videoId: number; hostId: number }

export const addToFavorites = ({ videoId, hostId }: FavoriteArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // memberId comes from the user whose request this is, not from the caller, so the body and the
    // path name the same member.
    const { data } = await api.post<unknown>(memberPath(user, API_VIDEOS, FAVORITES), {
      videoId,
      hostId,
      memberId: user.memberId,
    })
    return data
  })

export const removeFromFavorites = ({ videoId, hostId }: FavoriteArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // A delete takes no body argument in axios, so the body goes under data in the options. It
    // holds the same three fields as in addToFavorites, and the favorite is found by them, as the
    // path has no id.
    const { data } = await api.delete<unknown>(memberPath(user, API_VIDEOS, FAVORITES), {
      data: { videoId, hostId, memberId: user.memberId },
    })
    return data
  })

export const getOndemandContent = (hostIds: number[]) =>
  authenticatedRequest(async ({ api, user }) => {
    // Typed as unknown on purpose of the signature: the content is passed on unread, and a caller
    // has to check its shape before using it.
    const { data } = await api.get<unknown>(memberPath(user, 'ondemand'), { params: { hostIds } })
    return data
  })
