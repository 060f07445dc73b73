import type { Browser } from 'playwright-core'

import { startServer } from '../../dev/server/createServer'

import { median, withBenchPage } from './benchPage'
import { build } from './build'

const RUNS = 9

/** Milliseconds from opening the page to seeing the text. */
const measureFirstText = (browser: Browser, url: string, text: string) =>
  withBenchPage(browser, async ({ page }) => {
    const start = performance.now()
    await page.goto(url, { waitUntil: 'commit' })
    await page.getByText(text, { exact: true }).waitFor()
    return performance.now() - start
  })

/** The app's first screen beside a React Native app that renders one text. */
export const measureStart = async (browser: Browser) => {
  const servers = await Promise.all([build(), build('OneText')].map(staticDir => startServer({ staticDir })))
  const durations = servers.map(() => [] as number[])
  // In turns, so that whatever else the machine does slows both.
  for (let run = 0; run < RUNS; run++) {
    for (const [index, { url }] of servers.entries()) {
      durations[index]?.push(await measureFirstText(browser, url, 'Sign Up'))
    }
  }
  await Promise.all(servers.map(server => server.close()))

  const [app = NaN, oneText = NaN] = durations.map(median)
  return { app, oneText }
}
