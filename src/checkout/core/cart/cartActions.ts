/*
 * Turns the choices' change function into the named actions that screens call. Choices that others
 * depend on go through a choose function, which also adjusts those others; the rest are written as
 * plain fields.
 */
import type { CartActions } from '@/checkout/core/checkoutValue'

import {
  type ChangeChoices,
  chooseAccount,
  chooseAttendance,
  chooseGiftCard,
  choosePaymentMethodType,
  choosePaymentType,
} from './checkoutChoices'

/** A means of payment is chosen for one of the host's payment accounts. */
export const getCartActions = (change: ChangeChoices, paymentAccountId?: number): CartActions => ({
  selectPaymentType: type => change(choosePaymentType(type)),
  selectPaymentMethodType: type => change(choosePaymentMethodType(type)),
  // Method and account are stored in one change, so the choices never hold a new method beside the
  // account of an earlier one.
  selectPaymentMethod: paymentMethod => change({ paymentMethod, paymentAccountId }),
  selectAccount: account => change(chooseAccount(account?.id)),
  selectAttendance: attendance => change(chooseAttendance(attendance)),
  setUserSelectedDynamicPrice: userSelectedDynamicPrice => change({ userSelectedDynamicPrice }),
  setAutoBooking: isAutoBookingSelected => change({ isAutoBookingSelected }),
  setCustomQuestionsAnswers: customQuestionAnswers => change({ customQuestionAnswers }),
  setHomeLocation: homeLocation => change({ homeLocation }),
  // Merges into the gift card so far: setting the value keeps the recipient.
  setGiftCardValues: values => change(chooseGiftCard(values)),
  selectAppointmentServiceAddons: appointmentServiceAddons => change({ appointmentServiceAddons }),
})
