/*
 * Takes the checkout through the choices that change who is booked or what is due: promo codes,
 * guests, children, payment plans, tuition, last-minute offers and waitlists. Each test opens an
 * app, acts on the page as a member would, and then checks the page, `server.world` or the
 * recorded requests. Changes to the world and answers queued with `answerNext` have to come before
 * the step that makes the app ask. The table at the end runs one scenario for several requests
 * without which nobody may pay.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { button, isCut, press, waitUntilQuiet } from './support/controls'
import {
  acceptDocuments,
  CHECKOUT_VALUES,
  findClass,
  giveBirthday,
  handOverClassLink,
  openClassCheckout,
  payButton,
  payCalls,
  seeConfirmation,
} from './support/checkoutSteps'
import { closeBrowser, KIM, logIn, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'
import { card, dayButton, openSchedule, planClasses } from './support/scheduleSteps'

after(closeBrowser)

type Context = Parameters<typeof openApp>[0]

/**
 * Accepts the documents before any class is opened, so that no signing comes between the page and
 * the payment. Tests that must change the world or queue an answer before the checkout reads it
 * start here and open the class themselves.
 */
const open = async (context: Context) => {
  const app = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(app.server)
  return app
}

const openCheckout = async (context: Context, name: string) => {
  const app = await open(context)
  await openClassCheckout(app.page, app.server, name)
  return app
}

/** The amount beside the button that pays. */
const seeDue = (page: Page, amount: string) => page.getByText(amount, { exact: true }).last().waitFor()

/**
 * Takes the last match because pages opened earlier can stay in the document below the current
 * one, with fields of the same name.
 */
const fill = (page: Page, name: string, text: string) => page.getByRole('textbox', { name }).last().fill(text)

/** What the music school wants to know about everybody. */
const giveDetails = async (page: Page) => {
  await giveBirthday(page)
  for (const name of ['Address', 'City', 'Country', 'Zip code']) await fill(page, name, 'Kanal 4')
}

// The figures show that the code lowers the price and not the fee. The receipt leaves 22.28 −
// 21.78 = 0.50 for the fee, so the price before was 24.70 − 0.50 = 24.20, and a tenth less than
// that is 21.78.
test('a code, taxes and a card fee: what is shown is what is paid', async context => {
  const { page, server } = await openCheckout(context, 'Ensemble Practice')
  await press(page, 'Card')
  await seeDue(page, '€24.70')
  await page.getByPlaceholder('Promo code').fill('WELCOME10')
  await press(page, 'Apply')
  await seeDue(page, '€22.28')

  await payButton(page).click()
  await giveDetails(page)
  server.playNextPayment({ answer: 'success' })
  await payButton(page).click()
  await seeConfirmation(page)
  assert.deepEqual(server.world.receipts.at(-1), { hostId: 3, price: 21.78, total: 22.28 })
})

test('who pays nothing is not held up by a missing fee', async context => {
  const { page, server } = await openCheckout(context, 'Lunch Express')
  await press(page, 'Card')
  await seeDue(page, '$18.45')
  // Queued only after the first amount is shown, so that it is a later request for the fee that
  // fails. With nothing left to pay, such a failure must not block the booking.
  server.answerNext('GET hosts/*/fees', { status: 400 })
  await page.getByPlaceholder('Promo code').fill('ONTHEHOUSE')
  await press(page, 'Apply')

  await payButton(page).click()
  await page.getByText('Longer').click()
  await press(page, 'Book for free')
  await seeConfirmation(page)
})

test('a code counts for each half of a hybrid class that takes it', async context => {
  const { page, server } = await open(context)
  const half = { name: 'Flow', price: 12 }
  // The halves point at each other through `twinId`, which relies on `planClasses` numbering the
  // new classes from 90_001 in the order given.
  planClasses(server.world, 1, [
    { ...half, twinId: 90_002 },
    { ...half, twinId: 90_001, isOnline: true },
  ])
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, 1).click()
  await card(page, 'Flow').getByRole('button', { name: 'Book' }).click()
  await press(page, 'Card')
  await page.getByPlaceholder('Promo code').fill('QUARTER')
  await press(page, 'Apply')
  await seeDue(page, '£9.00')

  // Choosing the online half has the code checked again, and this single refusal meets that check.
  // The half then costs its full £12.00.
  server.answerNext('POST discounts/verify', { status: 400, body: { error: 'Only at the studio' } })
  await page.getByRole('radio', { name: 'Online' }).click()
  await page.getByText('Only at the studio').waitFor()
  await seeDue(page, '£12.00')
  // The refusal holds for the online half alone: in person, the quarter is off again, 12 − 3 = 9.
  await page.getByRole('radio', { name: 'In person' }).click()
  await seeDue(page, '£9.00')
})

