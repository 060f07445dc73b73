/*
 * Cancels classes and an appointment from the schedule while the server refuses or its answer gets
 * lost. Each test first shapes the server's world and only then logs in, so that the schedule is
 * read with these bookings in it. The sheet must survive a refusal, whereas a lost answer has to
 * end like a success. The outcome is checked on the page, and in two tests also on the world's own
 * objects.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { ACCOUNT } from '../dev/server/world/people'
import { after as later, HOUR } from '../dev/server/world/time'
import { press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { card, planClasses } from './support/scheduleSteps'

after(closeBrowser)

test('a late cancellation is announced, and can be tried again after a failure', async context => {
  const { page, server } = await openApp(context)
  const soon = later(server.world.now(), 2 * HOUR)
  planClasses(server.world, 0, [{ name: 'Very soon', startsAt: soon, booked: true }])
  server.answerNext('DELETE session-bookings/*', { status: 400, body: { error: 'Out of order' } })
  await logIn(page)

  // A slow double tap: the second one meets the sheet that has begun to rise.
  await page.clock.setFixedTime(Date.now())
  await card(page, 'Very soon').getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Booking cancellation').waitFor()
  // The mouse is still where Cancel was clicked, so this second tap lands on whatever has come up
  // there. The sheet must stay open and not confirm by itself.
  await page.mouse.down()
  await page.mouse.up()
  await page.getByText('You are about to late cancel this booking.').waitFor()
  await page.getByRole('button', { name: 'Confirm cancellation' }).click()
  await page.getByText('Out of order').waitFor()

  // The refusal used up the queued answer, and the sheet is still open for a second try.
  await page.getByRole('button', { name: 'Confirm cancellation' }).click()
  await card(page, 'Very soon').waitFor({ state: 'detached' })
  await page.getByText('Booking cancellation').waitFor({ state: 'detached' })
})

test('of two bookings of a class the opened one is cancelled, and a lost answer is no failure', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, 0, [
    { name: 'Twice', startsAt: later(server.world.now(), 2 * HOUR), booked: true },
  ])
  const kept = server.world.bookings.at(-1)
  assert.ok(kept)
  // Differs from the first booking in nothing but its id, so only the id can tell the server which
  // one is meant. Both objects stay in the world's list, and their states can be read at the end.
  const opened = { ...kept, id: server.world.newId() }
  server.world.bookings.push(opened)
  await logIn(page)

  await card(page, 'Twice').last().getByText('Twice').click()
  await press(page, 'Cancel')
  server.loseAnswer('DELETE session-bookings/*')
  await press(page, 'Confirm cancellation')
  await page.getByText('Booking cancellation').waitFor({ state: 'detached' })
  assert.deepEqual([kept.state, opened.state], ['booked', 'cancelled-late'])
})

test('an appointment is cancelled for a child, and a lost answer is no failure', async context => {
  const { page, server } = await openApp(context)
  const [appointment] = server.world.reservations
  assert.ok(appointment)
  // The child alone is on the appointment, so the cancellation has to name the child and not the
  // member who is logged in.
  appointment.accountIds = [ACCOUNT.MILA]
  server.world.bookings = []
  await logIn(page)

  await page.getByRole('button', { name: 'Stillwater Bodywork' }).click()
  await card(page, 'Deep tissue massage').getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Mila Hale').last().waitFor()
  server.loseAnswer('DELETE appointment-reservations/*')
  await page.getByRole('button', { name: 'Confirm cancellation' }).click()
  await page.getByText('Your attendance has been cancelled successfully.').waitFor()
  await card(page, 'Deep tissue massage').waitFor({ state: 'detached' })

  assert.deepEqual(appointment.accountIds, [])
  const { query } = server.requests.find(({ method }) => method === 'DELETE') ?? {}
  // Query values arrive as text and the strict comparison doesn't convert, hence String().
  assert.deepEqual(query, { deleteForMemberId: String(ACCOUNT.MILA) })
})
