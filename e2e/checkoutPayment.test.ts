/*
 * Follows a payment through its possible ends: refused, pressed twice, confirmed on a page of the
 * bank, cancelled on the device or undecided for long. The outcome is set with `playNextPayment`
 * or `answerNext` before the press that pays, and afterwards the receipts, bookings and pay
 * requests on the server tell whether the payment counted once or not at all. Where a payment
 * stays open, a class link is handed over again to see whether the app still remembers it.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { ACCOUNT } from '../dev/server/world/people'
import {
  acceptDocuments,
  CHECKOUT_VALUES,
  CLASS_TOTAL,
  fillInCheckout,
  findClass,
  followClassLink,
  handOverClassLink,
  openClassCheckout,
  openReadyCheckout,
  payButton,
  payCalls,
  seeConfirmation,
} from './support/checkoutSteps'
import { button, enterCard, homeTab, press, waitUntilQuiet } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { giveBack } from './support/scheduleSteps'

after(closeBrowser)

/**
 * Counts questions about the state of a payment. After this many without a decision the page says
 * that the payment is still processing; the payment that goes through the bank is given the same
 * number and must still be confirmed.
 */
const QUESTIONS = 21

test('a refused card leaves the checkout as it was, and the second try books', async context => {
  const { page, server } = await openReadyCheckout(context)
  server.playNextPayment({ answer: 'declined' })

  await payButton(page).click()
  await page.getByText('Your card was declined.').waitFor()
  assert.equal(server.world.receipts.length, 0)

  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 18.45)
})

test('terms that have changed meanwhile are signed before anybody pays', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Yoga Foundations')
  await press(page, 'Card')
  await payButton(page).click()
  await page.getByText('Additional information').waitFor()

  // Cleared only now, when the checkout has already read the documents as accepted. The app learns
  // of the change from the refused payment and reads everything again; the next press then opens
  // the agreements instead of paying a second time.
  server.world.acceptedWaivers.clear()
  server.answerNext('POST sessions/*/pay', { status: 400, body: { error: 'Our terms have changed' } })
  await payButton(page).click()
  await page.getByText('Our terms have changed').waitFor()
  await waitUntilQuiet(page, server)
  await payButton(page).click()
  await press(page, 'Show agreements')
  assert.equal(payCalls(server).length, 1)
})

for (const length of ['one page', 'two pages']) {
  test(`a subscription that has ended meanwhile leaves nothing to a card, on ${length}`, async context => {
    const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
    acceptDocuments(server)
    if (length === 'one page') {
      // Without questions the checkout has no second page. The many repeats make later reads of
      // the questions come back empty as well.
      server.answerNext('GET customer-fields/ask-at-checkout', { body: { fields: [] }, times: 99 })
    }
    await openClassCheckout(page, server, 'Lunch Express')
    if (length === 'two pages') {
      await payButton(page).click()
      await page.getByText('Longer').click()
    }
    // The subscription vanishes after the checkout has offered it, so the first press still goes
    // to `membership-pay`. After the refusal, another press must not fall back on a card: the
    // member has to choose Card and see the amount first.
    server.world.boughtMemberships = []
    server.answerNext('POST sessions/*/membership-pay', { status: 400, body: { error: 'It has ended' } })
    await payButton(page).click()
    await page.getByText('It has ended').waitFor()
    await waitUntilQuiet(page, server)

    await payButton(page).click()
    await press(page, 'Card')
    await page.getByText(CLASS_TOTAL).last().waitFor()
    assert.deepEqual(server.world.receipts, [])
  })
}

test('who gave the last place back gets it again, not a child', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  const session = findClass(server, 'Lunch Express')
  // Leaves exactly one place, which the first booking takes and giving it back frees again.
  Object.assign(session, { capacity: session.othersBooked + 1 })
  const book = async () => {
    await followClassLink(page, server, 'Lunch Express')
    await fillInCheckout(page)
    await payButton(page).click()
    await seeConfirmation(page)
    await press(page, 'Close')
  }
  await logIn(page)
  await homeTab(page).waitFor()
  await book()
  await page.getByRole('tab', { name: 'Main' }).click()
  await giveBack(page, 'Lunch Express')
  await book()

  assert.equal(server.world.bookings.at(-1)?.accountId, ACCOUNT.ROBIN)
})

test('who takes the place of a child that is booked already pays as the page has shown', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Lunch Express')
  await page.getByText('Theo H.').click()
  await page.getByText('Home location').click()
  await page.getByRole('radio', { name: 'Ironline Dumbo' }).click()
  await press(page, 'Continue')
  await press(page, 'Add new card')
  await enterCard(page, '5555 5555 5555 4444')
  await press(page, 'Save card')
  await payButton(page).click()
  await page.getByText('Longer').click()

  // From here the world changes behind the open page: the class is full and the child already has
  // a place in it. The press that would have paid can then only lead to the waitlist, with the new
  // card ending in 4444 still chosen.
  const session = findClass(server, 'Lunch Express')
  session.othersBooked = session.capacity ?? 0
  const [booking] = server.world.bookings
  assert.ok(booking)
  server.world.bookings.push({ ...booking, id: 0, sessionId: session.id, accountId: ACCOUNT.THEO })
  await payButton(page).click()
  await button(page, 'Join waitlist').waitFor()
  await page.getByText('Longer').click()
  await press(page, 'Join waitlist')
  await page.getByText('You are on the waitlist!').waitFor()
  // If no such request was made, `body` is undefined and `match` fails, as it takes only a string.
  const { body } = server.requests.find(({ path }) => path.endsWith('/session-bookings-waitlists')) ?? {}
  assert.match(JSON.stringify(body), /4444/)
})

