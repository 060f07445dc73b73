export type CalendarEvent = {
  title: string
  /** UTC, as "2024-03-05T07:00:00.000Z". */
  startDate?: string
  endDate?: string
  notes: string
  location?: string
}

export type Calendar = {
  /** Asks the member; true when the app may add events. */
  requestAccess: () => Promise<boolean>
  /** Shows the event for the member to save or discard, and ends when they have. */
  openNewEvent: (event: CalendarEvent) => Promise<void>
}
