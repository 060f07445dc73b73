import { useState } from 'react'

import { EntityType } from '@/api/enumerations/entities'
import { useChosenAppointment } from '@/bookings/appointmentChoice/AppointmentChoiceContext'

/** The appointment for which this checkout was opened. What the wizard holds later doesn't reach it. */
export const useAppointmentSelection = (entityType: EntityType) => {
  const chosen = useChosenAppointment()
  const [appointment] = useState(chosen)
  return entityType === EntityType.APPOINTMENT ? appointment : undefined
}
