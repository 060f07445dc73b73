import { requestCalendarPermissions } from 'expo-calendar'
import { createEventInCalendarAsync } from 'expo-calendar/legacy'

import type { Calendar } from './types'

export const calendar: Calendar = {
  requestAccess: async () => {
    const isWriteOnly = true
    return (await requestCalendarPermissions(isWriteOnly)).granted
  },
  openNewEvent: async event => {
    // The library's newer dialog wants one of the member's calendars, which may only be read with full access.
    await createEventInCalendarAsync(event)
  },
}
