/*
 * Loads the reservation named in the route and shows its content, an error with a retry, or a
 * skeleton.
 */
import { useAppointmentReservation } from '@/bookings/bookingReads'
import { BaseDetailSkeleton } from '@/components/detail/BaseDetailSkeleton'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { AppointmentDetailContent, HERO_ASPECT_RATIO } from './AppointmentDetailContent'

/** One appointment that the member or a child of theirs has. */
export function AppointmentDetail() {
  const { appointmentReservationId } = useScreenParams(Screens.APPOINTMENT_DETAIL)
  const { data, isError, refetch } = useAppointmentReservation(appointmentReservationId)

  // Data is checked before the error, so a failed refetch leaves the loaded appointment on screen.
  if (data) return <AppointmentDetailContent appointment={data} />
  if (isError) return <DetailLoadFailed onRetry={() => void refetch()} />
  // The skeleton shares the content's picture ratio, so the layout doesn't jump when the data
  // arrives.
  return <BaseDetailSkeleton showHeroImage heroImageAspectRatio={HERO_ASPECT_RATIO} showProperties />
}
