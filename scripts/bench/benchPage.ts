import type { Browser, CDPSession, Page } from 'playwright-core'

const PHONE = { width: 390, height: 844 }

/** How much slower than this machine's processor a phone's is taken to be. */
export const SLOWDOWN = 4

export type BenchPage = { page: Page; session: CDPSession }

/** Runs on a slowed phone-sized page of a fresh browser profile. */
export const withBenchPage = async <Result>(
  browser: Browser,
  run: (opened: BenchPage) => Promise<Result>,
): Promise<Result> => {
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

  const result = await run({ page, session })
  await context.close()
  return result
}

/** Milliseconds of script that the page has run since its measuring was enabled. */
export const readScriptTime = async (session: CDPSession) => {
  const { metrics } = await session.send('Performance.getMetrics')
  return (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? NaN) * 1000
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN
