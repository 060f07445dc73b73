/*
 * Follows a member from log-in through Home and a host's page to a class, and measures each
 * opening: the time until its content shows, the requests that had to wait for one another, and
 * how soon a frame followed the press. `measureOnce` goes the whole way in one page, so each
 * opening starts on the screen where the one before ended, and their order matters.
 * `measureOpenings` takes times from several slowed runs, and the request counts from a separate
 * run with very late answers.
 */
import type { Page, Request } from 'playwright-core'

import { after, HOUR } from '../../dev/server/world/time'
import { button, waitUntilQuiet } from '../../e2e/support/controls'
import { closeBrowser, fillInLogIn, openApp, sendLogIn } from '../../e2e/support/openApp'
import { card, leaveWithoutChildren, planClasses } from '../../e2e/support/scheduleSteps'

import { median, SLOWDOWN } from './benchPage'

const RUNS = 3
const FREE = 'Sunrise Flow'
const BOOKED = 'Evening Flow'

const isForServer = (url: string) => /^\/(mobile|auth)\//.test(new URL(url).pathname)

/**
 * Each request to the server is held back for `delay` before it goes on; other requests, such as
 * those for scripts, pass at once.
 */
const delayAnswers = (page: Page, delay: number) =>
  page.route(
    url => isForServer(url.href),
    // The page may be gone by then.
    route => void setTimeout(() => void route.continue().catch(() => undefined), delay),
  )

/** Counts the requests that could begin only once another one had been answered. */
const followRequests = (page: Page) => {
  // A request's position is one more than the longest chain finished when it began. Two that start
  // together both get 1; one that starts after either has finished gets 2, and `inARow` becomes 2
  // when that one finishes.
  const positions = new Map<Request, number>()
  let inARow = 0
  page.on('request', request => {
    if (isForServer(request.url())) positions.set(request, inARow + 1)
  })
  page.on('requestfinished', request => {
    // A request from before `restart` is no longer in the map and counts as 0, so it can't
    // lengthen the next opening's chain.
    inARow = Math.max(inARow, positions.get(request) ?? 0)
  })
  return {
    restart: () => {
      positions.clear()
      inARow = 0
    },
    count: () => inARow,
  }
}

/**
 * An event's duration runs from the press to the next paint after its handlers. The largest one is
 * kept on `window`, so it would be lost if the page were loaded anew.
 */
const OBSERVE_PRESSES = `
  window.slowestPress = 0
  new PerformanceObserver(list => {
    const presses = list.getEntries().filter(({ name }) => name === 'click')
    window.slowestPress = Math.max(window.slowestPress, ...presses.map(({ duration }) => duration))
  }).observe({ type: 'event', durationThreshold: 16 })`

/**
 * Reading also sets the value back to 0, so each opening gets only its own presses.
 */
const takeSlowestPress = async (page: Page) =>
  Number(await page.evaluate('const slowest = window.slowestPress; window.slowestPress = 0; slowest'))

type Conditions = { answerDelay: number; slowdown: number }

const measureOnce = async ({ answerDelay, slowdown }: Conditions) => {
  const closing: (() => Promise<void>)[] = []
  const { page, server } = await openApp({ after: close => void closing.push(close) })
  leaveWithoutChildren(server.world)
  const startsAt = after(server.world.now(), HOUR)
  planClasses(server.world, 0, [
    { name: FREE, startsAt },
    { name: BOOKED, startsAt, booked: true },
  ])
  await delayAnswers(page, answerDelay)
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const requests = followRequests(page)

  await page.evaluate(OBSERVE_PRESSES)
  // The time and the count are taken on arrival, before the wait for quiet, so that wait isn't
  // part of them. It lets the remaining requests end before the next opening restarts the count,
  // and its length grows with the delay: 650 ms for a delay of 150.
  const measure = async (press: () => Promise<void>, arrive: () => Promise<void>) => {
    requests.restart()
    const start = performance.now()
    await press()
    await arrive()
    const opening = { milliseconds: performance.now() - start, requestsInARow: requests.count() }
    await waitUntilQuiet(page, server, answerDelay + 500)
    /** From the press to the next frame: until then nothing moves. */
    const untilFrame = await takeSlowestPress(page)
    return { ...opening, untilFrame }
  }

  await fillInLogIn(page)
  const openings = {
    home: await measure(
      () => sendLogIn(page),
      () => card(page, BOOKED).waitFor(),
    ),
    host: await measure(
      () => button(page, 'Harbour Yoga').first().click(),
      async () => {
        // Home has already shown a card with this name, so the tab is awaited first: it tells that
        // the host's page is open.
        await page.getByRole('tab', { name: 'Classes' }).waitFor()
        await card(page, BOOKED).waitFor()
      },
    ),
    schedule: await measure(
      () => page.getByRole('tab', { name: 'Classes' }).click(),
      () => card(page, FREE).waitFor(),
    ),
    session: await measure(
      () => card(page, FREE).getByText(FREE).click(),
      () => page.getByRole('heading', { name: FREE }).waitFor(),
    ),
  }
  for (const close of closing) await close()
  return openings
}

/** What a member waits for after logging in, and on the way to a class, the server answering a little late. */
export const measureOpenings = async () => {
  const runs: Awaited<ReturnType<typeof measureOnce>>[] = []
  for (let run = 0; run < RUNS; run++) runs.push(await measureOnce({ answerDelay: 150, slowdown: SLOWDOWN }))
  // Answers so late that the app's own work can't hide which request waits for which.
  const rows = await measureOnce({ answerDelay: 1500, slowdown: 1 })
  await closeBrowser()

  // Joins both kinds of run: each time is the middle one of three slowed runs, while the count
  // comes from `rows` alone, whose times are dropped.
  const sum = (place: keyof typeof rows) => ({
    milliseconds: median(runs.map(run => run[place].milliseconds)),
    untilFrame: median(runs.map(run => run[place].untilFrame)),
    requestsInARow: rows[place].requestsInARow,
  })
  return { home: sum('home'), host: sum('host'), schedule: sum('schedule'), session: sum('session') }
}
