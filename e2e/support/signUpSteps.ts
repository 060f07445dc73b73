import type { Page } from 'playwright-core'

import { EMAIL_CODE } from '../../dev/server/world/emailCodes'

import { press } from './controls'

export const NEW_PERSON = { email: 'nina@plavern.test', password: 'Abcdefgh1' }

const enter = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)

/** From the welcome screen to the button that sends the code. */
export const enterEmail = async (page: Page, email = NEW_PERSON.email) => {
  await press(page, 'Sign Up')
  await page.getByRole('switch').click()
  await enter(page, 'Email', email)
}

/** From the welcome screen to the mailed code, which is left to the caller. */
export const askForCode = async (page: Page, email?: string) => {
  await enterEmail(page, email)
  await press(page, 'Verify email')
  await page.getByText('Resend code').waitFor()
}

/** From the mailed code to the phone number's check. */
export const enterNameAndPhone = async (page: Page) => {
  await page.keyboard.type(EMAIL_CODE)
  await enter(page, 'First name', 'Nina')
  await enter(page, 'Last name', 'Berg')
  await press(page, 'Next')
  await enter(page, 'Phone number', '2133734253')
  await press(page, 'Verify')
}

export const enterNewPassword = async (page: Page, password: string) => {
  await enter(page, 'New password', password)
  await enter(page, 'Confirm new password', password)
}

/** From the mailed code to the press that creates the account. */
export const enterDetails = async (page: Page) => {
  await enterNameAndPhone(page)
  await enterNewPassword(page, NEW_PERSON.password)
  await press(page, 'Next')
}

export const signUp = async (page: Page) => {
  await askForCode(page)
  await enterDetails(page)
  await press(page, 'Continue')
}
