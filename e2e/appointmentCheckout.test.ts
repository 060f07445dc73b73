/*
 * Books appointments as Kim from the board to the confirmation, with a different way to pay in
 * each test: card, promo code, deposit, pack, or nothing at all. `open` prepares the server and
 * hands back `begin`, which the tests call once they have changed the world to suit them. The page
 * shows what is due, while `receipts` and `reservations` in the world tell what was really charged
 * and booked. Several tests make the server fail midway and expect one charge and one booking all
 * the same.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { SERVICE } from '../dev/server/world/appointments/boards'
import { HOST } from '../dev/server/world/hosts'
import { ACCOUNT } from '../dev/server/world/people'
import { bringAna, chooseDay, findWorkday, FREE_TIME, openBoard, option } from './support/appointmentSteps'
import { acceptDocuments, giveBirthday, payButton, seeConfirmation } from './support/checkoutSteps'
import { button, press } from './support/controls'
import { closeBrowser, openApp, KIM } from './support/openApp'

after(closeBrowser)

/**
 * Spread together with `times` where the failure has to last for more than one request.
 */
const OUT_OF_ORDER = { status: 500, body: { error: 'Out of order' } }

/** Opens a board as Kim, who has a card at every host and agreed to everything. */
const open = async (
  context: Parameters<typeof openApp>[0],
  host = 'Stillwater Bodywork',
  board = 'Massage and bodywork',
) => {
  const app = await openApp(context)
  acceptDocuments(app.server)
  // `begin` is left to the test, so that memberships, add-ons or participants can be put in the
  // world before the app loads the board.
  return { ...app, begin: () => openBoard(app.page, host, board, KIM) }
}

/**
 * A reservation lists several accounts, so Kim is looked for among them.
 */
const isBookedByKim = ({ accountIds }: { accountIds: number[] }) => accountIds.includes(ACCOUNT.KIM)

/** Answers what the studio asks on the second page. */
const answer = async (page: Page, painfulPlace?: string) => {
  // This first press doesn't pay; it leads on to the questions. Tests press the same button again
  // after answering. Leave out `painfulPlace` for services that don't ask for it.
  await payButton(page).click()
  if (painfulPlace) await page.getByRole('textbox', { name: 'Where does it hurt?' }).fill(painfulPlace)
  await page.getByRole('textbox', { name: 'Preferred pressure, 1 to 5' }).fill('3')
}

/** The amount beside the button that pays. */
const seeDue = (page: Page, amount: string) => page.getByText(amount, { exact: true }).last().waitFor()

test('a massage by card, anywhere: it is paid once there is a place, and at a time that is still free', async context => {
  const { page, server, begin } = await open(context)
  await begin()
  await option(page, /^Deep tissue massage/).click()
  await page.getByText('Hot stones').click()
  await press(page, 'Continue')
  await option(page, 'Any location').click()
  await option(page, 'Helen Marsh').click()
  await chooseDay(page, findWorkday(2))

  // Asked for with the time, and again by the checkout.
  server.answerNext('GET venues/random-pick', { ...OUT_OF_ORDER, times: 2 })
  await option(page, FREE_TIME).first().click()
  await press(page, 'Book')
  await page.getByText('Something went wrong. Please try again later.').waitFor()
  // As long as no place is known there must be nothing to pay with. count() doesn't wait, so it is
  // read after the error has appeared.
  assert.equal(await payButton(page).count(), 0)
  // Both failures are used up by now, so this attempt gets a place.
  await press(page, 'Try again')

  await press(page, 'Card')
  await seeDue(page, 'A$140.00')
  await answer(page, 'Left shoulder')
  server.answerNext('POST appointment-reservations/pay', {
    status: 400,
    body: { error: 'This time has just been taken' },
  })
  await payButton(page).click()
  await page.getByText('This time has just been taken').waitFor()

  await page.getByText('Close', { exact: true }).last().click()
  // The button that shows the chosen time, its name ending in AM or PM, leads back to the choice
  // of times.
  await page.getByRole('button', { name: /[AP]M$/ }).click()
  // The last free time, as the first is the one that was just refused.
  await option(page, FREE_TIME).last().click()
  await press(page, 'Book')
  // With a new time the checkout begins again, so the card and the answers have to be given once
  // more.
  await press(page, 'Card')
  await answer(page, 'Left shoulder')
  await seeDue(page, 'A$140.00')
  await payButton(page).click()
  await seeConfirmation(page)
  // A single receipt shows that the refused attempt charged nothing.
  assert.deepEqual(server.world.receipts, [{ hostId: HOST.STILLWATER, price: 140, total: 140 }])
  assert.equal(server.world.reservations.filter(isBookedByKim).length, 1)
})

