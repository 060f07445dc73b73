/*
 * Buys memberships, credit, products and a gift card through the app's pages, and checks both what
 * the member reads and what reached the local server. Each test opens its own app, goes to a
 * host's tab or a class link, and presses through the checkout with the shared steps. The tests
 * read and change the server's world directly, sometimes while a checkout is already open. What
 * was ordered is read from the last pay request, so those checks have to come after the
 * confirmation.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import { PaymentMethodTypes } from '@/api/enumerations/entities'

import type { LocalServer } from '../dev/server/localServer'
import { HOST, rulesOf } from '../dev/server/world/hosts'
import {
  CHECKOUT_VALUES,
  acceptDocuments,
  findClass,
  followClassLink,
  openClassCheckout,
  payButton,
  payCalls,
  payOnLastPage,
  seeConfirmation,
} from './support/checkoutSteps'
import { enterBankAccount, press } from './support/controls'
import { KIM, closeBrowser, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

/**
 * Documents are accepted for the people in the world at this moment, before a test logs anyone in,
 * so that agreeing to them is not part of these purchases. Somebody added to the world later would
 * not be covered.
 */
const open = async (context: Parameters<typeof openApp>[0]) => {
  const app = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(app.server)
  return app
}

/** The amount beside the button that pays. */
const seeDue = (page: Page, amount: string) => page.getByText(amount, { exact: true }).last().waitFor()

/**
 * This only sends the code off. Callers wait for the new price or a notice before they pay, or the
 * purchase could overtake the discount.
 */
const useCode = async (page: Page, code: string) => {
  await page.getByPlaceholder('Promo code').fill(code)
  await press(page, 'Apply')
}

/** What the last purchase said about these. */
const getOrdered = (server: LocalServer, ...names: string[]) => {
  // Without a pay request, or for a name its body lacks, the result is undefined, so a comparison
  // fails with a readable difference instead of an exception.
  const order = new Map(Object.entries(payCalls(server).at(-1)?.body ?? {}))
  return names.map(name => order.get(name))
}

test('a paid trial with a code: little now, less than usual later', async context => {
  const { page, server } = await open(context)
  await openHostTab(page, 'Stillwater Bodywork', 'Memberships', KIM)
  await page.getByText('Float Club').first().click()
  await press(page, /^Buy now/)
  await page.getByText('Price A$5.00 due now, then A$40.00 every month').waitFor()
  // The code takes a quarter off both amounts: 5.00 becomes 3.75 now, and 40.00 becomes 30.00 for
  // the renewals.
  await useCode(page, 'QUARTER')
  await page.getByText('Price A$3.75 due now, then A$30.00 every month').waitFor()
  await seeDue(page, 'A$3.75')
  await payOnLastPage(page)
  await seeConfirmation(page)

  assert.equal(server.world.receipts.at(-1)?.total, 3.75)
  // The order carries both prices, the renewal's 30 and the trial's 3.75, while the receipt above
  // holds only what was taken now.
  assert.deepEqual(getOrdered(server, 'priceInCurrency', 'freeTrialPriceInCurrency'), [30, 3.75])
  // Before anything is bought the card has to be good for the renewals.
  assert.match(
    server.requests.map(({ path }) => path).join(),
    /setup-intents\/save-card.*memberships\/\d+\/pay/,
  )

  await press(page, 'Close')
  await page.getByRole('tab', { name: 'Memberships' }).click()
  await page.getByText('0/2').waitFor()
})

test('a code for some renewals leaves the first part of a month at its price', async context => {
  const { page, server } = await open(context)
  await openHostTab(page, 'Stillwater Bodywork', 'Memberships', KIM)
  await page.getByText('First of the Month').first().click()
  await press(page, /^Buy now/)
  await press(page, 'Card')
  await useCode(page, 'HALFTHREE')
  // The dot in the pattern accepts a straight or a curly apostrophe.
  await page.getByText(/HALFTHREE won.t be applied .* applied to the first 3 renewals/).waitFor()
  await seeDue(page, 'A$20.00')
  await payOnLastPage(page)
  await seeConfirmation(page)

  assert.equal(server.world.receipts.at(-1)?.total, 20)
  // The code travels with the order although today's 20 stays undiscounted; the server needs it
  // for the renewals.
  assert.deepEqual(getOrdered(server, 'priceInCurrency', 'discountCode'), [20, 'HALFTHREE'])
})

