/*
 * Works the app with keys and checks where the focus lands. The first test books a class and reads
 * from the server's recorded requests what was signed; the second opens a dialog, a chat and a
 * menu and expects the focus to go in, stay in the menu, and return to the control that opened it.
 * Both press through pressKey and wait for the focus instead of reading it once, since it may move
 * a moment after the key.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Locator, Page } from 'playwright-core'

import { button, homeTab } from './support/controls'
import { CHECKOUT_VALUES, openClassCheckout, seeConfirmation } from './support/checkoutSteps'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

/**
 * Puts the focus on the target by script, so it shows that a control answers to the key, not that
 * Tab reaches it.
 */
const pressKey = async (target: Locator, key = 'Enter') => {
  await target.focus()
  await target.press(key)
}

/** What a screen reader starts to read at. */
const waitForFocus = (target: Locator) =>
  target.and(target.page().locator(':focus')).waitFor({ state: 'attached' })

/**
 * Matches only while the button reports itself as pressed, so waiting for it also checks that the
 * choice is told to a screen reader.
 */
const chosen = (page: Page, name: string) => page.getByRole('button', { name, pressed: true })

test('a class is booked by keyboard alone, and signed with a cross', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  // On some days the next one would be booked already.
  server.world.bookings = []
  await openClassCheckout(page, server, 'Lunchtime Flow')
  await chosen(page, 'You').waitFor()
  await pressKey(button(page, 'Card'))
  await chosen(page, 'Card').waitFor()

  await pressKey(button(page, 'Show agreements'))
  await waitForFocus(page.getByRole('heading', { name: 'Agreements' }))
  // Space here and Enter elsewhere: a button has to answer to both.
  await pressKey(button(page, 'Signature, Sign with a cross'), 'Space')
  await button(page, 'Signature, Signed').waitFor()
  await pressKey(button(page, 'Sign'))

  await pressKey(button(page, 'Continue'))
  await pressKey(button(page, 'Book now'))
  await seeConfirmation(page)
  await waitForFocus(page.getByRole('heading', { name: 'Confirmation' }))
  await page.getByRole('progressbar').waitFor({ state: 'detached' })
  // Requests without a body or a signature add nothing, so the list has one number for each signed
  // request. The expected [2] means one signature, made of the two strokes of a cross.
  const signatures = server.requests.flatMap(({ body }) => {
    const { signature } = (body ?? {}) as { signature?: { paths: object[] } }
    return signature ? [signature.paths.length] : []
  })
  assert.deepEqual(signatures, [2])
})

test('the focus goes to what opens, stays there, and comes back', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()

  // A card is no stop of its own beside its buttons.
  await button(page, 'See all, Upcoming for you').focus()
  // If the card took the focus itself, this Tab would stop there and the wait for its first button
  // would run out.
  await page.keyboard.press('Tab')
  await waitForFocus(page.getByRole('group').first().getByRole('button').first())

  const cancel = button(page, 'Cancel').first()
  await pressKey(cancel)
  await waitForFocus(page.getByRole('dialog').getByRole('heading'))
  await page.keyboard.press('Escape')
  // The locator is looked up again here. It still finds the same button because Escape left the
  // booking uncancelled.
  await waitForFocus(cancel)

  await page.getByRole('tab', { name: /^Inbox/ }).click()
  const chat = page.getByRole('button', { name: /^Harbour Yoga/ })
  await pressKey(chat)
  await waitForFocus(page.getByRole('heading', { name: 'Harbour Yoga' }))

  await pressKey(button(page, 'Chat menu'))
  await waitForFocus(button(page, 'Go to profile'))
  // Past its other four options.
  for (let stop = 0; stop < 5; stop++) await page.keyboard.press('Tab')
  // Four stops for the other options and a fifth that comes round to the first: the focus can't
  // leave the open menu.
  await waitForFocus(button(page, 'Go to profile'))
  // A menu takes no choice while it rises.
  await page.waitForTimeout(300)
  await page.keyboard.press('Escape')
  await waitForFocus(button(page, 'Chat menu'))

  await pressKey(button(page, 'Back'))
  await waitForFocus(chat)
})
