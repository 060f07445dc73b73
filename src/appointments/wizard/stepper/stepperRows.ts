import type { AppointmentStaff } from '@/api/records/appointments'

import { type WizardState, WizardStep } from '../state/wizardState'
import { getStaffCount } from '../state/wizardSteps'

type StepperInput = {
  wizard: WizardState
  steps: readonly WizardStep[]
  /** With those whom the host will pick. */
  shownStaff: readonly AppointmentStaff[]
  isStaffStepOpen: boolean
  isVenueStepOpen: boolean
}

const isStepDone = (step: WizardStep | undefined, { wizard, shownStaff }: StepperInput) => {
  const { service, venue, time } = wizard
  switch (step) {
    case WizardStep.SERVICE:
      return service !== undefined
    case WizardStep.VENUE:
      return venue !== undefined
    case WizardStep.STAFF:
      return shownStaff.length === getStaffCount(service)
    case WizardStep.TIME:
      return time !== undefined
    default:
      return false
  }
}

/** The steps as the member sees them, and how far along the list they are: in rows, the active one not counted. */
export const getStepperRows = (input: StepperInput) => {
  const { wizard, steps, isStaffStepOpen, isVenueStepOpen } = input
  const hidden: WizardStep[] = [
    WizardStep.GUESTS,
    WizardStep.ADDONS,
    ...(isStaffStepOpen ? [] : [WizardStep.STAFF]),
    ...(isVenueStepOpen ? [] : [WizardStep.VENUE]),
  ]
  const activePlace = steps.indexOf(wizard.activeStep)
  const isFinished = activePlace === -1

  const rows = steps.flatMap((step, place) =>
    hidden.includes(step)
      ? []
      : {
          step,
          isPast: isFinished || place < activePlace,
          isFuture: !isFinished && place > activePlace,
          canOpen: isStepDone(step, input) || isStepDone(steps[place - 1], input),
        },
  )
  // Guests and add-ons belong to the service: their steps lie within its row.
  const rowsDone = isFinished ? rows.length : rows.filter(({ isFuture }) => !isFuture).length - 1
  return { rows, rowsDone, isFinished }
}
