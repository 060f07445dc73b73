/*
 * Visits the page of a host and checks its tabs, its schedule, its header and how it recovers from
 * failed calls. The tests watch more than text: one reads the requests that the page sends, others
 * measure where elements stand, because a scrolled row or a header that moved away cannot be told
 * from the words on the page. Helpers local to a test hold such measurements. As the page keeps
 * moving and loading, a step that reads once comes after a wait for something that proves the page
 * is ready.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Locator, Page } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { PLACE } from '../dev/server/world/places'
import { button } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/**
 * Returns the texts as they are at the moment, an empty list if the row is not there yet. Wait for
 * one of the tabs before calling it.
 */
const readTabs = (page: Page) => page.getByTestId('icon-tab-bar-scroll-view').getByRole('tab').allInnerTexts()

/** An app of two hosts, of which the demo member follows the first. */
const TWO_HOSTS = JSON.stringify({
  HOSTS: [
    { id: HOST.IRONLINE, name: 'Ironline' },
    { id: HOST.RED_GATE, name: 'Red Gate' },
  ],
})

test('a host shows the tabs that it fills; some of them, and its actions, are for followers', async context => {
  const { page } = await openApp(context, { values: { WHITELABEL_CONFIG: TWO_HOSTS } })
  await logIn(page)

  await button(page, 'Ironline Brooklyn').click()
  await tab(page, 'Rankings').waitFor()
  await button(page, 'Message').waitFor()
  await button(page, 'Back').click()

  // It has rankings too.
  await button(page, 'Red Gate').click()
  await tab(page, 'Classes').waitFor()
  // Both absences are read at once. Without the wait for "Classes" above, they would also hold on
  // a page that is still empty.
  assert.ok(!(await readTabs(page)).includes('Belts'))
  assert.equal(await button(page, 'Message').count(), 0)
})

test('the home location narrows the schedule until the member chooses others, also after a restart', async context => {
  const { page } = await openApp(context)
  // Resolves with the first request for sessions that names exactly these locations in this order.
  // The prefix also matches names with an index: locationIds[0]=4 and locationIds[1]=7 become
  // "4,7", which equals the joined arguments 4 and 7.
  const sessionsAt = (...locationIds: number[]) =>
    page.waitForRequest(request => {
      const { pathname, searchParams } = new URL(request.url())
      const asked = [...searchParams]
        .filter(([name]) => name.startsWith('locationIds'))
        .map(([, id]) => Number(id))
      return pathname.endsWith('/sessions') && asked.join() === locationIds.join()
    })
  await logIn(page)
  await button(page, 'Ironline Fitness').click()
  // The waiting has to begin before the click, or the request could be gone by the time anyone
  // looks for it.
  await Promise.all([sessionsAt(PLACE.IRONLINE_DUMBO), tab(page, 'Classes').click()])

  await button(page, 'Ironline Dumbo').click()
  // Dumbo stays checked, so the next request must carry both locations.
  await page.getByRole('checkbox', { name: 'Ironline Gowanus' }).click()
  await Promise.all([
    sessionsAt(PLACE.IRONLINE_DUMBO, PLACE.IRONLINE_GOWANUS),
    button(page, 'Continue').click(),
  ])

  await page.reload()
  await button(page, 'Ironline Fitness').click()
  await tab(page, 'Classes').click()
  // The label names one location and counts the rest: two chosen make "+ 1". Nothing was chosen
  // again after the reload, so the choice was kept.
  await button(page, 'Ironline Dumbo + 1').waitFor()
})

