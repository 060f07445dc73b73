/*
 * Tells the time step whether to show who has time at a slot, and opens the sheet that shows it.
 * What the member picks there comes back as the sheet's result and goes into the wizard together
 * with the time, in one change.
 */
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { AppointmentAvailableTime } from '@/api/records/appointments'
import { useHostContext } from '@/host/context/HostContext'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'

import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { getTimeStaffQuery } from '../state/stepQueries'
import { chooseStaffAndTime } from '../state/wizardChanges'
import { getStaffCount } from '../state/wizardSteps'
import { WizardStep } from '../state/wizardState'

/** Who leaves the choice of people open, or makes it next, can look who has time and choose from them. */
export const useTimeStaffChoice = () => {
  const { hostId, timezone } = useHostContext()
  const { wizard, host, steps, isStaffStepOpen, isVenueStepOpen, change } = useAppointmentWizard()
  // Undefined when the time is the last step, and then neither comparison below holds.
  const nextStep = steps[steps.indexOf(WizardStep.TIME) + 1]
  const staffCount = getStaffCount(wizard.service)

  // One placeholder among the chosen people is enough, even if the others are named.
  const isAnyChosen = wizard.staff.some(({ id }) => id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID)

  const chooseStaffAt = async (time: AppointmentAvailableTime) => {
    const result = await showSheet(Sheets.APTS_TIME_SLOT_STAFF, {
      payload: {
        hostId,
        query: getTimeStaffQuery(wizard, host, time.value),
        timezone,
        staffCount,
        // The place may narrow who can come.
        canChoose: !(nextStep === WizardStep.VENUE && isVenueStepOpen),
        chosenIds: wizard.staff.map(({ id }) => id),
      },
    })
    // Without a result the wizard stays as it was: neither the people nor the time are set.
    if (result) change(chooseStaffAndTime(result.selectedStaff, time))
  }

  return { isStaffShown: isStaffStepOpen && (isAnyChosen || nextStep === WizardStep.STAFF), chooseStaffAt }
}
