import { useState } from 'react'

import { getAppointmentReservation } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_RESERVATION } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { BaseDetailSkeleton } from '@/components/detail/BaseDetailSkeleton'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { AppointmentDetailContent } from './AppointmentDetailContent'

/** One appointment that the member or a child of theirs has. */
export function AppointmentDetail() {
  const { appointmentReservationId, showHeroImageSkeleton } = useScreenParams(Screens.APPOINTMENT_DETAIL)
  const {
    data: appointment,
    isError,
    refetch,
    dataUpdatedAt,
  } = usePlavernQuery(
    [QUERY_APPOINTMENT_RESERVATION, appointmentReservationId],
    getAppointmentReservation(appointmentReservationId),
  )
  const [openedAt] = useState(() => Date.now())

  if (appointment) {
    // What has begun is judged anew with every answer.
    const judgedAt = Math.max(openedAt, dataUpdatedAt)
    return <AppointmentDetailContent appointment={appointment} judgedAt={judgedAt} />
  }
  if (isError) return <DetailLoadFailed onRetry={() => void refetch()} />
  return <BaseDetailSkeleton showHeroImage={showHeroImageSkeleton} showProperties />
}
