/*
 * Takes members through what they can do with a membership they hold, from cancelling and
 * transferring to signing a contract, and checks how the list copes with slow, failed or
 * incomplete data. Failures come from two places: the local server, told ahead which call to fail
 * or lose, and routes in the browser that replace or alter an answer on its way to the page.
 * Afterwards `sentTo` gives the bodies of the calls that were made, which shows how often and with
 * what an action was sent.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { button, isCut, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

const openOwned = async (page: Page, host: string, name: string) => {
  await openHostTab(page, host, 'Memberships')
  await page.getByText(name, { exact: true }).first().click()
}

/** Faster than the page can change. */
const pressTwice = (page: Page, name: string) =>
  button(page, name)
    .last()
    .evaluate((pressed: HTMLElement) => {
      pressed.click()
      pressed.click()
    })

/**
 * Matches the end of the path, so ids in the middle don't matter, and keeps the order of arrival.
 */
const sentTo = (server: LocalServer, end: string) =>
  server.requests
    .filter(({ method, path }) => method === 'POST' && path.endsWith(end))
    .map(({ body }) => body)

test('a renewal is cancelled at the second try, and every list knows it', async context => {
  const { page, server } = await openApp(context)
  await openOwned(page, 'Harbour Yoga', 'Twice a Week')
  await press(page, 'Cancel renewal')
  await press(page, 'Got too busy')
  await press(page, 'Other')
  await page.getByPlaceholder('Tell us a bit more').fill('A new job')
  await press(page, 'Submit')
  await page.getByText('Perhaps a different subscription would be a better fit?').waitFor()
  await press(page, 'Skip')

  // Only the first attempt is refused; the question stays open and the same button works again.
  server.answerNext('POST cancel-renewal', { status: 400 })
  await press(page, "Yes, I'm sure")
  await page.getByText(/Subscription renewal cancellation failed/).waitFor()
  // What is done shows, though it can't be read again.
  server.answerNext('GET bought-memberships/*', { status: 500 })
  await press(page, "Yes, I'm sure")
  await page.getByText('Your cancellation is confirmed').waitFor()
  await pressTwice(page, 'Done')

  await page.getByText(/Expires in \d+ days/).waitFor()
  assert.equal(await button(page, 'Cancel renewal').count(), 0)
  await press(page, 'Back')
  await page
    .getByRole('button', { name: /Twice a Week Expires/ })
    .first()
    .waitFor()
  // The type joins the two choices, 'Got too busy' and then 'Other'. Both attempts carry it, so
  // the typed reason survived the failure.
  const reason = { reasonType: 'too-busy-other', reason: 'A new job' }
  assert.deepEqual(sentTo(server, 'cancel-renewal'), [reason, reason])
})

test('a subscription moves to another plan from its next renewal', async context => {
  const { page, server } = await openApp(context)
  const answer = { status: 500, json: { error: 'No plans today' } }
  // Answered in the browser and just once: opening the membership a second time reaches the server
  // and gets the plans.
  await page.route(/autoRenewOnly=true/, route => route.fulfill(answer), { times: 1 })
  await openOwned(page, 'Harbour Yoga', 'Twice a Week')
  await page.getByText('No plans today').waitFor()
  await press(page, 'Back')
  await page.getByText('Twice a Week', { exact: true }).first().click()
  await press(page, 'Transfer subscription')
  await press(page, '£95.00 monthly')
  await page.getByText(/starting from/).waitFor()
  // The record tells that it was done.
  server.loseAnswer('POST transfer')
  await pressTwice(page, 'Transfer')
  await page.getByText('Success!').waitFor()
  await press(page, 'Done')

  await page.getByText('Transfer scheduled on next renewal').waitFor()
  await page.getByText('Unlimited Monthly').last().waitFor()
  // One call in spite of the double press and the lost answer: nothing was sent again to learn how
  // it ended.
  assert.equal(sentTo(server, 'transfer').length, 1)
})

test('a contract is signed by name from the list of all memberships', async context => {
  const { page, server } = await openApp(context)
  await logIn(page)
  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, 'My memberships')
  await page.getByText('Instrument Rental').click()
  await press(page, /^Contract agreement/)
  assert.ok(await button(page, 'Sign').isDisabled())
  // The spaces around the name are there to be trimmed: the body below has 'Robin Hale'.
  await page.getByPlaceholder('Full Name').fill('  Robin Hale ')
  server.loseAnswer('POST memberships-contract-agreements')
  await press(page, 'Sign')
  await page.getByText('Contract signed successfully').waitFor()

  await press(page, 'Contract agreement Signed')
  await page.getByText('Signed on').waitFor()
  await page.getByText('Robin Hale').last().waitFor()
  // Sorted pairs make the comparison independent of the order of the fields.
  assert.deepEqual(
    sentTo(server, 'memberships-contract-agreements').map(body => Object.entries(body ?? {}).sort()),
    [Object.entries({ boughtMembershipId: 710, signature: 'Robin Hale' }).sort()],
  )
})

test('what a member holds shows before slow plans, and can be asked for again when it failed', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET bought-memberships', { status: 500 })
  // Three seconds leave a gap in which the held memberships are on screen and the plans aren't.
  server.answerNext('GET hosts/*/memberships', { delay: 3000, times: 4 })
  await openHostTab(page, 'Harbour Yoga', 'Memberships')
  const held = page.getByRole('button', { name: /^Twice a Week/ }).first()
  const plan = button(page, /^Buy for/).first()

  await press(page, 'Try again')
  await held.waitFor()
  // `count` doesn't wait: it has to be zero at the moment the held membership is visible.
  assert.equal(await plan.count(), 0)
  const place = await held.boundingBox()
  await plan.waitFor()
  // The same box before and after means that the late plans pushed nothing down.
  assert.deepEqual(await held.boundingBox(), place)

  await page.getByText('Unlimited Monthly').first().click()
  await page.getByText('Renews every month').waitFor()
})

test('a shared pack says so beside the longest name', async context => {
  const { page, server } = await openApp(context)
  Object.assign(server.world.people[0] ?? {}, {
    firstName: 'Bartholomew-Alexander',
    lastName: 'Featherstonehaugh',
  })
  // A narrow screen leaves the long name little room, which is when the `+ 1` could be cut off.
  await page.setViewportSize({ width: 360, height: 640 })
  await openHostTab(page, 'Harbour Yoga', 'Memberships')
  assert.ok(!(await isCut(page.getByText(/\+ 1$/).first())))
})

test('a membership without its plan costs its own card only', async context => {
  const { page } = await openApp(context)
  await page.route('**/bought-memberships?*', async route => {
    // The real answer is fetched and only the first entry loses its plan; the others pass
    // unchanged.
    const response = await route.fetch()
    const { payload, ...rest } = (await response.json()) as { payload: Record<string, unknown>[] }
    const [first, ...others] = payload
    await route.fulfill({ response, json: { ...rest, payload: [{ ...first, membership: null }, ...others] } })
  })
  await openHostTab(page, 'Harbour Yoga', 'Memberships')
  await button(page, /^10-Class Pack/)
    .first()
    .waitFor()
  // The entry that lost its plan is gone, while the pack above still shows.
  assert.equal(await button(page, /^Twice a Week\s*Active/).count(), 0)
})