test('a mouse draws a row of tabs along', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await button(page, 'Harbour Yoga').click()
  await tab(page, 'Classes').click()
  const drawLeft = async (target: Locator) => {
    // Null if the element is not visible, hence the check before its position is used.
    const box = await target.boundingBox()
    assert.ok(box)
    await page.mouse.move(box.x + 20, box.y + 20)
    await page.mouse.down()
    // From 20 pixels inside the tab to 130 left of it makes 150, in five moves of 30. A single
    // jump would give the page no movement to follow.
    await page.mouse.move(box.x - 130, box.y + 20, { steps: 5 })
    await page.mouse.up()
  }
  const isInSight = (target: Locator) =>
    target.evaluate(element => element.getBoundingClientRect().right <= window.innerWidth)

  // Proves that the row is too long for the window. If all tabs fitted, the drag would show
  // nothing.
  assert.equal(await isInSight(tab(page, 'Gift cards')), false)
  await drawLeft(tab(page, 'Memberships'))
  assert.ok(await isInSight(tab(page, 'Gift cards')))
  // Letting go is no press.
  assert.equal(await tab(page, 'Classes').getAttribute('aria-selected'), 'true')
})

test('abroad, times are the member’s and money is the host’s', async context => {
  // Athens is two hours ahead of London all year, as both change their clocks together. A class at
  // 10:00 there is thus shown at 12:00 PM.
  const { page } = await openApp(context, { timezoneId: 'Europe/Athens' })
  await logIn(page)
  await button(page, 'Harbour Yoga').click()
  // At ten in London.
  await page.getByText('12:00 PM').last().waitFor()
  await button(page, 'Host information').click()
  await page.getByText('£80.00 credits').waitFor()
})

test('a host keeps the name that the member tapped, also after a look at a booking', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await button(page, 'Ironline Fitness').click()
  // Takes the first visible group with a Cancel button inside, which tells a booking from other
  // groups on the page.
  const booking = page
    .getByRole('group')
    .filter({ has: button(page, 'Cancel'), visible: true })
    .first()
  await booking.getByText('Night Ride').click()
  await page.getByText('Add to calendar').waitFor()
  await button(page, 'Back').click()
  // The title must still be the name that was tapped on Home, whatever the booking's own page
  // called the host.
  await page.getByRole('heading', { name: 'Ironline Fitness' }).waitFor()
})

test('another tab brings the host’s header back', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await button(page, 'Ironline Fitness').click()
  await tab(page, 'Rankings').waitFor()
  const headerIs = (place: 'away' | 'shown') =>
    page.waitForFunction(wanted => {
      // The Message button stands for the header. Above 50 pixels it counts as away, below 90 as
      // shown, and in between as neither, so a movement still under way keeps the test waiting. A
      // missing button gives 0 and counts as away.
      const { top = 0 } = document.querySelector('[aria-label="Message"]')?.getBoundingClientRect() ?? {}
      return wanted === 'away' ? top < 50 : top > 90
    }, place)

  // The wheel scrolls what lies under the pointer, so the mouse has to be over the content first.
  await page.mouse.move(200, 600)
  await page.mouse.wheel(0, 70)
  await headerIs('away')
  await tab(page, 'Rankings').click()
  await headerIs('shown')
  await tab(page, 'Main').click()
  // A trial click fails if something covers the text, so the header that came back may not lie on
  // top of it.
  await page.getByText('Last minute spot').click({ trial: true })
})

test('what a host’s page could not load is no gap and no zero, and can be asked for again', async context => {
  const { page, server } = await openApp(context)
  // One failure for each call named, so that the first retry succeeds.
  const failNext = (...calls: string[]) =>
    calls.forEach(call => server.answerNext(`GET ${call}`, { status: 500, body: {} }))
  // Asked for ahead, and again by the visit.
  await page.route('**/entities-count*', route => route.fulfill({ status: 500, json: {} }))
  await logIn(page)
  await button(page, 'Harbour Yoga').click()
  await button(page, 'Try again').waitFor()
  // Unlike a prepared answer, the route fails every time until it is removed, so this has to come
  // before the retry.
  await page.unroute('**/entities-count*')
  await button(page, 'Try again').click()
  await tab(page, 'Classes').waitFor()

  failNext('money-credits')
  await button(page, 'Host information').click()
  await button(page, 'Try again').click()
  await page.getByText('£80.00 credits').waitFor()
  await page.getByText('Something went wrong').waitFor({ state: 'detached' })
})
