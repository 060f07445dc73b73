/*
 * Draws one comment or reply as an avatar beside a message bubble with the author's name, the text
 * and the time. The naming rule is exported so that the banner above the message form names an
 * author just as the bubble does.
 */
import dayjs from 'dayjs'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import type { PostComment } from '@/api/records/feed'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Avatar } from '@ui/images/Avatar'
import { MessageBox } from '@ui/notes/MessageBox'
import { HStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * A missing author or a missing name gives an empty string, so a caller that needs a visible label
 * has to bring its own fallback.
 */
export const formatCommentAuthorName = ({ author }: Pick<PostComment, 'author'>) =>
  author?.type === 'member' ? formatFullName(author) : (author?.name ?? '')

/** A comment or a reply. */
export function Comment({ comment }: { comment: PostComment }) {
  return (
    <HStack alignItems="flex-end" gap={SPACES[8]}>
      <Avatar sourceUri={comment.author?.profileImage} />
      <MessageBox edgePosition="left" backgroundColor={COLORS.gray[100]} padding={SPACES[10]} flex={1}>
        <Text variant="caption1" color={COLORS.primary[500]} bold>
          {formatCommentAuthorName(comment)}
        </Text>
        <Text variant="footnote">{comment.body?.trim()}</Text>
        <Text variant="caption3" color={COLORS.gray[400]} textAlign="right">
          {dayjs(comment.createdAt).format(DATE_TIME_FORMAT)}
        </Text>
      </MessageBox>
    </HStack>
  )
}
