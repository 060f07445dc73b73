/*
 * Opens doors of one gym from a browser with a set position and compares what the page says with
 * what reached the local server. The tests change the server's world directly, such as the end of
 * a paid visit, and line up failed or lost answers before the tap that meets them. The bodies and
 * headers of the unlock calls, in order of arrival, and the credits left then show whether a visit
 * was paid once.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { purchaseInfo } from '../dev/server/world/locks'
import { ACCOUNT } from '../dev/server/world/people'
import { MINUTE } from '../dev/server/world/time'
import { closeBrowser, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

const AT_THE_DOOR = { latitude: 40.7033, longitude: -73.9909 }
/**
 * 0.009 degrees further north, at about 111 km a degree, makes 1 km.
 */
const A_KILOMETRE_AWAY = { latitude: 40.7123, longitude: -73.9909 }

const openLock = (page: Page, name: string) =>
  page
    .getByTestId(/^lock-item-/)
    .filter({ hasText: name })
    .getByRole('button', { name: 'Open' })
    .click()

/**
 * Returns the object held in the world, so a test that sets `canRetryUntil` on it changes the
 * server's state.
 */
const findLock = (server: LocalServer, name: string) => {
  const lock = server.world.locks.find(candidate => candidate.name.includes(name))
  assert.ok(lock)
  return lock
}

const unlockButton = (page: Page) => page.getByTestId('lock-unlock-button')
const isUnlocked = (page: Page) => page.getByText('Unlocked!').waitFor()

const unlockCalls = (server: LocalServer) => server.requests.filter(({ path }) => path.endsWith('/unlock'))
const unlockRequests = (server: LocalServer) => unlockCalls(server).map(({ body }) => body)

const creditsLeft = (server: LocalServer) =>
  server.world.boughtMemberships.find(({ membership }) => membership.name === 'Open Gym Credits')?.classesLeft

test('a member who keeps their position to themselves opens no door until they share it', async context => {
  const { page, server } = await openApp(context)
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await openLock(page, 'front door')
  await page.getByText('Location access needs to be permitted in order to access locks!').waitFor()
  assert.equal(await unlockButton(page).count(), 0)

  // The position is in place before the permission, so the first reading after the grant already
  // has it.
  await page.context().setGeolocation(AT_THE_DOOR)
  await page.context().grantPermissions(['geolocation'])
  await page.getByRole('button', { name: 'Grant permission' }).click()
  await unlockButton(page).click()
  await isUnlocked(page)

  // Comparing the whole list also shows that no call went out before the position was shared.
  assert.deepEqual(unlockRequests(server), [{ location: AT_THE_DOOR, isRetry: false }])
})

test('a door opens only to a member who stands near it', async context => {
  const { page } = await openApp(context, { position: A_KILOMETRE_AWAY, locale: 'en-AU' })
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await openLock(page, 'bike storage')
  await page.getByText('Move closer to the location to access the lock. Current distance is 1 km').waitFor()
  assert.ok(await unlockButton(page).isDisabled())

  await page.context().setGeolocation(AT_THE_DOOR)
  // The click waits until the button is enabled, so the open sheet has to notice the new position
  // by itself.
  await unlockButton(page).click()
  await isUnlocked(page)
})

test('a paid door takes one credit even for a double tap, and opens again for nothing while the visit counts', async context => {
  const { page, server } = await openApp(context, { position: AT_THE_DOOR })
  const creditsBefore = creditsLeft(server) ?? 0
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await openLock(page, 'gym floor')
  // Both clicks run in one go inside the page. Two clicks from outside would leave it time to
  // disable or replace the button in between.
  await page.getByRole('button', { name: 'Unlock now for 1 credit' }).evaluate((button: HTMLElement) => {
    button.click()
    button.click()
  })
  await isUnlocked(page)

  // Matches 4:50 to 4:59, so a few seconds may pass before this is read.
  await page.getByText('You have 4:5').waitFor()
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByText('can retry opening it without any additional charge').waitFor()
  await page.getByRole('button', { name: 'Unlock again (4:5' }).click()
  await isUnlocked(page)

  // Had the double tap sent two calls, the second would stand here with `isRetry: false`.
  assert.deepEqual(unlockRequests(server)[1], { location: AT_THE_DOOR, isRetry: true })
  assert.equal(creditsLeft(server), creditsBefore - 1)

  // The visit runs out before the member's eyes.
  findLock(server, 'gym floor').canRetryUntil = new Date(Date.now() + 4000)
  await page.getByRole('button', { name: 'Done' }).click()
  await openLock(page, 'gym floor')
  // Four seconds remain at most, so the countdown reads 0:0 and a digit; then the price returns
  // with no tap from the member.
  await page.getByRole('button', { name: 'Unlock again (0:0' }).waitFor()
  await page.getByRole('button', { name: 'Unlock now for 1 credit' }).waitFor()
})

