/*
 * Sets up one host's classes in the local server's world and finds them again on the schedule
 * screen. A journey first calls planClasses, which changes the world the server answers from, then
 * opens the schedule in the app, and finally works on a day button or a class card. Days are
 * reckoned in DEVICE_ZONE on both sides, so an offset of 2 means the same day when planning a
 * class and when pressing the strip.
 */
import type { Page } from 'playwright-core'

import { HOST } from '../../dev/server/world/hosts'
import { ACCOUNT } from '../../dev/server/world/people'
import type { StoredSession } from '../../dev/server/world/sessions/storedSession'
import { after, at, HOUR } from '../../dev/server/world/time'
import type { World } from '../../dev/server/world/world'
import { press } from './controls'

export const DEVICE_ZONE = 'Europe/Rome'

type ClassPlan = Partial<StoredSession> & { name: string; booked?: boolean; waiting?: boolean }

const FIRST_ID = 90_001
const FIRST_HOUR = 8

/** Gives Harbour Yoga these classes, one an hour, in place of its own. */
export const planClasses = (world: World, days: number, plans: ClassPlan[]) => {
  // The first roomless class of the host lends every field that a plan leaves out, so it has to be
  // found before the host's own sessions are replaced below.
  const pattern = world.sessions.find(({ hostId, room }) => hostId === HOST.HARBOUR_YOGA && !room)
  if (!pattern) throw new Error('The demo world has no class to copy')

  // The plan is spread last and wins over the defaults. That is why endsAt counts from the plan's
  // own start, if it has one: a class moved to 18:30 ends at 19:30, not an hour after its slot.
  const classes = plans.map((plan, index): StoredSession => {
    // The position gives the hour: index 0 becomes "8:00" and is padded to "08:00", index 2 gives
    // "10:00". Sixteen plans reach 23:00; one more would ask for hour 24.
    const startsAt = at(world.now(), days, `${FIRST_HOUR + index}:00`.padStart(5, '0'), DEVICE_ZONE)
    return {
      ...pattern,
      id: FIRST_ID + index,
      twinId: null,
      capacity: 10,
      othersBooked: 2,
      othersWaiting: 0,
      startsAt,
      endsAt: after(plan.startsAt ?? startsAt, HOUR),
      ...plan,
    }
  })
  const others = world.sessions.filter(({ hostId }) => hostId !== HOST.HARBOUR_YOGA)
  const isOfOthers = ({ sessionId }: { sessionId: number }) => others.some(({ id }) => id === sessionId)
  // Bookings, waiting places and offers of the removed classes go too, or they would point to
  // sessions that no longer exist.
  world.bookings = world.bookings.filter(isOfOthers)
  world.waitlist = world.waitlist.filter(isOfOthers)
  world.offers = world.offers.filter(isOfOthers)
  world.sessions = [...others, ...classes]

  const standing = (session: StoredSession) => ({
    id: world.newId(),
    sessionId: session.id,
    accountId: ACCOUNT.ROBIN,
  })
  plans.forEach(({ booked, waiting }, index) => {
    const session = classes[index]
    if (!session) return
    if (waiting) world.waitlist.push(standing(session))
    if (!booked) return
    world.bookings.push({
      ...standing(session),
      guests: 0,
      spotIds: [],
      charges: [],
      state: 'booked',
      review: null,
    })
  })
}

/** Without children the member's own bookings decide what a class offers. */
export const leaveWithoutChildren = (world: World) => {
  for (const person of world.people) person.children = []
}

export const openSchedule = async (page: Page) => {
  await page.getByRole('button', { name: 'Harbour Yoga' }).first().click()
  await page.getByRole('tab', { name: 'Classes' }).click()
}

/** A day of the strip, as many days from today. */
export const dayButton = (page: Page, days: number) => {
  const day = new Intl.DateTimeFormat('en-GB', {
    timeZone: DEVICE_ZONE,
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  })
  // Without the comma the text splits into exactly weekday, date and month, for example "Wednesday
  // 9 December". The space at the end of the pattern requires the label to go on after the month.
  const name = day.format(new Date(Date.now() + days * 24 * HOUR)).replace(',', '')
  const [weekday, date, month] = name.split(' ')
  return page.getByRole('radio', { name: new RegExp(`^${weekday}, ${date} ${month} `) })
}

export const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true })

export const giveBack = async (page: Page, name: string) => {
  await card(page, name).getByRole('button', { name: 'Cancel' }).first().click()
  await press(page, 'Confirm cancellation')
  await page.getByText('Booking cancellation').waitFor({ state: 'detached' })
}
