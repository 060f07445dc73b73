/*
 * Checks the schedule page: how classes are labelled, where a day begins, and how it behaves on
 * failure, on return and as time passes. Each test plans classes in the server's world for a day
 * counted from today, so 0 is today and 1 tomorrow, and does so before the page asks for them.
 * Positions are measured in the browser, and a simulated clock moves the tests past the start of a
 * class or past midnight. Pages beneath the current one can remain in the document, which is why
 * many lookups take the last match.
 */
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { after as later, HOUR } from '../dev/server/world/time'
import { button } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import {
  card,
  dayButton,
  DEVICE_ZONE,
  leaveWithoutChildren,
  openSchedule,
  planClasses,
} from './support/scheduleSteps'

after(closeBrowser)

/**
 * Waits until the class lies between 100 and 300 pixels from the top of the window, just under the
 * header and not scrolled out of sight.
 */
const firstBookableIsOnTop = (page: Page, name: string) =>
  page.waitForFunction(label => {
    // Runs inside the browser, so the name has to come in as an argument. Of several cards with
    // the label the last is measured; as long as there is none, top is 0 and the wait goes on.
    const shown = [...document.querySelectorAll(`[aria-label="${label}"]`)].at(-1)
    const top = shown?.getBoundingClientRect().top ?? 0
    return top > 100 && top < 300
  }, name)

/**
 * Ten others fill a class: with nine booked, "Last place" below has one spot left.
 */
const full = { othersBooked: 10 }

test('a day shows how each of its classes stands', async context => {
  const { page, server } = await openApp(context)
  leaveWithoutChildren(server.world)
  // The two rows called Both stand tenth and eleventh and carry 90_011 and 90_010, so that each
  // names the other; keep their places when adding rows. The cutoff of Closed is three days in
  // minutes, 4320, which has long passed for a class that is held tomorrow.
  planClasses(server.world, 1, [
    { name: 'Free', teacherIds: [] },
    { name: 'Last place', othersBooked: 9 },
    { name: 'Crowded', ...full, othersWaiting: 2, waitlistCapacity: 5 },
    { name: 'Sold out', ...full, hasWaitlist: false },
    { name: 'Booked', booked: true },
    { name: 'Awaited', ...full, waiting: true },
    { name: 'Called off', isCancelled: true },
    { name: 'Closed', salesCutoff: 3 * 24 * 60 },
    { name: 'From home', isOnline: true },
    { name: 'Both', twinId: 90_011 },
    { name: 'Both', twinId: 90_010, isOnline: true },
  ])
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, 1).click()

  // The halves of Both share a card and add up their places, 8 and 8 making 16. That is also why
  // eleven planned rows give the "10 classes" checked at the end.
  const offers = [
    ['Free', 'Book now 8 spots'],
    ['Last place', 'Book now 1 spot'],
    ['Crowded', 'Join waitlist 2/5 on waitlist'],
    ['Sold out', 'Full', 'disabled'],
    ['Booked', 'Cancel'],
    ['Awaited', 'Leave waitlist'],
    ['Called off', 'Canceled', 'disabled'],
    ['Closed', 'Finished', 'disabled'],
    ['From home', 'Book now 8 spots'],
    ['Both', 'Book now 16 spots'],
  ] as const
  // Where a row has no third entry, disabled is false and the button must be enabled. The exact
  // name keeps "Book now 1 spot" from matching a longer label.
  for (const [name, offer, state] of offers) {
    await card(page, name)
      .getByRole('button', { name: offer, exact: true, disabled: state === 'disabled' })
      .waitFor()
  }
  await card(page, 'From home').getByText('Online').waitFor()
  await card(page, 'Both').getByText('Hybrid').waitFor()
  await page.getByText('10 classes').waitFor()
})

test('a day that failed to load is asked for again, and one already seen shows at once', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, 1, [{ name: 'Tomorrow' }])
  await logIn(page)
  await openSchedule(page)
  await page.getByText('No available sessions for this date').waitFor()

  server.answerNext('GET hosts/*/sessions', { status: 500, body: { error: 'Out of order' } })
  await dayButton(page, 1).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await card(page, 'Tomorrow').waitFor()

  await page.getByRole('button', { name: 'Today' }).click()
  await page.getByText('No available sessions for this date').waitFor()
  // With the server silent for a minute, a card that appears now has to come from the earlier
  // load.
  server.answerNext('GET hosts/*/sessions', { delay: 60_000 })
  await dayButton(page, 1).click()
  await card(page, 'Tomorrow').waitFor()
})

