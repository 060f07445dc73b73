/*
 * Works out from the wizard's state and the host's settings what the screens show and what the
 * checkout takes, and keeps nothing itself. The staff for both go through the same helper, so the
 * person shown and the person booked agree. An appointment exists only once each open step of the
 * flow is done.
 */
import { AppointmentRandomPickingModes } from '@/api/enumerations/entities'
import type { ExistingReservation } from '@/api/records/appointments'
import { isAppointmentWaitlistJoin } from '@/bookings/appointmentChoice/appointmentRules'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'

import type { WizardHost, WizardState } from './wizardState'
import {
  getFlowOrder,
  getPickingModes,
  getStaffCount,
  getSteps,
  isStaffNeeded,
  isStepDone,
  isStepOpen,
} from './wizardSteps'

const { NONE, AUTO_PICK, CUSTOMER_PICK } = AppointmentRandomPickingModes

/** Where the host always picks who comes, "any staff" stands in their places. */
const getShownStaff = (wizard: WizardState, { settings, anyStaff }: WizardHost) => {
  // An auto-picked place is put into the state when choices are cleared, but auto-picked staff
  // stay an empty list there and are filled in only here. One person chosen out of two is left as
  // it is.
  const isPickedByHost =
    wizard.staff.length === 0 &&
    isStaffNeeded(wizard) &&
    wizard.board?.hasStaff &&
    getPickingModes(wizard, settings).staffMode === AUTO_PICK
  // A service that needs two people gets "any staff" twice, which fills both the selected and the
  // additional place of the appointment.
  return isPickedByHost ? Array.from({ length: getStaffCount(wizard.service) }, () => anyStaff) : wizard.staff
}

/** All that follows from the member's choices. */
export const deriveWizard = (wizard: WizardState, host: WizardHost) => {
  const { service, venue, staff, time } = wizard
  const { staffMode, venueMode } = getPickingModes(wizard, host.settings)
  const steps = getSteps(wizard, host.settings)
  const [selectedStaff, selectedAdditionalStaff] = staff

  return {
    steps,
    shownStaff: getShownStaff(wizard, host),
    isStaffStepOpen: isStepOpen('staff', wizard, host.settings),
    isVenueStepOpen: isStepOpen('venue', wizard, host.settings),
    isAnyStaffOffered: staffMode === CUSTOMER_PICK,
    isAnyVenueOffered: venueMode === CUSTOMER_PICK,
    /** Only once nothing else can change them. */
    areSpotsLeftShown:
      (service?.maxAttendeeCapacity ?? 0) > 1 &&
      wizard.activeStep === steps.at(-1) &&
      staffMode === NONE &&
      venueMode === NONE,
    isWaitlistJoin:
      host.isWaitlistOn &&
      isAppointmentWaitlistJoin({
        selectedVenue: venue,
        selectedStaff,
        selectedAdditionalStaff,
        selectedTime: time,
      }),
  }
}

/** The appointment as the checkout takes it; nothing while something is missing. */
export const toAppointmentSelection = (
  wizard: WizardState,
  host: WizardHost,
  existingReservation?: ExistingReservation,
): AppointmentSelection | undefined => {
  const { board, service, time } = wizard
  // Only a step that is both in the flow and open can hold the booking back. With the order staff,
  // time a missing venue doesn't matter; with the venue in the order and open it does.
  const isLeftOut = getFlowOrder(board, host.settings).some(
    step => isStepOpen(step, wizard, host.settings) && !isStepDone(step, wizard),
  )
  // Board, service and time are required whatever the flow's order says, and this check also
  // narrows their types for the result below.
  if (!board || !service || !time || isLeftOut) return undefined

  const [selectedStaff, selectedAdditionalStaff] = getShownStaff(wizard, host)
  return {
    selectedBoard: board,
    selectedService: service,
    defaultServiceAddons: wizard.addons,
    selectedStaff,
    selectedAdditionalStaff,
    selectedVenue: wizard.venue,
    selectedTime: time,
    defaultAdditionalTickets: wizard.guests,
    selectedExistingReservation: existingReservation,
  }
}
