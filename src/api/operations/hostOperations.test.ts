/*
 * Pins the exact requests that the host-related operations send, and how a few of them reshape the
 * answer. runFetcher runs a fetcher for member 7 and gives back the requests as texts, made of
 * method, path with query, and JSON body if there is one, next to the result. The order of
 * parameters and body fields is part of those texts, so reordering them in an operation fails a
 * test here.
 */
import { runFetcher } from '@/api/testing/runFetcher'

import {
  getAppointmentBoardServicePriceRules,
  getAppointmentBoardServices,
  joinPayAppointmentReservation,
} from './appointments'
import { verifyDiscountCode } from './credits'
import { getHostTeachers, getHostTeachersByIds, getMemberHostLatestPaymentMethod } from './hosts'
import { getMessagesWithHost, postMarkMessagesRead } from './messages'
import { getHostSessions, getUpcomingTuitionInstallments } from './sessionsOfHost'

/**
 * A complete page without entries, used as the answer wherever sessions are asked for.
 */
const noSessions = { payload: [], pagination: { page: 0, pageSize: 10, totalCount: 0 } }
/**
 * Together with price this fills the reservation case. The expected body is built from the same
 * spreads in the same order, because JSON.stringify keeps the order of the keys.
 */
const booking = { customerFields: {}, appointmentAddonIds: [], attendees: [] }
const price = { priceInCurrency: 20, appliedPriceRuleIds: [], isDepositPayment: false }

// Each row holds a title, a function that runs the fetcher and the expected request. The function
// delays the call until its own test runs, so a failing fetcher fails one row and not the whole
// table.
it.each([
  [
    'a list starts at page 0',
    () => runFetcher(getHostTeachers({ hostId: 3, pageSize: 20 })),
    'GET members/7/hosts/3/teachers?page=0&pageSize=20',
  ],
  [
    'a chat starts without a cursor',
    () => runFetcher(getMessagesWithHost({ hostId: 3, sort: 'DESC', pageSize: 50 })),
    'GET members/7/hosts/3/member-messages?sort=DESC&pageSize=50',
  ],
  [
    'older messages follow the cursor',
    () => runFetcher(getMessagesWithHost({ hostId: 3, sort: 'DESC', pageSize: 50 }), { pageParam: 81 }),
    'GET members/7/hosts/3/member-messages?cursorId=81&sort=DESC&pageSize=50',
  ],
  [
    'messages are marked read without a body',
    () => runFetcher(postMarkMessagesRead({ hostId: 3 })),
    'POST members/7/hosts/3/member-messages/read',
  ],
  [
    'the shown time zone stays on the device',
    () =>
      runFetcher(
        getHostSessions(() => ({ hostId: 3, timezone: 'Asia/Tokyo', tagIds: [5, 6] })),
        { answer: noSessions },
      ),
    'GET members/7/hosts/3/sessions?page=0&tagIds[]=5&tagIds[]=6',
  ],
  [
    'services that need two staff members are listed too',
    () => runFetcher(getAppointmentBoardServices(4), { answer: [] }),
    'GET members/7/appointment-boards/4/services?includeMultiStaff=true',
  ],
  [
    'an appointment is priced for the signed-in member',
    () =>
      runFetcher(getAppointmentBoardServicePriceRules({ boardId: 4, serviceId: 5, targetMemberId: null }), {
        answer: {},
      }),
    'GET members/7/appointment-boards/4/services/5/price-rules?targetMemberId=7',
  ],
  [
    'or for a child',
    () =>
      runFetcher(getAppointmentBoardServicePriceRules({ boardId: 4, serviceId: 5, targetMemberId: 8 }), {
        answer: {},
      }),
    'GET members/7/appointment-boards/4/services/5/price-rules?targetMemberId=8',
  ],
  [
    'a reservation is joined and paid',
    () => runFetcher(joinPayAppointmentReservation({ ...booking, ...price, appointmentReservationId: 9 })),
    `POST members/7/appointment-reservations/join/pay ${JSON.stringify({ ...booking, ...price, appointmentReservationId: 9 })}`,
  ],
  [
    'the host stays out of a discount request',
    () =>
      runFetcher(
        verifyDiscountCode({
          hostId: 3,
          price: 0,
          accessCode: 'MAY',
          isCustomGiftCard: true,
          isMembershipProrated: false,
        }),
      ),
    'POST members/7/hosts/3/discounts/verify {"price":0,"accessCode":"MAY","isCustomGiftCard":true,"isMembershipProrated":false}',
  ],
])('%s', async (_, ask, expected) => {
  const { requests } = await ask()
  // Comparing with a list of one also catches a second request that nobody expected.
  expect(requests).toEqual([expected])
})

// getHostSessions takes a function instead of a plain filter, and this shows why that matters for
// paging.
it('asks each page of sessions with the filter that holds by then', async () => {
  let tagIds = [1]
  const fetcher = getHostSessions(() => ({ hostId: 3, tagIds }))
  // Changed after the fetcher was built but before it runs. Had the filter been read at once, the
  // request would carry tagIds[]=1 instead of 2.
  tagIds = [2]

  const { requests } = await runFetcher(fetcher, { answer: noSessions, pageParam: 4 })

  expect(requests).toEqual(['GET members/7/hosts/3/sessions?page=4&tagIds[]=2'])
})

it('asks nothing for a session without tuition', async () => {
  // Both halves count: no request goes out for a null id, and the result is null rather than
  // undefined.
  expect(await runFetcher(getUpcomingTuitionInstallments(null))).toEqual({ requests: [], result: null })
})

it('gives the teachers of a saved filter as a plain list', async () => {
  const teacher = { id: 2, firstName: 'Ana', lastName: 'Kos' }
  const answer = { payload: [teacher], pagination: { page: 0, pageSize: 10, totalCount: 1 } }

  const { result } = await runFetcher(getHostTeachersByIds({ hostId: 3, teacherIds: [2] }), { answer })

  // The pagination around the payload must be gone.
  expect(result).toEqual([teacher])
})

it('reads an empty answer as no saved payment method', async () => {
  const { result } = await runFetcher(
    getMemberHostLatestPaymentMethod({ hostId: 3, paymentMethodType: 'card' }),
    {
      answer: '',
    },
  )
  expect(result).toBeNull()
})
