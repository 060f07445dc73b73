import type {
  AppointmentAvailableTime,
  AppointmentBoard,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
  ExistingReservation,
} from '@/api/records/appointments'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'

/** The appointment that the member has put together in the wizard: enough to book it. */
export type AppointmentSelection = {
  selectedBoard: AppointmentBoard
  selectedService: AppointmentService
  defaultServiceAddons: AppointmentServiceAddon[]
  /** Its id is -1 for "any staff". */
  selectedStaff?: AppointmentStaff
  selectedAdditionalStaff?: AppointmentStaff
  /** Its id is -1 for "any location". */
  selectedVenue?: AppointmentVenue
  selectedTime: AppointmentAvailableTime
  defaultAdditionalTickets: AdditionalTicket[]
  selectedExistingReservation?: ExistingReservation
}
