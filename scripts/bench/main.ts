/*
 * Runs the measurements one after another and prints each result beside its aim. The aims are only
 * printed: a result that misses one doesn't stop the run. The start and the lists share the
 * browser launched here, while the later measurements take none from it. Some results are judged
 * by their ratio to a simpler reference, others by milliseconds alone.
 */
import { chromium } from 'playwright-core'

import { findBrowser } from '../findBrowser'

import { SLOWDOWN } from './benchPage'
import { measureCheckout } from './measureCheckout'
import { measureLists } from './measureLists'
import { measureLongLists } from './measureLongLists'
import { measureOpenings } from './measureOpenings'
import { measureSchedule } from './measureSchedule'
import { measureStart } from './measureStart'

/**
 * The aim is for the ratio, not for the milliseconds: 300 ms beside 150 ms prints "2.00 times".
 */
const compare = (label: string, own: number, reference: number, aim: number) =>
  console.log(
    `${label.padEnd(58)} ${own.toFixed(1).padStart(8)} ms  beside ${reference.toFixed(1)} ms: ` +
      `${(own / reference).toFixed(2)} times (aim: ${aim} or less)`,
  )

const show = (label: string, value: number, aim: number) =>
  console.log(`${label.padEnd(58)} ${value.toFixed(1).padStart(8)} ms (aim: ${aim} or less)`)

const bench = async () => {
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  console.log(`Processor slowed ${SLOWDOWN} times`)

  const start = await measureStart(browser)
  compare('Welcome screen, beside one bare text', start.app, start.oneText, 2)
  const lists = await measureLists(browser)
  compare('Script for a screenful of 5,000 session cards, beside texts', lists.cards, lists.bare, 1.5)

  // The measurements below don't use this browser; closing it first keeps it from taking processor
  // time beside them.
  await browser.close()

  const openings = await measureOpenings()
  // `aims` holds the limit in milliseconds first, then the limit for requests in a row. The limit
  // of 150 ms for the frame after a press is the same for each opening.
  const showOpening = (label: string, opening: typeof openings.home, aims: [number, number]) => {
    show(label, opening.milliseconds, aims[0])
    show('  its press is answered by a frame after', opening.untilFrame, 150)
    console.log(`${'  requests in a row'.padEnd(58)} ${opening.requestsInARow}  (aim: ${aims[1]} or less)`)
  }
  showOpening('First booking on Home after log-in', openings.home, [1200, 3])
  showOpening('First booking on a host’s page', openings.host, [600, 1])
  showOpening('First class of its schedule', openings.schedule, [450, 1])
  showOpening('A class’s page', openings.session, [450, 1])

  show('First session cards on an open host', await measureSchedule(), 400)
  show('Pay button after "Book now" on a session’s page', await measureCheckout(), 700)

  const { chat, feed } = await measureLongLists()
  // The short list is the reference in both lines, so a ratio near 1 means that the list's length
  // hardly matters.
  const compareLong = (name: string, { long, short }: typeof chat) => {
    compare(`${name} again after long scrolling, beside a short one`, long.comingBack, short.comingBack, 1.5)
    compare('  script for each screenful', long.scrolling, short.scrolling, 1.5)
  }
  compareLong('Chat of 10,000', chat)
  compareLong('Feed of 500', feed)
}

void bench()
