/*
 * Offers a function that opens the phone's form for a new event, filled in from a booking. Access
 * is asked for first, and a refusal ends in a message that points to the phone's settings.
 */
import { useTranslation } from 'react-i18next'

import { calendar } from '@/platform/calendar/calendar'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { useToast } from '@ui/toast/toastContext'

import { type CalendarEventInput, toCalendarEvent } from './toCalendarEvent'

export const useAddToCalendar = () => {
  const { t } = useTranslation()
  const { showError } = useToast()

  /** Ends once the member has saved or discarded the event. */
  const addEventToCalendar = async (booking: CalendarEventInput) => {
    const isAllowed = await calendar.requestAccess()
    if (!isAllowed) {
      showError(t('You did not allow to use calendar permissions. You can change that in phone settings.'))
      return
    }
    try {
      await calendar.openNewEvent(toCalendarEvent(booking, t))
    } catch (error) {
      // A form that fails to open is reported but not shown to the member, and the promise still
      // resolves.
      errorReporting.captureException(error)
    }
  }

  return { addEventToCalendar }
}
