/*
 * Checks when the choices add up to an appointment and when the spots left are shown. Both tests
 * start from one complete wizard and replace only what the case is about.
 */
import { deriveWizard, toAppointmentSelection } from './deriveWizard'
import { boardOf, host, serviceOf, staffOf, timeOf, venueOf } from './testRecords'
import { EMPTY_WIZARD, type WizardState } from './wizardState'

const full: WizardState = {
  ...EMPTY_WIZARD,
  activeStep: 'finish',
  board: boardOf({}),
  service: serviceOf({}),
  venue: venueOf(1),
  staff: [staffOf(1)],
  time: timeOf('2026-03-10T10:00:00.000Z'),
}

it.each<[string, Partial<WizardState>, boolean]>([
  ['everything chosen', {}, true],
  ['no place', { venue: undefined }, false],
  ['no person', { staff: [] }, false],
  ['one person where two are needed', { service: serviceOf({ isMultiStaff: true }) }, false],
  [
    'no person, where the host picks one',
    { staff: [], board: boardOf({ staffRandomPickingMode: 'auto-pick' }) },
    true,
  ],
  [
    'no place, where nobody is asked for it',
    { venue: undefined, board: boardOf({ checkoutFlowOrder: ['staff', 'time'] }) },
    true,
  ],
])('can be booked with %s: %s', (_, choice, canBook) => {
  // The row's fields replace those of the full wizard, so an explicit undefined takes a choice
  // away. The result itself isn't compared, only whether there is one.
  expect(toAppointmentSelection({ ...full, ...choice }, host) !== undefined).toBe(canBook)
})

it('tells how many spots are left where neither board nor host lets anybody pick', () => {
  // Both levels are set to null, because getPickingModes reads the host's settings as well as the
  // board.
  const board = boardOf({ staffRandomPickingMode: null, venueRandomPickingMode: null })
  const settings = { boardDefaultStaffRandomPickingMode: null, boardDefaultVenueRandomPickingMode: null }
  // The other conditions hold too: a capacity of 4 is above 1, and time is the last step here.
  const wizard: WizardState = {
    ...full,
    activeStep: 'time',
    board,
    service: serviceOf({ maxAttendeeCapacity: 4 }),
  }

  expect(deriveWizard(wizard, { ...host, settings }).areSpotsLeftShown).toBe(true)
})
