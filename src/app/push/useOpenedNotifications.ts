/*
 * Connects the phone's notifications to the signed-in app. On mounting it declares the reply
 * action, names the channel and subscribes to notifications that arrive in front or are opened. An
 * opened one is read into a wish, which then becomes a chat, a sent reply, a review sheet or a
 * checkout. Steps that change what is on screen go through `onceMemberIsFree`, while a reply is
 * sent straight away.
 */
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { onceMemberIsFree } from '@/api/auth/memberHold'
import { EntityType } from '@/api/enumerations/entities'
import { MobileV3SettingsPushNotificationsTopicDtoTopic as Topic } from '@/api/enumerations/generated'
import { postSendMessage } from '@/api/operations/messages'
import { QUERY_MEMBER_HOST_MESSAGES, QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { getCheckoutNavigationState } from '@/app/links/checkoutLink'
import { chatOf, giveBack } from '@/components/messages/messageDrafts'
import { isModalPageOpen } from '@/navigation/modalPages'
import { navigationRef } from '@/navigation/navigationRef'
import { Screens } from '@/navigation/screens'
import { Sheets } from '@/navigation/sheets'
import { showSheetInTurn } from '@/navigation/showSheet'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'
import type { OpenedNotification } from '@/platform/push-notifications/types'

import { addPushBreadcrumb } from './addPushBreadcrumb'
import { readOpenedNotification, REPLY_ACTION, toReportedFields } from './readOpenedNotification'

/** Shows notifications while the app is in front, and does what the member wants when they open one. */
export const useOpenedNotifications = () => {
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const invalidateQueries = useInvalidateQueries()
  const { mutateAsync: sendMessage } = usePlavernMutation(postSendMessage, {
    onSuccess: (_, { hostId }) =>
      invalidateQueries([QUERY_MEMBER_MESSAGES, memberId], [QUERY_MEMBER_HOST_MESSAGES, memberId, hostId]),
  })

  const title = t('Reply')
  const placeholder = t('Type a message')
  // Runs again when the translated words change, so the reply button follows the app's language.
  useEffect(() => {
    pushNotifications
      .declareReplyAction({ category: Topic.INBOX_NEW_MESSAGE, action: REPLY_ACTION, title, placeholder })
      .catch(errorReporting.captureException)
  }, [title, placeholder])

  const channel = t('Notifications')
  useEffect(() => {
    pushNotifications.nameChannel(channel).catch(errorReporting.captureException)
  }, [channel])

  useEffect(
    () =>
      pushNotifications.showInForeground(payload =>
        addPushBreadcrumb('Notification received', { data: toReportedFields(payload) }),
      ),
    [],
  )

  // The check for a modal page sits inside the callback, so it is made when the navigation happens
  // and not when the notification was opened; pages may have changed in between.
  const openChat = (hostId: number) =>
    onceMemberIsFree(() =>
      navigationRef.navigate(isModalPageOpen() ? Screens.INBOX_CHAT_MODAL : Screens.INBOX_CHAT, { hostId }),
    )

  // The typed words have no other copy in the app, so a failed send puts them into the draft of
  // this member's chat with the host. That comes before the chat is opened, so that the chat can
  // show them. This relies on `mutateAsync`, whose promise rejects on failure.
  const answer = (hostId: number, message: string) => {
    sendMessage({ hostId, message }).catch(() => {
      giveBack(chatOf(memberId, hostId), { text: message })
      openChat(hostId)
    })
  }

  // As an effect event it sees the current member on each call, while the subscription below is
  // made just once.
  const handle = useEffectEvent((opened: OpenedNotification) => {
    const reportedFields = toReportedFields(opened.payload)
    addPushBreadcrumb('Notification opened', { data: reportedFields })

    const wish = readOpenedNotification(opened)
    switch (wish.kind) {
      case 'read-chat':
        return openChat(wish.hostId)
      case 'reply':
        return answer(wish.hostId, wish.message)
      case 'review': {
        const { sessionBookingId, appointmentReservationId } = wish
        return onceMemberIsFree(
          () =>
            void showSheetInTurn(Sheets.ADD_EDIT_REVIEW, {
              payload: { sessionBookingId, appointmentReservationId, isReviewUnknown: true },
            }),
        )
      }
      case 'take-offer':
        // Phones are handed on: the offer may be for the one who was signed in before.
        if (wish.memberId !== memberId) return
        // Replaces the navigation state instead of adding a page to it. An offer for session 77 at
        // host 3 with attempt 41 becomes a checkout of entity 77 that carries the attempt along.
        return onceMemberIsFree(() =>
          navigationRef.reset(
            getCheckoutNavigationState({
              entityType: EntityType.SESSION,
              entityId: wish.sessionId,
              hostId: wish.hostId,
              spotfillerAttemptId: wish.spotfillerAttemptId,
            }),
          ),
        )
      // The message names just the category, and the ids go along as reported fields. A `nothing`
      // wish has no case and ends quietly after its breadcrumb.
      case 'unreadable':
        return errorReporting.captureException(
          new Error(`Invalid push notification payload for ${opened.payload.category}`),
          reportedFields,
        )
    }
  })
  useEffect(() => pushNotifications.onOpened(opened => handle(opened)), [])
}
