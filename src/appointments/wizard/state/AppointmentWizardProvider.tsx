import { type PropsWithChildren, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { AppointmentChoiceContext } from '@/bookings/appointmentChoice/AppointmentChoiceContext'
import { useHost } from '@/host/context/useHost'

import { makeAnyStaff, makeAnyVenue } from './anyRecords'
import { AppointmentWizardContext } from './AppointmentWizardContext'
import { deriveWizard, toAppointmentSelection } from './deriveWizard'
import { useMatchingReservation } from './useMatchingReservation'
import { EMPTY_WIZARD, type WizardHost } from './wizardState'

/** What the member chooses of one host's appointments, for as long as they stay with the host. */
export function AppointmentWizardProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation()
  const { hostId, host: hostRecord } = useHost()
  const [wizard, setWizard] = useState(EMPTY_WIZARD)
  const { existingReservation, isFetching, retry } = useMatchingReservation(wizard)

  const host: WizardHost = {
    settings: hostRecord?.appointmentSettings,
    isWaitlistOn: hostRecord?.appointmentWaitlistSettings?.isEnabled === true,
    anyStaff: makeAnyStaff({ name: t('Any staff'), hostId }),
    anyVenue: makeAnyVenue({ name: t('Any location'), hostId }),
  }
  const appointment = toAppointmentSelection(wizard, host, existingReservation)

  return (
    <AppointmentChoiceContext value={{ appointment }}>
      <AppointmentWizardContext
        value={{
          ...deriveWizard(wizard, host),
          wizard,
          host,
          change: change => setWizard(current => change(current, host)),
          existingReservation,
          canBook: appointment !== undefined && !isFetching && !retry,
          retryReservation: retry,
        }}
      >
        {children}
      </AppointmentWizardContext>
    </AppointmentChoiceContext>
  )
}
