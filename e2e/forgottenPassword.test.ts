/*
 * Takes a member through the reset of a forgotten password in a real browser, from the request for
 * the e-mail to the first page after the new password. No mail is read: the later tests start the
 * app at the address that a mailed link would have, with the e-mail and the code as parameters.
 * Each test opens its own app and server through openApp, while the browser is closed once, after
 * the last test.
 */
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { DEMO_MEMBER } from '../dev/server/world/people'
import { homeTab, press } from './support/controls'
import { closeBrowser, openApp } from './support/openApp'
import { enterNewPassword } from './support/signUpSteps'

after(closeBrowser)

const form = (page: Page) => page.getByRole('heading', { name: 'Forgot your password?' })

const setPassword = async (page: Page, password: string) => {
  await enterNewPassword(page, password)
  await press(page, 'Reset password')
}

test('a member asks for the reset e-mail, and for another one', async context => {
  const { page, server } = await openApp(context)
  // A locator is looked up anew at each use, so this one serves both the log-in form and the reset
  // form that follows it.
  const email = page.getByRole('textbox', { name: 'Email' }).last()
  await press(page, 'Log In')
  await email.fill('nobody@plavern.test')
  await press(page, 'Forgot password?')
  await form(page).waitFor()

  // With the address that was typed before.
  await press(page, 'Reset password')
  await page.getByText('There is no account with this email address').waitFor()
  await email.fill(DEMO_MEMBER.email)
  await press(page, 'Reset password')
  await page.getByRole('heading', { name: 'Check your inbox' }).waitFor()

  // Has to be set before the press. It spoils a single answer, so the second press of the same
  // button gets through.
  server.answerNext('POST api/resetpassword', { status: 500, body: 'down' })
  await press(page, 'Resend email')
  await page.getByText('Something went wrong. Please try again later.').waitFor()
  await press(page, 'Resend email')
  await page.getByText('Email resent').waitFor()
})

/**
 * Encoded because a plain "+" in an address, for one, would be read back as a space.
 */
const address = `email=${encodeURIComponent(DEMO_MEMBER.email)}`

test('the mailed link leads to a new password, and with it into the app', async context => {
  const { page } = await openApp(context, { path: `/reset-password?${address}&code=12345&isSignUp=true` })
  await page.getByText(DEMO_MEMBER.email).waitFor()
  // Five characters fail the rule on length. The next try has twelve and passes it, but has
  // neither a number nor a capital, so the second message appears.
  await setPassword(page, 'short')
  await page.getByText('Password must be at least 8 characters long').waitFor()
  await setPassword(page, 'alllowercase')
  await page.getByText('Password must contain at least one number, one uppercase letter').waitFor()

  await setPassword(page, 'Different1')
  await homeTab(page).waitFor()
  await page.getByText('Your password has been reset successfully').waitFor()
})

test('an outdated link leads back to the form that sends a new one', async context => {
  const { page } = await openApp(context, { path: `/reset-password?${address}&code=00000` })
  // The password itself keeps the rules, so the complaint that follows can be about the code
  // alone.
  await setPassword(page, 'Different1')
  await page.getByText('This link is no longer valid').waitFor()
  await form(page).waitFor()
})

/**
 * Each key completes the title of a test, as in "so does a link that lacks its code". Neither link
 * gets as far as a password field: the apology comes right after the opening.
 */
const brokenLinks = {
  'lacks its code': address,
  'brings a text in place of the address': `email=${encodeURIComponent('Call 555 0100 at once')}&code=12345`,
}
for (const [fault, parameters] of Object.entries(brokenLinks)) {
  test(`so does a link that ${fault}`, async context => {
    const { page } = await openApp(context, { path: `/reset-password?${parameters}` })
    await page.getByText("Sorry! We're unable to open this link").waitFor()
    await form(page).waitFor()
  })
}
