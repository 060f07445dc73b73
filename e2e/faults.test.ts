/*
 * Gives the app answers that fail, lack fields or have the wrong shape, and checks that the rest
 * of the page stays usable and that another try helps. `page.route` rewrites or replaces an answer
 * on its way to the page until it is removed; `answerNext` replaces a set number of answers at the
 * server. Either has to be in place before the app asks, so it comes before the log-in or the
 * opening of the page concerned.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { payButton } from './support/checkoutSteps'
import { button, chooseFromMenu, press, waitUntilQuiet } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'
import { openSchedule } from './support/scheduleSteps'

after(closeBrowser)

/**
 * Kept loose, so that fields can be dropped or given a wrong type.
 */
type Booking = Record<string, unknown>

const changeBookings = (page: Page, change: (booking: Booking) => Booking) =>
  page.route('**/events?*', async route => {
    const response = await route.fetch()
    // This inner `page` is what is left of the answer beside its payload and hides the Playwright
    // page. It is passed on unchanged.
    const { payload, ...page } = (await response.json()) as { payload: { events: Booking[] } }
    await route.fulfill({ response, json: { ...page, payload: { events: payload.events.map(change) } } })
  })

test('bookings without their lists are shown all the same', async context => {
  const { page } = await openApp(context)
  await changeBookings(page, ({ teachers: _t, members: _m, customerReviews: _r, ...booking }) => booking)
  await logIn(page)

  await page.getByRole('group', { name: 'Deep tissue massage' }).first().waitFor()
})

test('a term without its lists is shown and can be booked', async context => {
  const { page } = await openApp(context)
  // Meets both `/sessions/12?` and `/sessions/12/basic?`, but not other paths below a session such
  // as `/sessions/12/tiers`.
  await page.route(/\/sessions\/\d+(\/basic)?\?/, async route => {
    const response = await route.fetch()
    const isList = (value: unknown) => Array.isArray(value)
    // Drops each top-level field that holds a list. Lists inside `semester` go with its
    // replacement by an empty object.
    const term = Object.entries((await response.json()) as object).filter(([, value]) => !isList(value))
    await route.fulfill({ response, json: { ...Object.fromEntries(term), semester: {} } })
  })
  await openHostTab(page, 'Klangwerk', 'Lessons')
  await page.getByRole('tab', { name: 'Terms' }).click()
  // It may begin next month.
  await page.getByText('All', { exact: true }).click()
  await button(page, 'Violin for Beginners').click()
  await page.getByText('Term | In-person').waitFor()
  await button(page, 'Book term').last().click()
  await payButton(page).waitFor()
})

test('a booking that cannot be rendered costs its own card', async context => {
  const { page } = await openApp(context)
  // Text where a list belongs makes the card of the massage fail. The card of the class must stay.
  await changeBookings(page, booking => ({ ...booking, teachers: 'two of them' }))
  await logIn(page)

  await page.getByRole('group', { name: 'Sunrise Vinyasa' }).first().waitFor()
  assert.equal(await page.getByRole('group', { name: 'Deep tissue massage' }).count(), 0)
})

// `isNeeded` marks the list of hosts as the one call here without which the app asks for another
// try; the other answers can be unusable without stopping it.
for (const [call, isNeeded] of [
  ['user', false],
  ['hosts/following', true],
  ['children', false],
  ['sms-contacts', false],
  ['missing-info', false],
] as const) {
  test(`what comes in place of ${call} leaves no empty page`, async context => {
    const { page, server } = await openApp(context)
    // A gateway's page, then a list with a gap.
    server.answerNext(`GET ${call}`, { body: '<!doctype html><p>We are back soon</p>' })
    await logIn(page)
    if (isNeeded) await press(page, 'Try again')
    await page.getByText('Upcoming for you').waitFor()

    // Valid JSON this time, and a list, but its only entry is null.
    server.answerNext(`GET ${call}`, { body: [null] })
    await page.reload()
    await page.getByText('Upcoming for you').waitFor()
  })
}

