/*
 * Follows the ways that lead out of Home and checks what Home shows when there is nothing to list
 * or when loading failed. Each test opens a fresh app, prepares the server's answers before
 * logging in, because Home loads right after that, and then goes on by the names a member would
 * see. Many of these names occur twice, on Home and on the screen above it, so first, last and nth
 * choose between them by their order in the document.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { button, homeTab, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const NOTHING_BOOKED = { payload: { events: [] }, cursorParams: { pageSize: 5, eventCursorDate: null } }

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('Home leads to the hosts, to a booking and to all bookings', async context => {
  const { page } = await openApp(context)
  await logIn(page)

  await page.getByRole('button', { name: 'Sunrise Vinyasa' }).first().click()
  await heading(page, 'Sunrise Vinyasa').waitFor()
  await button(page, 'Back').click()

  await button(page, 'See all, Upcoming for you').click()
  // Home has a section of the same name, and the list lies later in the document.
  await heading(page, 'Upcoming for you').last().waitFor()
  await button(page, 'Cancel').last().click()
  // Above the list, which is a modal screen itself.
  await button(page, 'Confirm cancellation').click({ trial: true })
  await page.keyboard.press('Escape')
  // Escape may close the sheet alone. The list below must still be there, or the next step would
  // find no Close button.
  await button(page, 'Confirm cancellation').waitFor({ state: 'detached' })
  await button(page, 'Close').click()

  await button(page, 'Klangwerk Music School').click()
  await page.getByRole('tab', { name: 'Lessons' }).waitFor()
})

test('a tab that the member left is out of the reach of a keyboard', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await page.getByRole('tab', { name: 'Account' }).click()
  // Shows first that the button can be reached while its tab is open, so that its absence
  // afterwards means something.
  await page.getByText('Log out').click({ trial: true })
  await homeTab(page).click()
  // Hidden means that the element is gone or not rendered visibly. A tab that is merely covered by
  // another would fail here.
  await page.getByText('Log out').waitFor({ state: 'hidden' })
})

test('with nothing booked, Home asks for a host and opens its schedule', async context => {
  const { page, server } = await openApp(context)
  // Twice, because Home asks for two lists of bookings. With one answer fewer, the second list
  // would show the demo member's bookings.
  server.answerNext('GET events', { body: NOTHING_BOOKED, times: 2 })
  await logIn(page)

  await button(page, 'Book now').click()
  await page.getByText('Select a host').waitFor()
  // The same host has a button on Home too, and the last match is the one in the selection.
  await button(page, 'Klangwerk Music School').last().click()
  await page.getByRole('tab', { name: 'Lessons', selected: true }).waitFor()
})

test('a member without hosts is led to the search', async context => {
  const { page } = await openApp(context)
  await logIn(page, { email: 'new@plavern.test', password: 'Welcome1' })

  await page.getByText('No hosts yet').waitFor()
  await button(page, 'Search').click()
  await page.getByText('Find hosts near you!').waitFor()
})

test('what could not be loaded is no empty home, and can be asked for again', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET hosts/following', { status: 500, body: {} })
  // Together with the line above, three calls fail once each: the hosts and both lists of
  // bookings.
  server.answerNext('GET events', { status: 500, body: {}, times: 2 })
  await logIn(page)

  await button(page, 'Try again').click()
  await button(page, 'Harbour Yoga').waitFor()
  // count reads the page once and does not wait, so this looks at the moment when the hosts are
  // back but the bookings are not.
  assert.equal(await page.getByText('No upcoming bookings for now').count(), 0)

  // Both lists of bookings: the page rests only then.
  await button(page, 'Try again').nth(1).waitFor()
  await button(page, 'Try again').first().click()
  await page.getByRole('button', { name: 'Sunrise Vinyasa' }).first().waitFor()
  await press(page, 'Try again')
  await button(page, 'Try again').waitFor({ state: 'hidden' })
})

test('an app with hosts of its own says so when they could not be loaded', async context => {
  // The configuration is handed over as text. With hosts of its own, the app loads them by another
  // call than the one that fails in the test before.
  const { page, server } = await openApp(context, {
    values: { WHITELABEL_CONFIG: JSON.stringify({ HOSTS: [{ id: HOST.IRONLINE, name: 'Ironline' }] }) },
  })
  server.answerNext('GET members/*/hosts', { status: 500, body: {} })
  await logIn(page)

  await button(page, 'Try again').click()
  // The configuration says just "Ironline", so this longer name can come only from the server's
  // answer.
  await button(page, 'Ironline Brooklyn').waitFor()
})