test('back from a class, its day is where the member left it', async context => {
  const { page, server } = await openApp(context)
  planClasses(
    server.world,
    1,
    ['One', 'Two', 'Three', 'Four', 'Five', 'Six'].map(name => ({ name })),
  )
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, 1).click()
  await card(page, 'Six').scrollIntoViewIfNeeded()
  // Measured after scrolling and before leaving, for comparison with the place on return.
  const place = await card(page, 'Six').boundingBox()

  await card(page, 'Six').getByText('Six').click()
  await page.getByRole('heading', { name: 'Six' }).waitFor()
  await page.getByRole('button', { name: 'Back' }).last().click()
  // Asks for one element that is both the button of that day and a checked radio, so the day
  // itself must still be chosen.
  await dayButton(page, 1)
    .and(page.getByRole('radio', { checked: true }))
    .waitFor()
  // Polls until the card is back at the very same height, since the list may need a moment to
  // scroll there.
  await page.waitForFunction(
    y => document.querySelector('[aria-label="Six"]')?.getBoundingClientRect().top === y,
    place?.y,
  )
})

test('today begins at the first class that can still be booked', async context => {
  const { page, server } = await openApp(context)
  const now = server.world.now()
  // All eight start at the same time, and the first four, index 0 to 3, are cancelled. Five is
  // therefore the first that can be booked.
  planClasses(
    server.world,
    0,
    ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight'].map((name, index) => ({
      name,
      startsAt: now,
      isCancelled: index < 4,
    })),
  )
  await logIn(page)
  await openSchedule(page)

  await firstBookableIsOnTop(page, 'Five')

  // From the cache it begins there too.
  await button(page, 'Back').click()
  await openSchedule(page)
  await firstBookableIsOnTop(page, 'Five')
})

test('today goes on to the page that has something to book', async context => {
  const { page, server } = await openApp(context)
  const startsAt = server.world.now()
  const names = Array.from({ length: 25 }, (_, index) => `Class ${index + 1}`)
  // Index 0 to 21 are cancelled, which is Class 1 to Class 22. The first open one, Class 23, lies
  // beyond the first page, so the app must load on without being asked.
  planClasses(
    server.world,
    0,
    names.map((name, index) => ({ name, startsAt, isCancelled: index < 22 })),
  )
  await logIn(page)
  await openSchedule(page)
  await firstBookableIsOnTop(page, 'Class 23')
})

test('a booked class can be cancelled until it begins, also after its booking has closed', async context => {
  const { page, server } = await openApp(context)
  leaveWithoutChildren(server.world)
  const startsAt = later(server.world.now(), HOUR / 2)
  // Starts in 30 minutes with a cutoff of 60, so booking is closed from the outset while the class
  // has yet to begin.
  planClasses(server.world, 0, [{ name: 'Very soon', startsAt, booked: true, salesCutoff: 60 }])
  // Installed before the login, so that the timers the app starts from there on follow the
  // simulated clock.
  await page.clock.install()
  await logIn(page)

  const onHome = card(page, 'Very soon').getByRole('button', { name: 'Cancel' })
  await onHome.click({ trial: true })
  await openSchedule(page)
  const onSchedule = card(page, 'Very soon').getByRole('button', { name: 'Cancel' }).last()
  await onSchedule.click({ trial: true })

  // Moves on 31 minutes, one past the start. Both pages have to turn their button off by
  // themselves, without a reload.
  await page.clock.fastForward('31:00')
  await card(page, 'Very soon').getByRole('button', { name: 'Cancel', disabled: true }).last().waitFor()
  await button(page, 'Back').click()
  await card(page, 'Very soon').getByRole('button', { name: 'Cancel', disabled: true }).first().waitFor()
})

test('the schedule runs on the clocks of the host when the member chooses so', async context => {
  const { page, server } = await openApp(context, { timezoneId: DEVICE_ZONE })
  planClasses(server.world, 1, [{ name: 'Early' }])
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, 1).click()
  // The same class is at 8:00 AM on the device and at 7:00 AM on the London clocks chosen below;
  // the device's zone is an hour ahead.
  await card(page, 'Early').getByText('8:00 AM').waitFor()

  await page.getByRole('button', { name: 'Filter' }).click()
  await page.getByText(/^London/).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await card(page, 'Early').getByText('7:00 AM').waitFor()
})

test('left open over midnight, the schedule knows what is today', async context => {
  const { page, server } = await openApp(context)
  // Seven days in seconds, 604800. Otherwise the jump of a day further down could outlast the
  // session and sign the member out.
  server.tokensLive(7 * 24 * 3600)
  planClasses(server.world, 1, [{ name: 'Next morning' }])
  await logIn(page)
  await page.getByText('Upcoming for you').waitFor()
  await page.clock.install()
  await openSchedule(page)
  await page.getByText('No available sessions for this date').waitFor()

  // A whole day passes with the page open. The class planned for tomorrow must then be found under
  // Today.
  await page.clock.fastForward('24:00:00')
  await page.getByRole('button', { name: 'Today' }).click()
  await card(page, 'Next morning').waitFor()
})
