/*
 * Turns an opened push notification into one wish that a caller can switch on, and carries nothing
 * out itself. The category picks a reader, which parses the ids it needs from the payload's text.
 * A reader that lacks them gives `unreadable`, while a category without a reader gives `nothing`.
 * Apart from that path, a list of permitted names cuts a payload down for error reports.
 */
import { MobileV3SettingsPushNotificationsTopicDtoTopic as Topic } from '@/api/enumerations/generated'
import type { OpenedNotification, PushPayload } from '@/platform/push-notifications/types'

export const REPLY_ACTION = 'INBOX_NEW_MESSAGE_REPLY'

/** What the member wants with a notification. */
type NotificationWish =
  | { kind: 'read-chat'; hostId: number }
  | { kind: 'reply'; hostId: number; message: string }
  | { kind: 'review'; sessionBookingId?: number; appointmentReservationId?: number }
  | {
      kind: 'take-offer'
      hostId: number
      sessionId: number
      memberId: number
      spotfillerAttemptId: number
    }
  | { kind: 'nothing' }
  | { kind: 'unreadable' }

const UNREADABLE = { kind: 'unreadable' } as const

/**
 * Ids count from 1: '3' gives 3, while a missing text, '0', '-4' and 'soon' give undefined, as NaN
 * > 0 is false too. Since 0 never comes out, the readers can test an id with `!`.
 */
const readId = (text: string | undefined) => {
  const id = Number.parseInt(text ?? '', 10)
  return id > 0 ? id : undefined
}

const readInboxMessage = ({ payload, action, text = '' }: OpenedNotification): NotificationWish => {
  const hostId = readId(payload.hostId)
  if (!hostId) return UNREADABLE
  // Typed text counts only together with the reply action; a plain tap or another action opens the
  // chat.
  if (action !== REPLY_ACTION) return { kind: 'read-chat', hostId }
  const message = text.trim()
  return message ? { kind: 'reply', hostId, message } : { kind: 'nothing' }
}

const readReviewRequest = ({ payload }: OpenedNotification): NotificationWish => {
  const sessionBookingId = readId(payload.sessionBookingId)
  const appointmentReservationId = readId(payload.reservationId)
  // One booking is enough here, unlike an offer, which needs all four of its ids.
  if (!sessionBookingId && !appointmentReservationId) return UNREADABLE
  return { kind: 'review', sessionBookingId, appointmentReservationId }
}

const readOffer = ({ payload }: OpenedNotification): NotificationWish => {
  const hostId = readId(payload.hostId)
  const sessionId = readId(payload.sessionId)
  const memberId = readId(payload.memberId)
  const spotfillerAttemptId = readId(payload.spotfillerBookingAttemptId)
  if (!hostId || !sessionId || !memberId || !spotfillerAttemptId) return UNREADABLE
  return { kind: 'take-offer', hostId, sessionId, memberId, spotfillerAttemptId }
}

export const readOpenedNotification = (opened: OpenedNotification): NotificationWish => {
  switch (opened.payload.category) {
    case Topic.INBOX_NEW_MESSAGE:
      return readInboxMessage(opened)
    case Topic.CUSTOMER_REVIEW_REQUEST:
      return readReviewRequest(opened)
    case Topic.SPOTFILLER_OFFER:
      return readOffer(opened)
    default:
      return { kind: 'nothing' }
  }
}

/**
 * Names what may pass, so a new payload field stays out of reports until it is listed here.
 */
const REPORTED_FIELDS = [
  'category',
  'hostId',
  'memberId',
  'reservationId',
  'sessionBookingId',
  'sessionId',
  'spotfillerBookingAttemptId',
]

/** What an error report may tell of a notification: never its words. */
export const toReportedFields = (payload: PushPayload) =>
  Object.fromEntries(Object.entries(payload).filter(([name]) => REPORTED_FIELDS.includes(name)))
