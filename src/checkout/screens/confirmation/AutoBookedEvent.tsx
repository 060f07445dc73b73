/*
 * Tells the member which event was booked along with the purchase, as a headline above an event
 * card. It reads the cart as it stands after the purchase, so the cart must still hold the entity
 * and the account when the confirmation is shown. The wording depends on whose account it is and
 * on whether a session was only waitlisted.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { useCheckout } from '@/checkout/core/useCheckout'
import { formatFullName } from '@/components/formatting/formatFullName'
import { useHostContext } from '@/host/context/HostContext'
import { Separator } from '@ui/cards/Separator'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { mapAppointmentToEventCard, mapSessionToEventCard } from '../page/entity/toEventCard'

/** What the new membership has booked at once. */
export function AutoBookedEvent() {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { timezone } = useHostContext()
  // An entity may be in the cart without being selected for booking, so both are checked;
  // otherwise nothing is drawn.
  const event = useCheckout(({ cart }) => (cart.isAutoBookingSelected ? cart.autoBookEntity : undefined))
  const account = useCheckout(({ cart }) => cart.memberAccount)
  if (!event) return null

  const isOwn = account?.id === user.memberId
  const memberAccount = formatFullName(account ?? {})
  const getHeadline = () => {
    // Only a session can lead to the waitlist wording; an appointment goes straight to the booked
    // one.
    if (event.type === EntityType.SESSION && event.data.isWaitlistJoin) {
      return isOwn
        ? t('checkout.confirmation.memberJoinedWaitlist.message')
        : t('checkout.confirmation.otherAccountJoinedWaitlist.message', { memberAccount })
    }
    return isOwn
      ? t('You have been auto booked into')
      : t('{{memberAccount}} has been auto booked into', { memberAccount })
  }

  return (
    <>
      <Separator color={COLORS.gray[300]} />
      <Text variant="headline" textAlign="center">
        {getHeadline()}
      </Text>
      <EventCard
        withShadow
        width="100%"
        {...(event.type === EntityType.SESSION
          ? mapSessionToEventCard(event.data)
          : mapAppointmentToEventCard({ ...event.data, timezone }))}
      />
    </>
  )
}
