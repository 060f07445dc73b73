/*
 * Draws one row of the chat list, with the host's picture and name, one line of the last message
 * and a dot if it is unread, and also the placeholder shown while rows load. Both share one row
 * style, so the spacing stays the same when real rows replace the placeholders.
 */
import { useTranslation } from 'react-i18next'

import { MessageDirections } from '@/api/enumerations/wire'
import type { ChatListRow } from '@/api/records/feed'
import { Avatar } from '@ui/images/Avatar'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { isUnread } from './useConversations'

export function ChatListItem({ listRow }: { listRow: ChatListRow }) {
  const { t } = useTranslation()
  const { host, lastMessage } = listRow
  const isNew = isUnread(listRow)
  // Marks what the member wrote: an outgoing "Hi" reads "You: Hi", one from the host just "Hi".
  // Without a last message the prefix is empty, so the fallback text stands alone.
  const author = lastMessage?.messageDirection === MessageDirections.OUTGOING ? `${t('You')}: ` : ''

  // Bold needs a body as well as an unread row, so the fallback text is never bold. The dot
  // depends on the unread state alone, and carries a label because its colour says nothing to a
  // screen reader.
  return (
    <HStack style={styles.row}>
      <Avatar size="xl" sourceUri={host.profileImage} />
      <VStack flex={1}>
        <Text variant="callout">{host.name}</Text>
        <Text variant="caption1" numberOfLines={1} bold={isNew && Boolean(lastMessage?.body)}>
          {author + (lastMessage?.body || t('No messages yet'))}
        </Text>
      </VStack>
      {isNew && (
        <Box
          width={SPACES[12]}
          height={SPACES[12]}
          borderRadius={RADIUS_PX.full}
          backgroundColor={toInk(COLORS.primary[500])}
          role="img"
          aria-label={t('Unread messages')}
        />
      )}
    </HStack>
  )
}

/**
 * The circle stands for the picture, the two bars for the name and the message line.
 */
export function ChatListSkeletonItem() {
  return (
    <HStack style={styles.row}>
      <Skeleton width={SPACES[44]} height={SPACES[44]} borderRadius={RADIUS_PX.full} />
      <VStack flex={1} gap={5}>
        <Skeleton width="70%" height={14} borderRadius={RADIUS_PX.full} />
        <Skeleton width={72} height={12} borderRadius={RADIUS_PX.full} />
      </VStack>
    </HStack>
  )
}

const styles = createStyles({
  row: {
    alignItems: 'center',
    gap: SPACES[16],
    paddingHorizontal: SPACES[24],
    paddingVertical: SPACES[10],
    backgroundColor: COLORS.white,
  },
})
