/*
 * Takes classes through the checkout with different means of payment: credits, money credits that
 * are topped up on the way, a card, and a price the member names. A test prepares the server's
 * world, opens the checkout for one class, pays through the shared helper and then looks at the
 * purchase request, the receipts or the bookings. What it adds to the world must be there before
 * the checkout opens, because the page reads it then.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import { MembershipTypes } from '@/api/enumerations/wire'

import type { LocalServer } from '../dev/server/localServer'
import { HOST } from '../dev/server/world/hosts'
import { ACCOUNT } from '../dev/server/world/people'
import {
  CHECKOUT_VALUES,
  acceptDocuments,
  findClass,
  openClassCheckout,
  payButton,
  seeConfirmation,
} from './support/checkoutSteps'
import { enterCard, press } from './support/controls'
import { KIM, closeBrowser, openApp } from './support/openApp'

after(closeBrowser)

/**
 * The exact name matters: otherwise a button such as "Add new card" would match as well.
 */
const chooseCard = (page: Page) => page.getByRole('button', { name: 'Card', exact: true }).click()

/** Pays on the page that asks for the rest, where there is one. */
const pay = async (page: Page) => {
  // The checkout has one page or two. "Continue" on the button means that another page follows,
  // and the button that really pays says "now" or "free", which is how the next step tells them
  // apart.
  if ((await payButton(page).textContent())?.includes('Continue')) await payButton(page).click()
  await page
    .getByTestId('pay-button')
    .filter({ hasText: /now|free/ })
    .last()
    .click()
  await seeConfirmation(page)
}

/**
 * Finds the first POST whose path ends in "pay". The assertion stops a test that never paid, while
 * the type of the body is only claimed and not checked.
 */
const findPurchase = ({ requests }: LocalServer) => {
  const purchase = requests.find(({ method, path }) => method === 'POST' && path.endsWith('pay'))
  assert.ok(purchase)
  return purchase.body as Record<string, unknown>
}

test('credits pay without the pack that the member took back', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  server.world.bookings = []
  // Two separate gifts of one class each. Their ids are kept in the order of creation, to be
  // compared with the purchase.
  const giftedIds = [1, 1].map(classesLeft => {
    const id = server.world.newId()
    server.world.accountCredits.push({
      id,
      hostId: HOST.HARBOUR_YOGA,
      memberId: ACCOUNT.ROBIN,
      type: MembershipTypes.PACKAGE_EVENTS,
      classesLeft,
      moneyLeft: null,
      moneyCreditsType: null,
    })
    return id
  })
  await openClassCheckout(page, server, 'Sunrise Vinyasa')

  await page.getByRole('radio', { name: 'Credits', exact: true }).click()
  // The pack was chosen by itself.
  await page.getByRole('radio', { name: '10-Class Pack', checked: true }).click()
  // With the pack taken back nothing is chosen, and the page has to say so rather than fall back
  // on the pack.
  await page.getByText('Not enough credits selected').waitFor()
  await page.getByRole('radio', { name: 'Account credits' }).click()
  // What is left is read again.
  await Promise.all([page.waitForRequest(/session-compatible/), pay(page)])

  // On the page both gifts are the one choice "Account credits", but the purchase names the two
  // ids, and not that of the pack.
  assert.deepEqual(findPurchase(server).boughtMembershipIds, giftedIds)
})

test('missing money credits are added in the middle of the checkout, and pay', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Sound Bath', KIM)

  await page.getByRole('button', { name: 'Add A$8.00 in credits' }).click()
  // A comma as the decimal sign: "8,00" has to become 8.00, as the button below shows.
  await page.getByRole('textbox', { name: 'Amount to add' }).fill('8,00')
  // The member can't know whether the first attempt was charged. The retry has to find that out
  // instead of charging again.
  server.loseAnswer('POST money-credits/recharge')
  await press(page, 'Add A$8.00')
  await page.getByText('You won’t be charged twice.').waitFor()
  await press(page, 'Try again')
  await page.getByText('A$8.00 in credits successfully added!').waitFor()

  await page.getByRole('radio', { name: 'Account credits' }).waitFor()
  // Checked before the class is paid for. The lost attempt and the retry have left one receipt
  // between them.
  assert.equal(server.world.receipts.length, 1)
  await pay(page)
})

