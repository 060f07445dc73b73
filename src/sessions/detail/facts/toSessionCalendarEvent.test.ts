/*
 * Checks which half of a hybrid class a calendar entry points to, depending on how the family is
 * booked. The session's own link and password are null, so the stream's data can only come from
 * its online half.
 */
import type { TFunction } from 'i18next'

import { toSessionCalendarEvent } from './toSessionCalendarEvent'

const mila = { id: 2, firstName: 'Mila', lastName: 'Hale', pictureUrl: null }
const inPerson = { member: mila, isOnlineSession: false }
const online = { member: mila, isOnlineSession: true }

const session = {
  sessionName: 'Flow',
  startsAt: '2024-03-05T09:00:00Z',
  durationMinutes: 45,
  location: 'The Loft',
  zoomLink: null,
  password: null,
  onlineSession: { sessionName: 'Flow at home', zoomLink: 'https://meet.test/1', password: 'om' },
}
/**
 * Gives back the key with its placeholders unfilled, so the tests can tell whether there are
 * notes, but not what they say.
 */
const untranslated = ((text: string) => text) as unknown as TFunction

it.each([
  ['the studio', [inPerson], { name: 'Flow', location: 'The Loft' }],
  ['the stream', [online], { name: 'Flow at home', location: 'https://meet.test/1' }],
  ['both for a family that is in both', [online, inPerson], { name: 'Flow', location: 'The Loft' }],
])('leads to %s', (_, bookings, event) => {
  // The notes are taken out because they follow another rule: one online booking is enough for
  // them, even where the place is the studio.
  const { eventNotes, ...place } = toSessionCalendarEvent(session, bookings, untranslated)

  expect(place).toMatchObject(event)
  expect(!!eventNotes).toBe(bookings.includes(online))
})

it('writes no meeting data without a password', () => {
  // The session has no password to fall back on either, so the link alone isn't enough for notes.
  const onlineSession = { ...session.onlineSession, password: null }

  expect(
    toSessionCalendarEvent({ ...session, onlineSession }, [online], untranslated).eventNotes,
  ).toBeUndefined()
})
