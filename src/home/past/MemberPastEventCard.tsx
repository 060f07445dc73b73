/*
 * Turns a past booking into a list item with its name, time and duration, and offers a review
 * where the kind of booking allows one. The review sheet receives the booking's id and, if there
 * is one, the finished review to edit.
 */
import dayjs from 'dayjs'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { CustomerReviewStatus, MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'
import { formatHourOrMinutes } from '@/bookings/eventCard/duration'
import {
  type EventCardPressParams,
  getEventCardPressParams,
} from '@/bookings/memberEvents/getEventCardPressParams'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'

import { PastBookingItem } from './PastBookingItem'

interface MemberPastEventCardProps {
  event: MemberEvent
  onCardPress: (params: EventCardPressParams) => void
}

export function MemberPastEventCard({ event, onCardPress }: MemberPastEventCardProps) {
  // Undefined means that this booking can't be reviewed, and hides the button.
  const subject = getReviewSubject(event)
  // Only the first review is looked at; an empty list leaves it undefined.
  const [review] = event.customerReviews
  // A review in any other status counts as not written, so the item offers a new one.
  const existingReview = review?.status === CustomerReviewStatus.COMPLETED ? review : undefined

  return (
    <PastBookingItem
      title={event.name}
      time={dayjs(event.startsAt).format(DATE_TIME_FORMAT)}
      duration={formatHourOrMinutes(event.durationMinutes)}
      onCardPress={() => onCardPress(getEventCardPressParams({ event }))}
      showReviewButton={Boolean(subject)}
      hasReview={Boolean(existingReview)}
      onReviewPress={() =>
        void showSheet(Sheets.ADD_EDIT_REVIEW, { payload: { ...subject, existingReview } })
      }
    />
  )
}

/** Only what took place can be reviewed: no places on waitlists. */
const getReviewSubject = (event: MemberEvent) => {
  // Each kind of booking has its own id field, and the sheet gets just the one that applies.
  if (event.type === MemberEventType.SESSION) {
    return { sessionBookingId: event.sessionBookingId ?? undefined }
  }
  if (event.type === MemberEventType.APPOINTMENT) {
    return { appointmentReservationId: event.appointmentReservationId ?? undefined }
  }
  return undefined
}
