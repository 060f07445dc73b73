/*
 * Tries the search in which a member chooses hosts to follow, after a sign-up and from Home. The
 * tests differ mainly in what the browser knows: a position from the start, none at all, or one
 * that is allowed midway. The choice is kept on the page until Continue sends it in one call,
 * which the tests check in the server's record of requests or make fail. Home is awaited before
 * that record is read, since the call must have been made by then.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { homeTab, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { signUp } from './support/signUpSteps'

after(closeBrowser)

/**
 * The distance of 1.18 miles expected further down is measured from this point and changes with
 * it.
 */
const BERLIN = { latitude: 52.5, longitude: 13.4 }

/**
 * In the results a host is a checkbox, whereas in the list of selected hosts it is a button.
 */
const host = (page: Page, name: string) => page.getByRole('checkbox', { name })

test('a new member finds hosts nearby and by name, and follows the ones left in the selection', async context => {
  const { page, server } = await openApp(context, { position: BERLIN })
  await signUp(page)
  await host(page, 'Klangwerk Music School').click()
  await host(page, 'Harbour Yoga').click()
  await page.getByPlaceholder('Search hosts by name...').fill('ironline')
  await host(page, 'Ironline Fitness').click()
  // Its absence proves that the results were narrowed by name. It is still selected, as the
  // request at the end shows.
  await host(page, 'Klangwerk Music School').waitFor({ state: 'detached' })

  await press(page, 'Selected hosts')
  // A press in this list takes the host out again, which leaves Klangwerk and Ironline of the
  // three.
  await page.getByRole('button', { name: 'Harbour Yoga' }).click()
  await press(page, 'Save')
  await press(page, 'Continue')
  await homeTab(page).waitFor()

  // Without such a request the body is undefined, and the comparison below reports that instead of
  // an error about a missing property.
  const { body } = server.requests.find(({ path }) => path.endsWith('/assign')) ?? {}
  // The order counts too: [2, 3] would fail.
  assert.deepEqual(body, { hostIds: [3, 2] })
})

test('without a position the search works by name; without a host the member is asked first', async context => {
  const { page, server } = await openApp(context)
  await signUp(page)
  await press(page, 'Do later')
  await page.getByText('Since you didn’t grant location access').waitFor()
  await page.getByPlaceholder('Search hosts by name...').fill('zzz')
  await page.getByText('We could not find any match.').waitFor()

  await press(page, 'Continue')
  // "No" returns to the search, so Continue has to be pressed again to get the same question, and
  // "Yes" then goes on without a host.
  await press(page, 'No')
  await press(page, 'Continue')
  await press(page, 'Yes')
  await homeTab(page).waitFor()
  assert.ok(!server.requests.some(({ path }) => path.endsWith('/assign')))
})

test('when the hosts cannot be added, the member goes back to the selection or on without them', async context => {
  const { page, server } = await openApp(context, { position: BERLIN })
  // Twice, for the first try and for the one after "Back". The text of the error is what the
  // member gets to read.
  server.answerNext('POST hosts/assign', { status: 500, body: { error: 'No room left' }, times: 2 })
  await signUp(page)
  await host(page, 'Harbour Yoga').click()
  await press(page, 'Continue')
  await page.getByText('No room left').waitFor()
  await press(page, 'Back')

  assert.ok(await host(page, 'Harbour Yoga').isChecked())
  await press(page, 'Continue')
  await press(page, 'Do later')
  await homeTab(page).waitFor()
})

test('a sign-up goes on where the permission cannot be read', async context => {
  const { page } = await openApp(context)
  // Done in the loaded page before the sign-up asks for the permission. A reload would bring the
  // property back.
  await page.evaluate(() => Object.defineProperty(navigator, 'permissions', { value: undefined }))
  await signUp(page)
  await press(page, 'Do later')
  await page.getByPlaceholder('Search hosts by name...').waitFor()
})

test('the discovery waits for the member’s record', async context => {
  const { page, server } = await openApp(context, { position: BERLIN })
  // The usual answer, a second and a half late. The search must not give up or start without the
  // record in the meantime.
  server.answerNext('GET user', { delay: 1500 })
  await signUp(page)
  await host(page, 'Harbour Yoga').waitFor()
})

for (const phone of ['ios', 'android']) {
  test(`${phone}: allowing the position leads on to the hosts nearby`, async context => {
    const { page } = await openApp(context, { path: `/?phone=${phone}` })
    await signUp(page)
    await page.getByText('Find hosts near you!').waitFor()
    // Position and permission arrive after the app has asked but before the press, so the app
    // starts without them and finds them when "Allow" makes it look.
    await page.context().setGeolocation(BERLIN)
    await page.context().grantPermissions(['geolocation'])
    await press(page, 'Allow')
    await page.getByText('1.18 mi away').waitFor()
  })
}

test('a signed-in member adds a host from Home, where it then stands', async context => {
  const { page, server } = await openApp(context)
  // Spoils the first search, so the member has to ask for the results again.
  server.answerNext('GET hosts/search', { status: 500, body: {} })
  await logIn(page, { email: 'new@plavern.test', password: 'Welcome1' })
  await press(page, 'Search')
  await press(page, 'Do later')
  await page.getByPlaceholder('Search hosts by name...').fill('harbour')
  await press(page, 'Try again')
  await host(page, 'Harbour Yoga').click()
  await press(page, 'Continue')

  await page.getByText('Making connection to host').waitFor({ state: 'detached' })
  // Home may lie hidden under another screen at this point, so it is enough that the button exists
  // in the document.
  await page.getByRole('button', { name: 'Harbour Yoga', includeHidden: true }).waitFor({ state: 'attached' })
})
