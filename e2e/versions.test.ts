/*
 * Checks the two notices about the app's version: one for a version the server no longer supports,
 * one for a newer release in the store. The server's answers are set after the app has opened, so
 * a reload is needed for the app to ask again. The notices come one after the other, the
 * unsupported version first.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { homeTab, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const STORE_PAGE = 'https://apps.example/plavern'
/**
 * Ten answers are prepared, so that the reloads and sign-ins of one journey keep finding the
 * release.
 */
const NEWER_RELEASE = { body: { results: [{ version: '1.1.0', trackViewUrl: STORE_PAGE }] }, times: 10 }

const heading = (page: Page, name: string) => page.getByRole('heading', { name })
const unsupported = (page: Page) => heading(page, 'Unsupported app version')
const newer = (page: Page) => heading(page, 'App update available')

test('an unsupported version is told first, before and after signing in, and has to be acknowledged', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET minimal-native-version', { body: '2.0.0' })
  server.answerNext('GET lookup', NEWER_RELEASE)
  await page.reload()

  const readBoth = async () => {
    await unsupported(page).waitFor()
    // A tap near the top edge must not close the notice; Dismiss still has to be there for the
    // press below.
    await page.mouse.click(200, 50)
    assert.equal(await newer(page).count(), 0)
    await press(page, 'Dismiss')
    await newer(page).waitFor()
    await press(page, 'Later')
    await newer(page).waitFor({ state: 'detached' })
  }
  await readBoth()
  await logIn(page)
  await readBoth()
})

test('a newer version leads to the store, or stays silent until the next one is promoted', async context => {
  const { page, server } = await openApp(context)
  // The store's address is answered within the browser context, so the journey needs no network
  // for it.
  await page.context().route(STORE_PAGE, route => route.fulfill({ body: 'The store' }))
  server.answerNext('GET lookup', NEWER_RELEASE)
  await page.reload()
  // Listening starts before the press, or the new page could open unnoticed.
  const opened = page.context().waitForEvent('page')
  await press(page, 'Open App Store')
  const storePage = await opened
  await storePage.waitForURL(STORE_PAGE)
  await storePage.close()

  await page.reload()
  await press(page, "Don't show this again")
  await newer(page).waitFor({ state: 'detached' })
  await page.reload()
  await logIn(page)
  await homeTab(page).waitFor()
  assert.equal(await newer(page).count(), 0)

  // A time one minute ahead lies after the moment the notice was silenced, which brings it back.
  server.answerNext('GET minimal-native-version/timestamp', {
    body: new Date(Date.now() + 60_000).toISOString(),
  })
  await page.reload()
  await newer(page).waitFor()
})
