import {
  AppointmentCheckoutFlowParts,
  AppointmentRandomPickingModes,
  AppointmentServiceCheckoutBehaviour,
} from '@/api/enumerations/entities'
import type { AppointmentService } from '@/api/records/appointments'

import { type WizardHost, type WizardState, WizardStep } from './wizardState'

const { VENUE, STAFF, TIME } = AppointmentCheckoutFlowParts
const { REQUIRE_LOCATION_AND_STAFF, REQUIRE_LOCATION_ONLY, REQUIRE_STAFF_ONLY } =
  AppointmentServiceCheckoutBehaviour
const { NONE, AUTO_PICK } = AppointmentRandomPickingModes

type Choice = Pick<WizardState, 'board' | 'service'>
type Settings = WizardHost['settings']

export const getStaffCount = (service?: Pick<AppointmentService, 'isMultiStaff'>) =>
  service?.isMultiStaff ? 2 : 1

/** Besides the member. */
export const getMostGuests = (service?: AppointmentService) =>
  service?.areGuestsAllowed ? service.maxAttendeeCapacity - 1 : 0

export const isStaffNeeded = ({ board, service }: Choice) => {
  const behaviour = service?.checkoutBehaviour
  if (behaviour === REQUIRE_LOCATION_ONLY) return false
  return (
    behaviour === REQUIRE_LOCATION_AND_STAFF || behaviour === REQUIRE_STAFF_ONLY || Boolean(board?.hasStaff)
  )
}

export const isVenueNeeded = ({ board, service }: Choice) => {
  const behaviour = service?.checkoutBehaviour
  if (behaviour === REQUIRE_STAFF_ONLY) return false
  return (
    behaviour === REQUIRE_LOCATION_AND_STAFF ||
    behaviour === REQUIRE_LOCATION_ONLY ||
    Boolean(board?.hasVenues)
  )
}

/** Who picks when the member doesn't: nobody, "any" as the member's choice, or always the host. */
export const getPickingModes = ({ board, service }: Choice, settings: Settings) => ({
  // A price that goes by the person can't be told before the person is known.
  staffMode: service?.hasCustomPriceTeachers
    ? NONE
    : (board?.staffRandomPickingMode ?? settings?.boardDefaultStaffRandomPickingMode ?? NONE),
  venueMode: board?.venueRandomPickingMode ?? settings?.boardDefaultVenueRandomPickingMode ?? NONE,
})

/** The board's order counts whole: what it leaves out is no step. */
export const getFlowOrder = (board: WizardState['board'], settings: Settings) =>
  [board?.checkoutFlowOrder, settings?.boardDefaultCheckoutFlowOrder].find(order => order?.length) ?? [
    VENUE,
    STAFF,
    TIME,
  ]

const getServiceSteps = (service?: AppointmentService): WizardStep[] => [
  ...(getMostGuests(service) > 0 ? [WizardStep.GUESTS] : []),
  ...(service?.appointmentServiceAddons.length ? [WizardStep.ADDONS] : []),
]

/** Also those that are passed over; the finish is no step of its own. */
export const getSteps = ({ board, service }: Choice, settings: Settings): WizardStep[] => [
  WizardStep.SERVICE,
  ...getServiceSteps(service),
  ...getFlowOrder(board, settings),
]

/** Where the member has something to choose. */
export const isStepOpen = (step: WizardStep, choice: Choice, settings: Settings) => {
  const { staffMode, venueMode } = getPickingModes(choice, settings)
  switch (step) {
    case STAFF:
      return isStaffNeeded(choice) && staffMode !== AUTO_PICK
    case VENUE:
      return isVenueNeeded(choice) && venueMode !== AUTO_PICK
    case TIME:
      return Boolean(choice.board?.hasStaff || choice.board?.hasVenues)
    default:
      return true
  }
}

/** Guests and add-ons never are: nobody has to choose any. */
export const isStepDone = (step: WizardStep, { service, venue, staff, time }: WizardState) => {
  switch (step) {
    case WizardStep.SERVICE:
      return service !== undefined
    case VENUE:
      return venue !== undefined
    case STAFF:
      return staff.length === getStaffCount(service)
    case TIME:
      return time !== undefined
    default:
      return false
  }
}

export const getNextStep = (step: WizardStep, choice: Choice, settings: Settings): WizardStep => {
  const steps = getSteps(choice, settings)
  const later = steps.slice(steps.indexOf(step) + 1)
  return later.find(next => isStepOpen(next, choice, settings)) ?? WizardStep.FINISH
}
