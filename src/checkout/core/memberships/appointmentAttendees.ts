/*
 * Builds the list of attendees for an appointment from the signed-in member and the guests.
 */
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { CustomerFieldAnswers } from '@/api/records/payments'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'

type AttendeesInput = {
  /** The signed-in member's. */
  memberId: number
  buyForMemberId?: number
  customerFields?: CustomerFieldAnswers
  appointmentAddonIds: number[]
  guests: readonly AdditionalTicket[]
  isMemberComing: boolean
  /** They come on passes of the member's subscription. */
  areGuestsOnPasses: boolean
}

/**
 * The member comes first and is the only one marked as paying; if the member isn't coming, the
 * list holds guests alone and may be empty. Guests get the same add-ons as the member. Their
 * isGuest is true only when they come on passes, so a guest outside the subscription has false. A
 * member with two guests gives three entries.
 */
export const buildAppointmentAttendeeArray = ({
  memberId,
  buyForMemberId,
  customerFields = {},
  appointmentAddonIds,
  guests,
  isMemberComing,
  areGuestsOnPasses,
}: AttendeesInput): AppointmentAttendee[] => [
  ...(isMemberComing
    ? [
        {
          isGuest: false as const,
          isPaying: true as const,
          memberId,
          buyForMemberId,
          appointmentAddonIds,
          customerFields,
        },
      ]
    : []),
  ...guests.map(({ firstName, lastName, email }) => ({
    isGuest: areGuestsOnPasses,
    isPaying: false as const,
    firstName,
    lastName,
    email,
    appointmentAddonIds,
  })),
]
