/*
 * Changes a member's account through its pages while the server refuses, delays or loses answers.
 * A lost answer leaves the app unsure whether a change was made, so the tests check that it finds
 * out from the record or asks again, and that nothing is done twice. What the server was asked is
 * read from `server.requests`, what came of it from `server.world`. Simulated answers have to be
 * set before the press that sends the request.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { button, chooseFromMenu, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

/**
 * Needs a page where nobody is logged in yet, as it starts with the login.
 */
const openAccount = async (page: Page, row: string) => {
  await logIn(page)
  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, row)
}

/**
 * Gives the bodies of matching requests in the order in which they were recorded. Comparing the
 * end of the path leaves out whatever stands before it.
 */
const sent = (server: LocalServer, method: string, end: string) =>
  server.requests.filter(call => call.method === method && call.path.endsWith(end)).map(({ body }) => body)

test('an e-mail address changes with the right code only', async context => {
  const { page, server } = await openApp(context)
  await openAccount(page, 'Personal information')
  await press(page, 'Edit Email')
  await page.getByRole('textbox', { name: 'Email' }).last().fill('robin@new.test')
  // The address is filled in already, so what still holds the button back is the switch.
  assert.ok(await button(page, 'Verify email').isDisabled())
  await page.getByRole('switch').click()
  await press(page, 'Verify email')

  const code = page.getByRole('textbox', { name: /5-digit code/ })
  // No button is pressed after the code: filling in the fifth digit is enough to send it.
  await code.fill('54321')
  await page.getByText('The code you entered is invalid').waitFor()
  // The record tells that it was changed.
  server.loseAnswer('PATCH user/email')
  await code.fill('12345')

  await page.getByText("Congrats! You've successfully changed your email.").waitFor()
  await button(page, 'Save changes').waitFor()
  // Matched by its value too, since role and name alone would also fit a field that still shows
  // the old address.
  await page.getByRole('textbox', { name: 'Email' }).and(page.locator('[value="robin@new.test"]')).waitFor()
  // One request for both codes: the wrong one did not lead to a change, and the lost answer did
  // not lead to a second.
  assert.equal(sent(server, 'PATCH', 'user/email').length, 1)
})

test('a new picture, name and number are shown though their answers got lost', async context => {
  const { page, server } = await openApp(context)
  await openAccount(page, 'Personal information')
  server.loseAnswer('PATCH user/picture')
  await press(page, 'Edit photo')
  // Waited for from before the click, or the event could pass unnoticed. It is awaited further
  // down, once the menu has been used.
  const chooser = page.waitForEvent('filechooser')
  await chooseFromMenu(page, 'Select Photo from Library')
  await (await chooser).setFiles('assets/icon.png')
  await page.locator('img[src^="data:image"]:visible').waitFor()

  await page.getByRole('textbox', { name: 'First name' }).fill('Rowan')
  await press(page, 'Edit Phone number')
  await page.getByRole('textbox', { name: 'Phone number' }).fill('2133734253')
  server.loseAnswer('PUT user/')
  server.loseAnswer('PATCH user/phone')
  // Neither can the record be read that would tell.
  server.dropNext('GET user')
  // Both changes reach the server, but with their answers and the record out of reach the app can
  // only say that it doesn't know. The second press settles it.
  await press(page, 'Save changes')
  await page.getByText('Nothing will be done twice.').waitFor()
  await press(page, 'Save changes')
  await page.getByText('Rowan Hale').waitFor()
  // The ten digits typed, 2133734253, are stored with the country code +1 in front.
  assert.equal(server.world.people[0]?.phoneNumber, '+12133734253')
})

/**
 * Runs inside the page and looks once a frame, as a blank page that lasts a few frames would slip
 * past an ordinary wait. `||=` keeps the first sighting, so later frames with text don't clear it.
 */
const WATCH_FOR_EMPTY_PAGE = `
  window.wasEmpty = false
  const look = () => {
    window.wasEmpty ||= !document.body.innerText.trim()
    requestAnimationFrame(look)
  }
  look()`

test('another language changes the open pages at once and stays', async context => {
  const { page } = await openApp(context)
  await openAccount(page, 'App settings')
  await press(page, 'Select Language English')
  // Has to run before the language is chosen, or the moment in question would be over.
  await page.evaluate(WATCH_FOR_EMPTY_PAGE)
  await page.getByRole('radio', { name: 'German' }).click()
  // The list is translated along with the rest, so the same choice is now called Deutsch.
  await page.getByRole('radio', { name: 'Deutsch', checked: true }).waitFor()
  assert.equal(await page.evaluate('window.wasEmpty'), false)
  await page.getByRole('tab', { name: 'Konto' }).waitFor()
  await press(page, 'Zurück')
  await button(page, 'Sprache auswählen Deutsch').waitFor()

  // A reload drops what the page held in memory, so German can come back only from something
  // stored.
  await page.reload()
  await page.getByText('Ihre nächsten Buchungen').waitFor()
})

