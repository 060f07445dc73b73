/*
 * Draws one conversation as a row: the host's avatar and name, a one-line preview of the last
 * message and, while the conversation is unread, a dot at the end. Everything is derived from the
 * row passed in; the component keeps no state and handles no press itself.
 */
import { useTranslation } from 'react-i18next'

import { MessageDirections } from '@/api/enumerations/wire'
import type { ChatListRow } from '@/api/records/feed'
import { Avatar } from '@ui/images/Avatar'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { isUnread } from './isUnread'

export function ChatListItem({ listRow }: { listRow: ChatListRow }) {
  const { t } = useTranslation()
  const { host, lastMessage } = listRow
  const isNew = isUnread(listRow)
  // Without a last message the optional chaining yields undefined, so the prefix stays empty, as
  // it does for a message from the host.
  const author = lastMessage?.messageDirection === MessageDirections.OUTGOING ? 'You: ' : ''

  // An empty body falls back to the placeholder just as a missing one does, and the Boolean check
  // keeps that placeholder from turning bold.
  return (
    <HStack
      alignItems="center"
      gap={SPACES[16]}
      paddingH={SPACES[24]}
      paddingV={SPACES[10]}
      backgroundColor={COLORS.white}
    >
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
          backgroundColor={COLORS.primary[500]}
          role="img"
          aria-label={t('Unread messages')}
        />
      )}
    </HStack>
  )
}
