import { createContext, use } from 'react'

import type { ExistingReservation } from '@/api/records/appointments'

import type { deriveWizard } from './deriveWizard'
import type { WizardChange } from './wizardChanges'
import type { WizardHost, WizardState } from './wizardState'

type AppointmentWizardContextValue = ReturnType<typeof deriveWizard> & {
  wizard: WizardState
  host: WizardHost
  change: (change: WizardChange) => void
  /** The booking would join it. */
  existingReservation?: ExistingReservation
  /** It has no place for each of the people who come. */
  isGroupTooSmall: boolean
  /** Everything is chosen, and what would be joined is known and has room. */
  canBook: boolean
  /** Asks again what would be joined; given where others are booked and nobody knows. */
  retryReservation?: () => unknown
}

export const AppointmentWizardContext = createContext<AppointmentWizardContextValue | undefined>(undefined)

export const useAppointmentWizard = () => {
  const value = use(AppointmentWizardContext)
  if (!value) throw new Error('useAppointmentWizard must be used within an AppointmentWizardProvider')
  return value
}