test('two people join a group, each with an add-on, and pay for both', async context => {
  const { page, server, begin } = await open(context)
  const { world } = server
  // Puts one other person in the seeded reservations, which the page later shows as 1/4 spots.
  for (const reservation of world.reservations) reservation.others = 1
  // Takes no time of its own, so adding it leaves the length of the appointment as it was.
  const mat = { id: 9, name: 'Mat', priceInCurrency: 10, priceInEventCredits: 0, durationInMinutes: 0 }
  // Builds a new list and a new service, because the seeded array is a module constant that the
  // worlds of the other tests hold as well.
  world.appointmentServices = world.appointmentServices.map(service =>
    service.id === SERVICE.SMALL_GROUP
      ? { ...service, appointmentServiceAddons: [{ ...mat, description: null }] }
      : service,
  )
  await begin()
  await option(page, /^Small-group stretching/).click()
  await bringAna(page)
  await page.getByText('Mat', { exact: true }).click()
  await press(page, 'Continue')
  await option(page, 'Manly Rooms').click()
  await option(page, /^Kai Tanaka/).click()
  await chooseDay(page, findWorkday(2))
  // An asterisk at the end of its name marks a time that somebody has already joined.
  await option(page, /\*$/).click()
  await page.getByText('1/4 spots are already taken at this time').waitFor()
  await press(page, 'Book')

  await page.getByText('Ana Bell').last().waitFor()
  // Two people at A$40.00 each with a mat at A$10.00 each: 2 × (40 + 10) = 100.
  await seeDue(page, 'A$100.00')
  await page.getByPlaceholder('Promo code').fill('QUARTER')
  await press(page, 'Apply')
  // The code takes off a quarter of the whole, guest and add-ons included: 100 − 25 = 75.
  await seeDue(page, 'A$75.00')
  await answer(page)
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(world.receipts.at(-1)?.total, 75)
  const [joined] = world.reservations.filter(isBookedByKim)
  // The one person who was there before stays counted under `others`, and Ana comes in under
  // `guests`. With Kim that makes three of the four spots.
  assert.equal(joined?.others, 1)
  assert.equal(joined.guests, 1)
})

test('a subscription without a pass for the guest leaves both to the card', async context => {
  const { page, server, begin } = await open(context)
  const { world } = server
  // Serves as a pattern: a seeded membership with guest passes is copied for Kim instead of being
  // written out in full.
  const withPasses = world.boughtMemberships.find(({ isGuestPassEnabled }) => isGuestPassEnabled)
  const stillwater = world.hosts.find(({ id }) => id === HOST.STILLWATER)
  // Stops early if a seed is gone, and lets TypeScript treat both as found below.
  assert.ok(withPasses && stillwater)
  // As many passes count as used as the limit allows, so none is left for Ana. With a limit of 2,
  // for example, both would be gone.
  world.boughtMemberships.push({
    ...withPasses,
    id: 799,
    memberId: ACCOUNT.KIM,
    host: stillwater,
    usedGuestPasses: withPasses.guestUsageLimit ?? 0,
  })
  await begin()
  await option(page, /^Small-group stretching/).click()
  await bringAna(page)
  await option(page, 'Manly Rooms').click()
  await option(page, /^Kai Tanaka/).click()
  await chooseDay(page, findWorkday(2))
  await option(page, FREE_TIME).first().click()
  await press(page, 'Book')

  await page.getByText('This subscription does not support guest passes').waitFor()
  await press(page, 'Card')
  // The card pays for Kim as well as for Ana, 2 × 40. The subscription doesn't cover one of them
  // while the other pays.
  await seeDue(page, 'A$80.00')
  await answer(page)
  await payButton(page).click()
  await seeConfirmation(page)
  assert.equal(world.reservations.find(isBookedByKim)?.guests, 1)
})

test('a deposit is all that is paid now, and the booking stands though it can’t be read afterwards', async context => {
  const { page, server, begin } = await open(context)
  await begin()
  await option(page, /^Pregnancy massage/).click()
  await option(page, 'Manly Rooms').click()
  await option(page, 'Any staff').click()
  await chooseDay(page, findWorkday(2))
  await option(page, FREE_TIME).first().click()
  await press(page, 'Book')
  await press(page, 'Card')
  await page
    .getByText('The remaining A$80.00 will be paid after your appointment', { exact: false })
    .waitFor()
  await answer(page)
  // Of A$110.00 in all, 30 is due now and the other 80 after the appointment.
  await seeDue(page, 'A$30.00')

  // The payment first comes back asking for a payment method, yet the single press below has to
  // end in one receipt.
  server.playNextPayment({ answer: 'requires_payment_method' })
  // The booking can't be read once it is made, so the confirmation and its calendar button have to
  // do without that answer.
  server.answerNext('GET appointment-reservations/*', OUT_OF_ORDER)
  await payButton(page).click()
  await seeConfirmation(page)
  await page.getByRole('button', { name: 'Add to calendar' }).waitFor()
  // The receipt holds the deposit alone; the remaining 80 must not show up as charged.
  assert.deepEqual(server.world.receipts, [{ hostId: HOST.STILLWATER, price: 30, total: 30 }])
})

