/*
 * Runs each change on a wizard and checks two things: which choices survive and which step is open
 * afterwards. A choice made again keeps what came later, while a different one clears what follows
 * it in the flow's order. The last tests cover a time whose state has changed and choices made for
 * the member because there is no other.
 */
import { addonOf, boardOf, host, serviceOf, staffOf, timeOf, venueOf } from './testRecords'
import {
  changeGuests,
  chooseAddons,
  chooseBoard,
  chooseDay,
  chooseOnlyStaff,
  chooseOnlyVenue,
  chooseService,
  chooseStaff,
  chooseStaffAndTime,
  chooseTime,
  chooseVenue,
  leaveStep,
  skipAddons,
  type WizardChange,
} from './wizardChanges'
import { EMPTY_WIZARD, type WizardState } from './wizardState'

const guest = (email: string) => ({ firstName: '', lastName: '', email, existingMemberId: null })
/**
 * A capacity of 3 leaves room for the two guests of the full wizard, so choosing this service
 * again drops nobody.
 */
const service = serviceOf({
  areGuestsAllowed: true,
  maxAttendeeCapacity: 3,
  appointmentServiceAddons: [addonOf(1), addonOf(2)],
})
const ten = timeOf('2026-03-10T10:00:00.000Z')
const eleven = timeOf('2026-03-10T11:00:00.000Z')

/** Everything is chosen, in the order place, staff, time. */
const full: WizardState = {
  ...EMPTY_WIZARD,
  board: boardOf({}),
  service,
  addons: [addonOf(1)],
  guests: [guest('a'), guest('b')],
  venue: venueOf(1),
  staff: [staffOf(1)],
  day: new Date('2026-03-10'),
  time: ten,
}

/**
 * Sums up the choices in one line and leaves out empty ones, so a row shows at once what was
 * cleared. The hour is cut from the ISO text, "10" from "2026-03-10T10:00", and so doesn't depend
 * on the device's time zone. The day isn't listed.
 */
const listChosen = ({ service, addons, guests, venue, staff, time }: WizardState) =>
  [
    service && `service ${service.id}`,
    addons.length > 0 && `add-ons ${addons.map(({ id }) => id).join()}`,
    guests.length > 0 && `${guests.length} guests`,
    venue && `venue ${venue.id}`,
    staff.length > 0 && `staff ${staff.map(({ id }) => id).join()}`,
    time && `time ${time.value.slice(11, 13)}`,
  ]
    .filter(Boolean)
    .join(', ')

/**
 * Here the staff come after the time, so another time clears them. The venue is not in this order
 * and stays.
 */
const timeFirst = { ...full, board: boardOf({ checkoutFlowOrder: ['time', 'staff'] }) }
/**
 * A cleared venue doesn't become empty here but turns into the host's "any" venue, listed as -1.
 */
const pickedVenue = { ...full, board: boardOf({ venueRandomPickingMode: 'auto-pick' }) }

const ALL = 'service 1, add-ons 1, 2 guests, venue 1, staff 1, time 10'