test('a double press pays once', async context => {
  const { page, server } = await openReadyCheckout(context)
  // Keeps the first request open long enough for the second press to fall into it.
  server.answerNext('POST sessions/*/pay', { delay: 500 })

  await payButton(page).dblclick()
  await seeConfirmation(page)
  assert.equal(payCalls(server).length, 1)
})

test('who pays on the page of the bank comes back to the confirmation', async context => {
  const { page, server } = await openReadyCheckout(context)
  server.playNextPayment({ answer: 'redirect', questions: QUESTIONS })

  // Listening starts before the press, because a page that opens before anybody listens would be
  // missed.
  const opened = page.context().waitForEvent('page')
  await payButton(page).click()
  const bank = await opened
  await page.getByText('Purchase is in progress...').waitFor()
  await bank.getByRole('link', { name: 'Confirm' }).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 18.45)
})

test('a payment that the member closes on the device buys nothing', async context => {
  const { page, server } = await openReadyCheckout(context, { payments: { confirmation: 'cancelled' } })
  server.playNextPayment({ answer: 'requires_payment_method' })

  await payButton(page).click()
  await page.getByText('Payment cancelled').waitFor()
  // Another press would count: once all is read again.
  await payButton(page).click({ trial: true })
  assert.equal(server.world.receipts.length, 0)
})

test('a payment that nobody can judge yet keeps nobody from buying something else, and never the same unknowingly', async context => {
  const { page, server } = await openReadyCheckout(context)
  server.playNextPayment({ answer: 'requires_payment_method', questions: 100, meanwhile: 'incomplete' })
  // One question without an answer is no bad news.
  server.answerNext('GET payment-transactions/*', { status: 500 })
  // With the clock in the test's hands, the waiting of about twenty seconds passes at the speed of
  // the answers.
  await page.clock.install()

  await payButton(page).click()
  await page.clock.runFor(100)
  await page.getByText('Purchase is in progress...').waitFor()
  // One second brings one question. Its answer is awaited before the clock moves on, so that the
  // steps keep pace with the page; the listener is set up first so as not to miss a quick answer.
  for (let question = 0; question < QUESTIONS; question++) {
    const answer = page.waitForResponse(/payment-transactions/)
    await page.clock.runFor(1000)
    await answer
  }
  await page.getByRole('heading', { name: 'Your payment is still processing.' }).waitFor()
  assert.equal(await page.getByText('You are all set!').count(), 0)
  assert.equal(await page.getByRole('button', { name: 'Add to calendar' }).count(), 0)

  page.clock.resume()
  // Leaves the undecided purchase and opens another class. It is called once while the bank is
  // silent, when the member is warned, and once after its yes, when a notice and the usual
  // checkout appear.
  const openAnother = async () => {
    await press(page, 'Close')
    await page.getByRole('tab', { name: 'Main' }).waitFor()
    await handOverClassLink(page, server, 'Night Ride')
  }
  await openAnother()
  await page.getByText('Lunch Express', { exact: true }).last().waitFor()
  await button(page, 'Continue anyway').waitFor()

  // Once the bank has said yes, a word is enough.
  const [transaction] = server.world.transactions
  Object.assign(transaction ?? {}, { questionsLeft: 0 })
  await openAnother()
  await page.getByText('Lunch Express: You are all set!').waitFor()
  await payButton(page).waitFor()
  assert.equal(payCalls(server).length, 1)
})

test('who closes the page of the bank can pay by other means', async context => {
  const { page, server } = await openReadyCheckout(context)
  // This payment is never decided however often it is asked about, so only the member can end the
  // waiting.
  server.playNextPayment({ answer: 'redirect', questions: Infinity, meanwhile: 'incomplete' })
  const opened = page.context().waitForEvent('page')
  await payButton(page).click()
  await (await opened).close()
  await page.reload()
  await homeTab(page).waitFor()

  await handOverClassLink(page, server, 'Lunch Express')
  const openedAgain = page.context().waitForEvent('page')
  await press(page, 'Try again')
  await (await openedAgain).close()
  await page.reload()
  await homeTab(page).waitFor()

  await handOverClassLink(page, server, 'Lunch Express')
  // Only this gives the old payment up and lets a new one begin; the single receipt at the end
  // belongs to the new one.
  await press(page, 'Continue anyway')
  await fillInCheckout(page)
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.length, 1)
})

// A failed read must not look like having no card: adding a new one is possible, and so is another
// try, which brings back the saved one.
test('a saved card that could not be read is there after another try', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  // Choosing to pay by card asks once more by itself.
  server.answerNext('GET member-cards/latest', { status: 500, times: 2 })
  await openClassCheckout(page, server, 'Lunch Express')
  await page.getByRole('button', { name: 'Card', exact: true }).click()

  await page.getByRole('button', { name: 'Add new card' }).waitFor()
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('**** **** **** 4242').waitFor()
})
