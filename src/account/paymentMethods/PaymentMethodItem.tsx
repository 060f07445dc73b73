/*
 * Renders one saved payment method as a standalone table row, with the host's picture and name on
 * the left and the number's ending and expiry on the right.
 */
import dayjs from 'dayjs'

import { MONTH_YEAR_FORMAT } from '@/api/core/dateFormats'
import type { MemberCard } from '@/api/records/cards'
import type { MemberHost } from '@/host/memberHosts/editionHosts'
import { Avatar } from '@ui/images/Avatar'
import { HStack, VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface PaymentMethodItemProps {
  card: MemberCard
  host: MemberHost
}

export function PaymentMethodItem({ card: { last4, expiresAt }, host }: PaymentMethodItemProps) {
  // Both card details may be absent: without an ending just the dots remain, and without an expiry
  // the second line stays empty. The host's name shrinks to a single line, which leaves room for
  // the right side.
  return (
    <TableViewItem
      isTop
      isBottom
      leftElement={
        <HStack flexShrink={1} alignItems="center" gap={SPACES[4]}>
          <Avatar sourceUri={host.profileImage} />
          <Text numberOfLines={1} style={{ flexShrink: 1 }}>
            {host.name}
          </Text>
        </HStack>
      }
      rightElement={
        <VStack gap={SPACES[2]} alignItems="flex-end">
          <Text>{`.... ${last4 ?? ''}`}</Text>
          <Text variant="footnote" color={COLORS.blacks[100]}>
            {expiresAt && dayjs(expiresAt).format(MONTH_YEAR_FORMAT)}
          </Text>
        </VStack>
      }
    />
  )
}
