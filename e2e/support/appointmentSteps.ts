import type { Page } from 'playwright-core'

import { HOUR } from '../../dev/server/world/time'
import { press } from './controls'
import { openHostTab } from './openHostTab'
import { dayButton, DEVICE_ZONE } from './scheduleSteps'

/** Starts the wizard on one of a host's boards. */
export const openBoard = async (
  page: Page,
  host: string,
  board: string,
  member?: Parameters<typeof openHostTab>[3],
) => {
  await openHostTab(page, host, 'Appointments', member)
  await page.getByRole('button', { name: board }).click()
}

/** A time as the wizard lists it; an asterisk would follow where others have booked. */
export const FREE_TIME = / - \d+:\d\d [AP]M$/

export const option = (page: Page, name: string | RegExp) => page.getByRole('radio', { name })

export const bringAna = async (page: Page) => {
  await press(page, 'Book another spot')
  await page.getByRole('textbox', { name: 'First name' }).fill('Ana')
  await page.getByRole('textbox', { name: 'Last name' }).fill('Bell')
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@plavern.test')
  await press(page, 'Add')
  await press(page, 'Continue')
}

const formatDay = (days: number, format: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-US', { timeZone: DEVICE_ZONE, ...format }).format(Date.now() + days * 24 * HOUR)

/** No host works on Sundays: from such a day on the next one. */
export const findWorkday = (days: number) =>
  formatDay(days, { weekday: 'short' }) === 'Sun' ? days + 1 : days

/** Chooses a day as many days from today, in the next month if need be. */
export const chooseDay = async (page: Page, days: number) => {
  const month = formatDay(days, { month: 'short', year: 'numeric' })
  if (month !== formatDay(0, { month: 'short', year: 'numeric' })) await option(page, month).click()
  await dayButton(page, days).click()
}
