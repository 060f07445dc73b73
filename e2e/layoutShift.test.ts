/*
 * Walks through four views in one browser session and fails if the layout shifts of a view add up
 * to 0.02 or more. The page keeps the running total in `window.shift`; `assertCalm` waits for
 * quiet, reads the total and sets it back, so a check belongs right after its view has loaded.
 * Delayed answers spread the loading out, which gives late content a chance to push things about.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { HOST } from '../dev/server/world/hosts'
import { button, waitUntilQuiet } from './support/controls'
import { closeBrowser, logIn, openApp, type OpenedApp } from './support/openApp'

after(closeBrowser)

/** What people notice begins at about 0.1. */
const LARGEST_SHIFT = 0.02

/** Adds up all shifts, also those right after a touch, which a browser's own score leaves out. */
const OBSERVE = `
  window.shift = 0
  new PerformanceObserver(list => { for (const { value } of list.getEntries()) window.shift += value })
    .observe({ type: 'layout-shift', buffered: true })`

const assertCalm = async ({ page, server }: OpenedApp, place: string) => {
  await waitUntilQuiet(page, server)
  // The reset gives the next place a fresh start: 0.015 on Home and 0.01 at the host both pass,
  // though together they are 0.025. Without the observer the total would be NaN, which also fails
  // the check.
  const shift = Number(await page.evaluate('const total = window.shift; window.shift = 0; total'))
  assert.ok(shift < LARGEST_SHIFT, `${place} moved by ${shift.toFixed(3)}`)
}

test('nothing jumps while Home, a host, its schedule and a class load', async context => {
  const app = await openApp(context)
  const { page, server } = app
  await logIn(page)
  await page.getByText('Upcoming for you').first().waitFor()

  for (const read of ['GET events', 'GET entities-count', `GET hosts/${HOST.HARBOUR_YOGA}`, 'GET sessions']) {
    server.answerNext(read, { delay: 200, times: 20 })
  }
  // An init script runs only in documents loaded afterwards, hence the reload.
  await page.addInitScript({ content: OBSERVE })
  await page.reload()
  await button(page, 'Cancel').first().waitFor()
  await assertCalm(app, 'Home')

  await button(page, 'Harbour Yoga').first().click()
  const classes = page.getByRole('tab', { name: 'Classes' })
  await classes.waitFor()
  await assertCalm(app, 'The host')

  await classes.click()
  await page.getByRole('radiogroup').waitFor()
  const card = page.getByRole('group').last()
  await card.waitFor()
  await assertCalm(app, 'The schedule')

  const name = (await card.getAttribute('aria-label')) ?? ''
  await card.getByRole('button', { name }).click()
  await page.getByRole('heading', { name }).waitFor()
  await assertCalm(app, 'The class')
})
