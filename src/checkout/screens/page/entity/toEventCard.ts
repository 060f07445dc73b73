/*
 * Turns what is being booked into the props of an event card, so that sessions and appointments
 * can be drawn alike. One mapper takes a session, the other the separately chosen parts of an
 * appointment, and both leave the date and time wording to getEventCardDateTimeProps. Appointments
 * may carry a placeholder id for a venue or staff member picked at random, and that id must not
 * reach the card as a real place or name.
 */
import dayjs from 'dayjs'
import { t } from 'i18next'

import '@/i18n/dates'

import { MemberEventType, RANDOMLY_SELECTED_VENUE_OR_STAFF_ID, SessionType } from '@/api/enumerations/wire'
import type {
  AppointmentAvailableTime,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { getAppointmentTotalDuration } from '@/bookings/appointmentChoice/appointmentRules'
import { getEventCardDateTimeProps } from '@/bookings/eventCard/getEventCardDateTimeProps'
import type { AutoBookSessionData } from '@/checkout/core/cart/cartTypes'
import { formatFullName } from '@/components/formatting/formatFullName'

type SessionOfCard = Pick<
  AutoBookSessionData,
  | 'id'
  | 'sessionName'
  | 'topImage1'
  | 'topImage2'
  | 'hostName'
  | 'hostImage'
  | 'type'
  | 'semester'
  | 'durationMinutes'
  | 'startsAtInTimezoneDate'
  | 'endsAtInTimezoneDate'
  | 'location'
  | 'inPerson'
>

/**
 * The second image is used when the first is missing or an empty string. Weekdays are passed only
 * for a session with a semester; otherwise daysOfWeek is undefined.
 */
export const mapSessionToEventCard = (session: SessionOfCard): EventCardProps => ({
  id: session.id,
  type: MemberEventType.SESSION,
  title: session.sessionName,
  eventImageUri: session.topImage1 || session.topImage2,
  teachers: [{ name: session.hostName, imageUri: session.hostImage }],
  dateTimeProps: getEventCardDateTimeProps({
    startsAtDate: session.startsAtInTimezoneDate,
    endsAtDate: session.endsAtInTimezoneDate,
    sessionType: session.type,
    duration: session.durationMinutes,
    daysOfWeek: session.semester?.occurrences.map(({ dayOfWeek }) => dayOfWeek),
  }),
  location: session.location,
  isOnline: !session.inPerson,
})

type AppointmentOfCard = {
  appointmentService: AppointmentService
  appointmentStaff?: AppointmentStaff
  appointmentAdditionalStaff?: AppointmentStaff
  appointmentVenue?: AppointmentVenue
  appointmentAddons?: AppointmentServiceAddon[]
  selectedTime: AppointmentAvailableTime
  hostProfileImage?: string | null
  timezone: string
}

export const mapAppointmentToEventCard = ({
  appointmentService,
  appointmentStaff,
  appointmentAdditionalStaff,
  appointmentVenue,
  appointmentAddons,
  selectedTime,
  hostProfileImage,
  timezone,
}: AppointmentOfCard): EventCardProps => {
  // The chosen time is moved into the given timezone, so the card shows that zone's clock and not
  // the device's. The tz method exists only once the dayjs timezone plugin has been registered.
  const startsAt = dayjs(selectedTime.value).tz(timezone)
  const location = appointmentVenue?.location

  // Start and end are the same moment here; the length travels in duration, worked out from the
  // service's minimum minutes and the addons. With a staff member present their picture is taken
  // even if it is empty, and the host's image serves only when there is none. A randomly selected
  // venue yields no location.
  return {
    id: appointmentService.id,
    type: MemberEventType.APPOINTMENT,
    title: appointmentService.name,
    eventImageUri: appointmentStaff ? appointmentStaff.teacher.picture : hostProfileImage,
    teachers: mapAppointmentStaffToEventCardTeachers([appointmentStaff, appointmentAdditionalStaff]),
    dateTimeProps: getEventCardDateTimeProps({
      startsAtDate: startsAt,
      endsAtDate: startsAt,
      sessionType: SessionType.PRIVATE,
      duration: getAppointmentTotalDuration(appointmentService.minDurationInMinutes, appointmentAddons),
    }),
    location: location?.id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID ? undefined : location?.location,
  }
}

/** Who was picked by name; beside a name also that anybody may join. */
const mapAppointmentStaffToEventCardTeachers = (staff: (AppointmentStaff | undefined)[]) => {
  const chosen = staff.filter(person => person !== undefined)
  const named = chosen.filter(({ teacherId }) => teacherId !== RANDOMLY_SELECTED_VENUE_OR_STAFF_ID)
  // When nobody was picked by name the card gets no teachers at all, so a lone random choice does
  // not produce an "Any teacher" entry.
  if (named.length === 0) return undefined

  // A random pick adds one closing entry after the named people: one named teacher plus one random
  // gives two entries, while two named teachers give just those two.
  return [
    ...named.map(({ teacher }) => ({
      name: formatFullName(teacher),
      imageUri: teacher.picture,
    })),
    ...(chosen.length > named.length ? [{ name: t('Any teacher') }] : []),
  ]
}
