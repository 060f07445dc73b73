/*
 * Takes a member of a corporate app through the choice of a region and its hosts, first right
 * after the login and later from the account page. The test checks what can be ticked at each
 * step, what is sent to the server on saving, and that the choice is still there after a reload.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

/**
 * The configuration holds JSON inside a string, so the inner object is serialised before it is
 * handed over.
 */
const corporate = { WHITELABEL_CONFIG: JSON.stringify({ CORPORATE: { id: 1 } }) }

const region = (page: Page, name: string) => page.getByRole('radio', { name }).last()
const host = (page: Page, name: string) => page.getByRole('checkbox', { name }).last()

test('a member of a corporate app chooses a region and its hosts once, and can change both later', async context => {
  const { page, server } = await openApp(context, { values: corporate })
  await logIn(page)
  await page.getByRole('heading', { name: 'Region selection' }).waitFor()
  // Without a chosen region there is no way on.
  assert.ok(await page.getByRole('button', { name: 'Next' }).isDisabled())
  await region(page, 'North America').click()
  await press(page, 'Next')

  // Followed already, it can't be taken out here.
  assert.ok(await host(page, 'Ironline Brooklyn').isDisabled())
  assert.ok(await host(page, 'Ironline Brooklyn').isChecked())
  // Belongs to Europe, as the second half of the test shows, and must not be listed here.
  assert.equal(await host(page, 'Harbour Yoga').count(), 0)
  await host(page, 'Red Gate Jiu-Jitsu').click()
  await press(page, 'Save')
  await page.getByRole('heading', { name: 'Hosts selection' }).waitFor({ state: 'detached' })
  // If no such request was sent, the empty object leaves body undefined and the comparison fails
  // with a readable message. Only the newly ticked host is expected, not Ironline Brooklyn, which
  // was followed before.
  const { body } = server.requests.find(({ path }) => path.endsWith('/assign')) ?? {}
  assert.deepEqual(body, { hostIds: [HOST.RED_GATE] })

  await page.reload()
  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, 'Regions')
  assert.ok(await region(page, 'North America').isChecked())
  await region(page, 'Europe').click()
  await press(page, 'Next')
  await host(page, 'Harbour Yoga').waitFor()
  await press(page, 'Save')
  await page.getByRole('button', { name: 'Log out' }).waitFor()
})
