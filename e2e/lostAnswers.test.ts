/*
 * Breaks calls at awkward moments and checks that a payment or message still counts once. The
 * usual path is to prepare the mishap on the local server, pay, wait for the text of doubt, and
 * then retry, leave, reload or let time pass. `seeDoubt` is the turning point: after it the server
 * may have the purchase although the page doesn't know. The proof lies in the server's record of
 * calls, receipts, bookings and messages, next to what the page shows.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { HOST } from '../dev/server/world/hosts'
import { DEMO_MEMBER, findByEmail } from '../dev/server/world/people'
import { messagesWith } from '../dev/server/world/social/chat'
import { HOUR } from '../dev/server/world/time'
import {
  CHECKOUT_VALUES,
  acceptDocuments,
  fillInCheckout,
  findClass,
  followClassLink,
  handOverClassLink,
  openReadyCheckout,
  payButton,
  payCalls,
  payOnLastPage,
  seeConfirmation,
} from './support/checkoutSteps'
import { button, enterBankAccount, homeTab, press, waitUntilQuiet } from './support/controls'
import { setClocksForward } from './support/journeyClock'
import { KIM, closeBrowser, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'
import { giveBack } from './support/scheduleSteps'

after(closeBrowser)

const seeDoubt = (page: Page) => page.getByText('You won’t be charged twice.').waitFor()

/**
 * Goes offline and back, then tells the page that its visibility changed: occasions on which a
 * page may read its data again.
 */
const lookAway = async (page: Page) => {
  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
}

const PAY = 'POST sessions/*/pay'
/**
 * Pairs of a test title and the mishap behind it. In none of the three does the page get a usable
 * answer to the first payment.
 */
const mishaps: [string, (server: LocalServer) => void][] = [
  ['the answer is lost', ({ loseAnswer }) => loseAnswer(PAY)],
  [
    'a gateway gives up, with a text of its own',
    ({ replaceAnswer }) => replaceAnswer(PAY, { status: 504, body: { error: 'Gateway time-out' } }),
  ],
  [
    'the answer lacks its payload',
    ({ replaceAnswer }) => replaceAnswer(PAY, { body: { status: 'redirect' } }),
  ],
]
for (const [mishap, play] of mishaps) {
  test(`${mishap}, all is read again, and the second press still pays once`, async context => {
    const { page, server } = await openReadyCheckout(context)
    play(server)
    await payButton(page).click()
    await seeDoubt(page)

    // The host asks for more, and asks no questions any more.
    Object.assign(findClass(server, 'Lunch Express'), { price: 30, customQuestions: [] })
    // Price and questions now differ from those of the first call, and this makes the page read
    // them before the retry.
    await lookAway(page)
    await waitUntilQuiet(page, server)
    await press(page, 'Try again')
    await seeConfirmation(page)

    const keys = payCalls(server).map(({ headers }) => headers['x-idempotence-key'])
    assert.equal(keys.length, 2)
    // Two calls with one key make a set of size 1; a new key for the retry would make it 2.
    assert.equal(new Set(keys).size, 1)
    assert.equal(server.world.receipts.length, 1)
  })
}

// By then the server may have forgotten the call, and would charge for it once more.
const endsAfterADay: [what: string, (server: LocalServer) => void, end: string][] = [
  ['a payment without an answer is not sent again', ({ loseAnswer }) => loseAnswer(PAY), 'Continue anyway'],
  [
    'one that only the bank had to decide is confirmed',
    server => {
      // The payment call itself is answered here. What fails is the later read of the transaction,
      // and that is where the doubt comes from.
      server.playNextPayment({ answer: 'requires_payment_method' })
      server.answerNext('GET payment-transactions/*', { status: 500 })
    },
    'You are all set!',
  ],
]
for (const [what, play, end] of endsAfterADay) {
  test(`after a day on the same page ${what}`, async context => {
    const { page, server } = await openReadyCheckout(context, { payments: { confirmation: 'cancelled' } })
    play(server)
    await payButton(page).click()
    await seeDoubt(page)
    // An hour past the day, on the page's clocks: the shift is made inside the page.
    await page.evaluate(setClocksForward, 25 * HOUR)

    await press(page, 'Try again')
    await page.getByText(end).waitFor()
    assert.equal(await button(page, 'Try again').count(), 0)
    assert.equal(payCalls(server).length, 1)
  })
}

test('who leaves after a lost answer finds it before all else of the host, also after a new login', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openHostTab(page, 'Stillwater Bodywork', 'Memberships', KIM)
  await press(page, 'Buy for A$230.00')
  await press(page, 'Card')
  server.loseAnswer('POST pay')
  await payOnLastPage(page)
  await seeDoubt(page)
  await press(page, 'Close')

  // A class of the same host, not the membership that was being bought: the doubt has to come up
  // here as well.
  await handOverClassLink(page, server, 'Sound Bath')
  await page.getByText('Care Credit', { exact: true }).last().waitFor()
  await seeDoubt(page)
  await page.reload()

  // The call is forgotten with the login: it holds what was typed.
  await page.getByRole('tab', { name: 'Account' }).click()
  await press(page, 'Log out')
  await logIn(page, KIM)
  await homeTab(page).waitFor()
  await handOverClassLink(page, server, 'Sound Bath')
  await page.getByText('Care Credit', { exact: true }).last().waitFor()
  // After the new login there is nothing left to repeat, so the doubt offers only a way past it.
  await button(page, 'Continue anyway').waitFor()
  assert.equal(await button(page, 'Try again').count(), 0)
})

