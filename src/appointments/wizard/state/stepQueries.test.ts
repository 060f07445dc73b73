/*
 * Checks which choices each step's query carries under three flow orders. The wizard has
 * everything chosen in each case, so a choice that is missing from a query was left out because of
 * the order.
 */
import { getStaffQuery, getTimesQuery, getVenuesQuery } from './stepQueries'
import { addonOf, boardOf, host, serviceOf, staffOf, timeOf, venueOf } from './testRecords'
import { EMPTY_WIZARD, type WizardState } from './wizardState'

const TEN = '2026-03-10T10:00:00.000Z'
/**
 * Staff 7 has the teacher id 107 and venue 5 the location id 205, so a query that took the wrong
 * one of the two ids would fail here.
 */
const chosen: WizardState = {
  ...EMPTY_WIZARD,
  service: serviceOf({ minDurationInMinutes: 60 }),
  addons: [addonOf(1, 15), addonOf(2, 30)],
  venue: venueOf(5),
  staff: [staffOf(7), staffOf(8)],
  time: timeOf(TEN),
  guests: [{ firstName: 'Ana', lastName: 'Bell', email: 'ana@plavern.test', existingMemberId: null }],
}
const day = new Date(TEN)

// Each step may only be narrowed by what was chosen before it, whatever is left of an earlier pass.
it.each([
  [
    ['venue', 'staff', 'time'] as const,
    { venue: {}, staff: { venueId: 5 }, time: { venueId: 5, staffId: 7, additionalStaffId: 8 } },
  ],
  [
    ['time', 'staff', 'venue'] as const,
    {
      venue: { startsAt: TEN, staffId: 7, additionalStaffId: 8 },
      staff: { startsAt: TEN },
      time: {},
    },
  ],
  [['time'] as const, { venue: {}, staff: {}, time: {} }],
])('asks in the order %s', (checkoutFlowOrder, narrowed) => {
  const wizard = { ...chosen, board: boardOf({ id: 3, checkoutFlowOrder: [...checkoutFlowOrder] }) }
  const common = { boardId: 3, serviceId: 1, durationInMinutes: 90 }

  // Choices that don't count are undefined in the query, which toEqual treats as absent.
  // Unavailable ones are included because the test host has its waitlist on.
  expect(getVenuesQuery(wizard, host)).toEqual({ ...common, includeUnavailable: true, ...narrowed.venue })
  expect(getStaffQuery(wizard, host)).toEqual({
    ...common,
    appointmentAddonIds: [1, 2],
    includeUnavailable: true,
    ...narrowed.staff,
  })
  // The member and one guest make two attendees. The bounds of the day depend on the device's time
  // zone, so only their type is checked.
  expect(getTimesQuery(wizard, host, day)).toEqual({
    ...common,
    appointmentAddonIds: [1, 2],
    attendeeCount: 2,
    allowJoinWithMultiTicket: true,
    from: expect.any(String),
    to: expect.any(String),
    ...narrowed.time,
  })
})
