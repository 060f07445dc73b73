/*
 * Checks that a login survives a reload, that a refused one explains itself and leaves nobody
 * signed in, and that a typed password is not kept. The refusals are a table: each entry may
 * prepare the app or name another person, and one loop turns the entries into tests. To add a
 * case, add an entry.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { ACCOUNT, DEMO_MEMBER } from '../dev/server/world/people'
import { homeTab } from './support/controls'
import { closeBrowser, logIn, type OpenedApp, openApp } from './support/openApp'

after(closeBrowser)

test('a member signs in and is still signed in after a reload', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()

  await page.reload()
  await homeTab(page).waitFor()
})

const FAILED = 'Something went wrong. Please try again later.'

/**
 * The preparation runs once the app is open and before the login, and is awaited whether or not it
 * returns a promise. Without a person, logIn falls back to its own default.
 */
type Refusal = {
  prepare?: (app: OpenedApp) => unknown
  person?: typeof DEMO_MEMBER
  message: string
}

const refusals: Record<string, Refusal> = {
  'a wrong password': {
    person: { ...DEMO_MEMBER, password: 'nothing' },
    message: 'Invalid username or password',
  },
  'an account of a host’s staff': {
    person: { email: 'staff@plavern.test', password: DEMO_MEMBER.password },
    message:
      'The Plavern app is currently only open to customer accounts. Please create a customer account to log in.',
  },
  'an account whose deletion was asked for on this device': {
    // Local storage belongs to the page's origin, so this has to run in the opened page. The value
    // is a JSON list holding one id.
    prepare: ({ page }) =>
      page.evaluate(id => localStorage.setItem('ACCOUNT_DELETION_REQUESTS', `[${id}]`), ACCOUNT.ROBIN),
    message:
      'You have requested an account deletion in the past. If you wish to cancel that request, please contact help@plavern.test',
  },
  'a server that fails': {
    prepare: ({ server }) => server.answerNext('POST auth/token', { status: 500, body: 'down' }),
    message: FAILED,
  },
  'a lost connection': {
    // A browser tries again by itself.
    prepare: ({ server }) => server.dropNext('POST auth/token', 5),
    message: FAILED,
  },
}

for (const [name, { prepare, person, message }] of Object.entries(refusals)) {
  test(`${name}: the member reads why, and nobody is signed in`, async context => {
    // The support address is set here because the message about a requested deletion quotes it.
    const app = await openApp(context, { values: { SUPPORT_EMAIL: 'help@plavern.test' } })
    await prepare?.(app)
    await logIn(app.page, person)
    await app.page.getByText(message).waitFor()

    // The message alone would not rule out a stored session; after a reload such a session would
    // bring the member in.
    await app.page.reload()
    await app.page.getByRole('button', { name: 'Sign Up' }).waitFor()
  })
}

test('the login forgets a typed password once another screen was visited', async context => {
  const { page, server } = await openApp(context)
  await page.getByRole('button', { name: 'Log In' }).click()
  await page.getByRole('textbox', { name: 'Password' }).fill('secret')
  await page.getByRole('button', { name: 'Forgot password?' }).click()
  await page.getByText('Forgot your password?').waitFor()
  await page.goBack()

  // The start screen has a button of the same name, hence the last one. The empty field must be
  // caught in the app, so no POST may have been sent.
  await page.getByRole('button', { name: 'Log In' }).last().click()
  await page.getByText('You must enter your password').waitFor()
  assert.deepEqual(
    server.requests.filter(({ method }) => method === 'POST'),
    [],
  )
})
