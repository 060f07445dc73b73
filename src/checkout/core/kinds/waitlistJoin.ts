import { EntityType } from '@/api/enumerations/entities'
import type { AppointmentSelection, CheckoutEntity, CheckoutSession } from '@/checkout/core/cart/cartTypes'

type FullnessOfSession = Pick<CheckoutSession, 'allowWaitlist' | 'waitlistFull' | 'sessionFull' | 'tierFull'>

export const isSessionWaitlistJoin = ({
  allowWaitlist,
  waitlistFull,
  sessionFull,
  tierFull,
}: FullnessOfSession) => Boolean(allowWaitlist && !waitlistFull && (sessionFull || tierFull))

/** The member has chosen someone, some place or some time that isn't free. */
export const isAppointmentWaitlistJoin = ({
  selectedVenue,
  selectedStaff,
  selectedAdditionalStaff,
  selectedTime,
}: Pick<
  AppointmentSelection,
  'selectedVenue' | 'selectedStaff' | 'selectedAdditionalStaff' | 'selectedTime'
>) =>
  [selectedVenue, selectedStaff, selectedAdditionalStaff].some(chosen => chosen && !chosen.isAvailable) ||
  (!selectedTime.isCutOff && (selectedTime.isTaken || !selectedTime.isAvailableForSelectedStaffIds))

export const isWaitlistJoin = (entity?: CheckoutEntity) => {
  if (entity?.type === EntityType.SESSION) return isSessionWaitlistJoin(entity.data)
  if (entity?.type === EntityType.APPOINTMENT) return isAppointmentWaitlistJoin(entity.data)
  return false
}
