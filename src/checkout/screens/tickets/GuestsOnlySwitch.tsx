/*
 * Shows a switch that is the inverse of `includeMainTicket`: on means that the member's own ticket
 * is left out. Nothing is drawn unless guest-only booking is allowed, and `isGuestOnlyCheckout`
 * locks the switch in its position.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'

import { CheckoutSwitchRow } from '../CheckoutSwitchRow'

/** Leaves the member's own ticket out, where that is possible. */
export function GuestsOnlySwitch() {
  const { t } = useTranslation()
  const tickets = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  const isGuestOnlyCheckout = useCheckout(({ derivedData }) => derivedData.isGuestOnlyCheckout)

  if (!tickets.isGuestOnlyBookingAllowed) return null
  return (
    <CheckoutSwitchRow
      text={t('Book only guests')}
      value={!tickets.includeMainTicket}
      disabled={isGuestOnlyCheckout}
      onValueChange={tickets.toggleIncludeMainTicket}
    />
  )
}