test('credits that are added for a child reach the child', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  const { accountCredits } = server.world
  const credits = { hostId: HOST.STILLWATER, type: MembershipTypes.PACKAGE_MONEY, classesLeft: null }
  accountCredits.push({
    ...credits,
    id: server.world.newId(),
    memberId: ACCOUNT.MILA,
    moneyLeft: 5,
    moneyCreditsType: null,
  })
  await openClassCheckout(page, server, 'Sound Bath')
  await page.getByText('Mila H.').click()
  // The amount isn't fixed in this test, so the buttons and messages are found by patterns around
  // it.
  await page.getByRole('button', { name: /^Add A\$.* in credits$/ }).click()
  await page.getByText(/available as credits for Mila/).waitFor()
  await press(page, 'Add new card')
  // No field is tapped here: the form must put the focus on the card number by itself.
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'Card number')
  await enterCard(page, '4242 4242 4242 4242')
  await press(page, 'Save card')
  await press(page, /^Add A\$/)
  await page.getByText(/in credits successfully added!/).waitFor()
  assert.equal(accountCredits.at(-1)?.memberId, ACCOUNT.MILA)
})

test('a class for invited members says so, and leads to the others', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Orchestra Rehearsal')

  await page.getByText('Unfortunately you do not have access to this lesson.').waitFor()
  // The refusal is shown by now, so the page has loaded and a missing button is meant.
  assert.equal(await payButton(page).count(), 0)
  await page.getByRole('button', { name: 'See other lessons' }).click()
  await page.getByRole('tab', { name: 'Lessons' }).waitFor()
})

test('two people get the places that they chose, after a signature by hand', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  findClass(server, 'Reformer Pilates').othersBooked = 2
  await openClassCheckout(page, server, 'Reformer Pilates')
  await chooseCard(page)

  await page.getByRole('button', { name: 'Book another spot' }).click()
  await page.getByRole('textbox', { name: 'First name' }).fill('Ada')
  await page.getByRole('textbox', { name: 'Last name' }).fill('Berg')
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@plavern.test')
  await page.getByRole('button', { name: 'Add', exact: true }).click()

  // What is missing is shown before anything is paid.
  await payButton(page).click()
  await page.getByRole('button', { name: 'Show agreements' }).click()
  // The place to sign is found by its distance from the Undo button. With Undo at 300, 400 the
  // stroke runs from 100, 320 to 220, 360, and the eight steps give it points in between. An
  // invisible button has no box, which the assertion catches.
  const corner = await page.getByRole('button', { name: 'Undo' }).boundingBox()
  assert.ok(corner)
  await page.mouse.move(corner.x - 200, corner.y - 80)
  await page.mouse.down()
  await page.mouse.move(corner.x - 80, corner.y - 40, { steps: 8 })
  await page.mouse.up()
  await page.getByRole('button', { name: 'Sign', exact: true }).click()

  await payButton(page).click()
  // The people come in the order written here. The person is opened first, since the place and the
  // Continue button that names it belong to whoever is open.
  for (const [person, place] of Object.entries({ 'Robin Hale': '4', 'Ada Berg': '5' })) {
    await page.getByRole('button', { name: person }).click()
    // Without the exact name, "4" would match any place with a 4 in its name.
    await page.getByRole('radio', { name: place, exact: true }).click()
    await page.getByRole('button', { name: `Continue with ${place}` }).click()
  }
  await pay(page)
  await page.getByText('2 spots booked').waitFor()
  // Both places are in a single booking, not in one booking for each person.
  assert.equal(server.world.bookings.at(-1)?.spotIds.length, 2)
})

test('a price that was named a moment ago is the one that is paid', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Breath and Cold Water')

  await page.getByRole('button', { name: 'Enter the price' }).click()
  await page.getByRole('textbox', { name: 'Price' }).fill('20')
  await page.getByRole('button', { name: 'Select', exact: true }).click()
  // One tap takes the price from 20 to 21, and paying follows at once. An amount that lags behind
  // would show up as 20 on the receipt.
  await page.getByRole('button', { name: 'More' }).click()
  await pay(page)

  assert.equal(server.world.receipts.at(-1)?.price, 21)
})
