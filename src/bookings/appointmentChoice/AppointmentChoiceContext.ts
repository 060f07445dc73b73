import { createContext, use } from 'react'

import type { AppointmentSelection } from './appointmentSelection'

type AppointmentChoice = {
  /** Nothing until a service and a time are chosen. */
  appointment?: AppointmentSelection
}

export const AppointmentChoiceContext = createContext<AppointmentChoice | undefined>(undefined)

/** The appointment that this host's wizard holds, also for those who don't know the wizard. */
export const useChosenAppointment = () => {
  const choice = use(AppointmentChoiceContext)
  if (!choice) throw new Error('useChosenAppointment must be used within an AppointmentWizardProvider')
  return choice.appointment
}
