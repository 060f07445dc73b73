import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { getAppointmentReservation } from '@/api/operations/appointments'
import { getMemberSessionBooking } from '@/api/operations/sessionBookings'
import { QUERY_APPOINTMENT_RESERVATION, QUERY_MEMBER_SESSION_BOOKING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

type ReviewedIds = { sessionBookingId?: number; appointmentReservationId?: number }

/** Says what is being reviewed, and when it took place. */
export const useReviewDescription = ({ sessionBookingId, appointmentReservationId }: ReviewedIds) => {
  const { t } = useTranslation()
  const booking = usePlavernQuery(
    [QUERY_MEMBER_SESSION_BOOKING, sessionBookingId],
    getMemberSessionBooking(sessionBookingId ?? 0),
    { enabled: sessionBookingId !== undefined },
  )
  const reservation = usePlavernQuery(
    [QUERY_APPOINTMENT_RESERVATION, appointmentReservationId],
    getAppointmentReservation(appointmentReservationId ?? 0),
    { enabled: appointmentReservationId !== undefined },
  )

  const getDescription = () => {
    if (booking.data) {
      const { startsAt, session } = booking.data
      return t('{{-sessionName}} with {{-teacherName}} on {{-date}}', {
        sessionName: session.sessionName,
        teacherName: session.teacher?.firstName ?? '',
        date: dayjs(startsAt).format(DATE_FORMAT),
      })
    }
    if (!reservation.data) return undefined
    return t('{{-appointmentName}} on {{-date}}', {
      appointmentName: reservation.data.name,
      date: dayjs(reservation.data.startsAt).format(DATE_FORMAT),
    })
  }

  return { description: getDescription(), isLoading: booking.isLoading || reservation.isLoading }
}
