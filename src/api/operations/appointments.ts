/*
 * Builds the requests for appointments: reading boards with their services, prices, venues, staff
 * and times, then booking, paying, joining, waiting and cancelling. An operation hands a callback
 * to authenticatedRequest, which supplies the client and the signed-in user, and memberPath builds
 * the address from that user. Ids that belong in the path are split off the arguments, and what
 * remains goes out as query or body. The six reservation bookings come from one factory and differ
 * only in body type and path ending. No state is kept here between calls.
 */
import { memberPath } from '@/api/core/apiPath'
import {
  API_APPOINTMENT_BOARDS,
  API_APPOINTMENT_RESERVATIONS,
  API_APPOINTMENT_SERVICES,
  API_APPOINTMENT_SERVICES_NEW,
  API_APPOINTMENTS,
  API_JOIN,
  API_WAITLIST,
} from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type {
  AppointmentBookingRequest,
  AppointmentCardOnFile,
  AppointmentMembershipPayment,
  AppointmentMoneyPayment,
  AppointmentOverlapsRequest,
  AwaitedAppointment,
  JoinedAppointment,
  NewAppointment,
} from '@/api/records/appointmentBookings'
import type {
  AppointmentAvailableTime,
  AppointmentBoard,
  AppointmentCancellationResult,
  AppointmentOverlaps,
  AppointmentPriceData,
  AppointmentReservation,
  AppointmentService,
  AppointmentStaff,
  AppointmentVenue,
  ExistingReservation,
} from '@/api/records/appointments'
import type { PaymentResponse, RestrictionCheck } from '@/api/records/payments'

export const getAppointmentBoards = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    // The type argument only tells the compiler what to expect. Nothing here checks the shape of
    // the answer at run time, and that goes for the other calls too.
    const { data } = await api.get<AppointmentBoard[]>(memberPath(user, API_APPOINTMENT_BOARDS), {
      params: { hostId },
    })
    return data
  })

export const getAppointmentBoardServices = (boardId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<{ appointmentService: AppointmentService }[]>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, API_APPOINTMENT_SERVICES),
      { params: { includeMultiStaff: true } },
    )
    // The service sits one level down in each entry, so withLists is applied to the nested object.
    // The spreads build new entries and leave the received ones unchanged.
    return data.map(entry => ({
      ...entry,
      appointmentService: withLists(entry.appointmentService, 'appointmentServiceAddons'),
    }))
  })

/**
 * Apart from the two path ids, these fields are named one by one in the request below, so a new
 * field must be added there as well to be sent.
 */
type PriceRulesArgs = {
  boardId: number
  serviceId: number
  /** The signed-in member when missing. */
  targetMemberId?: number | null
  appointmentAddonIds?: number[]
  appointmentStaffId?: number
  appointmentAdditionalStaffId?: number
  numberOfAttendees?: number
}

export const getAppointmentBoardServicePriceRules = ({
  boardId,
  serviceId,
  targetMemberId,
  appointmentAddonIds,
  appointmentStaffId,
  appointmentAdditionalStaffId,
  numberOfAttendees,
}: PriceRulesArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The fallback uses ??, so both null and undefined turn into the signed-in member's id, while
    // a given id is sent as it is.
    const { data } = await api.get<AppointmentPriceData>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, API_APPOINTMENT_SERVICES, serviceId, 'price-rules'),
      {
        params: {
          targetMemberId: targetMemberId ?? user.memberId,
          appointmentAddonIds,
          appointmentStaffId,
          appointmentAdditionalStaffId,
          numberOfAttendees,
        },
      },
    )
    return withLists(data, 'appliedPriceRuleDiscounts')
  })

/**
 * boardId and serviceId go into the path and the rest is spread into the query. A field added here
 * is therefore sent without any other change, under the name it has here.
 */
type MatchingReservationArgs = {
  boardId: number
  serviceId: number
  staffId?: number
  additionalStaffId?: number
  venueId?: number
  startsAt?: string
  appointmentAddonIds?: number[]
  durationInMinutes?: number
}

