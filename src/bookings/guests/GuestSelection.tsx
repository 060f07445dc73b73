/*
 * Draws the guests that the caller passes in as a table, or a hint on how many may come while
 * there are none. It keeps no state: adding, opening and removing go out through the callbacks,
 * and the table changes once the caller passes a new list. A guest is known by their index in that
 * list, from the row's key to the callbacks, so the order shown must be the order of the caller's
 * list.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { formatFullName } from '@/components/formatting/formatFullName'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { SwipeTableView } from '@ui/tables/SwipeTableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { AdditionalTicket } from './additionalTicket'
import type { GuestActions } from './guestTickets'

/** What a guest of the booking comes on. */
export type GuestKind = 'appointment' | 'drop-in' | 'guest-pass'

interface GuestSelectionProps extends Pick<GuestActions, 'removeTicket'> {
  kind: GuestKind
  guests: readonly AdditionalTicket[]
  mostGuests: number
  /**
   * When false, the swipe is disabled and the add button is left out, but a press on a row still
   * opens the guest.
   */
  canAddAndRemove?: boolean
  onAdd: () => void
  onOpen: (ticketNumber: number) => void
  /** Stands between the guests and the button that adds one. */
  children?: ReactNode
}

/** The guests of a booking, to open, to remove by a swipe, and to add to. */
export function GuestSelection({
  kind,
  guests,
  mostGuests,
  canAddAndRemove = true,
  onAdd,
  onOpen,
  removeTicket,
  children,
}: GuestSelectionProps) {
  const { t } = useTranslation()
  // The Record type demands a text for each kind, so a new GuestKind won't compile without one.
  // i18next also picks the plural form by count.
  const emptyTexts: Record<GuestKind, string> = {
    appointment: t('You can book up to {{count}} additional spots in this reservation.', {
      count: mostGuests,
    }),
    'drop-in': t('You can book up to {{count}} additional spots.', { count: mostGuests }),
    'guest-pass': t('You can bring up to {{count}} guests.', { count: mostGuests }),
  }

  // The add button is disabled at the limit and beyond it, as with 3 guests when mostGuests has
  // dropped to 2.
  return (
    <VStack gap={SPACES[16]}>
      {guests.length === 0 ? (
        <Text variant="footnote">{emptyTexts[kind]}</Text>
      ) : (
        <SwipeTableView
          backgroundColor={COLORS.white}
          disableSwipe={!canAddAndRemove}
          onRowDelete={key => removeTicket({ ticketNumber: Number(key) })}
          items={guests.map(({ firstName, lastName, email }, ticketNumber) => ({
            key: String(ticketNumber),
            leftElement:
              kind === 'appointment' ? undefined : (
                <Icon name={PlavernIcon.TicketOutline_20} color={COLORS.gray[500]} />
              ),
            text: formatFullName({ firstName, lastName }),
            descriptionText: email,
            rightElement: <Icon name={PlavernIcon.ChevronRightOutline_20} />,
            // Same index as in the key: the second row has the key "1", which onRowDelete turns
            // back into ticketNumber 1.
            onPress: () => onOpen(ticketNumber),
          }))}
        />
      )}
      {children}
      {canAddAndRemove && (
        <Button
          size={ButtonSize.LARGE}
          variant={ButtonVariant.SUBTLE}
          leadingIcon={PlavernIcon.AddSquareOutline_20}
          disabled={guests.length >= mostGuests}
          onPress={onAdd}
        >
          {kind === 'guest-pass' ? t('Add a guest') : t('Book another spot')}
        </Button>
      )}
    </VStack>
  )
}
