/*
 * Opens the page of a class, lesson or term and takes the step it offers: booking, cancelling,
 * adding to the calendar or finding the way. Classes are planned in the server's world before the
 * login, then reached from the home page, the schedule or the page of a host. The tests go on to
 * compare what the page shows with the world or with the requests the server recorded. Several let
 * reads fail, to tell apart what the app already knows from what it must ask for again.
 */
import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { ACCOUNT } from '../dev/server/world/people'
import { press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'
import { card, dayButton, leaveWithoutChildren, openSchedule, planClasses } from './support/scheduleSteps'

after(closeBrowser)

/**
 * Days after today. planClasses and dayButton count alike, so the same number plans the classes
 * and finds their day.
 */
const TOMORROW = 1

/**
 * Takes the last match because a page further down can hold a button of the same name. The exact
 * flag has effect for strings only; a pattern decides by itself what it matches.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last()
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

const openTomorrow = async (page: Page) => {
  await openSchedule(page)
  await dayButton(page, TOMORROW).click()
}

test('the page of each class offers the step that is open to the member', async context => {
  const { page, server } = await openApp(context)
  leaveWithoutChildren(server.world)
  planClasses(server.world, TOMORROW, [
    { name: 'Free' },
    { name: 'Crowded', othersBooked: 10 },
    { name: 'Packed', othersBooked: 10, hasWaitlist: false },
    { name: 'Called off', isCancelled: true },
    { name: 'Mine', booked: true },
  ])
  await logIn(page)
  await openTomorrow(page)

  // Each round ends by going back, so the next card can be found on the schedule again. The name
  // is passed as the assertion's message, to tell which class failed.
  for (const [name, label, isOpen] of [
    ['Free', 'Book now', true],
    ['Crowded', 'Join waitlist', true],
    ['Packed', 'Full', false],
    ['Called off', 'Canceled', false],
    ['Mine', 'Cancel', true],
  ] as const) {
    await card(page, name).getByText(name).click()
    await heading(page, name).waitFor()
    assert.equal(await button(page, label).isEnabled(), isOpen, name)
    await press(page, 'Back')
  }
})

test('a class that is also streamed is booked with both of its halves', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, TOMORROW, [{ name: 'Hybrid' }, { name: 'Hybrid', isOnline: true }])
  // Planned classes are added at the end of the list, so the last two are the halves in the order
  // given. They can be linked only now, when both have their ids.
  const [studio, online] = server.world.sessions.slice(-2)
  assert.ok(studio && online)
  studio.twinId = online.id
  online.twinId = studio.id
  await logIn(page)
  await openTomorrow(page)
  await card(page, 'Hybrid').getByText('Hybrid').first().click()
  await page.getByText('Class | Hybrid').waitFor()
  await press(page, 'Book now')

  await page.getByText('In person', { exact: true }).waitFor()
})

test('a booked class goes into the calendar, shows the way and can be cancelled', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, TOMORROW, [{ name: 'Flow', booked: true }])
  const flow = server.world.sessions.at(-1)
  await logIn(page)
  await card(page, 'Flow').getByText('Flow').click()

  // Listens before the press, or a quick download could be missed. The same goes for the popup of
  // the map below.
  const download = page.waitForEvent('download')
  await press(page, 'Add to calendar')
  const file = await readFile(await (await download).path(), 'utf8')
  // Brings the time into the form a calendar file uses: 2030-01-02T08:00:00.000Z becomes
  // 20300102T080000Z.
  const start = flow?.startsAt.toISOString().replace(/[-:]|\.\d+/g, '')
  // The pattern [^]* also runs across line breaks, so the three entries may be lines apart but
  // must come in this order.
  assert.match(file, new RegExp(`DTSTART:${start}[^]*SUMMARY:Flow\r\n[^]*LOCATION:Quayside Studio`))

  // Set on the context and not on the page, because the map opens in a page of its own. The
  // made-up answer keeps the test off the network.
  await page.context().route('https://www.openstreetmap.org/**', route => route.fulfill({ body: 'A map' }))
  const map = page.waitForEvent('popup')
  await press(page, /14 Wharf Street/)
  await page.getByText('OpenStreetMap').click()
  await (await map).getByText('A map').waitFor()

  await press(page, 'Cancel')
  await press(page, 'Confirm cancellation')
  await page.getByText('Your hosts').waitFor()
  await card(page, 'Flow').waitFor({ state: 'detached' })
})

test('a booking that an older record of its class lacks stays on its page while a refresh fails', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, TOMORROW, [{ name: 'Flow', booked: true }])
  await logIn(page)
  await card(page, 'Flow').waitFor()
  // Takes the booking out of the world for a while, after the home page has read it. The class
  // page then loads a record without it and offers "Book now".
  const [booking] = server.world.bookings.splice(-1)
  assert.ok(booking)
  await card(page, 'Flow').getByText('Flow').click()
  await button(page, 'Book now').waitFor()
  await press(page, 'Back')

  server.world.bookings.push(booking)
  // The booking is back on the server, but nine reads of the class in a row will fail. The page
  // can't correct its older record, and must still show the booking that the app knows from
  // elsewhere.
  server.answerNext('GET basic', { status: 400, times: 9 })
  // For a moment nothing is read again.
  await page.waitForTimeout(3000)
  await card(page, 'Flow').getByText('Flow').click()
  await button(page, 'Cancel').waitFor()
  await heading(page, 'Booked for').waitFor()
})

test("a term is called by the host's own word, on its card as on its page", async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Klangwerk', 'Lessons')
  await page.getByRole('tab', { name: 'Terms' }).click()
  // The month that shows first may have none left to book.
  await page.getByText('All', { exact: true }).click()
  await button(page, 'Book term').first().waitFor()
  // The button on the card speaks of a term and so must the page it opens, instead of calling it a
  // class.
  await button(page, 'Piano for Beginners').click()
  await page.getByText('Term | In-person').waitFor()
})

test("a child's booking is cancelled for the child, and once for an impatient double tap", async context => {
  const { page, server } = await openApp(context)
  await logIn(page)
  await page.getByText('Klangwerk').first().click()
  await card(page, 'Mini Music Makers').getByText('Mini Music Makers').click()
  await heading(page, 'Booked for').waitFor()
  // The second click of each pair must neither close the confirmation again nor send another
  // deletion.
  await button(page, 'Cancel').dblclick()
  await button(page, 'Confirm cancellation').dblclick()
  await heading(page, 'Booked for').waitFor({ state: 'detached' })
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor()

  const deletions = server.requests.filter(({ method }) => method === 'DELETE')
  // Compares the whole list, so a second deletion would fail as surely as one for the wrong
  // member. Query values arrive as text, hence the conversion to a number.
  assert.deepEqual(
    deletions.map(({ query }) => Number(query.deleteForMemberId)),
    [ACCOUNT.MILA],
  )
})

test('the list of all bookings at a host cancels one and opens another', async context => {
  const { page, server } = await openApp(context)
  const names = ['One', 'Two', 'Three', 'Four', 'Five', 'Six']
  planClasses(
    server.world,
    TOMORROW,
    names.map(name => ({ name, booked: true })),
  )
  await logIn(page)
  await page.getByRole('button', { name: 'Harbour Yoga' }).first().click()
  // Waits for the bookings on the page of the host; the home page beneath may have a card of the
  // same name, so the last one counts.
  await card(page, 'One').last().waitFor()
  await press(page, 'See all, Upcoming for you')

  await card(page, 'Six').getByRole('button', { name: 'Cancel' }).click()
  await press(page, 'Confirm cancellation')
  await card(page, 'Six').waitFor({ state: 'detached' })

  await card(page, 'Five').last().getByText('Five').click()
  await heading(page, 'Five').waitFor()
  await press(page, 'Back')
  // Back from the class leads to the host's Main tab, not to the list it was opened from.
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor()
})

test('a page that could not be loaded is asked for again', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, TOMORROW, [{ name: 'Free' }])
  const reads = /sessions\/\d+\/basic/
  // Stays in force for every matching read until it is taken away, so tries that the app makes on
  // its own fail as well.
  await page.route(reads, route => route.fulfill({ status: 500, body: '{}' }))
  await logIn(page)
  await openTomorrow(page)
  await card(page, 'Free').getByText('Free').click()
  await button(page, 'Try again').waitFor()
  // Has to come before the press, or the new try would meet the same failure.
  await page.unroute(reads)
  await press(page, 'Try again')
  await button(page, 'Book now').waitFor()
})
