import type { AppointmentServiceAddon } from '@/api/records/appointments'

type Durations = {
  /** In minutes. */
  serviceDuration: number
  appointmentAddons?: readonly Pick<AppointmentServiceAddon, 'durationInMinutes'>[]
}

/** Add-ons are done side by side: only the longest one counts. */
export const getAppointmentTotalDuration = ({ serviceDuration, appointmentAddons = [] }: Durations) =>
  serviceDuration + Math.max(0, ...appointmentAddons.map(addon => addon.durationInMinutes))
