/*
 * Translates a member event into the props of the general event card. The event's state gives the
 * button its label and colours, and together with the current time decides whether it is disabled.
 * Presses leave as plain data: the card's as parameters for navigation, the button's as a payload
 * for cancellation. The helpers at the end take the translate function as an argument, because
 * they are no hooks and can't fetch it themselves.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { MemberEventType, RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { isAppointmentCancellable, isSessionCancellable } from '@/bookings/cancellation/cancellability'
import {
  type BookingCancellationPayload,
  getEventCancellableMembers,
} from '@/bookings/cancellation/cancellableMember'
import {
  getEventButtonColorScheme,
  getEventButtonLabel,
  getIsEventButtonDisabled,
} from '@/bookings/eventCard/eventButton'
import { EventCard } from '@/bookings/eventCard/EventCard'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { getEventCardDateTimeProps } from '@/bookings/eventCard/getEventCardDateTimeProps'
import { mapMembersToAvatarBadgeData, useTeacherToAvatarBadge } from '@/components/people/avatarBadges'

import { getEventCardPressParams, type EventCardPressParams } from './getEventCardPressParams'
import { getEventState } from './getEventState'
import { getEventId, isSessionEvent } from './memberEventKinds'

/**
 * Takes over the event card's own props as optional ones, except onCardPress, which here receives
 * parameters built from the event.
 */
export interface MemberEventCardProps extends Partial<Omit<EventCardProps, 'onCardPress'>> {
  event: MemberEvent
  onCardPress: (params: EventCardPressParams) => void
  onButtonPress?: (cancellation: BookingCancellationPayload) => void
  /** The member has chosen children at the host: the card names those it is for. */
  isChildSelectorActive?: boolean
  /** For lists that mix hosts. */
  showHost?: boolean
  /** The card stands in a list of past bookings. */
  isAttendedEventsOnly?: boolean
}

/** One of the member's bookings or waitlist places. */
export function MemberEventCard({
  event,
  onCardPress,
  onButtonPress,
  isChildSelectorActive = false,
  showHost = false,
  isAttendedEventsOnly = false,
  ...card
}: MemberEventCardProps) {
  const { t } = useTranslation()
  const { getAvatarBadgeDataForTeacher } = useTeacherToAvatarBadge()
  // Handed to isCancellable on each render, so a button can become disabled while the card stays
  // on screen.
  const now = useNowByMinute()

  const state = getEventState({ event, isAttendedEventsOnly })
  // A session has a single teacher and an appointment a list, which may be empty.
  const teachers = isSessionEvent(event) ? [event.teacher] : event.teachers
  // This id stands for no particular place, so the location's own text is replaced by "Any
  // location".
  const isSomewhere = event.locationId === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID

  // The caller's remaining props are spread last and win over those derived from the event.
  // Teachers for whom no badge data comes back are dropped by the flatMap. Without onButtonPress
  // the button is still drawn, but has no press handler.
  return (
    <EventCard
      id={getEventId({ event }) ?? undefined}
      type={event.type}
      title={event.name}
      eventImageUri={event.imageUrl}
      hostImageUri={showHost ? event.host.profileImage : undefined}
      isOnline={isSessionEvent(event) ? !event.inPerson : undefined}
      teachers={teachers.flatMap(teacher => getAvatarBadgeDataForTeacher(teacher) ?? [])}
      location={isSomewhere ? t('Any location') : event.location}
      members={isChildSelectorActive ? mapMembersToAvatarBadgeData(event.members) : undefined}
      dateTimeProps={getEventCardDateTimeProps({
        startsAtDate: dayjs(event.startsAt),
        endsAtDate: dayjs(event.endsAt),
        sessionType: isSessionEvent(event) ? event.sessionType : undefined,
        duration: event.durationMinutes,
      })}
      badge={getPaymentBadge(event, t)}
      customLabel={getWaitlistLabel(event, t)}
      onCardPress={() => onCardPress(getEventCardPressParams({ event }))}
      ctaButton={{
        label: getEventButtonLabel({ state }),
        disabled: getIsEventButtonDisabled(state, isCancellable(event, now)),
        colorScheme: getEventButtonColorScheme(state),
        onPress:
          onButtonPress &&
          (() =>
            onButtonPress({
              cancellableMembers: getEventCancellableMembers(event),
              hostId: event.host.id,
              startsAt: event.startsAt,
            })),
      }}
      {...card}
    />
  )
}

type Translate = ReturnType<typeof useTranslation>['t']

/**
 * Waitlist places are in neither branch and count as cancellable at any time, so a member can
 * leave one even after the start.
 */
const isCancellable = (event: MemberEvent, now: number) => {
  if (event.type === MemberEventType.SESSION) return isSessionCancellable({ session: event }, now)
  if (event.type === MemberEventType.APPOINTMENT) return isAppointmentCancellable({ appointment: event }, now)
  return true
}

/**
 * Only booked appointments carry a payment badge. Full payment is tested first, so an appointment
 * with both flags set shows "Paid".
 */
const getPaymentBadge = (event: MemberEvent, t: Translate): EventCardProps['badge'] => {
  if (event.type !== MemberEventType.APPOINTMENT) return undefined
  if (event.isPaid) return { type: 'success', text: t('Paid') }
  return event.isDepositPaid ? { type: 'warning', text: t('Deposit paid') } : undefined
}

/**
 * A place of 3 reads "#3 on the waitlist" if the entry lets the place be shown. Appointment
 * requests get the text without a number, whatever their flag says.
 */
const getWaitlistLabel = (event: MemberEvent, t: Translate) => {
  const { type, showPlaceInWaitlist, placeInWaitlist } = event
  if (type === MemberEventType.SESSION_WAITLIST && showPlaceInWaitlist) {
    return t('#{{placeInWaitlist}} on the waitlist', { placeInWaitlist })
  }
  const isWaiting = type === MemberEventType.SESSION_WAITLIST || type === MemberEventType.APPOINTMENT_WAITLIST
  return isWaiting ? t('on the waitlist') : undefined
}
