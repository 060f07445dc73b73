/*
 * Writes, saves and edits reviews through the page while the local server fails at chosen moments.
 * The first test walks one class through a failed read, a draft that outlives its sheet, a refused
 * save and a save whose answer is lost. The second opens the same appointment for two members in
 * turn, to show that a draft stays with its author. Queued failures are used up by the next
 * matching request, so their order relative to the clicks matters.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { ACCOUNT } from '../dev/server/world/people'
import { button, homeTab, openNotification, press } from './support/controls'
import { KIM, closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const comment = (page: Page) => page.getByPlaceholder('This experience was...')

test('an attended class is reviewed; a save that fails keeps what the member wrote', async context => {
  const { page, server } = await openApp(context)
  // Stays queued through all the steps before the first Save, as none of them sends such a
  // request.
  server.answerNext('PUT customer-reviews', { status: 500, body: { error: 'Out of ink' } })
  await logIn(page)
  server.answerNext('GET customer-reviews', { status: 500, body: {} })
  await page.getByText('Candlelit Yin').first().click()

  // Whoever can't see their review could write over it.
  await button(page, 'Try again').click({ trial: true })
  assert.equal(await button(page, 'Add review').last().isVisible(), false)
  await press(page, 'Try again')

  await press(page, 'Add review')
  await page.getByText(/Candlelit Yin with Jonah on/).waitFor()
  await page.getByRole('radio', { name: '4/5' }).click()
  await comment(page).fill(' So quiet. ')
  // A tap beside the sheet, which takes none while it rises.
  await page.waitForTimeout(600)
  await page.mouse.click(200, 60)
  await page.getByText('Add a review').waitFor({ state: 'hidden' })
  await press(page, 'Add review')
  await press(page, 'Save')
  await page.getByText('Out of ink').waitFor()
  // The draft has survived both the closing of the sheet and the refused save, with its outer
  // spaces intact. They are dropped later: the saved review reads "So quiet." exactly.
  assert.equal(await comment(page).inputValue(), ' So quiet. ')

  await press(page, 'Save')
  await page.getByText('Thank you for submitting a review!').waitFor()
  await page.getByRole('img', { name: '4/5' }).waitFor()
  await page.getByText('So quiet.', { exact: true }).waitFor()

  await page.getByText('Add a review').waitFor({ state: 'hidden' })
  await press(page, 'Edit review')
  await page.getByText('Edit your review').waitFor()
  // Nothing differs from the saved review yet, so there is nothing to save.
  assert.ok(await page.getByRole('button', { name: 'Save' }).isDisabled())
  await page.getByRole('radio', { name: '5/5' }).click()
  // The server carries out this save but its answer doesn't arrive. The member sees an error, and
  // yet the page must show 5/5 after the exit, which is what the server now holds.
  server.loseAnswer('PUT customer-reviews')
  await press(page, 'Save')
  await page.getByText('Something went wrong').waitFor()
  await press(page, 'Exit')
  await page.getByRole('img', { name: '5/5' }).waitFor()
})

test('what one member has begun to write about an appointment is not shown to the next', async context => {
  const { page, server } = await openApp(context)
  // Picks an appointment that has already begun, as a review looks back on it.
  const appointment = server.world.reservations.find(({ startsAt }) => startsAt < server.world.now())
  assert.ok(appointment)
  // Both members share the appointment, so the id in the payload is the same for each. A draft
  // kept by that id alone would turn up for Kim.
  appointment.accountIds = [ACCOUNT.ROBIN, ACCOUNT.KIM]
  const payload = { category: 'CUSTOMER_REVIEW_REQUEST', reservationId: String(appointment.id) }
  await logIn(page)
  await homeTab(page).waitFor()
  await openNotification(page, { payload })
  await comment(page).fill('My back is fine again.')
  await page.keyboard.press('Escape')
  await comment(page).waitFor({ state: 'detached' })

  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, 'Log out')
  await logIn(page, KIM)
  await homeTab(page).waitFor()
  await openNotification(page, { payload })
  await comment(page).waitFor()
  assert.equal(await comment(page).inputValue(), '')
})
