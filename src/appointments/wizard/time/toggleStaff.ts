import type { AppointmentStaff } from '@/api/records/appointments'

/** One person takes the other's place; two are chosen and unchosen one by one. */
export const toggleStaff = (
  chosen: AppointmentStaff[],
  staff: AppointmentStaff,
  staffCount: number,
): AppointmentStaff[] => {
  if (staffCount === 1) return [staff]
  const others = chosen.filter(({ teacherId }) => teacherId !== staff.teacherId)
  if (others.length < chosen.length) return others
  return chosen.length < staffCount ? [...chosen, staff] : chosen
}
