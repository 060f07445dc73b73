/*
 * Drives the prompts that greet a signed-in member, in a real browser against the local server.
 * Each test opens the app with conditions that call for certain prompts, logs in and answers them
 * through the page. Some tests change the server's world or queue answers before the request that
 * should meet them. Where timing matters, the phone number check is held back from before the
 * login, so that another sheet or page can open first and the prompt has to wait for it. The
 * browser is shared by the tests and closed after the last.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { HOST } from '../dev/server/world/hosts'
import { ACCOUNT } from '../dev/server/world/people'
import { enterCard, homeTab, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

/**
 * Ends just before the name of the host, which the tests append. One entry in the list below
 * thereby covers the prompt for whichever host lacks a card.
 */
const MISSING_CARD = 'It looks like you have a renewing membership and no saved card for'
/**
 * A piece of text for each prompt that expectPrompt must find absent. A prompt that is missing
 * from this list could stand beside the expected one without failing a test.
 */
const PROMPTS = [
  'Unsupported app version',
  'App update available',
  'Terms of Use',
  'Enable push notifications',
  'Please enter your phone number before proceeding',
  'By selecting the region you will narrow down',
  MISSING_CARD,
]

/** A host that has no phone number of the member's. */
const WITHOUT_NUMBER = [{ hostId: HOST.HARBOUR_YOGA, number: '' }]

/** Keeps back the answer that leads to the prompt for a phone number, until the member is busy. */
const holdPhonePrompt = async (page: Page) => {
  // The empty function keeps the variable callable for the type checker. The promise runs its
  // callback at once, so letGo is the real resolver before the route is set up.
  let letGo = () => {}
  const isBusy = new Promise<void>(resolve => {
    letGo = resolve
  })
  // Has to be in place before the login, whose start sends this request. Requests that come before
  // the release wait together; later ones pass straight through, since the promise stays resolved.
  // The local server is not asked, so the answer is the same each time.
  await page.route('**/sms-contacts*', async route => {
    await isBusy
    await route.fulfill({ json: WITHOUT_NUMBER })
  })

  return async () => {
    // The wait begins before the release. The other way round, a quick answer could pass unnoticed
    // and leave the test hanging.
    const answered = page.waitForResponse(answer => answer.url().includes('sms-contacts'))
    letGo()
    await answered
    // The arrival of the answer doesn't mean the page has dealt with it. The pause gives a prompt
    // that fails to wait its turn the time to show up and be caught.
    await page.waitForTimeout(500)
  }
}

/** Waits for a prompt, and finds no other one beside it. */
const expectPrompt = async (page: Page, expected: string) => {
  await page.getByText(expected).waitFor()
  // The expected prompt is skipped by its beginning: a text ending in "Harbour Yoga" starts with
  // MISSING_CARD, so that entry isn't counted. A text that is no prompt, such as "Booking
  // cancellation", starts with none of them, and all seven must then be absent.
  for (const prompt of PROMPTS)
    if (!expected.startsWith(prompt)) assert.equal(await page.getByText(prompt).count(), 0, prompt)
}

/**
 * Takes away the cards of every member at that host, not just those of the one who logs in. The
 * list is replaced, so a reference taken earlier would still hold the old cards.
 */
const dropCards = ({ world }: LocalServer, hostId: number) => {
  world.cards = world.cards.filter(({ host }) => host.id !== hostId)
}

test('a member answers seven prompts, one after the other, and none of them twice', async context => {
  // The causes of the prompts are gathered here and in the lines below: a corporate configuration
  // for the region, denied notifications, no stored agreements, no phone number and no card at one
  // host.
  const { page, server } = await openApp(context, {
    path: '/?phone=android',
    values: { WHITELABEL_CONFIG: '{"CORPORATE":{"id":1}}' },
    simulation: { push: { permission: 'denied' } },
    stored: { AGREEMENTS: {} },
  })
  const [robin] = server.world.people
  assert.ok(robin)
  robin.phoneNumber = null
  dropCards(server, HOST.HARBOUR_YOGA)
  await logIn(page)
  await homeTab(page).waitFor()
  // Both version answers are queued after the first start has reached the home tab, so the reload
  // meets them. The first leads to the unsupported version, the second to the available update.
  server.answerNext('GET minimal-native-version', { body: '9.0.0' })
  server.answerNext('GET store/apps/details', { body: '<script>[[["9.0.0"]],</script>' })
  await page.reload()

  await expectPrompt(page, 'Unsupported app version')
  await press(page, 'Dismiss')
  await expectPrompt(page, 'App update available')
  await press(page, 'Later')
  await expectPrompt(page, 'Terms of Use')
  await press(page, 'Accept')
  await expectPrompt(page, 'Enable push notifications')
  await press(page, 'Later')
  await expectPrompt(page, 'Please enter your phone number before proceeding')
  await page.getByRole('textbox', { name: 'Phone number' }).fill('2133734253')
  await press(page, 'Save')
  await expectPrompt(page, 'By selecting the region you will narrow down')
  await page.getByText('North America').click()
  await press(page, 'Next')
  await press(page, 'Save')
  await expectPrompt(page, `${MISSING_CARD} Harbour Yoga`)
  await press(page, 'Dismiss')

  // The last prompt of the next start shows that the ones before it had nothing to ask.
  dropCards(server, HOST.IRONLINE)
  // Harbour Yoga still has no card, yet the prompt now names Ironline Fitness: dismissing it
  // counted for that one host, not for missing cards in general.
  await page.reload()
  await expectPrompt(page, `${MISSING_CARD} Ironline Fitness`)
  await press(page, 'Add card')
  await page.getByRole('heading', { name: 'Add new card' }).waitFor()
})

