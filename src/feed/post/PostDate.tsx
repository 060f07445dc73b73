/*
 * Shows when a post is published, as a small grey caption in the app's shared date format.
 */
import dayjs from 'dayjs'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import type { FeedPost } from '@/api/records/feed'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

export function PostDate({ post }: { post: FeedPost }) {
  return (
    <Text variant="caption2Caps" color={COLORS.gray[500]}>
      {dayjs(post.publishAt).format(DATE_FORMAT)}
    </Text>
  )
}
