/*
 * Saves payment cards from the account page and watches how the form deals with wrong, declined,
 * slow and interrupted attempts. The tests start from the empty form that openCardScreen leaves
 * open, and use the server's request log to tell whether a save was begun or repeated.
 */
import assert from 'node:assert/strict'
import { after, test, type TestContext } from 'node:test'

import type { Page } from 'playwright-core'

import { enterCard, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const ACCEPTED = '4242 4242 4242 4242'
const DECLINED = '4000 0000 0000 0002'

const cards = (page: Page) => page.getByRole('heading', { name: 'Cards on file' })

/**
 * Hands back the server too, so that a test can still queue answers after the form is open and
 * before it saves.
 */
const openCardScreen = async (context: TestContext) => {
  const app = await openApp(context)
  await logIn(app.page)
  await app.page.getByRole('tab', { name: 'Account' }).click()
  await press(app.page, 'Payment methods')
  await press(app.page, 'Add new card')
  return app
}

test('a new card is saved for all hosts of the member', async context => {
  const { page, server } = await openCardScreen(context)
  // A date in the past has to be caught before the card is sent. The next enterCard fills in the
  // form again without it.
  await enterCard(page, ACCEPTED, '01/20')
  await press(page, 'Save card')
  await page.getByText('Please enter valid card information').waitFor()

  await enterCard(page, ACCEPTED)
  // The saved cards tell that it was done.
  server.loseAnswer('POST add-member-card')
  await press(page, 'Save card')
  await page.getByText('Card saved successfully').waitFor()
  await cards(page).waitFor()
  // Four followed hosts, two of which had none.
  assert.equal(await page.getByText('.... 4242').count(), 4)
  assert.equal(await page.getByText('12/99').count(), 4)
  // The answer was lost, but the page must not send the card a second time.
  assert.equal(server.requests.filter(({ path }) => path.endsWith('/add-member-card')).length, 1)
})

test('a declined card is not saved, and the member can enter another one', async context => {
  const { page, server } = await openCardScreen(context)
  await enterCard(page, DECLINED)
  await press(page, 'Save card')
  await page.getByText('Error while saving the card').waitFor()
  // The refusal comes before this step, so the card never reaches the request that adds it to the
  // member.
  assert.ok(!server.requests.some(({ path }) => path.endsWith('/add-member-card')))

  await enterCard(page, ACCEPTED)
  await press(page, 'Save card')
  await cards(page).waitFor()
})

test('who closes the screen while the card is being saved stays where they are', async context => {
  const { page, server } = await openCardScreen(context)
  // Keeps the request open for a second and a half, long enough to press Close in the meantime.
  server.answerNext('POST setup-intents/add-member-card', { delay: 1500 })
  await enterCard(page, ACCEPTED)
  // Set up before the tap, as it only notices requests sent from now on.
  const isSaving = page.waitForRequest(request => request.url().endsWith('/add-member-card'))
  await press(page, 'Save card')
  await isSaving
  await press(page, 'Close')

  await page.getByText('Card saved successfully').waitFor()
  await cards(page).waitFor()
})

test('a full field is saved when it is left, but not by closing the screen, and an untouched one is no mistake', async context => {
  const { page, server } = await openCardScreen(context)
  await page.getByRole('heading', { name: 'Add new card' }).click()
  // Checks by count() don't wait. A message that shows up with a delay gets 600 ms to appear
  // before it is ruled out.
  await page.waitForTimeout(600)
  assert.equal(await page.getByText('Please enter valid card information').count(), 0)

  await enterCard(page, ACCEPTED)
  // A finger rests for a moment, and the field has lost the focus before it lifts.
  await page.getByRole('button', { name: 'Close' }).click({ delay: 100 })
  await page.waitForTimeout(600)
  // Not even the first request of a save was sent.
  assert.ok(!server.requests.some(({ path }) => path.endsWith('/setup-intents/create')))

  await press(page, 'Add new card')
  await enterCard(page, ACCEPTED)
  // Leaves the field without touching Save card: with all details in, that is enough to save.
  await page.keyboard.press('Tab')
  await page.getByText('Card saved successfully').waitFor()
})
