/*
 * Shows how many guests can still come, a button to invite one, the guests added so far and, if
 * there is one, the reason why passes can't be used. The numbers and guests are read from the
 * checkout state, and nothing is kept here. Inviting a guest and tapping one both lead to the
 * detail screen through `useAdditionalTicketActions`, while removing one goes straight to the
 * checkout state.
 */
import { useTranslation } from 'react-i18next'

import {
  type GuestPassAvailability,
  MembershipGuestPassAvailabilityType,
} from '@/checkout/core/tickets/ticketRules'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Chip } from '@ui/badges/Chip'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { HStack, VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { GuestList } from './GuestList'
import { GuestsOnlySwitch } from './GuestsOnlySwitch'
import { useAdditionalTicketActions } from './useAdditionalTicketActions'

/**
 * The `Record` type asks for an entry for each availability type, so a new type doesn't compile
 * until it gets a text or `undefined`. The values are translation keys and pass through `t` only
 * when drawn.
 */
const errors: Record<GuestPassAvailability['type'], string | undefined> = {
  [MembershipGuestPassAvailabilityType.AVAILABLE]: undefined,
  [MembershipGuestPassAvailabilityType.UNAVAILABLE]: 'host.checkout.guestPassSection.errors.unavailable',
  [MembershipGuestPassAvailabilityType.EXISTING_USERS_UNSUPPORTED]:
    'host.checkout.guestPassSection.errors.existingUsersUnsupported',
}

/** Guests who come in on the member's subscription. */
export function SessionGuestPassSection() {
  const { t } = useTranslation()
  const tickets = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  // May be missing, hence the guards below. The credits are explained only if a guest takes more
  // than 1 of them; at 1, passes and credits are the same number.
  const guestPassInfo = useCheckout(({ derivedData }) => derivedData.subscriptionGuestPassInfo)
  const { addGuest, openGuest, removeGuest } = useAdditionalTicketActions()

  const guests = tickets.additionalTicketData
  // Held at 0 if there are more guests than the maximum: with 2 allowed and 3 added it is 0, not
  // -1. The invite button is disabled at exactly 0, so a negative number would leave it enabled.
  const remaining = Math.max(0, tickets.maxAdditionalTicketsCount - guests.length)
  // Falsy both when no availability is known and when passes are AVAILABLE; the error box stays
  // away in either case.
  const errorId = tickets.guestPassAvailability && errors[tickets.guestPassAvailability.type]

  return (
    <VStack gap={SPACES[12]}>
      <HStack gap={SPACES[8]} alignItems="center" flexWrap="wrap">
        <Chip
          state={SelectionState.Actionable}
          labelVariant="caption1"
          label={
            remaining > 0
              ? t('host.checkout.guestPassSection.remainingTickets', { count: remaining })
              : t('host.checkout.guestPassSection.noTicketsLeft')
          }
        />
        <Button
          rounded
          scalePressAnimation
          variant={ButtonVariant.BEZELED}
          size={ButtonSize.MEDIUM_SMALL}
          leadingIcon={PlavernIcon.PlusOutline_20}
          disabled={remaining === 0}
          onPress={addGuest}
        >
          {t('host.checkout.guestPassSection.inviteGuests.label')}
        </Button>
      </HStack>
      {guestPassInfo && guestPassInfo.creditsPerGuest > 1 && (
        <InfoBox>
          {[
            t('One guest pass requires {{count}} guest credits for this booking.', {
              count: guestPassInfo.creditsPerGuest,
            }),
            t('You have {{count}} guest credits available in total.', {
              count: guestPassInfo.remainingGuestCredits,
            }),
          ].join(' ')}
        </InfoBox>
      )}
      <GuestList
        guests={guests}
        canRemove={tickets.isAddAndRemoveTicketsAllowed}
        showWarningForExistingUsers={guestPassInfo?.isNewCustomersOnly}
        onOpen={openGuest}
        onRemove={removeGuest}
      />
      {errorId && <InfoBox variant="error">{t(errorId)}</InfoBox>}
      <GuestsOnlySwitch />
    </VStack>
  )
}
