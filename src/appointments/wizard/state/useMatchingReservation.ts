import { getAppointmentBoardServiceMatchingReservation } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_MATCHING_RESERVATION } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

import { wouldJoin } from '../options/capacity'
import { getMatchingReservationQuery } from './stepQueries'
import { type WizardState, WizardStep } from './wizardState'

/** The reservation that the booking would join: asked for at the finish, each time anew. */
export const useMatchingReservation = (wizard: WizardState) => {
  const isAsked = Boolean(
    wizard.activeStep === WizardStep.FINISH && wizard.board && wizard.service && wizard.time,
  )
  const query = getMatchingReservationQuery(wizard)
  const { data, isSuccess, isFetching, refetch } = usePlavernQuery(
    [QUERY_APPOINTMENT_MATCHING_RESERVATION, query],
    getAppointmentBoardServiceMatchingReservation(query),
    { enabled: isAsked },
  )

  return {
    // An answer to another question, or to none, would take the member to the wrong hour.
    existingReservation: isAsked && isSuccess ? (data ?? undefined) : undefined,
    isFetching: isAsked && isFetching,
    /** Others are booked into this time: beside them it could cost more, or be no group. */
    retry:
      isAsked && !isSuccess && !isFetching && wizard.time && wouldJoin(wizard.time) ? refetch : undefined,
  }
}
