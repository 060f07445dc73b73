import type { Locator, Page } from 'playwright-core'

import type { OpenedNotification } from '@/platform/push-notifications/types'

import type { LocalServer } from '../../dev/server/localServer'

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** Of several buttons with a name the last one lies on top: the screens below it stay in the page. */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().click()

/** Ends in dots, for want of room. */
export const isCut = (text: Locator) =>
  text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth)

/** Shows that the member is in the app. */
export const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' })

export const enterCard = async (page: Page, number: string, expiry = '12/99') => {
  await page.getByRole('textbox', { name: 'Card number' }).fill(number)
  await page.getByRole('textbox', { name: 'Expiry date' }).fill(expiry)
  await page.getByRole('textbox', { name: 'CVC' }).fill('123')
}

/** For direct debit in Australia. */
export const enterBankAccount = async (page: Page) => {
  await page.getByRole('textbox', { name: 'Name on account' }).fill('Kim Sato')
  await page.getByRole('textbox', { name: 'Email' }).fill('kim@plavern.test')
  await page.getByRole('textbox', { name: 'BSB number' }).fill('000-000')
  await page.getByRole('textbox', { name: 'Account number' }).fill('000123456')
}

/** What the phone does when the member opens a notification. */
export const openNotification = (page: Page, opened: OpenedNotification) =>
  page.evaluate(detail => dispatchEvent(new CustomEvent('plavern-notification-opened', { detail })), opened)

/** A menu takes no choice while it rises or falls. */
export const chooseFromMenu = async (page: Page, text: string) => {
  const choice = page.getByText(text, { exact: true })
  await choice.waitFor()
  while (await choice.isVisible()) {
    await choice.click({ timeout: 1000 }).catch(() => undefined)
    await page.waitForTimeout(300)
  }
}

/** Until the app has asked for nothing for a while. A browser tells of an idle network once in a page's life. */
export const waitUntilQuiet = async (page: Page, { requests }: LocalServer, quietMs = 500) => {
  let asked: number
  do {
    asked = requests.length
    await page.waitForTimeout(quietMs)
  } while (requests.length > asked)
}