test('an unlock that failed after it was paid is not charged again', async context => {
  const { page, server } = await openApp(context, { position: AT_THE_DOOR })
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await openLock(page, 'gym floor')
  await page.getByRole('button', { name: 'Unlock now for 1 credit' }).waitFor()

  // The world now counts the visit as begun, while the call itself will report a failure: together
  // they stand for a paid visit with a door that stayed shut.
  findLock(server, 'gym floor').canRetryUntil = new Date(Date.now() + 5 * MINUTE)
  server.answerNext('POST locks/*/unlock', { status: 502, body: { message: 'The lock does not answer' } })
  // The read after the failure fails too, which leaves the sheet without a price.
  server.answerNext('GET locks/*/visitPaymentMethods', { status: 500, body: {} })
  await unlockButton(page).click()
  await page.getByText('The lock does not answer').waitFor()

  // What the next attempt costs is unknown: there is none until it's read.
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  assert.ok(await unlockButton(page).isDisabled())
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByRole('button', { name: 'Unlock again (' }).waitFor()
  await unlockButton(page).click()
  await isUnlocked(page)

  assert.deepEqual(unlockRequests(server)[1], { location: AT_THE_DOOR, isRetry: true })
})

test('a visit that may have been paid takes one credit, also from another sheet and another spot', async context => {
  const { page, server } = await openApp(context, { position: AT_THE_DOOR })
  const creditsBefore = creditsLeft(server) ?? 0
  await openHostTab(page, 'Ironline Fitness', 'Locks')
  await openLock(page, 'gym floor')
  await page.getByRole('button', { name: 'Unlock now for 1 credit' }).waitFor()

  // Read too early: the server is still busy with the door.
  const unpaid = purchaseInfo(server.world, findLock(server, 'gym floor'), ACCOUNT.ROBIN)
  // Two reads show the state before the payment, so the page can't learn from them that the visit
  // was paid.
  server.answerNext('GET locks/*/visitPaymentMethods', { body: unpaid, times: 2 })
  server.loseAnswer('POST locks/*/unlock')
  await unlockButton(page).click()
  await page.getByText('Please check the door before you try again').waitFor()

  await page.getByRole('button', { name: 'Close' }).click()
  await unlockButton(page).waitFor({ state: 'detached' })
  // One ten-thousandth of a degree is about 11 m: still at the door, but a different body if the
  // call were built anew.
  const nearby = { ...AT_THE_DOOR, latitude: 40.7034 }
  await page.context().setGeolocation(nearby)
  await openLock(page, 'gym floor')
  await page.getByText('You won’t be charged twice').waitFor()
  assert.equal(await page.getByText('Select membership').count(), 0)
  await unlockButton(page).click()
  await isUnlocked(page)

  const [visit, repeated, retry] = unlockRequests(server)
  // The repeat carries the old position although the member has moved: the first call is sent
  // again as it was.
  assert.deepEqual(repeated, visit)
  // The server only repeats its answer: the free retry is what opens the door.
  assert.deepEqual(retry, { location: nearby, isRetry: true })
  const keys = unlockCalls(server).map(({ headers }) => headers['x-idempotence-key'])
  assert.equal(keys[1], keys[0])
  assert.equal(creditsLeft(server), creditsBefore - 1)
})
