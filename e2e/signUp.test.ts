/*
 * Walks new and existing people through the sign-up: email, code, name and phone, password, and
 * then the app. The shared steps cover the way up to a given page, and each test changes one thing
 * on it, mostly by queueing a failing or slow answer. A queued answer is meant for the next
 * matching request only, so it has to be set before the press that sends it, and a second try
 * meets the normal server.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { DEMO_MEMBER } from '../dev/server/world/people'
import { homeTab, press } from './support/controls'
import { closeBrowser, openApp } from './support/openApp'
import {
  askForCode,
  enterDetails,
  enterEmail,
  enterNameAndPhone,
  enterNewPassword,
  NEW_PERSON,
  signUp,
} from './support/signUpSteps'

after(closeBrowser)

/**
 * Only the build for one host sends its id along with the new account. With two hosts, or in a
 * corporate build, the request must not name any.
 */
const editions = {
  'a build for one host': { record: { HOSTS: [{ id: 2, name: 'Ironline Fitness' }] }, hostIds: [2] },
  'a build for two hosts': {
    record: {
      HOSTS: [
        { id: 1, name: 'Harbour Yoga' },
        { id: 2, name: 'Ironline Fitness' },
      ],
    },
    hostIds: undefined,
  },
  'a corporate build': { record: { CORPORATE: { id: 1 } }, hostIds: undefined },
}

for (const [edition, { record, hostIds }] of Object.entries(editions)) {
  test(`${edition}: a new person lands in the app without host discovery`, async context => {
    const { page, server } = await openApp(context, { values: { WHITELABEL_CONFIG: JSON.stringify(record) } })
    await signUp(page)
    await homeTab(page).waitFor()

    const { body } = server.requests.find(({ path }) => path.endsWith('/sign-up/')) ?? {}
    assert.deepEqual(body, {
      ...NEW_PERSON,
      firstName: 'Nina',
      lastName: 'Berg',
      phoneNumber: '+12133734253',
      ...(hostIds && { hostIds }),
    })
  })
}

test('a wrong code is answered by its kind, and the emptied field takes the next one', async context => {
  const { page, server } = await openApp(context)
  await askForCode(page)

  // The fifth digit sends the check without a press. Typing goes to whatever has the focus, so
  // after each refusal the field must be empty and still focused, or the next code would be lost.
  await page.keyboard.type('11111')
  await page.getByText('The code you entered is invalid').waitFor()
  server.answerNext('POST sign-up/email/verify', { status: 400, body: {} })
  await page.keyboard.type('11111')
  await page.getByText('Please try again in a few minutes').waitFor()
  server.answerNext('POST sign-up/email/verify', { status: 500, body: 'down' })
  await page.keyboard.type('11111')
  await page.getByText('We could not verify your email address').waitFor()

  const checks = server.requests.filter(({ path }) => path.endsWith('/verify'))
  // One check for each code typed, so a refused one was not repeated by the app.
  assert.equal(checks.length, 3)
  await enterDetails(page)
  await page.getByText('Your account is created').waitFor()
})

test('who already has an account sets a new password for it', async context => {
  const { page } = await openApp(context)
  await askForCode(page, DEMO_MEMBER.email)
  await page.keyboard.type('12345')
  // For a known email the password follows right after the code, without the name and phone.
  await enterNewPassword(page, NEW_PERSON.password)
  await press(page, 'Next')
  await homeTab(page).waitFor()
})

test('an account that turns out to exist leads to the login', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('POST sign-up', { body: { isExisting: true } })
  await askForCode(page)
  await enterDetails(page)

  await page.getByText('You have previously created an account with this email.').waitFor()
  assert.equal(await page.getByRole('textbox', { name: 'Email' }).inputValue(), NEW_PERSON.email)
  // The app must leave the login to the member: the email is filled in, but no attempt was made
  // with the new password.
  assert.ok(!server.requests.some(({ path }) => path.endsWith('auth/token')))
})

/**
 * The account exists by the time of the second try. The password it was made with completes the
 * sign-up, while any other leads to the login.
 */
const laterPasswords = {
  [NEW_PERSON.password]: 'Your account is created',
  Different1: 'You have previously created an account with this email.',
}
for (const [password, answer] of Object.entries(laterPasswords)) {
  test(`who was not signed in after the sign-up tries again with ${password}: ${answer}`, async context => {
    const { page, server } = await openApp(context)
    // Only the login after the sign-up is lost; the sign-up request itself goes through.
    server.dropNext('POST auth/token')
    await askForCode(page)
    await enterDetails(page)
    await page.getByText('Something went wrong. Please try again later.').waitFor()
    await enterNewPassword(page, password)
    await press(page, 'Next')
    await page.getByText(answer).waitFor()
  })
}

test('nobody leaves while the account is being created; after a failure "Next" tries again', async context => {
  const { page, server } = await openApp(context)
  // The delay keeps the page busy long enough to try going back, which must not leave it. The
  // failure arrives afterwards.
  server.answerNext('POST sign-up', { status: 500, body: 'down', delay: 500 })
  await askForCode(page)
  await enterDetails(page)

  await page.getByText('Your account is being created.').waitFor()
  await page.goBack()
  await page.getByText('Your account is being created.').waitFor()
  await page.getByText('Nothing will be done twice.').waitFor()
  await press(page, 'Next')
  await page.getByText('Your account is created').waitFor()
})

test('a failed code request and a failed phone check are reported, and can be tried again', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('POST sign-up/email', { status: 500, body: 'down' })
  await enterEmail(page)
  await press(page, 'Verify email')
  await page.getByText('Something went wrong. Please try again later.').waitFor()
  await press(page, 'Verify email')
  await page.getByText('Resend code').waitFor()

  // This failure has a message of its own, which is shown as it is; the plain body above gets the
  // general text.
  server.answerNext('GET validations/phone', { status: 500, body: { message: 'The check is down' } })
  await enterNameAndPhone(page)
  await page.getByText('The check is down').waitFor()
  await press(page, 'Verify')
  await page.getByRole('heading', { name: 'New password' }).waitFor()
})

test('who goes back while the code is being sent is not led on by the late answer', async context => {
  const { page, server } = await openApp(context)
  await enterEmail(page)
  server.answerNext('POST sign-up/email', { delay: 700 })
  // Listening starts before the press so that the answer cannot be missed. Waiting for it below
  // matters as well: checked any earlier, the start screen would look right even if the late
  // answer still led on to the code.
  const answered = page.waitForResponse(answer => answer.url().endsWith('/sign-up/email'))
  await press(page, 'Verify email')
  await page.goBack()

  await answered
  await press(page, 'Log In')
  await page.getByRole('heading', { name: 'Log In' }).waitFor()
})
