import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { acceptDocuments, CHECKOUT_VALUES, openClassCheckout, payButton } from './support/checkoutSteps'
import { closeBrowser, openApp } from './support/openApp'

after(closeBrowser)

const KIM = { email: 'kim@plavern.test', password: 'Welcome1' }

const seeConfirmation = (page: Page) => page.getByText('You are all set!').waitFor()

const radio = (page: Page, name: string) => page.getByRole('radio', { name })

test('credits pay without the pack that the member took back', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Write Your First Song')

  await radio(page, 'Credits').click()
  const packs = radio(page, 'Lesson Card')
  await packs.last().waitFor()
  await page.screenshot({ path: '/tmp/page/shots/j1.png' })
})

test('missing money credits are added in the middle of the checkout, and pay', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Sound Bath', KIM)
  await page.screenshot({ path: '/tmp/page/shots/j2.png' })
  await page.getByRole('button', { name: 'in credits' }).click()
  await page.getByRole('button', { name: 'Add A$8.00' }).waitFor()
  await page.screenshot({ path: '/tmp/page/shots/j3.png' })
})

test('a class for invited members only says so, and leads to the others', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Orchestra Rehearsal')
})

test('two people choose their places and sign by hand', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  await openClassCheckout(page, server, 'Rowing Lab')
  await page.getByRole('button', { name: 'Card', exact: true }).click()
  await page.waitForTimeout(1000)
  await page.screenshot({ path: '/tmp/page/shots/j4.png' })
})

test('a price that was named a moment ago is the one that is paid', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Community Jam')
  await page.getByRole('button', { name: 'Card', exact: true }).click()
  await page.waitForTimeout(1000)
  await page.screenshot({ path: '/tmp/page/shots/j5.png' })
})
