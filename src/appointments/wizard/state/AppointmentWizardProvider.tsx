/*
 * Keeps the member's choices in one state value and works out the rest from it on each render: the
 * reservation the booking would join, the appointment and the flags for the steps. Two contexts
 * hand this down, one with the appointment alone and one with the whole wizard. Changes come back
 * as functions from state to state.
 */
import { type PropsWithChildren, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { AppointmentChoiceContext } from '@/bookings/appointmentChoice/AppointmentChoiceContext'
import { useHost } from '@/host/context/useHost'

import { getPlacesLeft } from '../options/capacity'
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

  // Until there is a host record the settings are undefined, and the comparison with true makes a
  // missing waitlist setting count as off.
  const host: WizardHost = {
    settings: hostRecord?.appointmentSettings,
    isWaitlistOn: hostRecord?.appointmentWaitlistSettings?.isEnabled === true,
    anyStaff: makeAnyStaff({ name: t('Any staff'), hostId }),
    anyVenue: makeAnyVenue({ name: t('Any location'), hostId }),
  }
  const appointment = toAppointmentSelection(wizard, host, existingReservation)
  // The room check below skips waitlist joins, which need no free place. Otherwise the member
  // counts too: with two guests, a reservation with fewer than three places left is too small.
  const derived = deriveWizard(wizard, host)
  // A time that was free for all who come can turn into a smaller group with the person chosen after it.
  const isGroupTooSmall =
    existingReservation !== undefined &&
    !derived.isWaitlistJoin &&
    getPlacesLeft({ occupiedByExistingReservations: [existingReservation], isUnavailable: false }) <
      wizard.guests.length + 1

  return (
    <AppointmentChoiceContext value={{ appointment }}>
      <AppointmentWizardContext
        value={{
          ...derived,
          wizard,
          host,
          // The updater form gives each change the latest state, so two changes made before the
          // next render build on each other instead of the second undoing the first.
          change: change => setWizard(current => change(current, host)),
          existingReservation,
          isGroupTooSmall,
          canBook: appointment !== undefined && !isFetching && !retry && !isGroupTooSmall,
          retryReservation: retry,
        }}
      >
        {children}
      </AppointmentWizardContext>
    </AppointmentChoiceContext>
  )
}
