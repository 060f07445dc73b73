/*
 * Books sessions, joins and leaves waitlists, and reads or cancels bookings for a member. Three
 * kinds of id are in play: paying takes a session's id, leaving a waitlist takes the waitlist
 * entry's, and the rest take a booking's. They are all plain numbers, so the compiler doesn't
 * notice a mix-up. Paying, paying later and joining a waitlist all answer with a PaymentResponse.
 */
import { memberPath } from '@/api/core/apiPath'
import { API_SESSION_BOOKINGS, API_SESSION_BOOKINGS_WAITLISTS, API_SESSIONS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { PaymentResponse } from '@/api/records/payments'
import type {
  CancellationPenaltyCheck,
  JoinSessionWaitlistRequest,
  PaySessionLaterRequest,
  PaySessionRequest,
  PaySessionWithMembershipRequest,
  SessionBooking,
} from '@/api/records/sessionBookings'

/**
 * One minute, for payLater alone; the other requests here set no timeout and keep the client's
 * own.
 */
const PAY_LATER_TIMEOUT_MS = 60_000

/**
 * sessionId goes into the path and is left out of the body, as in the two other ways to pay below.
 */
export const paySession = ({ sessionId, ...request }: { sessionId: number } & PaySessionRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_SESSIONS, sessionId, 'pay'),
      request,
    )
    return data
  })

export const paySessionWithMembership = ({
  sessionId,
  ...request
}: { sessionId: number } & PaySessionWithMembershipRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_SESSIONS, sessionId, 'membership-pay'),
      request,
    )
    return data
  })

export const payLater = ({ sessionId, ...request }: { sessionId: number } & PaySessionLaterRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    // The timeout belongs in the third argument: post takes the body second, so in its place the
    // options would be sent as data.
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_SESSIONS, sessionId, 'pay-later'),
      request,
      { timeout: PAY_LATER_TIMEOUT_MS },
    )
    return data
  })

/**
 * Here the path holds no session id, so the request body alone has to say which session is meant.
 */
export const addMemberSessionBookingsWaitlist = (request: JoinSessionWaitlistRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_SESSION_BOOKINGS_WAITLISTS),
      request,
    )
    return data
  })

/**
 * Takes the id of the waitlist entry, not that of the session or of a booking.
 */
export const cancelMemberSessionBookingsWaitlist = (sessionBookingWaitlistId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.delete<unknown>(
      memberPath(user, API_SESSION_BOOKINGS_WAITLISTS, sessionBookingWaitlistId),
    )
    return data
  })

export const getMemberSessionBooking = (sessionBookingId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<SessionBooking>(memberPath(user, API_SESSION_BOOKINGS, sessionBookingId))
    return data
  })

/**
 * Both fields are required, so a caller can't forget to say whose booking goes when it acts for
 * another account.
 */
type CancelBookingArgs = {
  sessionBookingId: number
  /** The account whose booking it is, the member's own included. */
  deleteForMemberId: number
}

export const cancelMemberSessionBooking = ({ sessionBookingId, deleteForMemberId }: CancelBookingArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The path is built from the user who cancels, even if the booking is another account's;
    // deleteForMemberId in the query tells the server whose it is.
    const { data } = await api.delete<unknown>(memberPath(user, API_SESSION_BOOKINGS, sessionBookingId), {
      params: { deleteForMemberId },
    })
    return data
  })

/**
 * Only asks about the penalty and cancels nothing. It's a separate request from
 * cancelMemberSessionBooking, which doesn't call it, so a caller that wants to warn the member has
 * to ask first.
 */
export const checkMemberSessionBookingCancellationStatus = ({
  sessionBookingId,
}: {
  sessionBookingId: number
}) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CancellationPenaltyCheck>(
      memberPath(user, API_SESSION_BOOKINGS, sessionBookingId, 'cancellation-penalty-check'),
    )
    return data
  })
