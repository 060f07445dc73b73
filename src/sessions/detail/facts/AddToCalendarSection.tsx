/*
 * Offers a button that adds the session to the calendar. The event is built on press, not on
 * render, from the session and the accounts booked for it, so it matches the bookings shown at
 * that moment.
 */
import { useTranslation } from 'react-i18next'

import { useAddToCalendar } from '@/bookings/calendar/useAddToCalendar'
import { useSessionDetail } from '@/sessions/detail/SessionDetailContext'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { CalendarDayIcon } from '@ui/icons/semanticIcons'

import { toSessionCalendarEvent } from './toSessionCalendarEvent'

export function AddToCalendarSection() {
  const { t } = useTranslation()
  const { addEventToCalendar } = useAddToCalendar()
  const { basicSession, bookedForMembers } = useSessionDetail()

  return (
    <Button
      variant={ButtonVariant.SUBTLE}
      leadingIcon={CalendarDayIcon}
      onPress={() => void addEventToCalendar(toSessionCalendarEvent(basicSession, bookedForMembers, t))}
    >
      {t('Add to calendar')}
    </Button>
  )
}
