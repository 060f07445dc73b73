import { closeBrowser, logIn, openApp } from '../../e2e/support/openApp'
import { acceptDocuments, payButton } from '../../e2e/support/checkoutSteps'
import {
  card,
  dayButton,
  leaveWithoutChildren,
  openSchedule,
  planClasses,
} from '../../e2e/support/scheduleSteps'

import { median, SLOWDOWN } from './benchPage'

const RUNS = 5
const TOMORROW = 1
const NAME = 'Sunrise Flow'

/** From the press on a class's page to a pay button that can be pressed, the server answering at once. */
const measureOnce = async () => {
  const closing: (() => Promise<void>)[] = []
  const { page, server } = await openApp({ after: close => void closing.push(close) })
  acceptDocuments(server)
  leaveWithoutChildren(server.world)
  planClasses(server.world, TOMORROW, [{ name: NAME }])
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, TOMORROW).click()
  await card(page, NAME).getByText(NAME).click()
  const book = page.getByRole('button', { name: 'Book now' }).last()
  await book.waitFor()

  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const start = performance.now()
  await book.click()
  // Tried out only: it waits until the button can be pressed.
  await payButton(page).click({ trial: true })
  const taken = performance.now() - start

  for (const close of closing) await close()
  return taken
}

export const measureCheckout = async () => {
  const times: number[] = []
  for (let run = 0; run < RUNS; run++) times.push(await measureOnce())
  await closeBrowser()
  return median(times)
}
