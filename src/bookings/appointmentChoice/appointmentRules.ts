import type {
  AppointmentAvailableTime,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'

/** The time isn't free: the member can wait for it. */
export const isTimeWaitlistOnly = ({
  isCutOff,
  isTaken,
  isAvailableForSelectedStaffIds,
}: AppointmentAvailableTime) => !isCutOff && (isTaken || !isAvailableForSelectedStaffIds)

type Choice = {
  selectedVenue?: AppointmentVenue
  selectedStaff?: AppointmentStaff
  selectedAdditionalStaff?: AppointmentStaff
  selectedTime?: AppointmentAvailableTime
}

/** The member has chosen someone, some place or some time that isn't free. */
export const isAppointmentWaitlistJoin = ({
  selectedVenue,
  selectedStaff,
  selectedAdditionalStaff,
  selectedTime,
}: Choice) =>
  [selectedVenue, selectedStaff, selectedAdditionalStaff].some(chosen => chosen && !chosen.isAvailable) ||
  (selectedTime !== undefined && isTimeWaitlistOnly(selectedTime))

type Addons = readonly Pick<AppointmentServiceAddon, 'durationInMinutes'>[]

/** In minutes. Add-ons are given side by side: only the longest makes the appointment longer. */
export const getAppointmentTotalDuration = (serviceDuration: number, addons: Addons = []) =>
  serviceDuration + Math.max(0, ...addons.map(({ durationInMinutes }) => durationInMinutes ?? 0))
