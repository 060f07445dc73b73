/*
 * Builds checkout entities for tests from just the fields given. The casts hide what was left out,
 * so code that reads another field gets undefined.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { CheckoutEntity, CheckoutSession } from '@/checkout/core/cart/cartTypes'
import type { Membership } from '@/api/records/memberships'

// What is bought, with only the fields that a test is about.

export const sessionOf = (fields: Partial<CheckoutSession>): CheckoutEntity => ({
  type: EntityType.SESSION,
  data: fields as CheckoutSession,
})

export const membershipOf = (fields: Partial<Membership>): CheckoutEntity => ({
  type: EntityType.MEMBERSHIP,
  data: fields as Membership,
})

type AppointmentFields = { selectedService?: Partial<AppointmentSelection['selectedService']> } & Partial<
  Omit<AppointmentSelection, 'selectedService'>
>
const FREE_TIME = { isAvailableForSelectedStaffIds: true }

/**
 * The given fields come last and replace the defaults whole: selectedTime isn't merged with the
 * free time, and an explicit undefined takes it away.
 */
export const appointmentOf = (fields: AppointmentFields): CheckoutEntity => ({
  type: EntityType.APPOINTMENT,
  data: { selectedService: {}, selectedTime: FREE_TIME, ...fields } as AppointmentSelection,
})
