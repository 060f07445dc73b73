import dayjs from 'dayjs'

import { DATE_TIME_FORMAT_LONG } from '@/api/core/dateFormats'
import type { CollectionVideoSummary } from '@/api/records/ondemand'
import { formatVideoTimestamp } from '@/components/ondemand/formatVideoTimestamp'
import type { VideoCardProps } from '@/components/ondemand/VideoCard'

/** A video among others of its host. */
export const toListedVideoCard = ({
  title,
  createdAt,
  durationInSeconds,
  image,
  status,
}: CollectionVideoSummary): VideoCardProps => ({
  title,
  timeText: dayjs(createdAt).format(DATE_TIME_FORMAT_LONG),
  videoDurationText: formatVideoTimestamp(durationInSeconds ?? 0),
  imageUrl: image ?? undefined,
  status,
})
