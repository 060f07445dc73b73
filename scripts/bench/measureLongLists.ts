/*
 * Measures what a long chat or feed costs once it has been scrolled through whole, and does the
 * same with a short one for comparison. A `Place` holds what differs between the two lists, so
 * `measureOnce` can take both through the same steps: fill the world, log in, scroll to the oldest
 * item, leave, and enter again. Only then does it slow the processor and measure, first the reads
 * on coming back and then the script time of scrolling. Each measurement has an app of its own.
 */
import type { Page } from 'playwright-core'

import { MessageDirections } from '@/api/enumerations/wire'

import { HOST } from '../../dev/server/world/hosts'
import { ACCOUNT } from '../../dev/server/world/people'
import { after, iso, MINUTE } from '../../dev/server/world/time'
import type { World } from '../../dev/server/world/world'
import { closeBrowser, logIn, type OpenedApp, openApp } from '../../e2e/support/openApp'

import { readScriptTime, SLOWDOWN } from './benchPage'

const SCREENFULS = 20
const SCREENFUL_PX = 700
const QUIET_MS = 500

/**
 * `fill` and `nameOf` must agree: items are numbered from 1, the oldest, to `count`, the newest,
 * and `measureOnce` finds both ends by these names.
 */
type Place = {
  fill: (world: World, count: number) => void
  /** Goes to the list's screen from another one, to which `leave` returns. */
  enter: (page: Page) => Promise<void>
  leave: (page: Page) => Promise<void>
  nameOf: (number: number) => string
  /** Where the older items lie: 1 is down. */
  direction: 1 | -1
  read: RegExp
}

const chat: Place = {
  fill: (world, count) => {
    // Messages lie 30 minutes apart and end half an hour before now: of 150, the first is 75 hours
    // old. Directions alternate, beginning with an outgoing one.
    world.messages = Array.from({ length: count }, (_, index) => ({
      id: index + 1,
      hostId: HOST.IRONLINE,
      memberId: ACCOUNT.ROBIN,
      body: `Message ${index + 1}. See you on the mat!`,
      messageDirection: index % 2 ? MessageDirections.INCOMING : MessageDirections.OUTGOING,
      createdAt: iso(after(world.now(), (index - count) * 30 * MINUTE)),
      readAt: iso(world.now()),
    }))
  },
  enter: page => page.getByRole('button', { name: /^Ironline Fitness./ }).click(),
  leave: page => page.getByRole('button', { name: 'Back' }).click(),
  // The full stop ends the number: without it, "Message 1" would also be found in "Message 10" and
  // the scrolling would stop too early.
  nameOf: number => `Message ${number}.`,
  direction: -1,
  read: /hosts\/2\/member-messages\?/,
}

const feed: Place = {
  fill: (world, count) => {
    const [pattern] = world.posts
    if (!pattern) return
    // Posts are copies of the world's first one, newest first: with 500, index 0 becomes post 500
    // and the last one post 1.
    world.posts = Array.from({ length: count }, (_, index) => ({
      ...pattern,
      id: count - index,
      postTitle: `Post ${count - index}.`,
    }))
  },
  enter: page => page.getByRole('tab', { name: 'Feed' }).click(),
  leave: page => page.getByRole('tab', { name: /^Inbox/ }).click(),
  nameOf: number => `Post ${number}.`,
  direction: 1,
  read: /feed\?/,
}

const scrollToOldest = async (page: Page, { nameOf, direction }: Place) => {
  const oldest = page.getByText(nameOf(1))
  await page.mouse.move(200, 500)
  // The oldest item counts as reached once it is in the page. Each turn scrolls far beyond a
  // screenful and then pauses briefly, which gives the list time to load and render more.
  while (!(await oldest.count())) {
    await page.mouse.wheel(0, direction * 20_000)
    await page.waitForTimeout(20)
  }
}

/** The first time that nothing was read for a while, and how many reads there were until then. */
const countReads = (page: Page, { read }: Place) => {
  // Listening begins with the call, so it must come before the screen is entered. The returned
  // function waits for a first read and then for `QUIET_MS` without another. With reads at 100 and
  // 300 ms it returns after about 800 ms, but `last` stays at 300, so the quiet time isn't
  // measured.
  let count = 0
  let last = performance.now()
  page.on('response', response => {
    if (!read.test(response.url())) return
    count += 1
    last = performance.now()
  })
  return async () => {
    while (count === 0 || performance.now() - last < QUIET_MS) await page.waitForTimeout(20)
    return { count, last }
  }
}

const measureOnce = async (place: Place, count: number) => {
  const closing: (() => Promise<void>)[] = []
  const { page, server }: OpenedApp = await openApp({ after: close => void closing.push(close) })
  place.fill(server.world, count)
  await logIn(page)
  await page.getByRole('tab', { name: /^Inbox/ }).click()
  await place.enter(page)
  await page.getByText(place.nameOf(count)).last().waitFor()
  await scrollToOldest(page, place)
  await place.leave(page)
  // Gives reads that are still under way time to end before `countReads` starts to listen.
  await page.waitForTimeout(QUIET_MS)

  // The processor is slowed only now, so the long way to the oldest item runs at full speed.
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const waitForReads = countReads(page, place)
  const start = performance.now()
  await place.enter(page)
  const { last, count: reads } = await waitForReads()

  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  await page.mouse.move(200, 500)
  const scriptBefore = await readScriptTime(session)
  for (let screenful = 0; screenful < SCREENFULS; screenful++) {
    // The feed was left at its end, the chat begins anew.
    await page.mouse.wheel(0, -SCREENFUL_PX)
    await page.waitForTimeout(100)
  }
  // The script time is a running total, so the reading from before is taken off: 400 ms before and
  // 1,400 ms after make 50 ms for each of 20 screenfuls.
  const scrolling = ((await readScriptTime(session)) - scriptBefore) / SCREENFULS

  for (const close of closing) await close()
  return { comingBack: last - start, reads, scrolling }
}

/** A list that the member has scrolled through whole, left and opened again, beside a short one. */
export const measureLongLists = async () => {
  // The awaits run in the order written, so no two measurements share the processor.
  const results = {
    chat: { long: await measureOnce(chat, 10_000), short: await measureOnce(chat, 150) },
    feed: { long: await measureOnce(feed, 500), short: await measureOnce(feed, 30) },
  }
  await closeBrowser()
  return results
}