test('a pack bought on the way pays for the massage', async context => {
  const { page, server, begin } = await open(context)
  const { world } = server
  await begin()
  await option(page, /^Deep tissue massage/).click()
  await page.getByText('Hot stones').click()
  await press(page, 'Continue')
  await option(page, 'Manly Rooms').click()
  await option(page, 'Helen Marsh').click()
  await chooseDay(page, findWorkday(2))
  await option(page, FREE_TIME).first().click()
  // Packs are on sale as soon as it is known what they would pay for.
  server.answerNext('GET price-rules', { delay: 1000 })
  await press(page, 'Book')
  await page.getByText('Five Treatments').click()
  await page.getByText('Book me using this pack into Deep tissue massage').waitFor()
  await press(page, 'Card')
  await seeDue(page, 'A$520.00')
  await answer(page)
  // The server takes the money for the pack, but the app doesn't hear of it, and the massage is
  // not booked yet.
  server.loseAnswer('POST memberships/*/pay')
  await payButton(page).click()
  await page.getByText('You won’t be charged twice.').waitFor()
  await press(page, 'Close')

  // What stands for the massage's own checkout: the pack comes first, with all that it brings.
  await press(page, 'Book')
  // Describes the unfinished purchase: the service, who gives it, the time, and the price of the
  // pack rather than of the massage. The same words are expected again on the confirmation.
  const words = page.getByText(/^Deep tissue massage, Helen Marsh, .*, A\$520\.00$/).last()
  await words.waitFor()
  // Has to find that the pack is paid, then book the massage with it instead of paying a second
  // time.
  await press(page, 'Try again')
  await page.getByText('You are all set!').waitFor()
  await words.waitFor()

  // One receipt of 520: the pack was charged once, and the massage added no charge in money.
  assert.deepEqual(world.receipts, [{ hostId: HOST.STILLWATER, price: 520, total: 520 }])
  const booked = world.reservations.filter(isBookedByKim)
  // One reservation, with its one add-on, the hot stones, and one credit taken from the pack.
  assert.deepEqual(
    booked.map(({ serviceId, addonIds, charges }) => [serviceId, addonIds.length, charges[0]?.credits]),
    [[SERVICE.DEEP_TISSUE, 1, 1]],
  )
})

test('the waitlist costs nothing, and is joined once though the app was closed before the answer', async context => {
  const { page, server, begin } = await open(context)
  // Used twice, as the reload loses what was chosen on the board.
  const chooseFullTime = async () => {
    await option(page, /^Pregnancy massage/).click()
    await option(page, 'Any location').click()
    await option(page, 'Any staff').click()
    await chooseDay(page, findWorkday(2))
    await option(page, /Join waitlist$/)
      .first()
      .click()
    await press(page, 'Join waitlist')
  }
  await begin()
  await chooseFullTime()
  await answer(page)
  server.loseAnswer('POST appointments/waitlist')
  await payButton(page).click()
  await button(page, 'Try again').waitFor()
  // Stands for closing the app. The join that got no answer has to be remembered outside the
  // page's memory.
  await page.reload()

  // Kim is still logged in after the reload, so the board is reached by hand instead of through
  // `begin`.
  await page.getByText('Stillwater Bodywork').first().click()
  await page.getByRole('tab', { name: 'Appointments' }).click()
  await press(page, 'Massage and bodywork')
  await chooseFullTime()
  // Offered in place of a fresh join, because the earlier one is still unsettled.
  await press(page, 'Try again')
  await page.getByText('You are on the waitlist!').waitFor()
  // The first request did put Kim on the list, so one entry shows that trying again added no
  // second.
  assert.deepEqual(
    server.world.appointmentWaitlist.map(({ accountId }) => accountId),
    [ACCOUNT.KIM],
  )
  assert.deepEqual(server.world.receipts, [])
})

test('what costs nothing at booking asks for no address, only for the card that the host wants', async context => {
  const { page, server, begin } = await open(context, 'Klangwerk', 'Studio and instruments')
  await begin()
  await option(page, /^Rent an instrument/).click()
  await chooseDay(page, findWorkday(1))
  await option(page, FREE_TIME).first().click()
  await press(page, 'Book')
  await payButton(page).click()
  await giveBirthday(page)
  // count() reads at once without waiting. Giving the birthday first makes sure that the page in
  // question is open.
  assert.equal(await page.getByText('Billing information').count(), 0)
  await payButton(page).click()
  await seeConfirmation(page)
  // Booked without a receipt: the card is asked for, but nothing is charged to it.
  assert.deepEqual(server.world.receipts, [])
  assert.equal(server.world.reservations.filter(isBookedByKim).length, 1)
})
