/*
 * Plays app updates against a simulated update service in the page, from the offer through the
 * download to the restart. Mandatory updates cover the app as soon as they are found, unless the
 * download fails, while an optional one waits for a suitable moment. The journeys steer the
 * simulation with play, imitate leaving the app by changing the page's visibility, and jump over
 * the waiting time with a fake clock. A restart is a page load after which the server's requests
 * name the new update.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import type { SimulationChoices } from '@/platform/simulation'

import { press } from './support/controls'
import { closeBrowser, logIn, type OpenedApp, openApp } from './support/openApp'

after(closeBrowser)

const offered = { label: 'v7', packageHash: 'seventh', isMandatory: true }
const RESTART_DELAY_MS = 5000
const HOUR_MS = 3_600_000

const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const updating = (page: Page) => page.getByText('Updating the App')
const progress = (page: Page) => page.getByRole('progressbar')

/**
 * Runs in the page and merges, so a later { downloaded: 1 } keeps the update offered earlier. A
 * page load undoes it, because the script that openApp installs sets the first choices again.
 */
const play = (page: Page, updates: SimulationChoices['updates']) =>
  page.evaluate(changes => {
    const simulation = (globalThis.plavernSimulation ??= {})
    simulation.updates = { ...simulation.updates, ...changes }
  }, updates)

/** Each call to the server names the update that runs; calls to outside services name nothing. */
const runningUpdate = ({ server }: OpenedApp) =>
  server.requests
    .flatMap(({ headers }) => headers['x-app'] ?? [])
    .at(-1)
    ?.split('-')
    .at(-1)

/**
 * Call this before the step that causes the restart and await it afterwards: waitForEvent notices
 * only loads that happen once it is listening.
 */
const waitForRestart = async (app: OpenedApp) => {
  await app.page.waitForEvent('load')
  await tab(app.page, 'Home').waitFor()
  assert.equal(runningUpdate(app), 'v7')
}

test('a mandatory update holds the member back until it is there, then the app restarts into it', async context => {
  const app = await openApp(context, { simulation: { updates: { offered, downloaded: 0.4 } } })
  const { page } = app
  await logIn(page)
  await updating(page).waitFor()
  // The reload shows that a fresh start, with the member already signed in, is held back as well.
  await page.reload()
  await updating(page).waitFor()
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
  // The simulated share of 0.4 is announced as 40 percent.
  assert.equal(await progress(page).getAttribute('aria-valuenow'), '40')
  assert.equal(await tab(page, 'Home').count(), 0)

  const restart = waitForRestart(app)
  await play(page, { downloaded: 1 })
  await restart
})

test('a mandatory update that cannot be downloaded keeps nobody out', async context => {
  const { page } = await openApp(context, { simulation: { updates: { offered, downloaded: 0.4 } } })
  await logIn(page)
  await updating(page).waitFor()
  await play(page, { isDownloadFailing: true })
  await tab(page, 'Home').waitFor()
})

const setVisibility = (page: Page, visibility: DocumentVisibilityState) =>
  page.evaluate(state => {
    // An own property hides the browser's read-only one. It must be configurable, since each
    // journey defines it again on return.
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: state })
    document.dispatchEvent(new Event('visibilitychange'))
  }, visibility)

test('a mandatory update found later takes the place of an open sheet too', async context => {
  const { page } = await openApp(context)
  // The fake clock has to be there before the app sets the timers that fastForward will skip.
  await page.clock.install()
  await logIn(page)
  await page.getByRole('button', { name: 'Cancel' }).first().click()
  await page.getByText('Booking cancellation').waitFor()

  await play(page, { offered, downloaded: 0.4 })
  await setVisibility(page, 'hidden')
  await page.clock.fastForward(HOUR_MS)
  await setVisibility(page, 'visible')
  await updating(page).waitFor()
  assert.equal(await page.getByText('Booking cancellation').count(), 0)
})

test('any other update waits until the member has left the app from a main tab, with nothing half written', async context => {
  const optional = { ...offered, isMandatory: false }
  const app = await openApp(context, { simulation: { updates: { offered: optional, downloaded: 0.4 } } })
  const { page } = app
  await page.clock.install()
  await logIn(page)
  await tab(page, 'Home').waitFor()
  await play(page, { downloaded: 1 })
  // Leaving counts only once the app has noted that the downloaded update is ready, so the journey
  // waits for that mark first.
  await page.waitForFunction(() => sessionStorage.getItem('plavern-update-pending'))

  const leaveFor = async (duration: number) => {
    await setVisibility(page, 'hidden')
    await page.clock.fastForward(duration)
  }
  const leaveAndReturn = async (duration = RESTART_DELAY_MS) => {
    await leaveFor(duration)
    await setVisibility(page, 'visible')
  }
  // Only loads from here on are collected. The list must still be empty after all the absences
  // that should not restart the app.
  const restarts: string[] = []
  page.on('load', () => restarts.push('restart'))
  // Four seconds away is one short of the delay, so even the Home tab gives no restart.
  await leaveAndReturn(RESTART_DELAY_MS - 1000)
  await tab(page, 'Inbox').click()
  await leaveAndReturn()

  const writeMessage = async (text: string) => {
    await tab(page, 'Inbox').click()
    await page.getByRole('button', { name: /^Stillwater Bodywork./ }).click()
    await page.getByRole('textbox', { name: 'Your message' }).fill(text)
    await press(page, 'Back')
  }
  // The unsent text holds the update back although the member leaves from Home. Emptying the
  // message afterwards removes that reason.
  await writeMessage('See you')
  await tab(page, 'Home').click()
  await leaveAndReturn()
  await writeMessage('')

  await tab(page, 'Account').click()
  await press(page, 'Personal information')
  const firstName = page.getByRole('textbox', { name: 'First name' })
  await firstName.waitFor()
  // The form is open but unchanged here; below, a changed first name is left behind on another
  // tab. Neither absence may restart the app.
  await leaveAndReturn()
  await firstName.fill('Rob')
  await tab(page, 'Home').click()
  await leaveAndReturn()
  await tab(page, 'Account').click()
  await firstName.fill('Robin')
  await tab(page, 'Home').click()
  assert.deepEqual(restarts, [])

  const restart = waitForRestart(app)
  // Nothing makes the page visible again, so the restart happens while the member is still away.
  await leaveFor(RESTART_DELAY_MS)
  await restart
})
