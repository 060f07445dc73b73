import axios from 'axios'

import type { PagingRequestContext } from '@/api/core/request'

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

const user = { id: 1, memberId: 7, email: '', firstName: '', lastName: '', userRoles: [] }

/** A client whose server gives this answer, and what it was asked. */
const createServer = (answer?: unknown) => {
  const requests: string[] = []
  const api = axios.create({
    adapter: async config => {
      const uri = decodeURIComponent(axios.getUri(config))
      requests.push([config.method?.toUpperCase(), uri, config.data].filter(Boolean).join(' '))
      return { data: answer, status: 200, statusText: 'OK', headers: {}, config }
    },
  })
  return { api, requests }
}

const ask = async <PageParam>(
  fetcher: (context: PagingRequestContext<PageParam>) => Promise<unknown>,
  pageParam?: PageParam,
) => {
  const { api, requests } = createServer()
  await fetcher({ api, user, pageParam })
  return requests
}

const upcoming = { type: 'upcoming', sort: 'ASC', pageSize: 5 } as const
const booking = { customerFields: {}, tickets: [], loadDate: 'v1' }
const scores = { workoutScoringComponents: [{ workoutComponentId: 5, primaryValue: '3+5' }] }
const position = { latitude: 1, longitude: 2 }

it.each([
  [
    'the feed starts at page 1',
    () => ask(getFeedsByAuthor({ hostIds: [3, 4], pageSize: 3 })),
    /^GET members\/7\/feed\?ignoreSessions=true&hostIds\[]=3&hostIds\[]=4&maxPublishDate=\S+Z&page=1&size=3$/,
  ],
  [
    'comments start without a cursor',
    () => ask(getPostComments({ postId: 2, sort: 'DESC', pageSize: 20 })),
    'GET members/7/feed/post/2/comments?sort=DESC&pageSize=20',
  ],
  [
    "a member's events include the appointment waitlist",
    () => ask(getMemberEvents(upcoming)),
    'GET members/7/events?type=upcoming&sort=ASC&pageSize=5&includeAppointmentWaitlist=true',
  ],
  [
    'later events follow the cursor',
    () => ask(getMemberEvents(upcoming), '2024-05-01'),
    'GET members/7/events?type=upcoming&sort=ASC&pageSize=5&includeAppointmentWaitlist=true&eventCursorDate=2024-05-01',
  ],
  [
    'bought memberships are ordered by a field',
    () => ask(getMemberBoughtMemberships({ order: { createdAt: 'DESC' } })),
    'GET members/7/bought-memberships?page=0&order[createdAt]=DESC',
  ],
  [
    'a search without a position sends none',
    () => ask(getHostsBySearchParams({ query: 'yoga', pageSize: 10 })),
    'GET members/7/hosts/search?query=yoga&pageSize=10&page=0',
  ],
  [
    'the server decides how many courses make a page',
    () => ask(getHostCourses({ hostId: 3 })),
    'GET members/7/hosts/3/courses?page=0',
  ],
  [
    'a course video is found without its course',
    () => ask(getCourseVideo({ hostId: 3, videoId: 6 })),
    'GET members/7/hosts/3/courses/videos/6',
  ],
  [
    'its progress is kept under the course',
    () => ask(setCourseVideoWatchedSeconds({ hostId: 3, courseId: 5, courseVideoId: 6, secondsWatched: 5 })),
    'PATCH members/7/hosts/3/courses/5/videos/6/watched-seconds {"secondsWatched":5}',
  ],
  [
    'a favourite is removed by a body',
    () => ask(removeFromFavorites({ videoId: 6, hostId: 3 })),
    'DELETE members/7/videos/favorites {"videoId":6,"hostId":3,"memberId":7}',
  ],
  [
    'a new scoring names its workout',
    () => ask(saveWorkoutScoring({ hostId: 3, workoutId: 4, ...scores })),
    `POST members/7/hosts/3/workout-scorings ${JSON.stringify({ workoutId: 4, ...scores })}`,
  ],
  [
    'a changed scoring goes by its own id',
    () => ask(updateWorkoutScoring({ hostId: 3, workoutScoringId: 8, ...scores })),
    `PUT members/7/hosts/3/workout-scorings/8 ${JSON.stringify(scores)}`,
  ],
  [
    'a free lock opens without payment details',
    () => ask(unlockHostKisiLock({ hostId: 3, lockId: 9, location: position, isRetry: false })),
    'POST members/7/hosts/3/kisi/locks/9/unlock {"location":{"latitude":1,"longitude":2},"isRetry":false}',
  ],
  [
    'a booking names its session in the path only',
    () => ask(payLater({ sessionId: 5, totalPriceInCurrency: 0, ...booking })),
    `POST members/7/sessions/5/pay-later ${JSON.stringify({ totalPriceInCurrency: 0, ...booking })}`,
  ],
  [
    'the waitlist wants the session in the body',
    () =>
      ask(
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
    async () => {
      const { api, requests } = createServer()
      await calculateVat(api)({ price: 20, hostId: 3, sessionId: 5 })
      return requests
    },
    'POST api/vat/calculate {"price":20,"hostId":3,"sessionId":5}',
  ],
])('%s', async (_, sent, expected) => {
  expect(await sent()).toEqual([typeof expected === 'string' ? expected : expect.stringMatching(expected)])
})

it('shows a session on the chosen clock, which the server never learns', async () => {
  const { api, requests } = createServer({
    startsAt: '2024-05-01T23:00:00.000Z',
    endsAt: '2024-05-02T00:00:00.000Z',
  })

  const session = await getMemberSession({ sessionId: 5, tierId: 2, timezone: 'Asia/Tokyo' })({ api, user })

  expect(requests).toEqual(['GET members/7/sessions/5?tierId=2'])
  expect(session.startsAtInTimezoneDate.format('D HH:mm')).toBe('2 08:00')
})

it.each([
  ['payment plan', getSessionPaymentPlan(5)],
  ['review', getCustomerReview({ sessionBookingId: 5 })],
])('reads an empty answer as no %s', async (_, fetcher) => {
  const { api } = createServer('')
  expect(await fetcher({ api, user })).toBeNull()
})
