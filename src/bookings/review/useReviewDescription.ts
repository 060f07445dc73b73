/*
 * Builds the sentence that tells the member which session or appointment a review is about. Both
 * reads are called on every render, as hooks must be, though the sentence comes from one of them.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { useAppointmentReservation, useSessionBooking } from '@/bookings/bookingReads'

type ReviewedIds = { sessionBookingId?: number; appointmentReservationId?: number }

/** Says what is being reviewed, and when it took place. */
export const useReviewDescription = ({ sessionBookingId, appointmentReservationId }: ReviewedIds) => {
  const { t } = useTranslation()
  const booking = useSessionBooking(sessionBookingId, { hasNoFace: true })
  const reservation = useAppointmentReservation(appointmentReservationId, { hasNoFace: true })

  // The dash in a placeholder such as {{-date}} turns off i18next's escaping, so an apostrophe or
  // slash comes out as it is.
  const getDescription = () => {
    if (booking.data) {
      const { startsAt, session } = booking.data
      return t('{{-sessionName}} with {{-teacherName}} on {{-date}}', {
        sessionName: session.sessionName,
        teacherName: session.teacher?.firstName ?? '',
        date: dayjs(startsAt).format(DATE_FORMAT),
      })
    }
    // Reached when there is no session booking; with neither record loaded there is no sentence,
    // and the caller shows none.
    if (!reservation.data) return undefined
    return t('{{-appointmentName}} on {{-date}}', {
      appointmentName: reservation.data.name,
      date: dayjs(reservation.data.startsAt).format(DATE_FORMAT),
    })
  }

  return { description: getDescription(), isLoading: booking.isLoading || reservation.isLoading }
}
