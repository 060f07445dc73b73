import type {
  AppointmentAvailableTime,
  AppointmentBoard,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'
import type { HostSettings } from '@/api/records/hosts'
import { AppointmentCheckoutFlowParts } from '@/api/enumerations/entities'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'

export const WizardStep = {
  SERVICE: 'service',
  GUESTS: 'additional-tickets',
  ADDONS: 'service-addons',
  ...AppointmentCheckoutFlowParts,
  FINISH: 'finish',
} as const
export type WizardStep = (typeof WizardStep)[keyof typeof WizardStep]

/** All that the member has chosen so far. What the steps show follows from it. */
export type WizardState = {
  activeStep: WizardStep
  board?: AppointmentBoard
  service?: AppointmentService
  addons: AppointmentServiceAddon[]
  venue?: AppointmentVenue
  /** The main staff member first, then the second one of a service that needs two. */
  staff: AppointmentStaff[]
  /** Any moment of the day whose times are shown; without one the present day. */
  day?: Date
  time?: AppointmentAvailableTime
  guests: AdditionalTicket[]
}

export const EMPTY_WIZARD: WizardState = { activeStep: WizardStep.SERVICE, addons: [], staff: [], guests: [] }

/** What the host gives to its wizard. */
export type WizardHost = {
  settings: HostSettings['appointmentSettings']
  isWaitlistOn: boolean
  /** Stand for "any location" and "any staff". */
  anyVenue: AppointmentVenue
  anyStaff: AppointmentStaff
}
