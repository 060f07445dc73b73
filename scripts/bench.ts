/*
 * Builds the app and a page with one bare text, then times how long each takes in a slowed browser
 * until "Sign Up" is seen. Both builds are done before the browser is launched, so building
 * doesn't compete with measuring. Each folder then gets its own server and `RUNS` openings one
 * after another, and the two medians are printed with their ratio.
 */
import { execFileSync } from 'node:child_process'

import { type Browser, chromium } from 'playwright-core'

import { startServer } from '../dev/server/createServer'
import { findBrowser } from './findBrowser'

const SLOWDOWN = 4
const RUNS = 9

const build = (folder: string, benchEntry?: string) => {
  const env = { ...process.env, ...(benchEntry && { BENCH_ENTRY: benchEntry }) }
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    env,
    stdio: 'ignore',
  })
  return folder
}

/**
 * Sorts a copy, so the caller's order stays. Nine values give index 4, the middle one; an even
 * number gives the upper of the two middle ones, and an empty list gives NaN.
 */
const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN

/** Milliseconds from opening the page to seeing the text, in a fresh browser profile. */
const measureFirstText = async (browser: Browser, url: string, text: string) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  // Set before the page is opened, so that loading and starting the scripts are slowed too.
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

  const start = performance.now()
  // Returns as soon as the navigation is committed, so the wait for the text begins while the page
  // is still loading.
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByText(text, { exact: true }).waitFor()
  const duration = performance.now() - start
  await context.close()
  return duration
}

const measureStart = async (browser: Browser, folder: string) => {
  const server = await startServer({ staticDir: folder })
  const durations: number[] = []
  for (let run = 0; run < RUNS; run++) durations.push(await measureFirstText(browser, server.url, 'Sign Up'))
  await server.close()
  return median(durations)
}

const bench = async () => {
  const app = build('dist/web')
  const oneText = build('dist/bench/one-text', 'OneText')
  const browser = await chromium.launch({ executablePath: await findBrowser() })

  const appStart = await measureStart(browser, app)
  const oneTextStart = await measureStart(browser, oneText)
  await browser.close()

  console.log(`Processor slowed ${SLOWDOWN} times, median of ${RUNS} starts`)
  console.log(`Welcome screen        ${appStart.toFixed(0)} ms`)
  console.log(`One text, bare        ${oneTextStart.toFixed(0)} ms`)
  console.log(`Ratio                 ${(appStart / oneTextStart).toFixed(2)} (aim: 2 or less)`)
}

void bench()
