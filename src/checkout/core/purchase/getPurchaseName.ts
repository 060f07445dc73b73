/*
 * Makes the short name and the line of details by which a member recognises a purchase. The cart
 * supplies the title, an auto-booked session or appointment may supply name, staff and start, and
 * the price is added only when money is paid now. That last test is exported as isFreeNow. Parts
 * that are missing are dropped before joining, so the details never hold empty places between
 * commas.
 */
import dayjs from 'dayjs'
import { t } from 'i18next'

import '@/i18n/dates'

import { MONTH_DAY_FORMAT_LONG, TIME_FORMAT } from '@/api/core/dateFormats'
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { AppointmentStaff } from '@/api/records/appointments'
import type { AutoBookEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutState } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { formatFullName } from '@/components/formatting/formatFullName'

/**
 * Narrowed to the parts of the checkout state that are read, so callers can pass just these.
 */
type Facts = Pick<CheckoutState, 'cart' | 'priceInfo' | 'derivedData' | 'tuitionState'>
type HostFacts = { timezone: string; currency?: string | null }

/** Who gives it. */
const getStaffName = (staff?: AppointmentStaff) =>
  staff && staff.teacherId !== RANDOMLY_SELECTED_VENUE_OR_STAFF_ID ? formatFullName(staff.teacher) : undefined

type Booking = { name?: string; staff?: AppointmentStaff; startsAt?: string }

/** Who hears only of the pack would book it once more. */
const getAutoBooking = ({ type, data }: AutoBookEntity): Booking =>
  type === EntityType.SESSION
    ? { name: data.sessionName, startsAt: data.startsAt }
    : {
        name: data.appointmentService.name,
        staff: data.appointmentStaff,
        startsAt: data.selectedTime.value,
      }

/** No money is asked for now. */
export const isFreeNow = ({ cart, priceInfo, derivedData, tuitionState }: Facts) =>
  derivedData.isFreeBooking ||
  derivedData.isWaitlistJoin ||
  // A host may take a fee all the same.
  (derivedData.isAllDueLater && priceInfo.priceFinalWithFeesTaxesDiscount === 0) ||
  tuitionState.isNothingDueNow ||
  cart.paymentType === PaymentType.PAY_LATER

/** What the member knows a purchase by: "Massage", with "Helen Marsh, Fri, 6 Mar, 12:00 PM, A$30.00". */
export const getPurchaseName = (
  { cart, priceInfo, derivedData, tuitionState }: Facts,
  { timezone, currency }: HostFacts,
) => {
  // The name defaults to an empty string when there is no entity or its kind isn't described.
  const { entity, giftCard, autoBookEntity, isAutoBookingSelected } = cart
  const { name = '', startsAt } = describeEntity(entity) ?? {}
  // An auto-booking replaces the entity's own start and staff. Its name joins the details, because
  // the title remains that of the item being bought.
  const booking: Booking =
    isAutoBookingSelected && autoBookEntity
      ? getAutoBooking(autoBookEntity)
      : { startsAt, staff: entity?.type === EntityType.APPOINTMENT ? entity.data.selectedStaff : undefined }
  // The time is shown in the given timezone, not the device's: 01:00 UTC on 6 March reads 12:00 PM
  // for Sydney.
  const start = booking.startsAt ? dayjs(booking.startsAt).tz(timezone) : undefined
  // Money must be the way of paying as well as being due now, so a membership payment shows no
  // amount.
  const isPaidNow = derivedData.isMoneyPayment && !isFreeNow({ cart, priceInfo, derivedData, tuitionState })

  // The order of this array is the order in the text, and false or undefined entries are filtered
  // out below.
  const details = [
    booking.name,
    getStaffName(booking.staff),
    giftCard &&
      formatFullName({ firstName: giftCard.recipientFirstName, lastName: giftCard.recipientLastName }),
    start?.format(MONTH_DAY_FORMAT_LONG),
    start?.format(TIME_FORMAT),
    isPaidNow && formatCurrencyValue(priceInfo.priceFinalWithFeesTaxesDiscount, currency),
  ]
  // A gift card is titled by its value, not by the price paid, which appears in the details when
  // something is paid now.
  return {
    name: giftCard
      ? t('{{value}} Gift card', { value: formatCurrencyValue(giftCard.value, currency) })
      : name,
    details: details.filter(Boolean).join(', '),
  }
}