test('a phone number that a host lacks is asked for until one is saved', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET sms-contacts', { body: WITHOUT_NUMBER })
  // Breaks the connection for the first try alone. With times set to 1 the route then steps aside,
  // and the next tries reach the local server.
  await page.route('**/validations/phone*', route => route.abort(), { times: 1 })
  await logIn(page)
  const number = page.getByRole('textbox', { name: 'Phone number' })
  await number.fill('2133734253')
  await press(page, 'Save')
  await page.getByText('Something went wrong. Please try again later.').waitFor()

  // Serves the second try, where the check itself works but turns the number down. The third try
  // gets the server's ordinary answer and goes through.
  server.answerNext('GET validations/phone', { body: false })
  await press(page, 'Save')
  await page.getByText('Please enter a valid phone number').waitFor()

  await press(page, 'Save')
  await page.getByText('Phone number has been updated.').waitFor()
  await number.waitFor({ state: 'detached' })
  // Ten digits were typed, 2133734253, and the server holds +12133734253: the number is stored
  // with its country code.
  assert.equal(server.world.people[0]?.phoneNumber, '+12133734253')
})

test('a member who rejects the terms is signed out', async context => {
  const { page } = await openApp(context, { path: '/?phone=android', stored: { AGREEMENTS: {} } })
  await logIn(page)
  await press(page, 'Reject')
  await page.getByRole('button', { name: 'Sign Up' }).waitFor()
})

test('a prompt waits until the member is through with another sheet', async context => {
  const { page } = await openApp(context)
  const answerPhoneCheck = await holdPhonePrompt(page)
  await logIn(page)
  await page.getByRole('button', { name: 'Cancel' }).first().click()
  await page.getByText('Booking cancellation').waitFor()
  await answerPhoneCheck()
  // Used here with the title of the sheet: it proves that the sheet is still open and that none of
  // the seven prompts has appeared, although the answer has arrived.
  await expectPrompt(page, 'Booking cancellation')

  // A click near the top edge falls outside the sheet and closes it, which lets the waiting prompt
  // come forward.
  await page.mouse.click(200, 20)
  await expectPrompt(page, 'Please enter your phone number before proceeding')
})

test('a prompt waits until the member is back on the tabs', async context => {
  const { page } = await openApp(context)
  const answerPhoneCheck = await holdPhonePrompt(page)
  await logIn(page)
  await page.getByRole('button', { name: 'Harbour Yoga' }).first().click()
  await page.getByText('Refer & Earn').waitFor()
  await answerPhoneCheck()
  // As long as the page of the host is open, the prompt has to hold back, just as it does behind a
  // sheet.
  await expectPrompt(page, 'Refer & Earn')

  await press(page, 'Back')
  await expectPrompt(page, 'Please enter your phone number before proceeding')
})

test('a prompt that still waits when the session ends is forgotten', async context => {
  const { page, server } = await openApp(context)
  const answerPhoneCheck = await holdPhonePrompt(page)
  await logIn(page)
  await page.getByRole('button', { name: 'Cancel' }).first().click()
  await page.getByText('Booking cancellation').waitFor()
  await answerPhoneCheck()
  // The refused deletion alone could be met by renewing the session. With renewals refused as
  // well, the 401 signs the member out while the prompt is still waiting.
  server.refuseRenewals()
  server.answerNext('DELETE session-bookings/*', { status: 401 })
  await press(page, 'Confirm cancellation')
  await page.getByRole('button', { name: 'Sign Up' }).waitFor()
  // An absence can't be waited for, so a late prompt gets half a second to appear on the
  // signed-out page before the count.
  await page.waitForTimeout(500)
  assert.equal(await page.getByText('Please enter your phone number before proceeding').count(), 0)
})

test('the card that a prompt asked for is saved where it is missing, also in another region', async context => {
  const { page, server } = await openApp(context, { values: { WHITELABEL_CONFIG: '{"CORPORATE":{"id":1}}' } })
  dropCards(server, HOST.HARBOUR_YOGA)
  await logIn(page)
  // North America doesn't list Harbour Yoga, as the region tests show. The card prompt that
  // follows is therefore about a host outside the chosen region.
  await page.getByText('North America').click()
  await press(page, 'Next')
  await press(page, 'Save')
  await expectPrompt(page, `${MISSING_CARD} Harbour Yoga`)

  await press(page, 'Add card')
  await enterCard(page, '4242 4242 4242 4242')
  await press(page, 'Save card')
  await page.getByText('Card saved successfully').waitFor()
  // Checks host and member together: a card saved under the region's own host, or for somebody
  // else, would not satisfy it.
  assert.ok(
    server.world.cards.some(
      ({ host, memberId }) => host.id === HOST.HARBOUR_YOGA && memberId === ACCOUNT.ROBIN,
    ),
  )
})
