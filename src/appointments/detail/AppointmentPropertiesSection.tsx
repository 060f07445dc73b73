/*
 * Shows the date, the time range and, if there is one, the location of an appointment as a list of
 * properties. Both ends are parsed once and shared by the two formatters.
 */
import dayjs from 'dayjs'

import type { AppointmentReservation } from '@/api/records/appointments'
import { PropertiesSection } from '@/components/detail/PropertiesSection'
import { formatDateRange, formatTimeRange } from '@/components/formatting/formatDateRange'
import { CalendarDayIcon, LocationIcon, TimeIcon } from '@ui/icons/semanticIcons'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'

interface AppointmentPropertiesSectionProps {
  /**
   * Picks just the fields it reads, so a caller needs no complete reservation.
   */
  appointment: Pick<AppointmentReservation, 'startsAt' | 'endsAt' | 'location'>
}

/** When and where: the member is on their way by the device's clock. */
export function AppointmentPropertiesSection({
  appointment: { startsAt, endsAt, location },
}: AppointmentPropertiesSectionProps) {
  const start = dayjs(startsAt)
  const end = dayjs(endsAt)

  // An empty location is left out like a missing one; `!!` keeps the empty string itself from
  // being rendered.
  return (
    <PropertiesSection>
      <PropertiesSectionItem iconName={CalendarDayIcon} text={formatDateRange(start, end)} />
      <PropertiesSectionItem iconName={TimeIcon} text={formatTimeRange(start, end)} />
      {!!location && <PropertiesSectionItem iconName={LocationIcon} text={location} />}
    </PropertiesSection>
  )
}