test('a conversation whose host is gone closes neither the inbox nor the app', async context => {
  const { page, server } = await openApp(context)
  const lastMessage = { body: 'Good evening', messageDirection: 'outgoing', readAt: null }
  // The entry without a host comes first, so the one for Klangwerk shows only if the gap before it
  // is survived.
  const hosts = [null, { id: HOST.KLANGWERK, name: 'Klangwerk', profileImage: '' }]
  const payload = { hosts: hosts.map(host => ({ host, lastMessage })) }
  server.answerNext('GET member-messages', { body: { payload, cursorParams: { pageSize: 50 } }, times: 5 })
  await logIn(page)

  await page.getByRole('tab', { name: 'Inbox, Unread messages' }).click()
  await button(page, /^Klangwerk/).waitFor()
})

test('a page that could not be rendered asks again when it is opened again', async context => {
  const { page } = await openApp(context)
  await page.route('**/basic*', async route => {
    const response = await route.fetch()
    await route.fulfill({ response, json: { ...(await response.json()), host: null } })
  })
  await logIn(page)
  const openClass = () => page.getByRole('button', { name: 'Sunrise Vinyasa' }).first().click()
  await openClass()
  await button(page, 'Try again').waitFor()
  await press(page, 'Back')

  // The failed answer must not be kept: with the real answers back, opening the same class again
  // is enough to show it.
  await page.unroute('**/basic*')
  await openClass()
  await page.getByRole('heading', { name: 'Sunrise Vinyasa' }).waitFor()
})

test('a sheet that cannot be rendered can be tried again', async context => {
  const { page, server } = await openApp(context, { position: { latitude: 40.7, longitude: -74 } })
  const [door] = server.world.locks
  assert.ok(door)
  // An empty object has none of the fields of a geofence, and the sheet fails on it. Below, null
  // stands for no geofence at all; the door is the server's own object, so the next try reads the
  // change.
  Object.assign(door, { geofence: {} })
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await button(page, `Open, ${door.name}`).click()
  await button(page, 'Try again').waitFor()

  door.geofence = null
  await chooseFromMenu(page, 'Try again')
  await button(page, 'Unlock now').waitFor()
})

const ALWAYS = { status: 500, body: {}, times: Infinity }

test('a host whose feature flags never arrive shows its tabs, and is not asked without end', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET feature-flags', ALWAYS)
  await logIn(page)
  await openSchedule(page)
  await press(page, 'Filter: 0')
  await page.getByText('Tags').waitFor()
  // Counting makes sense only when no request is under way: an endless repetition would show here.
  await waitUntilQuiet(page, server)

  // Ahead after the log-in, as the finger comes down on the host, and as its page opens.
  assert.ok(server.requests.filter(({ path }) => path.endsWith('/feature-flags')).length <= 3)
})

test('more tags that cannot be loaded are asked for once, then only when the member wants them', async context => {
  const { page } = await openApp(context)
  let tries = 0
  await page.route(/\/tags\?.*page=1/, route => {
    tries += 1
    return route.fulfill({ status: 500, json: {} })
  })
  await logIn(page)
  await button(page, 'Ironline Fitness').click()
  await page.getByRole('tab', { name: 'Classes' }).click()
  await press(page, 'Filter: 0')
  await page.getByRole('button', { name: 'Select' }).first().click()
  await press(page, 'Try again')
  await press(page, 'Try again')
  // One request came by itself and two from the presses, which makes three. The trial waits for
  // the button to return after the last failure without sending a fourth.
  await button(page, 'Try again').click({ trial: true })
  assert.equal(tries, 3)

  await page.unroute(/\/tags\?.*page=1/)
  await press(page, 'Try again')
  await page.getByRole('checkbox', { name: 'Whole body, all out' }).waitFor()
})

test('without a host no card is saved, and a failed list of hosts can be asked for again', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET hosts/following', { status: 500, body: {} })
  await logIn(page)
  await page.getByRole('tab', { name: 'Inbox' }).click()
  await button(page, 'Try again').waitFor()
  // A list that could not be read must not be shown as an empty one.
  assert.equal(await page.getByText('No chats yet').count(), 0)

  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, 'Payment methods')
  await button(page, 'Try again').waitFor()
  assert.equal(await button(page, 'Add new card').count(), 0)
  await press(page, 'Try again')
  await button(page, 'Add new card').waitFor()
})
