import { type WizardState, WizardStep } from '../state/wizardState'
import { isStepDone } from '../state/wizardSteps'

// Guests and add-ons belong to the service: their steps lie within its row.
const WITHIN_SERVICE: readonly WizardStep[] = [WizardStep.GUESTS, WizardStep.ADDONS]

type StepperInput = {
  wizard: WizardState
  steps: readonly WizardStep[]
  isStaffStepOpen: boolean
  isVenueStepOpen: boolean
}

/** The steps as the member sees them, and how far along the list they are: in rows, the active one not counted. */
export const getStepperRows = ({ wizard, steps, isStaffStepOpen, isVenueStepOpen }: StepperInput) => {
  const passed = steps.filter(
    step => (step !== WizardStep.STAFF || isStaffStepOpen) && (step !== WizardStep.VENUE || isVenueStepOpen),
  )
  const shown = passed.filter(step => !WITHIN_SERVICE.includes(step))
  const isDone = (step?: WizardStep) => step !== undefined && isStepDone(step, wizard)

  const activePlace = steps.indexOf(wizard.activeStep)
  const isFinished = activePlace === -1

  const rows = shown.map((step, row) => {
    const place = steps.indexOf(step)
    // Guests and add-ons are never done: nobody gets past them before they have chosen what comes next.
    const isReached = isDone(step) || isDone(passed[passed.indexOf(step) - 1])
    return {
      step,
      isPast: isFinished || place < activePlace,
      isFuture: !isFinished && place > activePlace,
      canOpen: isReached && shown.slice(0, row).every(isDone),
    }
  })
  const rowsDone = isFinished ? rows.length : rows.filter(({ isFuture }) => !isFuture).length - 1
  return { rows, rowsDone, isFinished }
}