test('who gives the place back after a lost answer, and books again, has a place', async context => {
  const { page, server } = await openReadyCheckout(context)
  server.loseAnswer(PAY)
  await payButton(page).click()
  await seeDoubt(page)
  await press(page, 'Close')
  // The booking exists although its answer never came, so there is a place to give back.
  await giveBack(page, 'Lunch Express')

  await followClassLink(page, server, 'Lunch Express')
  // Everything is filled in once more, for this is a new purchase and not a repeat of the lost
  // one. If the lost call's result were taken for it, the member would end up without a place.
  await fillInCheckout(page)
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.bookings.at(-1)?.sessionId, findClass(server, 'Lunch Express').id)
})

test('a payment in doubt is still there after the app was closed, and ends with all that it brought', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openHostTab(page, 'Harbour Yoga', 'Gift cards')
  const chooseCard = () => page.getByText('£50.00', { exact: true }).first().click()
  await chooseCard()
  await payButton(page).click()
  await page.getByText('Additional information').waitFor()
  // The first press leads only to the additional information; the loss is set up before the second
  // one, which pays.
  server.loseAnswer('POST gift-cards/pay')
  await payButton(page).click()
  await seeDoubt(page)
  await page.reload()

  await page.getByText('Harbour Yoga').first().click()
  await page.getByRole('tab', { name: 'Gift cards' }).click()
  await chooseCard()
  await seeDoubt(page)
  await press(page, 'Try again')
  await seeConfirmation(page)
  // If the world holds no gift card, the wait is for a text that the page has no reason to show.
  await page.getByText(server.world.giftCards.at(-1)?.code ?? 'no card').waitFor()
  assert.equal(server.world.receipts.length, 1)
})

test('a bank account that went with its page pays nothing, and the member is told', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openHostTab(page, 'Stillwater Bodywork', 'Memberships', KIM)
  await press(page, 'Buy for A$230.00')
  await press(page, 'Direct Debit')
  await enterBankAccount(page)
  server.loseAnswer('POST pay')
  await payOnLastPage(page)
  await seeDoubt(page)
  await press(page, 'Close')

  await press(page, 'Buy for A$230.00')
  await press(page, 'Try again')
  await page.getByText(/^BECS payment failed/).waitFor()
  // A trial click checks that the button is visible and enabled but doesn't press it, so no
  // payment is sent before the receipts are compared.
  await payButton(page).click({ trial: true })
  assert.deepEqual(server.world.receipts, [])
})

test('a link waits until the member has seen how the payment ended', async context => {
  const { page, server } = await openReadyCheckout(context)
  // The second of delay keeps the payment running while the link arrives.
  server.answerNext(PAY, { delay: 1000 })
  await payButton(page).click()
  await page.getByText('Purchase is in progress...').waitFor()
  await handOverClassLink(page, server, 'Night Ride')

  await seeConfirmation(page)
  // Half a second in which the link could wrongly take over. `isVisible` doesn't wait, so it
  // reports the state right after.
  await page.waitForTimeout(500)
  assert.equal(await page.getByText('You are all set!').isVisible(), true)
  await press(page, 'Close')
  await page.getByText('You are all set!').waitFor({ state: 'detached' })
  await payButton(page).waitFor()
})

test('a link opens at once after a refused card', async context => {
  // A refusal is a known end, so there's no confirmation to close before the link may open.
  const { page, server } = await openReadyCheckout(context)
  server.playNextPayment({ answer: 'declined' })
  await payButton(page).click()
  await page.getByText('Your card was declined.').waitFor()
  await handOverClassLink(page, server, 'Night Ride')
  await page.getByText('Night Ride').last().waitFor()
})

for (const [message, isFirst] of [
  ['a message', false],
  ['the first message to a host', true],
]) {
  test(`${message} is sent once, whether it or its answer gets lost`, async context => {
    const { page, server } = await openApp(context)
    const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
    assert.ok(robin)
    // With `isFirst` false the first half is true and all messages stay; with true, those with
    // this host go and the conversation starts empty.
    server.world.messages = server.world.messages.filter(
      ({ hostId }) => !isFirst || hostId !== HOST.STILLWATER,
    )
    await logIn(page)
    await page.getByRole('tab', { name: /^Inbox/ }).click()
    await page.getByRole('button', { name: /^Stillwater Bodywork./ }).click()
    await page.getByRole('textbox', { name: 'Your message' }).fill('See you on Monday!')
    // One call never gets to the server, another gets there but its answer doesn't come back. Both
    // are lined up before the first press.
    server.dropNext('POST member-messages')
    server.loseAnswer('POST member-messages')
    await press(page, 'Send')
    await page.getByText('Nothing will be done twice.').waitFor()
    await press(page, 'Send')
    await page.getByRole('img', { name: 'Read' }).last().waitFor()
    assert.equal(await page.getByRole('textbox', { name: 'Your message' }).inputValue(), '')
    const written = messagesWith(server.world, robin, HOST.STILLWATER).map(({ body }) => body)
    // Counted on both sides: one copy in the server's messages, one on the page.
    assert.equal(written.filter(body => body === 'See you on Monday!').length, 1)
    assert.equal(await page.getByText('See you on Monday!', { exact: true }).count(), 1)
  })
}
