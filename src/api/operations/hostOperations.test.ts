import axios from 'axios'

import type { PagingRequestContext } from '@/api/core/request'

import {
  getAppointmentBoardServicePriceRules,
  getAppointmentBoardServices,
  joinPayAppointmentReservation,
} from './appointments'
import { verifyDiscountCode } from './credits'
import { getHostTeachers, getHostTeachersByIds, getMemberHostLatestPaymentMethod } from './hosts'
import { getMessagesWithHost, postMarkMessagesRead } from './messages'
import { getHostSessions, getUpcomingTuitionInstallments } from './sessionsOfHost'

const user = { id: 1, memberId: 7, email: '', firstName: '', lastName: '', userRoles: [] }

/** Runs a fetcher against a server that gives this answer, and notes what it was asked. */
const run = async <Result, PageParam>(
  fetcher: (context: PagingRequestContext<PageParam>) => Promise<Result>,
  { answer, pageParam }: { answer?: unknown; pageParam?: PageParam } = {},
) => {
  const requests: string[] = []
  const api = axios.create({
    adapter: async config => {
      const uri = decodeURIComponent(axios.getUri(config))
      requests.push([config.method?.toUpperCase(), uri, config.data].filter(Boolean).join(' '))
      return { data: answer, status: 200, statusText: 'OK', headers: {}, config }
    },
  })
  const result = await fetcher({ api, user, pageParam })
  return { requests, result }
}

const noSessions = { payload: [], pagination: { page: 0, pageSize: 10, totalCount: 0 } }
const booking = { customerFields: {}, appointmentAddonIds: [], attendees: [] }
const price = { priceInCurrency: 20, appliedPriceRuleIds: [], isDepositPayment: false }

it.each([
  [
    'a list starts at page 0',
    () => run(getHostTeachers({ hostId: 3, pageSize: 20 })),
    'GET members/7/hosts/3/teachers?page=0&pageSize=20',
  ],
  [
    'a chat starts without a cursor',
    () => run(getMessagesWithHost({ hostId: 3, sort: 'DESC', pageSize: 50 })),
    'GET members/7/hosts/3/member-messages?sort=DESC&pageSize=50',
  ],
  [
    'older messages follow the cursor',
    () => run(getMessagesWithHost({ hostId: 3, sort: 'DESC', pageSize: 50 }), { pageParam: 81 }),
    'GET members/7/hosts/3/member-messages?cursorId=81&sort=DESC&pageSize=50',
  ],
  [
    'messages are marked read without a body',
    () => run(postMarkMessagesRead({ hostId: 3 })),
    'POST members/7/hosts/3/member-messages/read',
  ],
  [
    'the shown time zone stays on the device',
    () =>
      run(
        getHostSessions(() => ({ hostId: 3, timezone: 'Asia/Tokyo', tagIds: [5, 6] })),
        { answer: noSessions },
      ),
    'GET members/7/hosts/3/sessions?page=0&tagIds[]=5&tagIds[]=6',
  ],
  [
    'services that need two staff members are listed too',
    () => run(getAppointmentBoardServices(4)),
    'GET members/7/appointment-boards/4/services?includeMultiStaff=true',
  ],
  [
    'an appointment is priced for the signed-in member',
    () => run(getAppointmentBoardServicePriceRules({ boardId: 4, serviceId: 5, targetMemberId: null })),
    'GET members/7/appointment-boards/4/services/5/price-rules?targetMemberId=7',
  ],
  [
    'or for a child',
    () => run(getAppointmentBoardServicePriceRules({ boardId: 4, serviceId: 5, targetMemberId: 8 })),
    'GET members/7/appointment-boards/4/services/5/price-rules?targetMemberId=8',
  ],
  [
    'a reservation is joined and paid',
    () => run(joinPayAppointmentReservation({ ...booking, ...price, appointmentReservationId: 9 })),
    `POST members/7/appointment-reservations/join/pay ${JSON.stringify({ ...booking, ...price, appointmentReservationId: 9 })}`,
  ],
  [
    'the host stays out of a discount request',
    () =>
      run(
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
  expect(requests).toEqual([expected])
})

it('asks each page of sessions with the filter that holds by then', async () => {
  let tagIds = [1]
  const fetcher = getHostSessions(() => ({ hostId: 3, tagIds }))
  tagIds = [2]

  const { requests } = await run(fetcher, { answer: noSessions, pageParam: 4 })

  expect(requests).toEqual(['GET members/7/hosts/3/sessions?page=4&tagIds[]=2'])
})

it('asks nothing for a session without tuition', async () => {
  expect(await run(getUpcomingTuitionInstallments(null))).toEqual({ requests: [], result: null })
})

it('gives the teachers of a saved filter as a plain list', async () => {
  const teacher = { id: 2, firstName: 'Ana', lastName: 'Kos' }
  const answer = { payload: [teacher], pagination: { page: 0, pageSize: 10, totalCount: 1 } }

  const { result } = await run(getHostTeachersByIds({ hostId: 3, teacherIds: [2] }), { answer })

  expect(result).toEqual([teacher])
})

it('reads an empty answer as no saved payment method', async () => {
  const { result } = await run(getMemberHostLatestPaymentMethod({ hostId: 3, paymentMethodType: 'card' }), {
    answer: '',
  })
  expect(result).toBeNull()
})
