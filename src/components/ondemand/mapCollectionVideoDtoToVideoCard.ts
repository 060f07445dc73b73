/*
 * Turns a video summary from the API into the props of a card. A length that is missing or 0 gives
 * no duration text, rather than 00:00. The card gets a press handler only if the caller passed one
 * and the video has a host, since the host's id is part of what the handler receives.
 */
import dayjs from 'dayjs'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import type { CollectionVideoSummary } from '@/api/records/ondemand'

import { formatVideoTimestamp } from './durations'
import type { VideoCardProps } from './VideoCard'

export type PressedVideo = { hostId: number; videoId: number; hasImage: boolean }

/** A video as a card. Without a host there is nowhere to open it. */
export const mapCollectionVideoDtoToVideoCard = (
  { id, title, createdAt, durationInSeconds, image, host, status }: CollectionVideoSummary,
  onPress?: (video: PressedVideo) => void,
): VideoCardProps => ({
  title,
  timeText: dayjs(createdAt).format(DATE_FORMAT),
  videoDurationText: durationInSeconds ? formatVideoTimestamp(durationInSeconds) : undefined,
  imageUrl: image ?? undefined,
  host,
  status,
  onPress: onPress && host ? () => onPress({ hostId: host.id, videoId: id, hasImage: !!image }) : undefined,
})
