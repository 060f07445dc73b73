/*
 * Draws one row per guest with name and initials and, where asked for, a warning icon and a
 * surcharge. It keeps no state: the parent passes the guests in, and a tap goes back through
 * `onOpen` or `onRemove` with the guest's position in the array. `RemoveButton` is laid over the
 * row rather than inside it, so the row's right side has to leave room for it.
 */
import { View } from 'react-native'

import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import { getAdditionalTicketId } from '@/checkout/core/tickets/ticketIds'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { formatFullName } from '@/components/formatting/formatFullName'
import { formatInitials } from '@/components/formatting/formatInitials'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { RemoveButton } from '../RemoveButton'

interface GuestListProps {
  guests: readonly AdditionalTicket[]
  /** Shown where each guest costs extra. */
  pricePerGuest?: number
  /**
   * Decides on the remove buttons and also on the padding that keeps the price and the icon clear
   * of them.
   */
  canRemove: boolean
  /** Marks guests who are customers already. */
  showWarningForExistingUsers?: boolean
  /**
   * Gets the zero-based index in `guests`, not an id: the first guest is 0.
   */
  onOpen: (ticketNumber: number) => void
  onRemove: (ticketNumber: number) => void
}

/** The people whom the member brings along. */
export function GuestList({
  guests,
  pricePerGuest,
  canRemove,
  showWarningForExistingUsers,
  onOpen,
  onRemove,
}: GuestListProps) {
  const { formatHostCurrencyValue } = useHostCurrencyFormat()

  // The callbacks get the array index, so `guests` must be in the order in which their receiver
  // counts. The key comes from the guest instead, because an index passes to a neighbour on
  // removal: once guest 0 is gone, the former guest 1 is guest 0.
  return guests.map((guest, ticketNumber) => {
    const { firstName, lastName, existingMemberId } = guest
    const name = formatFullName(guest)
    return (
      <View key={getAdditionalTicketId(guest)}>
        <CheckoutRow
          text={name}
          leftElement={
            <Avatar
              size="md"
              initials={formatInitials(firstName, lastName)}
              backgroundColor={COLORS.primary[500]}
            />
          }
          rightElement={
            <HStack gap={SPACES[8]} alignItems="center" style={canRemove && styles.besideButton}>
              {showWarningForExistingUsers && existingMemberId !== null && (
                <Icon name={PlavernIcon.WarningOutline_20} size="sm" color={COLORS.danger[500]} />
              )}
              {pricePerGuest !== undefined && (
                <Text variant="callout" color={COLORS.secondary[400]}>
                  {`+${formatHostCurrencyValue(pricePerGuest)}`}
                </Text>
              )}
            </HStack>
          }
          onPress={() => onOpen(ticketNumber)}
        />
        {/* The row is a button itself: in it screen readers would miss this one. */}
        {canRemove && (
          <View style={styles.button}>
            <RemoveButton name={name} onPress={() => onRemove(ticketNumber)} />
          </View>
        )}
      </View>
    )
  })
}

/**
 * These two belong together: the button lies `SPACES[16]` from the right edge, and `besideButton`
 * pads by `SPACES[40]` to keep clear of it. A wider button needs a larger padding.
 */
const styles = createStyles({
  besideButton: { paddingRight: SPACES[40] },
  button: { position: 'absolute', top: 0, bottom: 0, right: SPACES[16], justifyContent: 'center' },
})
