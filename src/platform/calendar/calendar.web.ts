import { toCalendarFile } from './toCalendarFile'
import type { Calendar } from './types'

export const calendar: Calendar = {
  requestAccess: () => Promise.resolve(true),
  // A page can't open the calendar: it hands out a file that every calendar app reads.
  openNewEvent: event => {
    const address = URL.createObjectURL(new Blob([toCalendarFile(event)], { type: 'text/calendar' }))
    const link = Object.assign(document.createElement('a'), { href: address, download: `${event.title}.ics` })
    link.click()
    setTimeout(() => URL.revokeObjectURL(address), 0)
    return Promise.resolve()
  },
}
