/*
 * Goes through the tabs of a host beyond its schedule: products, gift cards, rankings, the
 * check-in key and last-minute spots. Most tests reach their tab through openHostTab, and those
 * that need other data change the server's world or prepare an answer before that, because the tab
 * loads when it opens. Purchases are followed up to the page with the details and the price, and
 * no payment is made. Checks that something is absent come after a wait for something that loads
 * with it.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { PLACE } from '../dev/server/world/places'
import { button } from './support/controls'
import { closeBrowser, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

test('a member looks through the products by category and buys one', async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Harbour Yoga', 'Products')
  await page.getByText('Cork yoga mat').waitFor()
  assert.ok(await page.getByRole('button', { name: 'Sold out' }).isDisabled())

  await page.getByRole('tab', { name: 'Clothing' }).click()
  await page.getByText('from £48.00').last().waitFor()
  // isHidden answers at once, so the wait for a price among the clothes has to come first.
  assert.ok(await page.getByText('Cork yoga mat').isHidden())
  // The last product is the sweatshirt, as its line in the details confirms.
  await page.getByRole('button', { name: 'Buy' }).last().click()
  await page.getByText('Product details').waitFor()
  await page.getByText('Harbour sweatshirt x1').waitFor()
})

test('a member sees what is sold where they train', async context => {
  const { page, server } = await openApp(context)
  for (const product of server.world.products) {
    // Moves the product to Gowanus alone, while the member's own location is Dumbo. It must be
    // missing at first and appear once Gowanus is checked too.
    if (product.name === 'Cold brew') product.placeIds = [PLACE.IRONLINE_GOWANUS]
  }
  await openHostTab(page, 'Ironline Fitness', 'Products')
  await page.getByText('Recovery shake').waitFor()
  assert.equal(await page.getByText('Cold brew').count(), 0)

  await page.getByRole('button', { name: 'Ironline Dumbo' }).click()
  await page.getByRole('checkbox', { name: 'Ironline Gowanus' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByText('Cold brew').waitFor()
})

test('a product list that did not load is asked for again', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET hosts/*/products', { status: 500, body: {} })
  await openHostTab(page, 'Harbour Yoga', 'Products')
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Cork yoga mat').waitFor()
})

test('a member picks a gift card of a set value or of their own', async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Harbour Yoga', 'Gift cards')
  await page.getByRole('button', { name: '£50.00' }).click()
  await page.getByText('£50.00 Gift card').waitFor()
  // The card of £50.00 has to be closed before the tab's other button can be pressed.
  await page.getByRole('button', { name: 'Close' }).click()

  await page.getByRole('button', { name: 'Custom value' }).click()
  await page.getByText('Select the gift card value between £10.00 and £300.00').waitFor()
})

test('a member goes from all their rankings to one of them, and back to the tab', async context => {
  const { page, server } = await openApp(context)
  // Serves as the pattern for the copies below, so that they have every field a ranking needs.
  const [ranking] = server.world.rankings
  assert.ok(ranking)
  // Makes "Plate 0" to "Plate 3" with the ids 100 to 103, active from 1 to 4 January 2020. "Plate
  // 0" is the oldest and so comes last in the list. The day has a fixed leading zero, which holds
  // for up to nine copies; a tenth would give "010".
  const more = Array.from({ length: 4 }, (_, index) => ({
    ...ranking,
    id: 100 + index,
    customerRankingName: `Plate ${index}`,
    activeFrom: `2020-01-0${index + 1}T10:00:00Z`,
  }))
  server.world.rankings.push(...more)

  await openHostTab(page, 'Ironline Fitness', 'Rankings')
  await page.getByText('Previous rankings').waitFor()
  await page.getByRole('button', { name: 'See all' }).click()
  // The sixth ranking lies on the second page.
  await page.getByText('Plate 1').hover()
  // Scrolls the list under the pointer, which the hover put there, far enough to make it load the
  // next page.
  await page.mouse.wheel(0, 2000)
  await page.getByText('Plate 0').click()

  await page.getByText('You squat your own weight').waitFor()
  await page.getByText('27/40 visits').last().waitFor()
  // One step back leads past the full list to the tab, which shows in the last check: "Plate 0"
  // stands in the full list alone.
  await page.goBack()
  await page.getByText('Previous rankings').waitFor()
  assert.equal(await page.getByText('Plate 0').count(), 0)
})

test('current rankings show even when the earlier ones did not load', async context => {
  const { page, server } = await openApp(context)
  // Prepared answers are used up in order. This one changes nothing and lets the first call, for
  // the current rankings, pass, so that the failure below hits the second, for the earlier ones.
  server.answerNext('GET hosts/*/customer-rankings', { delay: 0 })
  server.answerNext('GET hosts/*/customer-rankings', { status: 500, body: {} })

  await openHostTab(page, 'Ironline Fitness', 'Rankings')
  await page.getByText('Silver plate').waitFor()
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Bronze plate').waitFor()
})

test('a check-in key is shown at once and renewed whenever it is opened', async context => {
  const { page, server } = await openApp(context)
  await openHostTab(page, 'Ironline Fitness', 'Main')
  await page.getByRole('button', { name: 'Check-in key' }).click()
  await page.getByText('2000101').waitFor()
  await page.getByRole('button', { name: 'Close' }).click()

  // The delay keeps the new key away for a second, long enough to see that the old one is shown
  // meanwhile. Without it, the old key could be replaced before the test looks.
  server.answerNext('GET member-keys/generated', { body: { key: 'NEW-KEY-7' }, delay: 1000 })
  await page.getByRole('button', { name: 'Check-in key' }).click()
  await page.getByText('2000101').waitFor()
  await page.getByText('NEW-KEY-7').waitFor()
})

test('a last-minute spot is booked at its own price', async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Ironline Fitness', 'Main')
  await page.getByRole('button', { name: 'Book now for $18.00' }).click()
  await page.getByText('Your booking is a last minute spot offer').waitFor()
  // Paying by card adds $0.45 to the $18.00, so the total below also proves that the offer's price
  // was the base.
  await button(page, 'Card').click()
  // With the fee for a card.
  await page.getByText('$18.45').last().waitFor()
})
