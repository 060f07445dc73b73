import dayjs from 'dayjs'

import { DATE_TIME_FORMAT_LONG } from '@/api/core/dateFormats'
import type { CollectionVideoSummary } from '@/api/records/ondemand'
import { formatVideoTimestamp } from '@/components/ondemand/durations'
import { mapCollectionVideoDtoToVideoCard } from '@/components/ondemand/mapCollectionVideoDtoToVideoCard'
import type { VideoCardProps } from '@/components/ondemand/VideoCard'

/** A video among others of its host. */
export const toListedVideoCard = (video: CollectionVideoSummary): VideoCardProps => ({
  ...mapCollectionVideoDtoToVideoCard(video),
  timeText: dayjs(video.createdAt).format(DATE_TIME_FORMAT_LONG),
  videoDurationText: formatVideoTimestamp(video.durationInSeconds ?? 0),
})
