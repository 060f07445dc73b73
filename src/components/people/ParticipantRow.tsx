/*
 * Renders one person of a list as a table row, with avatar and name at the left and whatever the
 * caller passes at the right. The signed-in member's row says "Me" in bold instead of the name.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { formatFullName } from '@/components/formatting/formatFullName'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface ParticipantRowProps {
  participant: { firstName?: string | null; lastName?: string | null; pictureUrl?: string | null }
  /** The signed-in member stands out. */
  isMe: boolean
  rightElement?: ReactNode
}

export function ParticipantRow({
  participant: { firstName, lastName, pictureUrl },
  isMe,
  rightElement,
}: ParticipantRowProps) {
  const { t } = useTranslation()
  // `isMe` wins over any name. For others `||` rather than `??` matters: an empty string from the
  // formatter also falls back to "Participant".
  const name = isMe ? t('Me') : formatFullName({ firstName, lastName }) || t('Participant')

  return (
    <TableViewItem
      leftElement={
        <HStack alignItems="center" gap={SPACES[8]} flexShrink={1}>
          <Avatar sourceUri={pictureUrl} />
          <Text bold={isMe} style={styles.name}>
            {name}
          </Text>
        </HStack>
      }
      rightElement={rightElement}
    />
  )
}

const styles = createStyles({ name: { flexShrink: 1 } })
