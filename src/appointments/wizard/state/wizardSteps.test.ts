/*
 * Follows the steps a member meets, from the service to the finish, and compares their joined
 * names with an expected string. The table varies only the board and the service and passes no
 * host settings; the last test adds settings to see when they give way to the board. Only order
 * and presence of steps are looked at, not whether a step counts as done.
 */
import type { WizardHost, WizardStep } from './wizardState'
import type { getSteps } from './wizardSteps'
import { getNextStep } from './wizardSteps'
import { addonOf, boardOf, serviceOf } from './testRecords'

type Settings = WizardHost['settings']

/** All steps that a member passes, if they choose something in each. */
const walk = (choice: Parameters<typeof getSteps>[0], settings?: Settings) => {
  // The service is put in by hand, so it opens each expected string. Every turn then asks for the
  // step after the last one, until nothing open is left and getNextStep answers 'finish'. The
  // fallback to 'service' only satisfies the type, as the list is never empty.
  const passed: WizardStep[] = ['service']
  while (passed.at(-1) !== 'finish') passed.push(getNextStep(passed.at(-1) ?? 'service', choice, settings))
  return passed.join(' ')
}

const massage = serviceOf({})
const board = boardOf({})

it.each([
  ['no order of its own, nor of the host', board, massage, 'service venue staff time finish'],
  [
    'an order that leaves out the place',
    boardOf({ checkoutFlowOrder: ['time', 'staff'] }),
    massage,
    'service time staff finish',
  ],
  [
    'guests and add-ons',
    board,
    serviceOf({ areGuestsAllowed: true, maxAttendeeCapacity: 2, appointmentServiceAddons: [addonOf(1)] }),
    'service additional-tickets service-addons venue staff time finish',
  ],
  [
    'guests allowed, but room for one',
    board,
    serviceOf({ areGuestsAllowed: true, maxAttendeeCapacity: 1 }),
    'service venue staff time finish',
  ],
  ['neither staff nor places', boardOf({ hasStaff: false, hasVenues: false }), massage, 'service finish'],
  [
    'a service that needs a place only',
    board,
    serviceOf({ checkoutBehaviour: 'require-location-only' }),
    'service venue time finish',
  ],
  [
    'a service that needs staff on a board of places',
    boardOf({ hasStaff: false }),
    serviceOf({ checkoutBehaviour: 'require-staff-only' }),
    'service staff time finish',
  ],
  [
    'staff and place picked by the host',
    boardOf({ staffRandomPickingMode: 'auto-pick', venueRandomPickingMode: 'auto-pick' }),
    massage,
    'service time finish',
  ],
  [
    'staff with prices of their own, though the host picks',
    boardOf({ staffRandomPickingMode: 'auto-pick' }),
    serviceOf({ hasCustomPriceTeachers: true }),
    'service venue staff time finish',
  ],
])('steps with %s', (_, shownBoard, service, steps) => {
  expect(walk({ board: shownBoard, service })).toBe(steps)
})

it("goes by the host's settings only where the board has none", () => {
  // In the first call the host's order drops the place and its auto-pick drops the staff, which
  // leaves the time. In the second the board's 'none' is a value of its own and beats the
  // auto-pick, while its empty order counts as no order, so the host's still holds.
  const settings: Settings = {
    boardDefaultCheckoutFlowOrder: ['staff', 'time'],
    boardDefaultStaffRandomPickingMode: 'auto-pick',
  }

  expect(walk({ board, service: massage }, settings)).toBe('service time finish')
  expect(
    walk(
      { board: boardOf({ staffRandomPickingMode: 'none', checkoutFlowOrder: [] }), service: massage },
      settings,
    ),
  ).toBe('service staff time finish')
})
