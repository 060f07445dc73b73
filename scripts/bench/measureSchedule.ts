import { closeBrowser, logIn, openApp } from '../../e2e/support/openApp'
import { planClasses } from '../../e2e/support/scheduleSteps'

import { median, SLOWDOWN } from './benchPage'

const RUNS = 5
/** The host's other requests are over by then, as when a member looks around first. */
const SETTLING_MS = 1500

const measureOnce = async () => {
  const closing: (() => Promise<void>)[] = []
  const { page, server } = await openApp({ after: close => void closing.push(close) })
  const startsAt = server.world.now()
  planClasses(
    server.world,
    0,
    Array.from({ length: 10 }, (_, index) => ({ name: `Class ${index}`, startsAt })),
  )
  await logIn(page)
  await page.getByRole('button', { name: 'Harbour Yoga' }).first().click()
  const schedule = page.getByRole('tab', { name: 'Classes' })
  await schedule.waitFor()
  await page.waitForTimeout(SETTLING_MS)

  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const start = performance.now()
  await schedule.click()
  await page.getByRole('group', { name: 'Class 0' }).waitFor()
  const duration = performance.now() - start

  for (const close of closing) await close()
  return duration
}

/** Milliseconds from pressing "Sessions" on an open host to its first cards, the server answering at once. */
export const measureSchedule = async () => {
  const durations: number[] = []
  for (let run = 0; run < RUNS; run++) durations.push(await measureOnce())
  await closeBrowser()
  return median(durations)
}
