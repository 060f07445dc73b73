import dayjs from 'dayjs'

import { AppointmentCheckoutFlowParts } from '@/api/enumerations/entities'
import { getAppointmentTotalDuration } from '@/bookings/appointmentChoice/appointmentRules'

import type { WizardHost, WizardState } from './wizardState'
import { getFlowOrder } from './wizardSteps'

const { VENUE, STAFF, TIME } = AppointmentCheckoutFlowParts

/** What comes later in the flow never narrows a step, though it may still be chosen from an earlier pass. */
const getEarlierChoices = (
  part: AppointmentCheckoutFlowParts,
  { board, venue, staff, time }: WizardState,
  settings: WizardHost['settings'],
) => {
  const order = getFlowOrder(board, settings)
  const earlier = order.slice(0, Math.max(0, order.indexOf(part)))
  const [first, second] = earlier.includes(STAFF) ? staff : []
  return {
    venueId: earlier.includes(VENUE) ? venue?.id : undefined,
    staffId: first?.id,
    additionalStaffId: second?.id,
    startsAt: earlier.includes(TIME) ? time?.value : undefined,
  }
}

const getServiceQuery = ({ board, service, addons }: WizardState) => ({
  boardId: board?.id ?? 0,
  serviceId: service?.id,
  durationInMinutes: getAppointmentTotalDuration(service?.minDurationInMinutes ?? 0, addons),
})

const getAddonIds = ({ addons }: WizardState) => (addons.length > 0 ? addons.map(({ id }) => id) : undefined)

/** Who can serve. Those who can't, too, where the member may wait for them. */
export const getStaffQuery = (wizard: WizardState, { settings, isWaitlistOn }: WizardHost) => {
  const { venueId, startsAt } = getEarlierChoices(STAFF, wizard, settings)
  return {
    ...getServiceQuery(wizard),
    venueId,
    startsAt,
    appointmentAddonIds: getAddonIds(wizard),
    includeUnavailable: isWaitlistOn,
  }
}

export const getVenuesQuery = (wizard: WizardState, { settings, isWaitlistOn }: WizardHost) => {
  const { staffId, additionalStaffId, startsAt } = getEarlierChoices(VENUE, wizard, settings)
  return {
    ...getServiceQuery(wizard),
    staffId,
    additionalStaffId,
    startsAt,
    includeUnavailable: isWaitlistOn,
  }
}

/** The times of one day of the device's calendar, whatever zone they are shown in. */
export const getTimesQuery = (wizard: WizardState, { settings }: WizardHost, day: Date) => {
  const { venueId, staffId, additionalStaffId } = getEarlierChoices(TIME, wizard, settings)
  return {
    ...getServiceQuery(wizard),
    from: dayjs(day).startOf('day').toISOString(),
    to: dayjs(day).endOf('day').toISOString(),
    venueId,
    staffId,
    additionalStaffId,
    attendeeCount: wizard.guests.length + 1,
    appointmentAddonIds: getAddonIds(wizard),
    allowJoinWithMultiTicket: true,
  }
}

/** Who can serve at one of the offered times. */
export const getTimeStaffQuery = (wizard: WizardState, { settings }: WizardHost, startsAt: string) => ({
  ...getServiceQuery(wizard),
  venueId: getEarlierChoices(TIME, wizard, settings).venueId,
  startsAt,
  appointmentAddonIds: getAddonIds(wizard),
})

/** A reservation of others that the booking would join. */
export const getMatchingReservationQuery = (wizard: WizardState) => ({
  ...getServiceQuery(wizard),
  serviceId: wizard.service?.id ?? 0,
  venueId: wizard.venue?.id,
  staffId: wizard.staff[0]?.id,
  additionalStaffId: wizard.staff[1]?.id,
  startsAt: wizard.time?.value,
  appointmentAddonIds: getAddonIds(wizard),
})
