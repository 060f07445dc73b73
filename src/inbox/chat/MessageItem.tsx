/*
 * Renders one message as a bubble: the member's own on the right with a delivery icon, the host's
 * on the left. As side and colour tell a screen reader nothing, the writer's name is also given in
 * words, through the group on the web and through the text's label elsewhere. A message that has
 * just come is announced too.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { TIME_FORMAT } from '@/api/core/dateFormats'
import { MessageDirections } from '@/api/enumerations/wire'
import { LinkedText } from '@/components/html/LinkedText'
import { Icon } from '@ui/icons/Icon'
import { CheckMarkIcon, ClockIcon, MessageSeenIcon } from '@ui/icons/semanticIcons'
import { MessageBox } from '@ui/notes/MessageBox'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import type { SentMessage } from './useSendMessage'

interface MessageItemProps {
  message: SentMessage
  hostName: string
  /** It has come while the member looks on. */
  isNew: boolean
}

export function MessageItem({ message, hostName, isNew }: MessageItemProps) {
  const { t } = useTranslation()
  const isOwn = message.messageDirection === MessageDirections.OUTGOING
  const color = isOwn ? onPrimary : COLORS.black
  // A message without a body gives an empty text, so its bubble shows only the time.
  const text = message.body?.trim() ?? ''

  const writer = isOwn ? t('You') : hostName
  const spokenText = `${writer}: ${text}`
  // Hooks must run on every render, so a message that isn't new passes undefined instead of
  // skipping the call. The returned props reach the box only for a new one.
  const announced = useAnnouncement(isNew ? spokenText : undefined)

  return (
    <MessageBox
      edgePosition={isOwn ? 'right' : 'left'}
      backgroundColor={isOwn ? COLORS.primary[500] : COLORS.white}
      padding={SPACES[10]}
      style={isOwn ? styles.own : styles.hosts}
      {...(isBrowser && { role: 'group', 'aria-label': writer })}
      {...(isNew && announced)}
    >
      <LinkedText color={color} variant="body" selectable {...(!isBrowser && { 'aria-label': spokenText })}>
        {text}
      </LinkedText>
      <HStack style={styles.note}>
        <Text variant="caption3" color={color}>
          {dayjs(message.createdAt).format(TIME_FORMAT)}
        </Text>
        {isOwn && <DeliveryIcon message={message} color={color} />}
      </HStack>
    </MessageBox>
  )
}

function DeliveryIcon({ message, color }: { message: SentMessage; color: string }) {
  const { t } = useTranslation()
  // The order decides: pending comes first, then read, then sent. A message that the server has
  // accepted but the conversation doesn't hold yet has isOnItsWay false and readAt null, and so
  // already gets the check mark.
  const [icon, name] = message.isOnItsWay
    ? [ClockIcon, t('Sending_message')]
    : message.readAt
      ? [MessageSeenIcon, t('Read_message')]
      : [CheckMarkIcon, t('Sent_message')]

  // Makes the icon a single element with a spoken name, since the picture alone would leave the
  // state of delivery untold.
  return (
    <HStack accessible role="img" aria-label={name}>
      <Icon name={icon} size="xs" color={color} />
    </HStack>
  )
}

// Phones read no names of groups, browsers none of texts.
const isBrowser = Platform.OS === 'web'

/**
 * Leaves at least 30% of the width free beside a long message, so that it still shows which side
 * it belongs to.
 */
const bubble = { maxWidth: '70%' } as const

const styles = createStyles({
  own: { ...bubble, alignSelf: 'flex-end' },
  hosts: { ...bubble, alignSelf: 'flex-start' },
  note: { alignSelf: 'flex-end', alignItems: 'center', gap: SPACES[4], opacity: 0.5 },
})
