/*
 * Checks which rows the stepper shows, which of them can be opened and how many are done. Each
 * wizard state first goes through deriveWizard with the test host, so the cases also depend on how
 * that finds the steps and who picks staff or place. The result is squeezed into one string for
 * comparison.
 */
import { boardOf, host, serviceOf, staffOf, timeOf, venueOf } from '../state/testRecords'
import { deriveWizard } from '../state/deriveWizard'
import { EMPTY_WIZARD, type WizardState } from '../state/wizardState'
import { getStepperRows } from './stepperRows'

const start: WizardState = { ...EMPTY_WIZARD, board: boardOf({}) }
const staffByHost = boardOf({ staffRandomPickingMode: 'auto-pick' })
/**
 * Has no time yet and still stands at the service, so the cases set the active step themselves.
 * Its service allows one guest, which puts a guests step between the service and the next row.
 */
const chosen: WizardState = {
  ...start,
  service: serviceOf({ areGuestsAllowed: true, maxAttendeeCapacity: 2 }),
  venue: venueOf(1),
  staff: [staffOf(1)],
}

/** The steps that can be opened in brackets, and how many of them are done. */
const show = (wizard: WizardState) => {
  // '[service] venue time 1' reads as three rows, of which only the service can be opened, with
  // one row done.
  const { rows, rowsDone } = getStepperRows({ wizard, ...deriveWizard(wizard, host) })
  return `${rows.map(({ step, canOpen }) => (canOpen ? `[${step}]` : step)).join(' ')} ${rowsDone}`
}

// Two cases are easy to misread. With guests open, only the service row isn't in the future, and
// less the active row that gives 0. With one of two staff, the staff row opens because the place
// before it is done, but the time stays shut until the second person is chosen.
it.each<[string, WizardState, string]>([
  ['at the start', start, 'service venue staff time 0'],
  [
    'with the guests, within the service',
    { ...chosen, activeStep: 'additional-tickets' },
    '[service] [venue] [staff] [time] 0',
  ],
  [
    'at the place',
    { ...chosen, venue: undefined, staff: [], activeStep: 'venue' },
    '[service] venue staff time 1',
  ],
  [
    'with one of two staff',
    { ...chosen, service: serviceOf({ isMultiStaff: true }), activeStep: 'staff' },
    '[service] [venue] [staff] time 2',
  ],
  ['at the start, where the host picks the staff', { ...start, board: staffByHost }, 'service venue time 0'],
  [
    'at the place, where the host picks the staff',
    { ...chosen, venue: undefined, staff: [], board: staffByHost, activeStep: 'venue' },
    '[service] venue time 1',
  ],
  [
    'at the staff, where the host picks the place',
    {
      ...chosen,
      venue: host.anyVenue,
      staff: [],
      board: boardOf({ venueRandomPickingMode: 'auto-pick', checkoutFlowOrder: ['staff', 'venue', 'time'] }),
      activeStep: 'staff',
    },
    '[service] staff time 1',
  ],
  [
    'at the time, where the host picks the staff',
    { ...chosen, staff: [], board: staffByHost, activeStep: 'time' },
    '[service] [venue] [time] 2',
  ],
  [
    'at the end',
    { ...chosen, time: timeOf('2026-03-10T10:00:00.000Z'), activeStep: 'finish' },
    '[service] [venue] [staff] [time] 4',
  ],
])('%s', (_, wizard, rows) => {
  expect(show(wizard)).toBe(rows)
})