/** The reservation that a new booking can join, or null. */
export const getAppointmentBoardServiceMatchingReservation = ({
  boardId,
  serviceId,
  ...query
}: MatchingReservationArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The answer type admits an empty text beside null, so "no match" can arrive in two forms.
    const { data } = await api.get<ExistingReservation | '' | null>(
      memberPath(
        user,
        API_APPOINTMENT_BOARDS,
        boardId,
        API_APPOINTMENT_SERVICES,
        serviceId,
        'matching-reservation',
      ),
      { params: query },
    )
    // With ?? the empty text would get through to the callers. || turns both forms into null, and
    // a reservation, being an object, is truthy and passes unchanged.
    return data || null
  })

type BoardVenuesArgs = {
  boardId: number
  serviceId?: number
  startsAt?: string
  staffId?: number
  additionalStaffId?: number
  durationInMinutes?: number
  /** Also those that aren't free at the asked time. */
  includeUnavailable?: boolean
}

/**
 * Venues can be asked for with the chosen staff, and getAppointmentBoardStaff takes the chosen
 * venue, so either choice can narrow the other list.
 */
export const getAppointmentBoardVenues = ({ boardId, ...query }: BoardVenuesArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<AppointmentVenue[]>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, 'venues'),
      { params: query },
    )
    return data
  })

type RandomVenueArgs = {
  boardId: number
  serviceId?: number
  startsAt?: string
  durationInMinutes?: number
}

export const getAppointmentBoardRandomVenue = ({ boardId, ...query }: RandomVenueArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // Only the id of the picked venue comes back, not an AppointmentVenue record as in the full
    // list.
    const { data } = await api.get<{ appointmentVenueId: number }>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, 'venues', 'random-pick'),
      { params: query },
    )
    return data
  })

type BoardStaffArgs = {
  boardId: number
  serviceId?: number
  startsAt?: string
  venueId?: number
  durationInMinutes?: number
  appointmentAddonIds?: number[]
  /** Also those that aren't free at the asked time. */
  includeUnavailable?: boolean
}

export const getAppointmentBoardStaff = ({ boardId, ...query }: BoardStaffArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<AppointmentStaff[]>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, 'staff'),
      { params: query },
    )
    return data
  })

/**
 * Unlike the venue and staff queries, a range is required here. from and to are sent as the caller
 * wrote them, so their format is the caller's responsibility.
 */
type AvailableTimesArgs = {
  boardId: number
  serviceId?: number
  from: string
  to: string
  venueId?: number
  staffId?: number
  additionalStaffId?: number
  durationInMinutes?: number
  attendeeCount?: number
  appointmentAddonIds?: number[]
  allowJoinWithMultiTicket?: boolean
}

export const getAppointmentBoardAvailableTimes = ({ boardId, ...query }: AvailableTimesArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The times arrive as a list of lists and the grouping is kept, so a caller that wants one
    // flat list has to flatten it.
    const { data } = await api.get<AppointmentAvailableTime[][]>(
      memberPath(user, API_APPOINTMENT_BOARDS, boardId, 'available-times'),
      { params: query },
    )
    return data
  })

type ServiceRestrictedArgs = { serviceId: number; forMemberId?: number }

/**
 * No board takes part in this check. The path holds only the service id, under a different segment
 * from the board's services, and a missing forMemberId isn't replaced by the signed-in member as
 * it is for price rules.
 */
export const getIsAppointmentBoardServiceRestricted = ({ serviceId, forMemberId }: ServiceRestrictedArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<RestrictionCheck>(
      memberPath(user, API_APPOINTMENT_SERVICES_NEW, serviceId, 'is-restricted'),
      { params: { forMemberId } },
    )
    return data
  })

/** A read, although it's sent as a POST. */
export const getAppointmentReservationOverlaps = (body: AppointmentOverlapsRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<AppointmentOverlaps>(
      memberPath(user, API_APPOINTMENT_RESERVATIONS, 'overlaps'),
      body,
    )
    return withLists(data, 'failedTimes')
  })

