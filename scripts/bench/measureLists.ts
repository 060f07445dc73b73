import type { Browser } from 'playwright-core'

import { startServer } from '../../dev/server/createServer'

import { readScriptTime, withBenchPage } from './benchPage'
import { build } from './build'

const RUNS = 5
const SCREENFULS = 40
const SCREENFUL_PX = 844

/** Milliseconds of script for each screenful that is scrolled through. */
const measureList = (browser: Browser, url: string) =>
  withBenchPage(browser, async ({ page, session }) => {
    await page.goto(url)
    await page.getByText('Session 1').first().waitFor()
    // The page's own processor time, without what it waits for others.
    await session.send('Performance.enable', { timeDomain: 'threadTicks' })
    await page.mouse.move(200, 400)

    const start = await readScriptTime(session)
    for (let screenful = 0; screenful < SCREENFULS; screenful++) {
      await page.mouse.wheel(0, SCREENFUL_PX)
      await page.waitForTimeout(100)
    }
    return ((await readScriptTime(session)) - start) / SCREENFULS
  })

/** 5,000 session cards beside React Native's bare list with the same texts. */
export const measureLists = async (browser: Browser) => {
  const server = await startServer({ staticDir: build('Lists') })
  const cards: number[] = []
  const bare: number[] = []
  for (let run = 0; run < RUNS; run++) {
    cards.push(await measureList(browser, server.url))
    bare.push(await measureList(browser, `${server.url}/?bare`))
  }
  await server.close()
  // Other work on the machine only ever adds: the fastest run is the truest.
  return { cards: Math.min(...cards), bare: Math.min(...bare) }
}
