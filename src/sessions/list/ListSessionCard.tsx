/*
 * Draws one session as an event card and decides what its button does. The session's standing for
 * this member, taken at the current minute, yields the button's label, colour and disabled state
 * as well as the choice between booking and cancelling. The card itself navigates nowhere: it
 * hands ids or a cancellation to its callbacks. Lists also use the id helper here for their row
 * keys, so rows and callbacks agree on which id stands for a session.
 */
import type { ReactNode } from 'react'

import { MemberEventStateType, MemberEventType } from '@/api/enumerations/wire'
import type { HostSession, WithTimezoneDates } from '@/api/records/sessions'
import { getEventCapacityLabel } from '@/bookings/availability/capacity'
import { type BookAgainFlags, getSessionStanding } from '@/bookings/availability/sessionState'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { isSessionCancellable } from '@/bookings/cancellation/cancellability'
import {
  type BookingCancellationPayload,
  getSessionCancellableMembers,
} from '@/bookings/cancellation/cancellableMember'
import {
  getEventButtonColorScheme,
  getEventButtonLabel,
  getIsEventButtonDisabled,
} from '@/bookings/eventCard/eventButton'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { DEFAULT_EVENT_CARD_HEIGHT } from '@/bookings/eventCard/eventCardProps'
import { getEventCardDateTimeProps } from '@/bookings/eventCard/getEventCardDateTimeProps'
import { mapMembersToAvatarBadgeData, mapTeacherToAvatarBadgeData } from '@/components/people/avatarBadges'
import type { HostWording } from '@/i18n/hostWording'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

type SessionIds = {
  sessionId: number
  /** Given where the card stands for both halves of a hybrid class. */
  hybridOnlineSessionId?: number
}

export interface ListSessionCardProps {
  session: WithTimezoneDates<HostSession>
  hostId: number
  /** The signed-in member. */
  memberId: number
  /**
   * Worked out by the list for each session, as it depends on the host and on guest passes that
   * the card doesn't know.
   */
  isBookAgainActive: BookAgainFlags
  /** Words the buttons, and says whether members see how many places are left. */
  host?: HostWording & { showSpotsRemaining?: boolean }
  /** For lists that show a single day. */
  hideDate?: boolean
  /**
   * Gets both ids for a hybrid class, so that whoever handles it can offer either half.
   */
  onBook: (session: SessionIds) => void
  onCancel: (cancellation: BookingCancellationPayload) => void
  onCardPress: (session: SessionIds & { hasImage: boolean }) => void
  /**
   * Called as the finger goes down, before the press is complete, which leaves time to prepare the
   * detail screen.
   */
  onCardPressIn: (sessionId: number) => void
}

/**
 * A session without an id of its own is a grouped hybrid class. Its in-person half then gives the
 * main id: halves 12 (in person) and 13 (online) become sessionId 12 with hybridOnlineSessionId
 * 13. The comparison is with undefined, so an id of 0 would still count as an id.
 */
export const getSessionIds = (session: HostSession): SessionIds =>
  session.id === undefined
    ? { sessionId: session.inPersonSessionId, hybridOnlineSessionId: session.onlineSessionId }
    : { sessionId: session.id }

/** Who is in both halves of a hybrid class has two bookings. */
const getBookedPeople = ({ sessionMemberStatuses }: HostSession) => [
  ...new Map(sessionMemberStatuses.map(({ member }) => [member.id, member])).values(),
]

/** A session that the member can book, wait for or cancel. */
export function ListSessionCard({
  session,
  hostId,
  memberId,
  isBookAgainActive,
  host,
  hideDate,
  onBook,
  onCancel,
  onCardPress,
  onCardPressIn,
}: ListSessionCardProps) {
  // Renews the card by the minute, so that states which hang on the time change without new data.
  // The standing and the cancellability below share this one value and can't disagree.
  const now = useNowByMinute()
  const ids = getSessionIds(session)
  // An empty first image also gives way to the second, which a ?? would not do.
  const picture = session.topImage1 || session.topImage2
  const { state, isAlreadyBooked } = getSessionStanding(
    { session, memberId, bookAgain: isBookAgainActive },
    now,
  )

  const label = getEventButtonLabel({ state, sessionType: session.type, isAlreadyBooked, host })
  // Stays null unless the host lets members see the places left; the button then has a single
  // line.
  const capacityLabel = host?.showSpotsRemaining ? getEventCapacityLabel({ state, session }) : null

  const handleButtonPress = () => {
    // The two states in which the member can still get in, at once or through the waitlist, lead
    // to booking.
    if (state === MemberEventStateType.AVAILABLE || state === MemberEventStateType.WAITLIST_AVAILABLE) {
      onBook(ids)
    } else {
      // Any other state ends up here. The button's disabled flag, made from the same state and
      // from whether the session can still be cancelled, decides if a press gets this far.
      onCancel({
        cancellableMembers: getSessionCancellableMembers(session),
        hostId,
        startsAt: session.startsAt,
      })
    }
  }

  // A grouped hybrid class counts as online too, since one of its halves is. Members' avatars
  // appear only once somebody is booked, and hasImage tells the next screen whether to expect a
  // picture.
  return (
    <EventCard
      id={ids.sessionId}
      type={MemberEventType.SESSION}
      title={session.sessionName}
      eventImageUri={picture}
      teachers={session.teacher ? [mapTeacherToAvatarBadgeData(session.teacher)] : undefined}
      location={session.location}
      isOnline={session.id === undefined || !session.inPerson}
      members={isAlreadyBooked ? mapMembersToAvatarBadgeData(getBookedPeople(session)) : undefined}
      dateTimeProps={getEventCardDateTimeProps({
        sessionType: session.type,
        startsAtDate: session.startsAtInTimezoneDate,
        endsAtDate: session.endsAtInTimezoneDate,
        duration: session.durationMinutes,
        daysOfWeek: session.daysOfWeekOccurences,
        hideDate,
      })}
      height={DEFAULT_EVENT_CARD_HEIGHT}
      onCardPress={() => onCardPress({ ...ids, hasImage: Boolean(picture) })}
      onCardPressIn={() => onCardPressIn(ids.sessionId)}
      ctaButton={{
        label: capacityLabel ? <TwoLines label={label} note={capacityLabel} /> : label,
        disabled: getIsEventButtonDisabled(state, isSessionCancellable({ session }, now)),
        colorScheme: getEventButtonColorScheme(state),
        onPress: handleButtonPress,
      }}
    />
  )
}

/**
 * The note is held to one line because the card has a fixed height, on which the lists base their
 * row positions.
 */
function TwoLines({ label, note }: { label: ReactNode; note: string }) {
  return (
    <VStack alignItems="center">
      <Text variant="subhead" bold color={COLORS.primary[500]}>
        {label}
      </Text>
      <Text variant="caption2Caps" color={COLORS.primary[500]} numberOfLines={1}>
        {note}
      </Text>
    </VStack>
  )
}
