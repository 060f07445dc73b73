import dayjs from 'dayjs'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import type { CommentAuthor, PostComment } from '@/api/records/feed'
import { Avatar } from '@ui/images/Avatar'
import { MessageBox } from '@ui/notes/MessageBox'
import { HStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export const formatCommentAuthorName = ({ type, firstName, lastName, name }: CommentAuthor) =>
  type === 'member' ? [firstName, lastName].filter(Boolean).join(' ') : (name ?? '')

/** A comment or a reply. */
export function Comment({ comment: { author, body, createdAt } }: { comment: PostComment }) {
  return (
    <HStack alignItems="flex-end" gap={SPACES[8]}>
      <Avatar sourceUri={author.profileImage} />
      <MessageBox edgePosition="left" backgroundColor={COLORS.gray[100]} padding={SPACES[10]} flex={1}>
        <Text variant="caption1" color={COLORS.primary[500]} bold>
          {formatCommentAuthorName(author)}
        </Text>
        <Text variant="footnote">{body.trim()}</Text>
        <Text variant="caption3" color={COLORS.gray[400]} textAlign="right">
          {dayjs(createdAt).format(DATE_TIME_FORMAT)}
        </Text>
      </MessageBox>
    </HStack>
  )
}
