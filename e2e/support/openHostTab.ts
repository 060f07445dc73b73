import type { Page } from 'playwright-core'

import { logIn } from './openApp'

/** Signs in and opens a host from Home, on one of its tabs. */
export const openHostTab = async (
  page: Page,
  host: string,
  tab: string,
  member?: Parameters<typeof logIn>[1],
) => {
  await logIn(page, member)
  await page.getByText(host).first().click()
  await page.getByRole('tab', { name: tab }).click()
}
