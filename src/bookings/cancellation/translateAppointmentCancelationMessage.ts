/*
 * Turns the server's code for an appointment's cancellation into a sentence for the member. It
 * uses the global `t` and no hook, so it can be called outside components, and the text is in the
 * language set at the time of the call.
 */
import { t } from 'i18next'

import { CancellationMessageCode } from '@/api/enumerations/wire'
import type { AppointmentCancellationResult } from '@/api/records/appointments'

/** What came of an appointment's cancellation. Without settings the exact limit isn't named. */
export const translateAppointmentCancelationMessage = (
  messageCode: CancellationMessageCode,
  messageSettings?: AppointmentCancellationResult['messageSettings'],
): string => {
  switch (messageCode) {
    // Of the codes handled here, this is the only one after which the attendance still stands.
    case CancellationMessageCode.NOT_CANCELED_NOT_PAID_LATE_CANCEL:
      return t(
        'Your attendance was not cancelled. You are attempting to late-cancel an appointment that is un-paid. Please contact the host directly and request this cancellation.',
      )
    case CancellationMessageCode.CANCELED:
      return t('Your attendance has been cancelled successfully.')
    case CancellationMessageCode.CANCELED_NO_REFUND:
      return t(
        "Your attendance has been cancelled successfully. The host's cancellation policy states that you have to contact the host directly if you want to request a refund.",
      )
    case CancellationMessageCode.CANCELED_CLOSE_TO_EVENT: {
      // `policyHours` fills the gap in the text, while `count` lets i18next pick the plural form:
      // 24 gives "less than 24 hours".
      const message = t(
        'Your attendance has been cancelled successfully. You are cancelling too close to the event (less than {{policyHours}} hours), so nothing will be refunded back to your account.',
        { policyHours: messageSettings?.policyHours, count: messageSettings?.policyHours },
      )
      // The second sentence is translated on its own and added only when the settings mark the
      // cancellation as late.
      return messageSettings?.isLateCancellation
        ? `${message} ${t('The cancellation will be marked as a late cancel.')}`
        : message
    }
    case CancellationMessageCode.CANCELED_CREDIT_REFUND:
      return t(
        'Your attendance has been cancelled successfully. You have been credited the price back to your account.',
      )
    case CancellationMessageCode.CANCELED_FULL_REFUND:
      return t('Your attendance has been cancelled successfully. You have been fully refunded.')
    // A code without a case gives an empty text, so the caller gets a string either way.
    default:
      return ''
  }
}