test('a code that pays for the first month leaves the account that the next ones are taken from', async context => {
  const { page, server } = await open(context)
  // Set before the host's tab is opened, so that the checkout offers direct debit from the start.
  rulesOf(server.world, HOST.STILLWATER).paymentMethods = [PaymentMethodTypes.BECS]
  await openHostTab(page, 'Stillwater Bodywork', 'Memberships', KIM)
  await page.getByText('First of the Month').first().click()
  await press(page, /^Buy now/)
  await press(page, 'Direct Debit')
  await useCode(page, 'ONTHEHOUSE')
  await page.getByText('Price A$0.00 due now, then A$40.00 every month').waitFor()

  await enterBankAccount(page)
  // Nothing is due today, yet an empty account number must still stop the purchase, because the
  // later months are A$40.00 each. Filling in the account again then lets it through.
  await page.getByRole('textbox', { name: 'Account number' }).fill('')
  await payButton(page).click()
  await page.getByRole('alert').getByText('Payment method: This field is required').waitFor()
  await enterBankAccount(page)
  await payOnLastPage(page)
  await seeConfirmation(page)
  // Even at a price of 0 the order has to name the payment method.
  assert.deepEqual(getOrdered(server, 'priceInCurrency', 'paymentMethod'), [0, { type: 'becs' }])
})

test('a class that fills up before its pack is bought is waited for', async context => {
  const { page, server } = await open(context)
  await openClassCheckout(page, server, 'Sound Bath', KIM)
  await page.getByText('Five Treatments').click()
  await press(page, 'Card')
  // Keep this object for the check at the end: findClass prefers classes with free places, so once
  // this one is full a second call could return another class.
  const session = findClass(server, 'Sound Bath')
  // The class fills up while its checkout is already open, so the page still offers a place and
  // the shortage comes to light only when paying.
  session.othersBooked = session.capacity ?? 0
  await payOnLastPage(page)
  await page.getByText('There are not enough free places').waitFor()
  await page.getByText('Use this pack to join the waitlist of Sound Bath').last().waitFor()
  // The first press did not join the waitlist; the member has to press again after reading the new
  // offer.
  await payButton(page).click()
  await page.getByText('You have joined the waitlist of').waitFor()
  assert.equal(server.world.waitlist.at(-1)?.sessionId, session.id)
})

test('a membership bought from a class books the class too', async context => {
  const { page, server } = await open(context)
  await openClassCheckout(page, server, 'Sound Bath', KIM)
  await page.getByText('Five Treatments').click()
  await page.getByText('Book me using this pack into Sound Bath').waitFor()
  await press(page, 'Card')
  await seeDue(page, 'A$520.00')
  await payOnLastPage(page)
  await page.getByText('You have been auto booked into').waitFor()
  assert.equal(server.world.bookings.at(-1)?.sessionId, findClass(server, 'Sound Bath').id)

  await press(page, 'Close')
  await page.getByRole('tab', { name: 'Memberships' }).click()
  // Five credits were bought and the class took one, which leaves 4.
  await page.getByRole('button', { name: /Five Treatments.*4\s*credits left/ }).waitFor()
})

test('credits bought since the last visit pay for the class', async context => {
  const { page, server } = await open(context)
  // With no memberships left, the first visit to the checkout can only ask for a card. That visit
  // matters: the second one must show the new credit and not what was loaded here.
  server.world.boughtMemberships = []
  await openClassCheckout(page, server, 'Sound Bath', KIM)
  await page.getByText('Select a card').waitFor()
  await press(page, 'Close')

  await page.getByRole('tab', { name: 'Memberships' }).click()
  // The price and the credit differ: A$230.00 buys A$250.00 to spend, and the latter is what the
  // checkout has to show later.
  await press(page, 'Buy for A$230.00')
  await page.getByText('A$250.00', { exact: true }).last().waitFor()
  await payOnLastPage(page)
  await seeConfirmation(page)
  await press(page, 'Close')

  // The member is still logged in, so the link is followed directly; openClassCheckout would try
  // to log in again.
  await followClassLink(page, server, 'Sound Bath')
  await page.getByText('A$250.00 credits left').waitFor()
})

