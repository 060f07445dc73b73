/*
 * Decides whether buying a session or an appointment means joining its waitlist.
 */
import { EntityType } from '@/api/enumerations/entities'
import { isAppointmentWaitlistJoin } from '@/bookings/appointmentChoice/appointmentRules'
import type { CheckoutEntity, CheckoutSession } from '@/checkout/core/cart/cartTypes'

type FullnessOfSession = Pick<CheckoutSession, 'allowWaitlist' | 'waitlistFull' | 'sessionFull' | 'tierFull'>

export const isSessionWaitlistJoin = ({
  allowWaitlist,
  waitlistFull,
  sessionFull,
  tierFull,
}: FullnessOfSession) => Boolean(allowWaitlist && !waitlistFull && (sessionFull || tierFull))

/**
 * Each of the two types has its own rule. Other types, and an entity that hasn't loaded yet, give
 * false, so false alone doesn't prove there is a free place.
 */
export const isWaitlistJoin = (entity?: CheckoutEntity) => {
  if (entity?.type === EntityType.SESSION) return isSessionWaitlistJoin(entity.data)
  if (entity?.type === EntityType.APPOINTMENT) return isAppointmentWaitlistJoin(entity.data)
  return false
}
