/*
 * Puts into words how many places a session has left, or how its waitlist stands. The state picks
 * between the two texts, and states other than available and waitlist-available get none. Both
 * paths take a whole session or a hybrid one, told apart by whether `id` is undefined, and treat a
 * hybrid's halves as one supply where they can.
 */
import { t } from 'i18next'

import { MemberEventStateType } from '@/api/enumerations/wire'
import type { SessionCapacity } from '@/api/records/sessions'

/** Null is unlimited. */
export const getSessionSpotsLeft = ({ capacity, numberOfBookings, ticketsSold }: SessionCapacity) =>
  capacity === null ? null : Math.max(0, capacity - (numberOfBookings ?? ticketsSold ?? 0))

type Whole = SessionCapacity & { id: number }
/** A class that takes place in a room and online. */
type Hybrid = { id?: undefined; inPersonSession: SessionCapacity; onlineSession: SessionCapacity }

type CapacityInput = { state?: MemberEventStateType; session: Whole | Hybrid }

/** Nothing when the number of places says nothing. */
export const getEventCapacityLabel = ({ state, session }: CapacityInput): string | null => {
  if (state === MemberEventStateType.AVAILABLE) return getSpotsLabel(session)
  if (state === MemberEventStateType.WAITLIST_AVAILABLE) return getWaitlistLabel(session)
  return null
}

const getSpotsLabel = (session: Whole | Hybrid) => {
  if (session.id !== undefined) return nameSpots(getSessionSpotsLeft(session))

  const inPerson = getSessionSpotsLeft(session.inPersonSession)
  const online = getSessionSpotsLeft(session.onlineSession)
  // Zero and null in the room both skip this line, so that only online places are named. An
  // unlimited online half adds nothing: 2 in the room and null online read "2 spots".
  if (inPerson) return nameSpots(inPerson + (online ?? 0))
  return online ? t('{{spotsLeft}} online spots', { spotsLeft: online, count: online }) : null
}

/**
 * Full (0) and unlimited (null) both end without a label.
 */
const nameSpots = (spotsLeft: number | null) =>
  spotsLeft ? t('{{spotsLeft}} spots', { spotsLeft, count: spotsLeft }) : null

const getWaitlistLabel = (session: Whole | Hybrid) => {
  const halves: SessionCapacity[] =
    session.id === undefined ? [session.inPersonSession, session.onlineSession] : [session]
  const sum = (countOf: (half: SessionCapacity) => number | null | undefined) =>
    halves.reduce((total, half) => total + (countOf(half) ?? 0), 0)
  const waitlistSpotsTaken = sum(half => half.numberOfWaitlistBookings)
  const waitlistSpots = sum(half => half.waitlistCapacity)

  // A sum of zero, as from a null capacity, can't serve as a limit, so only the people are
  // counted: 3 waiting with no limit give "3 people on the waitlist".
  return waitlistSpots
    ? t('{{waitlistSpotsTaken}}/{{waitlistSpots}} on waitlist', { waitlistSpotsTaken, waitlistSpots })
    : t('{{count}} people on the waitlist', { count: waitlistSpotsTaken })
}