// Two places cost 2 × 18.45 = 36.90, and the code takes its tenth from both: 36.90 × 0.9 = 33.21.
test('a guest pays too, and gets the discount', async context => {
  const { page, server } = await openCheckout(context, 'Lunch Express')
  await press(page, 'Card')
  await page.getByText('Book another spot').click()
  await fill(page, 'First name', 'Ada')
  await fill(page, 'Last name', 'Quill')
  // The leading blank and the capitals must not keep the guest from being accepted.
  await fill(page, 'Email', ' Ada@Quill.test')
  await press(page, 'Add')
  await seeDue(page, '$36.90')
  await page.getByPlaceholder('Promo code').fill('WELCOME10')
  await press(page, 'Apply')
  await seeDue(page, '$33.21')

  await payButton(page).click()
  await page.getByText('Longer').click()
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 33.21)
  assert.equal(server.world.bookings.at(-1)?.guests, 1)
})

test('a child who is added during the checkout gets the place', async context => {
  const { page, server } = await openCheckout(context, 'Lunch Express')
  await press(page, 'Add account')
  await press(page, 'Create a new child account')
  await fill(page, 'First name', 'Ada')
  await fill(page, 'Last name', 'Hale')
  await page.getByRole('switch', { name: 'Auto-generate child’s email' }).click()
  await press(page, 'Create')

  await page.getByText('Ada H.').click()
  await page.getByText('Home location').click()
  // The class itself is there, too: its name stands on the page below.
  await page.getByRole('radio', { name: 'Ironline Dumbo' }).click()
  await press(page, 'Continue')
  await seeDue(page, '$18.45')
  assert.ok(!(await isCut(button(page, /^Home location/).getByText('Ironline Dumbo'))))
  await payButton(page).click()
  await page.getByText('Longer').click()
  await payButton(page).click()
  await seeConfirmation(page)

  const child = server.world.people[0]?.children.find(({ firstName }) => firstName === 'Ada')
  assert.equal(server.world.bookings.at(-1)?.accountId, child?.id)
})

test('who goes back while a request for a child account is under way stays in the checkout', async context => {
  const { page, server } = await openCheckout(context, 'Lunch Express')
  await press(page, 'Add account')
  await press(page, 'Request association')
  await fill(page, 'Email', 'kim@plavern.test')
  // The second of delay lets Back be pressed before the answer arrives. The late success may show
  // its message but must not close another page, which by then would be the checkout.
  server.answerNext('POST children/parent-requests', { delay: 1000 })
  await press(page, 'Send request')
  await press(page, 'Back')
  await page.getByText('Your request has been sent!').waitFor()
  assert.ok(await payButton(page).isVisible())
})

test('with a payment plan only its first part is due', async context => {
  const { page, server } = await openCheckout(context, 'Yoga Foundations')
  await press(page, 'Card')
  await seeDue(page, '£96.00')
  await page.getByRole('switch', { name: 'Use payment plan' }).click()
  await seeDue(page, '£32.00')

  await payButton(page).click()
  await press(page, 'Book now')
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 32)
})

// The £200.00 is the first part of the plan for the class itself. The chosen tier costs £45.00 in
// one sum, so the switch has to disappear together with the plan.
test('a payment plan parts the price of the class, not that of a cheaper tier', async context => {
  const { page } = await openCheckout(context, 'Four Days by the Sea')
  await page.getByRole('switch', { name: 'Use payment plan' }).click()
  await seeDue(page, '£200.00')
  await press(page, /^Tier/)
  await page.getByText('Evening talks online').click()
  await press(page, 'Continue')
  await seeDue(page, '£45.00')
  assert.equal(await page.getByRole('switch', { name: 'Use payment plan' }).count(), 0)
})

test('a plan with nothing due today leaves the card that it will be charged to', async context => {
  const { page, server } = await open(context)
  const entries = [
    { amountInCurrency: 0, daysAfterPurchase: 0, installmentDate: null },
    { amountInCurrency: 640, daysAfterPurchase: 30, installmentDate: null },
  ]
  Object.assign(findClass(server, 'Four Days by the Sea'), { paymentPlan: { entries } })
  await openClassCheckout(page, server, 'Four Days by the Sea')
  await page.getByRole('switch', { name: 'Use payment plan' }).click()
  await seeDue(page, '£0.00')

  await payButton(page).click()
  await press(page, 'Book now')
  await seeConfirmation(page)
  // A card must be sent even though £0.00 is due, since the later part is charged to it. The body
  // is compared as text, so the pattern also expects `paymentMethod` to follow directly after
  // `isPaymentPlanUsed`.
  const sent = JSON.stringify(payCalls(server).at(-1)?.body)
  assert.match(sent, /"isPaymentPlanUsed":true,"paymentMethod":{"type":"card","id":"pm_visa_4242"}/)
})

test('a course on tuition takes the registration fee at booking', async context => {
  const { page, server } = await openCheckout(context, 'Piano for Beginners')
  await page.getByText('Price of €480.00 will be split into 4 installments:').waitFor()
  await seeDue(page, '€35.50')

  await payButton(page).click()
  await giveDetails(page)
  server.playNextPayment({ answer: 'success' })
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 35.5)
})

test('a last-minute offer is booked for its own price', async context => {
  const { page, server } = await open(context)
  await openHostTab(page, 'Ironline Fitness', 'Main')
  await button(page, 'Book now for $18.00').click()
  await page.getByText('Last minute spot').last().waitFor()
  await press(page, 'Card')
  await seeDue(page, '$18.45')

  await payButton(page).click()
  await page.getByText('Select a spot').click()
  // At one moment: the page may still be coming in.
  const distance = await button(page, 'Zoom in').evaluate(zoom => {
    const map = document.querySelector('svg[viewBox="0 0 800 400"]')
    // Negative when the button reaches into the map. If the map is not found, its bottom counts as
    // Infinity, the distance becomes -Infinity and the assertion fails.
    return zoom.getBoundingClientRect().top - (map?.getBoundingClientRect().bottom ?? Infinity)
  })
  assert.ok(distance > -1, 'The button covers places of the map')
  await page.getByRole('radio', { name: /^\d+$/, disabled: false }).first().click()
  await press(page, /^Continue with/)
  await page.getByText('Longer').click()
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(server.world.receipts.at(-1)?.total, 18.45)
})

test('who finds a class full gets onto its waitlist', async context => {
  const { page, server } = await open(context)
  await openClassCheckout(page, server, 'Steam Room', KIM)
  await press(page, 'Card')
  await payButton(page).click()
  // The app cannot tell whether a request whose answer is lost was carried out. It therefore has
  // to offer another try, and still know of the open request when the class is opened again.
  server.loseAnswer('POST session-bookings-waitlists')
  await press(page, 'Join waitlist')
  await button(page, 'Try again').waitFor()
  await press(page, 'Close')

  // The price is that of a place, which nobody has yet.
  await handOverClassLink(page, server, 'Steam Room')
  await button(page, 'Continue anyway').waitFor()
  assert.equal(await page.getByText(/[AP]M, A\$30\.00$/).count(), 0)
  await press(page, 'Try again')
  await page.getByText('You are on the waitlist!').waitFor()
  assert.deepEqual(server.world.receipts, [])
  assert.ok(server.requests.some(({ path }) => path.endsWith('/session-bookings-waitlists')))
})

/**
 * Each row names a request and a class whose checkout needs its answer. `times` tells how many
 * answers in a row have to fail; it is above one where the request is made more than once, since
 * an earlier one would otherwise use up the failure.
 */
const requirements: [what: string, name: string, call: string, times?: number][] = [
  ['what customers are asked', 'Lunch Express', 'GET customer-fields/ask-at-checkout'],
  // The host's page asks first.
  ['where the member is at home', 'Lunch Express', 'GET home-locations', 2],
  ['the host', 'Lunch Express', 'GET hosts/*', 3],
  ['whom to pay', 'Lunch Express', 'GET stripe-accounts'],
  ['the tiers', 'Four Days by the Sea', 'GET sessions/*/tiers'],
  ['the addresses for an invoice', 'Piano for Beginners', 'GET addresses'],
  ['the instalments of a tuition', 'Piano for Beginners', 'GET upcoming-installments'],
  ['the taxes', 'Four Days by the Sea', 'POST vat/calculate'],
  ['the fee for a card', 'Piano for Beginners', 'GET hosts/*/fees'],
]

for (const [what, name, call, times] of requirements) {
  test(`nobody pays before ${what} could be read`, async context => {
    const { page, server } = await open(context)
    server.answerNext(call, { status: 500, times })
    await openClassCheckout(page, server, name)
    const tryAgain = button(page, 'Try again')
    await tryAgain.waitFor()
    assert.equal(await payButton(page).count(), 0)

    // With several failures queued, one press may only bring up the next one. Each round waits for
    // the requests to end, as `isVisible` judges the page at that moment and does not wait.
    do {
      await tryAgain.click()
      await waitUntilQuiet(page, server)
    } while (await tryAgain.isVisible())
    // A trial click waits until the button could be pressed but does not press it, so nothing is
    // paid.
    await payButton(page).click({ trial: true })
  })
}
