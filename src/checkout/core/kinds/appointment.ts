/*
 * Describes to the checkout how an appointment is identified, priced and paid. The ids come first,
 * as the reads for memberships and restrictions are built from them; describe then turns the
 * selection into the facts that the checkout works with, and leaves the price to a function called
 * later with the loaded price. Joining a waitlist runs through all of it: it costs nothing, reads
 * no memberships and requires none.
 */
import Big from 'big.js'
import dayjs from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import { type EntityType, PaymentType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import { getIsAppointmentBoardServiceRestricted } from '@/api/operations/appointments'
import { getAppointmentCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import {
  QUERY_MEMBER_APPOINTMENT_SERVICE_IS_RESTRICTED,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
} from '@/api/queries/queryKeys'
import { isAppointmentWaitlistJoin } from '@/bookings/appointmentChoice/appointmentRules'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { BasePrice } from '@/checkout/core/price/priceTypes'

import { type Kind, type PriceInput, toRuleIds } from './kind'

const getPrice = (
  appointment: AppointmentSelection,
  { appointmentPrice, appointmentServiceAddons = [] }: PriceInput,
): BasePrice => {
  const { selectedService: service, selectedExistingReservation: reservation } = appointment
  // Either flag on the existing reservation is enough to make the whole appointment free.
  const isFree =
    isAppointmentWaitlistJoin(appointment) ||
    reservation?.isZeroPaymentForced ||
    reservation?.isZeroDepositPaymentForced
  // A free appointment costs 0 even before the price has loaded; otherwise the price is undefined
  // until then. Credits are summed with Big to avoid rounding errors of floating point: a service
  // of 2 with add-ons of 1 and 0.5 gives 3.5, and a missing value counts as 0.
  return {
    fixedPrice: isFree ? 0 : appointmentPrice?.price,
    // Of the whole appointment, not of each person.
    priceInEventCredits: appointmentServiceAddons
      .reduce(
        (sum, addon) => sum.plus(addon.priceInEventCredits ?? 0),
        new Big(service.priceInEventCredits ?? 0),
      )
      .toNumber(),
    deposit: service.isPaymentRequiredOnMemberBooking && !isFree ? appointmentPrice?.depositInCurrency : null,
    priceRulesIds: toRuleIds(appointmentPrice?.appliedPriceRuleDiscounts.map(({ rule }) => rule)),
  }
}

/** Time with somebody, put together by the member. */
export const appointment: Kind<typeof EntityType.APPOINTMENT> = {
  isBooking: true,
  // The placeholder for any venue is replaced by the venue drawn for it; until one is there, the
  // placeholder itself stays as the id.
  getIds: ({ appointment: selection, randomVenueId }) => {
    const venueId = selection?.selectedVenue?.id
    return {
      appointmentServiceId: selection?.selectedService.id,
      appointmentVenueId:
        venueId === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID ? (randomVenueId ?? venueId) : venueId,
      appointmentReservationId: selection?.selectedExistingReservation?.id,
    }
  },
  getPayingMembershipsRead: ({
    ids: { appointmentServiceId },
    appointment: selection,
    buyForMemberId,
    attendees,
  }) => {
    // Returning undefined means that there is nothing to read.
    if (!selection || appointmentServiceId === undefined || isAppointmentWaitlistJoin(selection)) {
      return undefined
    }
    // The key must hold whatever the request depends on, or one account's or date's memberships
    // would be shown for another. It takes the chosen time as it is, while the request sends it
    // formatted.
    const date = selection.selectedTime.value
    return {
      key: [
        QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
        { serviceId: appointmentServiceId, date, buyForMemberId, attendees },
      ],
      fetcher: getAppointmentCompatibleBoughtMemberships({
        appointmentServiceId,
        appointmentDate: dayjs(date).format(API_DATE_FORMAT),
        buyForMemberId,
        attendees,
      }),
    }
  },
  getRestrictionRead: ({ appointmentServiceId: serviceId }, forMemberId) =>
    serviceId === undefined
      ? undefined
      : {
          key: [QUERY_MEMBER_APPOINTMENT_SERVICE_IS_RESTRICTED, { serviceId, forMemberId }],
          fetcher: getIsAppointmentBoardServiceRestricted({ serviceId, forMemberId }),
        },
  // Payment at the host and a required card are separate matters: only when both apply is the list
  // of ways cut down to the card. A service that is paid at booking offers all three, even if it
  // also asks for a card on file.
  describe: selection => {
    const { selectedService: service, selectedVenue } = selection
    const isWaitlistJoin = isAppointmentWaitlistJoin(selection)
    const isPaidAtHost = !service.isPaymentRequiredOnMemberBooking
    const isOnlyCardTaken = isPaidAtHost && Boolean(service.isCardOnFileRequired)
    return {
      name: service.name,
      pricedItem: { appointmentServiceId: service.id },
      // The selection is bound here, so the caller passes only what was loaded or chosen since.
      getPrice: input => getPrice(selection, input),
      waysToPay: isOnlyCardTaken
        ? [PaymentType.CARD]
        : [PaymentType.MEMBERSHIP, PaymentType.CARD, PaymentType.APPLE_OR_GOOGLE_PAY],
      isPricedAsWhole: true,
      isPaidAtHost,
      isOnlyCardTaken,
      isMembershipRequired: service.isMembershipPaymentRequired && !isWaitlistJoin,
      areMembershipsRefused: service.isMembershipPaymentDisabled,
      startsAt: selection.selectedTime.value,
      locationId: selectedVenue?.locationId,
      questions: service.customQuestions,
      isWaitlistJoin,
    }
  },
}