/**
 * The answer is passed on as unknown, so a caller must narrow it before reading a field.
 */
export const getMemberAppointmentReservations = (hostIds: number[]) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(memberPath(user, API_APPOINTMENT_RESERVATIONS), {
      params: { hostIds },
    })
    return data
  })

export const getAppointmentReservation = (appointmentReservationId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<AppointmentReservation>(
      memberPath(user, API_APPOINTMENT_RESERVATIONS, appointmentReservationId),
    )
    return withLists(data, 'teachers', 'attendeeIds', 'appointmentAttendeeAddons')
  })

type DeleteReservationArgs = {
  appointmentReservationId: number
  /** The account whose booking is cancelled, when it isn't the member's own. */
  deleteForMemberId?: number
}

/**
 * The reservation id goes into the path and deleteForMemberId into the query, so the request has
 * no body.
 */
export const deleteAppointmentReservation = ({ appointmentReservationId, ...query }: DeleteReservationArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.delete<AppointmentCancellationResult>(
      memberPath(user, API_APPOINTMENT_RESERVATIONS, appointmentReservationId),
      { params: query },
    )
    return data
  })

/**
 * Works in two steps: the first call fixes the body type and the path ending, the second takes the
 * body and builds the request. The type must be written out, as the first call has no argument to
 * infer it from. With API_JOIN and 'pay', the two segments follow the reservations segment in that
 * order.
 */
const reservationBooking =
  <Request>(...action: string[]) =>
  (body: Request) =>
    authenticatedRequest(async ({ api, user }) => {
      // The answer has the same shape for all variants: a PaymentResponse around the reservation,
      // also where the body carries a card on file instead of a payment.
      const { data } = await api.post<PaymentResponse<AppointmentReservation>>(
        memberPath(user, API_APPOINTMENT_RESERVATIONS, ...action),
        body,
      )
      return data
    })

/**
 * Without an action the body is posted to the reservations path itself.
 */
export const bookAppointmentReservation =
  reservationBooking<AppointmentBookingRequest<NewAppointment, AppointmentCardOnFile>>()

export const payAppointmentReservation =
  reservationBooking<AppointmentBookingRequest<NewAppointment, AppointmentMoneyPayment>>('pay')

export const payAppointmentReservationWithMembership =
  reservationBooking<AppointmentBookingRequest<NewAppointment, AppointmentMembershipPayment>>(
    'membership-pay',
  )

/**
 * The joining variants take a JoinedAppointment where the booking ones take a NewAppointment, so
 * the two kinds of body can't be swapped unnoticed by the compiler.
 */
export const joinAppointmentReservation =
  reservationBooking<AppointmentBookingRequest<JoinedAppointment, AppointmentCardOnFile>>(API_JOIN)

export const joinPayAppointmentReservation = reservationBooking<
  AppointmentBookingRequest<JoinedAppointment, AppointmentMoneyPayment>
>(API_JOIN, 'pay')

export const joinPayAppointmentReservationWithMembership = reservationBooking<
  AppointmentBookingRequest<JoinedAppointment, AppointmentMembershipPayment>
>(API_JOIN, 'membership-pay')

/**
 * Goes to the waitlist path under the appointments segment, not the reservations one, and answers
 * with an id of the request instead of a payment response.
 */
export const joinAppointmentWaitlist = (body: AppointmentBookingRequest<AwaitedAppointment>) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<{ waitlistRequestId: number }>(
      memberPath(user, API_APPOINTMENTS, API_WAITLIST),
      body,
    )
    return data
  })

type DeleteWaitlistReservationArgs = { appointmentWaitlistReservationId: number }

/**
 * The callback returns the client's whole response instead of unwrapping data, unlike the other
 * operations here.
 */
export const deleteAppointmentWaitlistReservation = ({
  appointmentWaitlistReservationId,
}: DeleteWaitlistReservationArgs) =>
  authenticatedRequest(({ api, user }) =>
    api.delete<unknown>(memberPath(user, API_APPOINTMENTS, API_WAITLIST, appointmentWaitlistReservationId)),
  )
