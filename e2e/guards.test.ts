/*
 * Checks the screens that cover or replace the app when the server is in maintenance, the
 * connection is gone or a part of the start fails, and that the app comes back afterwards. The
 * tests cause the trouble in three ways: through the server's world and its prepared answers,
 * through the browser's offline switch, and through routes that intercept requests. Time is moved
 * by a fake clock where a test would have to wait for the next health check. Most of the care goes
 * into the order, since a fault must be in place before the step that meets it.
 */
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { homeTab } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const maintenance = (page: Page) => page.getByRole('heading', { name: 'Scheduled Maintenance' })
const offline = (page: Page) => page.getByRole('heading', { name: 'You are offline' })
const email = (page: Page) => page.getByRole('textbox', { name: 'Email' })

const HEALTH_CHECK_MS = 10_000

test('a call refused for maintenance closes the app, the health check opens it again', async context => {
  const { page, server } = await openApp(context)
  // Replaces the timers of the page, which fastForward needs later. Real time would cost the test
  // ten seconds.
  await page.clock.install()
  // The world is not in maintenance yet, so this 503 must count as an ordinary failure. The same
  // call closes the app once the flag below is set.
  server.answerNext('POST auth/token', { status: 503, body: '' })
  await logIn(page)
  await page.getByText('Something went wrong. Please try again later.').waitFor()

  server.world.isInMaintenance = true
  // The form is still filled from the failed log-in, so a press on its button is enough to send it
  // again.
  await page.getByRole('button', { name: 'Log In' }).last().click()
  await maintenance(page).waitFor()

  // Cleared before the clock moves, or the next health check would find the maintenance still on.
  server.world.isInMaintenance = false
  await page.clock.fastForward(HEALTH_CHECK_MS)
  await logIn(page)
  await homeTab(page).waitFor()
})

test('the health check alone closes the app too, and the member stays signed in', async context => {
  const { page, server } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()
  await page.clock.install()
  // One answer only: the reloaded page meets it at its first check, and the check after the
  // fast-forward gets the server's own answer.
  server.answerNext('GET health-check', { body: { maintenance: true } })
  await page.reload()
  await maintenance(page).waitFor()

  await page.clock.fastForward(HEALTH_CHECK_MS)
  // There is no second logIn here, so Home can appear only if the session outlived both the reload
  // and the closed app.
  await homeTab(page).waitFor()
})

test('without a connection the app is covered, and what was typed is still there afterwards', async context => {
  const { page } = await openApp(context)
  await page.getByRole('button', { name: 'Log In' }).click()
  await email(page).fill('robin@pla')
  await page.context().setOffline(true)
  await offline(page).waitFor()
  await page.getByRole('button', { name: 'Check manually' }).click()
  await offline(page).waitFor()

  await page.context().setOffline(false)
  await offline(page).waitFor({ state: 'detached' })
  // Types on instead of replacing the text as fill would. "robin@pla" and "vern.test" add up to
  // the full address only if the first half survived the offline screen.
  await email(page).pressSequentially('vern.test')
  await page.waitForFunction(() => document.querySelector('input')?.value === 'robin@plavern.test')
})

test('no key reaches a sheet below the offline screen', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await page.getByRole('button', { name: 'Cancel' }).first().click()
  const confirm = page.getByRole('button', { name: 'Confirm cancellation' })
  // A trial click checks that the button could be clicked, without cancelling the booking.
  await confirm.click({ trial: true })
  await page.context().setOffline(true)
  await offline(page).waitFor()

  // Puts the focus behind the cover on purpose. If the keys got through, Enter would confirm the
  // cancellation and Escape would close the sheet, and the trial click at the end would find no
  // button.
  await confirm.focus()
  for (const key of ['Enter', 'Tab', 'Tab', 'Enter', 'Escape']) await page.keyboard.press(key)
  await page.context().setOffline(false)
  await offline(page).waitFor({ state: 'detached' })
  await confirm.click({ trial: true })
})

/** Like a phone, the page then starts without a connection too. */
const installOnDevice = async (page: Page) => {
  // Keeps the first response for each address. Later requests are answered from here without
  // touching the network, which is why the page can still load while the browser is offline.
  const files = new Map<string, Awaited<ReturnType<typeof page.request.get>>>()
  await page.route(/\/$|\/_expo\/|\/assets\//, async route => {
    const address = route.request().url()
    const response = files.get(address) ?? (await route.fetch())
    files.set(address, response)
    await route.fulfill({ response })
  })
  // The files of the first load went past the route, so the page has to load once more to fill the
  // map.
  await page.reload()
}

test('a start without a connection says so, and goes on once there is one', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()
  await installOnDevice(page)
  await homeTab(page).waitFor()

  await page.context().setOffline(true)
  await page.reload()
  await offline(page).waitFor()

  // No reload follows: the waiting page has to notice the connection and go on by itself.
  await page.context().setOffline(false)
  await homeTab(page).waitFor()
  await offline(page).waitFor({ state: 'detached' })
})

test('a start that cannot load who the member is can be tried again', async context => {
  const { page, server } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()
  server.answerNext('GET user', { status: 500 })
  await page.reload()
  // The splash has to go although the start failed, otherwise the member could not get at the
  // button.
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Try again' }).click()
  await homeTab(page).waitFor()
})

test('code that gets lost on its way is fetched again', async context => {
  const { page } = await openApp(context)
  // Remembers which scripts have failed already. Each address is aborted at its first request and
  // let through at the second, so every script loaded from here on needs a retry.
  const lost = new Set<string>()
  await page.route(/\.js$/, route => {
    const address = route.request().url()
    if (lost.has(address)) return route.continue()
    lost.add(address)
    return route.abort()
  })
  await logIn(page)
  await homeTab(page).waitFor()
  // Opens a further part of the app, so that code needed later than Home is covered as well.
  await page.getByRole('button', { name: 'Cancel' }).first().click()
  await page.getByRole('button', { name: 'Confirm cancellation' }).waitFor()
})