test('a product is refused where it has run out, and bought at another place', async context => {
  const { page, server } = await open(context)
  const socks = server.world.products.find(({ name }) => name === 'Grip socks')
  // Places with nothing left are skipped, so this is a stock that can still be sold. It is cut to
  // a single pair, which the purchase at The Loft takes to 0.
  const lastPair = socks?.stock.find(stock => stock.productVariantId === 82 && stock.leftInStock)
  assert.ok(lastPair)
  lastPair.leftInStock = 1

  const openSocks = async () => {
    await page.getByText('Grip socks').first().click()
    await page.getByText('Variant', { exact: true }).click()
  }
  const chooseLocation = async (place: string) => {
    await page.getByText('Location', { exact: true }).last().click()
    await page.getByRole('radio', { name: place }).click()
    await press(page, 'Continue')
  }
  await openHostTab(page, 'Harbour Yoga', 'Products', KIM)
  await openSocks()
  await page.getByRole('radio', { name: /Medium/ }).click()
  await press(page, 'Continue')
  // The page lets this place be chosen; the refusal comes only on paying. Going back then allows
  // another place without choosing the variant again.
  await chooseLocation('Quayside Studio')
  await payOnLastPage(page)
  await page.getByText('This product is sold out').waitFor()

  await press(page, 'Back')
  await chooseLocation('The Loft')
  await payOnLastPage(page)
  await seeConfirmation(page)
  assert.equal(lastPair.leftInStock, 0)
  assert.equal(server.world.receipts.at(-1)?.total, 19.99)

  await press(page, 'Buy another')
  await openSocks()
  // With the last pair gone no place has this variant, so the list of variants itself has to say
  // so.
  await page.getByText(/^Medium\s*Sold out$/).waitFor()
})

test('a product that is sent home knows where to', async context => {
  const { page, server } = await open(context)
  await openHostTab(page, 'Harbour Yoga', 'Products', KIM)
  await page.getByText('Cork yoga mat').first().click()
  await seeDue(page, '£62.00')
  // The first press leads to the address, and the second one, after the fields are filled in, buys
  // the mat.
  await payButton(page).click()
  // The keys are the labels of the text fields. The order of the entries matters too, because
  // their values are compared with the shipping fields asked for below.
  const address = {
    Address: '5 Quay Street',
    City: 'Bristol',
    Country: 'United Kingdom',
    'Zip code': 'BS1 4RB',
  }
  for (const [name, text] of Object.entries(address)) await page.getByRole('textbox', { name }).fill(text)
  await payButton(page).click()
  await seeConfirmation(page)

  assert.equal(server.world.receipts.at(-1)?.total, 62)
  assert.deepEqual(
    getOrdered(server, 'shippingAddress', 'shippingCity', 'shippingCountry', 'shippingZipcode'),
    Object.values(address),
  )
})

test('a gift card reaches a friend later, also when its code can’t be read', async context => {
  const { page, server } = await open(context)
  await openHostTab(page, 'Harbour Yoga', 'Gift cards')
  await press(page, 'Custom value')
  await page.getByText('Select the value').click()
  await page.getByRole('textbox', { name: 'Price' }).fill('50')
  await press(page, 'Select')
  // The code takes 5 off the chosen 50. The order must hold both amounts, 45 to pay and 50 as the
  // card's value, here as strings.
  await useCode(page, 'WELCOME10')
  await seeDue(page, '£45.00')
  await payButton(page).click()

  const fill = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text)
  await page.getByRole('radio', { name: 'Someone else' }).click()
  // An address without a dot in its domain is refused on the press below, and correcting that one
  // field is enough to go on.
  await fill('Recipient email', 'ada@quill')
  await fill('Recipient first name', 'Ada')
  await fill('Recipient last name', 'Quill')
  await page.getByRole('radio', { name: 'Schedule' }).click()
  await payButton(page).click()
  await page.getByText('Please enter a valid email address').waitFor()
  await fill('Recipient email', 'ada@quill.test')

  server.playNextPayment({ answer: 'requires_payment_method' })
  // Reading the gift card fails once, after the purchase. The confirmation still has to name the
  // friend and the delivery time. Both answers are queued before the press that uses them.
  server.answerNext('GET gift-cards/*', { status: 500 })
  await payButton(page).click()
  await page.getByText(/^Your gift card for Ada will be delivered on .* 9:00 AM$/).waitFor()

  assert.deepEqual(getOrdered(server, 'priceInCurrency', 'valueInCurrency', 'recipientEmail'), [
    '45',
    '50',
    'ada@quill.test',
  ])
  // The stored card must have a delivery time that is still ahead by the world's own clock.
  const [card] = server.world.giftCards.slice(-1)
  assert.ok(card?.sendEmailToRecipientAt && card.sendEmailToRecipientAt > server.world.now())
})
