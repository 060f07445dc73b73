/*
 * Pins the requests of the operations around a member, from feed and events to bookings and
 * workouts, and the way some answers are reshaped. As in the host tests, runFetcher acts as member
 * 7 and records each request as one text. An answer is given only where the operation reads into
 * it; elsewhere the request alone matters. Since texts are compared, the order of parameters and
 * body fields counts.
 */
import { runFetcher } from '@/api/testing/runFetcher'

import { getMemberBoughtMemberships } from './boughtMemberships'
import { getHostCourses, getCourseVideo, setCourseVideoWatchedSeconds } from './courses'
import { getFeedsByAuthor, getPostComments } from './feed'
import { getHostsBySearchParams } from './hostSearch'
import { unlockHostKisiLock } from './locks'
import { getMemberEvents } from './memberEvents'
import { getCustomerReview } from './reviews'
import { addMemberSessionBookingsWaitlist, payLater } from './sessionBookings'
import { getMemberSession, getSessionPaymentPlan } from './sessions'
import { calculateVat } from './vat'
import { removeFromFavorites } from './videos'
import { saveWorkoutScoring, updateWorkoutScoring } from './workouts'

/**
 * getMemberEvents maps over payload.events, so the answer needs at least this empty list.
 */
const noEvents = { payload: { events: [] } }
/**
 * Without the const assertion type and sort would widen to string and no longer fit the query's
 * types.
 */
const upcoming = { type: 'upcoming', sort: 'ASC', pageSize: 5 } as const
/**
 * Spread into the booking cases next to the price. The session id is left out, because the cases
 * differ in where it belongs: in the path for paying later, in the body for the waitlist.
 */
const booking = { customerFields: {}, tickets: [], loadDate: 'v1' }
/**
 * Shared by the new and the changed scoring, so the rows differ only in which id goes where.
 */
const scores = { workoutScoringComponents: [{ workoutComponentId: 5, primaryValue: '3+5' }] }
const position = { latitude: 1, longitude: 2 }