// Each row has a name, the wizard before, the change, the choices left and the step open
// afterwards. The step stays "service" where a change doesn't move on. For example, a third guest
// is more than the two the time was chosen for, so the time goes, and with it the staff, who come
// later in that order. With a capacity of 2 only one guest can stay, and as the service is another
// one, its add-ons, venue, staff and time go too.
it.each<[string, WizardState, WizardChange, string, string]>([
  ['the board again', full, chooseBoard(boardOf({})), '', 'service'],
  ['the service again', full, chooseService(service), ALL, 'additional-tickets'],
  [
    'another service for fewer people',
    full,
    chooseService(serviceOf({ id: 2, areGuestsAllowed: true, maxAttendeeCapacity: 2 })),
    'service 2, 1 guests',
    'additional-tickets',
  ],
  [
    'another service where the host picks the place',
    pickedVenue,
    chooseService(serviceOf({ id: 2 })),
    'service 2, venue -1',
    'staff',
  ],
  [
    'one more add-on',
    full,
    chooseAddons([addonOf(1), addonOf(2)]),
    'service 1, add-ons 1,2, 2 guests',
    'service',
  ],
  ['no add-ons after all', full, skipAddons, 'service 1, 2 guests, venue 1, staff 1, time 10', 'venue'],
  ['another place', full, chooseVenue(venueOf(2)), 'service 1, add-ons 1, 2 guests, venue 2', 'staff'],
  ['the place again', full, chooseVenue(venueOf(1)), ALL, 'staff'],
  [
    'other staff',
    full,
    chooseStaff([staffOf(2)], { isFinal: true }),
    'service 1, add-ons 1, 2 guests, venue 1, staff 2',
    'time',
  ],
  [
    'another day',
    full,
    chooseDay(new Date('2026-03-11')),
    'service 1, add-ons 1, 2 guests, venue 1, staff 1',
    'service',
  ],
  [
    'another time at the end',
    full,
    chooseTime(eleven),
    'service 1, add-ons 1, 2 guests, venue 1, staff 1, time 11',
    'finish',
  ],
  [
    'another time before the staff',
    timeFirst,
    chooseTime(eleven),
    'service 1, add-ons 1, 2 guests, venue 1, time 11',
    'staff',
  ],
  [
    'another time before the staff, with the staff',
    timeFirst,
    chooseStaffAndTime([staffOf(1)], eleven),
    'service 1, add-ons 1, 2 guests, venue 1, staff 1, time 11',
    'finish',
  ],
  [
    'another time after the staff, with other staff',
    full,
    chooseStaffAndTime([staffOf(2)], eleven),
    'service 1, add-ons 1, 2 guests, venue 1, staff 2, time 11',
    'finish',
  ],
  [
    'one more guest before the time and the staff',
    timeFirst,
    changeGuests(guests => [...guests, guest('c')]),
    'service 1, add-ons 1, 3 guests, venue 1',
    'service',
  ],
  [
    'another guest instead',
    full,
    changeGuests(([first = guest('a')]) => [first, guest('c')]),
    ALL,
    'service',
  ],
  ['the end of the guests step', full, leaveStep('additional-tickets'), ALL, 'service-addons'],
])('choosing %s', (_, wizard, change, chosen, activeStep) => {
  // A change is a function that still needs the wizard and the host, whether a row builds it with
  // arguments or names it directly like skipAddons.
  const changed = change(wizard, host)

  expect(listChosen(changed)).toBe(chosen)
  expect(changed.activeStep).toBe(activeStep)
})

it('knows when a time that is chosen again has been taken meanwhile', () => {
  // The value is the same, so nothing after it is cleared, but the new record still replaces the
  // old one and brings its isTaken along.
  expect(chooseTime({ ...ten, isTaken: true })(full, host).time?.isTaken).toBe(true)
})

it('chooses what is the only choice, and leaves who comes back to it alone', () => {
  // Nothing is chosen yet for place and staff, and the service needs two people.
  const asked = { ...full, venue: undefined, staff: [], service: serviceOf({ isMultiStaff: true }) }

  expect(chooseOnlyVenue([venueOf(4)])(asked, host).venue?.id).toBe(4)
  // toBe asks for the very same object: with two venues to choose from, the change hands the state
  // back untouched, and the step stays open.
  expect(chooseOnlyVenue([venueOf(4), venueOf(5)])(asked, host)).toBe(asked)
  expect(chooseOnlyVenue([venueOf(4)])(full, host)).toBe(full)
  // One person can't fill two places, so nothing is chosen. With two people for two places, as in
  // the next line, both are taken and the wizard moves on to the time.
  expect(chooseOnlyStaff([staffOf(1)])(asked, host)).toBe(asked)
  expect(chooseOnlyStaff([staffOf(1), staffOf(2)])(asked, host)).toMatchObject({ activeStep: 'time' })
  // The full wizard already has the one person its service needs, so the only one on offer doesn't
  // replace them.
  expect(chooseOnlyStaff([staffOf(2)])(full, host)).toBe(full)
})
