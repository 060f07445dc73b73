/*
 * Answers the read requests of the booking flow: boards, their services, prices, venues, staff,
 * free times and reservations that can be joined. Handlers resolve the ids from the path or query
 * to stored records, then hand those with the choices made so far to the pricing and slot
 * functions. Choices are mostly optional because the same requests can be made before a time,
 * place or person is picked. Nothing here writes to the world.
 */
import { flag, instant, integer, listOf, oneOf, optional } from '../http/fields'
import { found } from '../http/refusal'
import { memberApi } from '../http/routes'
import { priceOf } from '../world/appointments/appointmentPrice'
import { attendeesOf, findBoard, findService } from '../world/appointments/reservations'
import { availableTimes, findJoinable, staffFor, venuesFor } from '../world/appointments/slots'

/**
 * Shared by optional numbers in general, so durations and attendee counts use it as well as ids.
 */
const id = optional(integer)
/**
 * Spread into the queries that accept add-ons, so they agree on the parameter's name and form.
 */
const addons = { appointmentAddonIds: optional(listOf(integer)) }

/**
 * The board and service lists strip stored fields by naming them in the destructuring and sending
 * the rest. A field newly added to the stored records is therefore sent to clients unless it is
 * named there too.
 */
export const appointmentBoardRoutes = [
  memberApi.get('appointment-boards', { query: { hostId: integer } }, ({ world, query }) =>
    world.appointmentBoards
      .filter(board => board.hostId === query.hostId)
      .map(({ hostId, teacherIds, placeIds, ...board }) => board),
  ),
  memberApi.get(
    'appointment-boards/:boardId/services',
    { query: { includeMultiStaff: oneOf('true') } },
    ({ world, ids }) =>
      world.appointmentServices
        .filter(service => service.boardId === ids.boardId)
        .map(({ hostId, boardId, teacherPrices, priceRule, isOnline, ...appointmentService }) => ({
          appointmentService,
        })),
  ),
  memberApi.get(
    'appointment-boards/:boardId/services/:serviceId/price-rules',
    {
      query: {
        ...addons,
        targetMemberId: integer,
        appointmentStaffId: id,
        appointmentAdditionalStaffId: id,
        numberOfAttendees: id,
      },
    },
    ({ world, ids, query }) =>
      priceOf(findService(world, ids.serviceId), {
        addonIds: query.appointmentAddonIds,
        staffId: query.appointmentStaffId,
        attendees: query.numberOfAttendees,
      }),
  ),
  memberApi.get(
    'appointment-boards/:boardId/services/:serviceId/matching-reservation',
    {
      query: {
        ...addons,
        staffId: id,
        additionalStaffId: id,
        venueId: id,
        startsAt: optional(instant),
        durationInMinutes: id,
      },
    },
    ({ world, ids, query: { startsAt, staffId, additionalStaffId, venueId, durationInMinutes = 0 } }) => {
      // Looked up before the time is considered, since the answer also needs the service's
      // capacity.
      const service = findService(world, ids.serviceId)
      // Without a start time there is nothing to match, so the search is skipped and the answer is
      // null. Staff not chosen stay in the list as undefined.
      const reservation =
        startsAt &&
        findJoinable(world, service, {
          startsAt,
          minutes: durationInMinutes,
          venueId,
          staffIds: [staffId, additionalStaffId],
        })
      // The head count comes from the reservation and the limit from its service, so a client can
      // work out the places left: 3 attendees with a capacity of 8 leaves 5. A reservation without
      // isFreeToJoin reports false.
      return reservation
        ? {
            id: reservation.id,
            numberOfAttendees: attendeesOf(reservation),
            maxAttendeeCapacity: service.maxAttendeeCapacity,
            isZeroPaymentForced: reservation.isFreeToJoin ?? false,
            isZeroDepositPaymentForced: false,
          }
        : null
    },
  ),
  memberApi.get(
    'appointment-boards/:boardId/venues',
    {
      query: {
        serviceId: integer,
        startsAt: optional(instant),
        staffId: id,
        additionalStaffId: id,
        durationInMinutes: id,
        includeUnavailable: optional(flag),
      },
    },
    ({ world, ids, query }) =>
      venuesFor(world, findBoard(world, ids.boardId), findService(world, query.serviceId), {
        startsAt: query.startsAt,
        minutes: query.durationInMinutes,
        staffIds: [query.staffId, query.additionalStaffId],
      }),
  ),
  memberApi.get(
    'appointment-boards/:boardId/venues/random-pick',
    { query: { serviceId: integer, startsAt: optional(instant), durationInMinutes: id } },
    ({ world, ids, query }) => {
      // Takes the first venue of the list. An empty list leaves it undefined, which is why it
      // passes through found before its id is read.
      const [venue] = venuesFor(world, findBoard(world, ids.boardId), findService(world, query.serviceId), {})
      return { appointmentVenueId: found(venue, 'Location').id }
    },
  ),
  memberApi.get(
    'appointment-boards/:boardId/staff',
    {
      query: {
        ...addons,
        serviceId: integer,
        startsAt: optional(instant),
        venueId: id,
        durationInMinutes: id,
        includeUnavailable: optional(flag),
      },
    },
    ({ world, ids, query }) =>
      staffFor(world, findBoard(world, ids.boardId), findService(world, query.serviceId), {
        startsAt: query.startsAt,
        minutes: query.durationInMinutes,
        venueId: query.venueId,
      }).filter(staff => query.includeUnavailable || staff.isAvailable),
  ),
  memberApi.get(
    'appointment-boards/:boardId/available-times',
    {
      query: {
        ...addons,
        serviceId: integer,
        from: instant,
        to: instant,
        venueId: id,
        staffId: id,
        additionalStaffId: id,
        durationInMinutes: id,
        attendeeCount: id,
        allowJoinWithMultiTicket: optional(flag),
      },
    },
    ({ world, ids, query }) => {
      // Needed before the query is unpacked, because the default duration below comes from it.
      const service = findService(world, query.serviceId)
      // The default applies when the duration is left out: with a service minimum of 30, no value
      // searches for 30 minutes, while a sent 45 is used as it is.
      const { from, to, venueId, durationInMinutes: minutes = service.minDurationInMinutes } = query
      // The main staff member comes first and the additional one second; an unchosen one keeps its
      // position as undefined.
      const staffIds = [query.staffId, query.additionalStaffId]
      // The result is wrapped in an outer array with this single element, so clients read the
      // times from its first entry.
      return [
        availableTimes(world, findBoard(world, ids.boardId), service, {
          from,
          to,
          minutes,
          venueId,
          staffIds,
        }),
      ]
    },
  ),
  memberApi.get('appointment-services/:serviceId/is-restricted', { query: { forMemberId: id } }, () => ({
    hasRestrictedAccess: false,
    reasonType: null,
    anyChildHasAccess: true,
  })),
]