// A row expects either an exact text or a pattern. The feed needs a pattern because maxPublishDate
// is the current moment, and the waitlist uses one to check only the path and the first body
// field. The row about VAT wraps its call by hand, since calculateVat takes the client itself and
// not a signed-in user.
it.each([
  [
    'the feed starts at page 1',
    () => runFetcher(getFeedsByAuthor({ hostIds: [3, 4], pageSize: 3 }), { answer: { data: [] } }),
    /^GET members\/7\/feed\?ignoreSessions=true&hostIds\[]=3&hostIds\[]=4&maxPublishDate=\S+Z&page=1&size=3$/,
  ],
  [
    'comments start without a cursor',
    () => runFetcher(getPostComments({ postId: 2, sort: 'DESC', pageSize: 20 })),
    'GET members/7/feed/post/2/comments?sort=DESC&pageSize=20',
  ],
  [
    "a member's events include the appointment waitlist",
    () => runFetcher(getMemberEvents(upcoming), { answer: noEvents }),
    'GET members/7/events?type=upcoming&sort=ASC&pageSize=5&includeAppointmentWaitlist=true',
  ],
  [
    'later events follow the cursor',
    () => runFetcher(getMemberEvents(upcoming), { pageParam: '2024-05-01', answer: noEvents }),
    'GET members/7/events?type=upcoming&sort=ASC&pageSize=5&includeAppointmentWaitlist=true&eventCursorDate=2024-05-01',
  ],
  [
    'bought memberships are ordered by a field',
    () =>
      runFetcher(getMemberBoughtMemberships({ order: { createdAt: 'DESC' } }), { answer: { payload: [] } }),
    'GET members/7/bought-memberships?page=0&order[createdAt]=DESC',
  ],
  [
    'a search without a position sends none',
    () => runFetcher(getHostsBySearchParams({ query: 'yoga', pageSize: 10 })),
    'GET members/7/hosts/search?query=yoga&pageSize=10&page=0',
  ],
  [
    'the server decides how many courses make a page',
    () => runFetcher(getHostCourses({ hostId: 3 })),
    'GET members/7/hosts/3/courses?page=0',
  ],
  [
    'a course video is found without its course',
    () => runFetcher(getCourseVideo({ hostId: 3, videoId: 6 })),
    'GET members/7/hosts/3/courses/videos/6',
  ],
  [
    'its progress is kept under the course',
    () =>
      runFetcher(
        setCourseVideoWatchedSeconds({ hostId: 3, courseId: 5, courseVideoId: 6, secondsWatched: 5 }),
      ),
    'PATCH members/7/hosts/3/courses/5/videos/6/watched-seconds {"secondsWatched":5}',
  ],
  [
    'a favourite is removed by a body',
    () => runFetcher(removeFromFavorites({ videoId: 6, hostId: 3 })),
    'DELETE members/7/videos/favorites {"videoId":6,"hostId":3,"memberId":7}',
  ],
  [
    'a new scoring names its workout',
    () => runFetcher(saveWorkoutScoring({ hostId: 3, workoutId: 4, ...scores })),
    `POST members/7/hosts/3/workout-scorings ${JSON.stringify({ workoutId: 4, ...scores })}`,
  ],
  [
    'a changed scoring goes by its own id',
    () => runFetcher(updateWorkoutScoring({ hostId: 3, workoutScoringId: 8, ...scores })),
    `PUT members/7/hosts/3/workout-scorings/8 ${JSON.stringify(scores)}`,
  ],
  [
    'a free lock opens without payment details',
    () => runFetcher(unlockHostKisiLock({ hostId: 3, lockId: 9, location: position, isRetry: false })),
    'POST members/7/hosts/3/kisi/locks/9/unlock {"location":{"latitude":1,"longitude":2},"isRetry":false}',
  ],
  [
    'a booking names its session in the path only',
    () => runFetcher(payLater({ sessionId: 5, totalPriceInCurrency: 0, ...booking })),
    `POST members/7/sessions/5/pay-later ${JSON.stringify({ totalPriceInCurrency: 0, ...booking })}`,
  ],
  [
    'the waitlist wants the session in the body',
    () =>
      runFetcher(
        addMemberSessionBookingsWaitlist({
          sessionId: 5,
          totalPriceInCurrency: 20,
          appliedPriceRuleIds: [],
          isPaymentPlanUsed: false,
          ...booking,
        }),
      ),
    /^POST members\/7\/session-bookings-waitlists {"sessionId":5,/,
  ],
  [
    'VAT is public',
    () => runFetcher(({ api }) => calculateVat(api)({ price: 20, hostId: 3, sessionId: 5 })),
    'POST api/vat/calculate {"price":20,"hostId":3,"sessionId":5}',
  ],
])('%s', async (_, ask, expected) => {
  const { requests } = await ask()
  // Texts must match in full, patterns through stringMatching. The surrounding list of one also
  // rules out extra requests, which matters for the lock: without payment details it must send a
  // single unlock and nothing more.
  expect(requests).toEqual([typeof expected === 'string' ? expected : expect.stringMatching(expected)])
})

// Covers both sides of the time zone: it is missing from the request, and it shapes the dates that
// are added to the answer.
it('shows a session on the chosen clock, which the server never learns', async () => {
  // The tier is sent as a query parameter, while the time zone is used only once the answer is
  // there.
  const fetcher = getMemberSession({ sessionId: 5, tierId: 2, timezone: 'Asia/Tokyo' })
  const { requests, result } = await runFetcher(fetcher, {
    answer: { startsAt: '2024-05-01T23:00:00.000Z', endsAt: '2024-05-02T00:00:00.000Z' },
  })

  expect(requests).toEqual(['GET members/7/sessions/5?tierId=2'])
  // Tokyo is nine hours ahead of UTC, so 23:00 on 1 May becomes 08:00 on 2 May. The day is part of
  // the format to show that the date moves along with the hour.
  expect(result.startsAtInTimezoneDate.format('D HH:mm')).toBe('2 08:00')
})

// Both operations get an empty body, which arrives as an empty string.
it.each([
  ['payment plan', () => runFetcher(getSessionPaymentPlan(5), { answer: '' })],
  ['review', () => runFetcher(getCustomerReview({ sessionBookingId: 5 }), { answer: '' })],
])('reads an empty answer as no %s', async (_, ask) => {
  // Null is demanded exactly; an empty string or undefined would fail.
  expect((await ask()).result).toBeNull()
})
