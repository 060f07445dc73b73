/*
 * Checks how a booking becomes a calendar event: which end it gets, and which notes. All times are
 * expected in UTC, whatever offset the booking came with.
 */
import type { TFunction } from 'i18next'

import { type CalendarEventInput, toCalendarEvent } from './toCalendarEvent'

/**
 * Gives each key back as it is, so the expected notes hold the English keys.
 */
const untranslated = ((text: string) => text) as unknown as TFunction
const yoga = { name: 'Yoga', startsAt: '2024-03-05T09:00:00+02:00' }

// The start, 09:00 at +02:00, is 07:00 UTC; 45 minutes later makes 07:45.
it.each<[string, Partial<CalendarEventInput>, string | undefined]>([
  ['its own end, whatever its duration', { endsAt: '2024-03-05T08:00:00Z', durationInMinutes: 5 }, '08:00'],
  ['its duration when it has no end', { durationInMinutes: 45 }, '07:45'],
  ['no end without either', { durationInMinutes: 0 }, undefined],
])('ends a booking by %s', (_, times, end) => {
  const event = toCalendarEvent({ ...yoga, ...times }, untranslated)

  expect(event.startDate).toBe('2024-03-05T07:00:00.000Z')
  // An undefined `end` passes through `&&`, so that row expects no end date at all.
  expect(event.endDate).toBe(end && `2024-03-05T${end}:00.000Z`)
})

it('describes a booking by its name and duration unless it has notes of its own', () => {
  const indent = '\n        '

  expect(toCalendarEvent({ ...yoga, eventNotes: '' }, untranslated).notes).toBe(
    `${indent}Yoga${indent}${indent}`,
  )
  expect(toCalendarEvent({ ...yoga, durationInMinutes: 45 }, untranslated).notes).toBe(
    `${indent}Yoga${indent}Duration: 45 minutes${indent}`,
  )
  expect(toCalendarEvent({ ...yoga, eventNotes: 'Bring water' }, untranslated).notes).toBe('Bring water')
})