test('an account is deleted after a refusal, and lets nobody in again', async context => {
  const { page, server } = await openApp(context)
  await openAccount(page, 'Support')
  await press(page, 'Request account deletion')
  server.answerNext('DELETE user', { status: 500 })
  await press(page, 'Yes')
  await page.getByText('Something went wrong. Please try again later.').waitFor()

  // What is under way can't be called off any more.
  server.answerNext('DELETE user', { delay: 1500 })
  // The delay keeps the request open while a click beside the dialog and the No button are tried;
  // neither may end it.
  await press(page, 'Yes')
  await page.mouse.click(200, 100)
  assert.ok(await page.getByRole('button', { name: 'No', exact: true }).isDisabled())
  await page.getByText('Your request for account deletion will be processed within a few days.').waitFor()

  await logIn(page)
  await page.getByText(/You have requested an account deletion in the past/).waitFor()
})

test('a deletion without an answer is asked for again, and found in a login that has ended', async context => {
  const { page, server } = await openApp(context)
  await openAccount(page, 'Support')
  await press(page, 'Request account deletion')
  // Nothing has been asked for yet that could have ended it.
  server.answerNext('DELETE user', { status: 401, times: 2 })
  // A refused login can mean that the account is gone, but here it must be shown as a failure,
  // because no deletion had been sent before.
  await press(page, 'Yes')
  await page.getByText('Something went wrong. Please try again later.').waitFor()

  server.loseAnswer('DELETE user', 2)
  await press(page, 'Yes')
  await page.getByText('We don’t know yet whether that went through.').waitFor()
  // Now the same refusal means success: deletions went out whose answers were lost, and the login
  // can't be renewed either.
  server.answerNext('DELETE user', { status: 401 })
  server.refuseRenewals()
  await press(page, 'Yes')
  await page.getByText('Your request for account deletion will be processed within a few days.').waitFor()
  // Confirms it from the server's side: the account was really marked as deleted, not just
  // reported so by the app.
  await logIn(page)
  await page.getByText(/You have requested an account deletion in the past/).waitFor()
})

test('a push topic stays as the member has left it while an earlier answer arrives', async context => {
  const { page, server } = await openApp(context, { simulation: { push: { permission: 'granted' } } })
  await openAccount(page, 'App settings')
  await press(page, 'Push Notifications')
  await page.getByRole('switch', { name: 'New message' }).click()
  server.answerNext('GET push-notifications', { delay: 1000 })
  server.answerNext('PUT topic', { delay: 600 })
  await page.getByRole('switch', { name: 'Last minute offerings' }).click()
  // Set after the click before it, so that the long delay falls on the next switch.
  server.answerNext('PUT topic', { delay: 3000 })
  await page.getByRole('switch', { name: 'Review request' }).click()

  // By now the answer held for 600 ms is in and the one held for 3000 ms is still out. If the
  // earlier answer overwrote the later choice, the switch would be on again.
  await page.waitForTimeout(1500)
  assert.equal(await page.getByRole('switch', { name: 'Review request' }).isChecked(), false)
})

test('a host is shown for the children that the member chooses, a new one not among them', async context => {
  const { page, server } = await openApp(context)
  await openHostTab(page, 'Harbour Yoga', 'Main')
  await press(page, 'Showing children')
  await press(page, 'Add a child')
  await press(page, 'Create a new child account')
  await page.getByRole('textbox', { name: 'First name' }).fill('Ada')
  await page.getByRole('textbox', { name: 'Last name' }).fill('Hale')
  await page.getByRole('switch').click()
  server.loseAnswer('POST children')
  await press(page, 'Create')

  // The answer to the creation was lost, yet the child is listed, and is not ticked on its own.
  await page.getByRole('checkbox', { name: 'Ada Hale', checked: false }).waitFor()
  await page.getByRole('checkbox', { name: 'Theo Hale' }).click()
  await press(page, 'Continue')
  // The button names who is shown: Ada was left unticked and Theo's box has just been clicked,
  // which leaves Mila.
  await button(page, 'Mila Hale').waitFor()
  // Counted in the world, because a child created twice is the risk when an answer is lost.
  assert.equal(server.world.people[0]?.children.filter(({ firstName }) => firstName === 'Ada').length, 1)
})
