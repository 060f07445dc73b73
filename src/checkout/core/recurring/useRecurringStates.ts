/*
 * Combines what the member has chosen with what the rules allow, for repeated sessions and
 * repeated appointments. The session side may also need the server's word on whether the
 * subscription covers the series, which is asked for only when the host demands subscriptions and
 * the series is offered. The stored choices are never corrected here: a choice that isn't allowed
 * just doesn't count in the returned state.
 */
import { EntityType, type PaymentType } from '@/api/enumerations/entities'
import type { MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility as SeriesIncompatibility } from '@/api/enumerations/generated'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { ChangeChoices, CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { OfferStatus } from '@/checkout/core/price/offer'
import type { RequiredRead } from '@/checkout/core/requiredRead'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { useHost } from '@/host/context/useHost'

import { isAppointmentSeriesOffered, isSessionSeriesOffered } from './recurringRules'
import { useSeriesCompatibility } from './useSeriesCompatibility'

type RecurringInput = {
  entity?: CheckoutEntity
  /**
   * The member's wishes, which can outlast the conditions under which they were made.
   */
  choices: Pick<CheckoutChoices, 'isSeriesOn' | 'isAppointmentSeriesOn' | 'appointmentSeries'>
  subscriptionId?: number
  change: ChangeChoices
  paymentType?: PaymentType
  offerStatus: OfferStatus
  isWaitlistJoin: boolean
  isTuitionActive: boolean
  tickets: Pick<AdditionalTicketsState, 'additionalTicketCount' | 'totalTicketCount'>
}

/**
 * Available means that the rules offer a series; enabled means that no subscription check stands
 * in its way. The booking counts as recurring only if both hold and the member wants it.
 */
type RecurringSessionBookingState = {
  isRecurringSessionBooking: boolean
  setRecurringSessionBooking: (isRecurring: boolean) => void
  isRecurringSessionBookingEnabled: boolean
  isRecurringSessionBookingAvailable: boolean
  isRecurringSessionBookingLoading: boolean
  recurringSessionBookingIncompatibility: SeriesIncompatibility | null
}

type RecurringAppointmentBookingState = {
  isRecurringAppointmentBooking: boolean
  setRecurringAppointmentBooking: (isRecurring: boolean) => void
  /**
   * Stricter than isRecurringAppointmentBooking: the settings must be complete as well.
   */
  isAppointmentRecurringBookingSet: boolean
  /** Only while they are complete. */
  recurringAppointmentBookingSettings?: RecurringAppointmentBookingSettings
  setRecurringAppointmentBookingSettings: (settings?: RecurringAppointmentBookingSettings) => void
  isRecurringAppointmentBookingAvailable: boolean
}

export type RecurringStates = {
  recurringSessionBookingState: RecurringSessionBookingState
  recurringAppointmentBookingState: RecurringAppointmentBookingState
}

/** Whether the same is booked again and again. */
export const useRecurringStates = ({
  choices: { isSeriesOn, isAppointmentSeriesOn, appointmentSeries },
  change,
  tickets: { additionalTicketCount, totalTicketCount },
  ...input
}: RecurringInput): RecurringStates & { seriesRead: RequiredRead } => {
  const { entity, subscriptionId } = input
  const { host } = useHost()
  // While the host is unknown this is false, as for a host without the setting.
  const isSubscriptionBased = host?.sessionSettings?.enableSubscriptionBasedRecurringBookings ?? false

  const isSessionSeries = isSessionSeriesOffered({
    ...input,
    isSubscriptionBased,
    additionalTicketCount,
  })
  // The tickets here are the total, whereas the rule above looks at the additional ones alone.
  const compatibility = useSeriesCompatibility({
    isAsked: isSubscriptionBased && isSessionSeries,
    boughtMembershipId: subscriptionId,
    sessionId: entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    numberOfTickets: totalTicketCount,
  })
  // Loading counts as not enabled, so a series can't be booked on an answer that is still to come.
  // Hosts without the subscription rule don't depend on the check at all.
  const isEnabled = !isSubscriptionBased || (!compatibility.isLoading && !compatibility.incompatibility)

  // One additional ticket is enough to rule out an appointment series.
  const isAppointmentSeries = isAppointmentSeriesOffered({ ...input, hasGuests: additionalTicketCount > 0 })

  // With a series wanted and offered but its check still loading, isKnown is false and
  // isRecurringSessionBooking is false too. Once the check finds no incompatibility, both turn
  // true.
  return {
    // Else a wanted series would be booked as one class.
    seriesRead: { isKnown: !(isSeriesOn && isSessionSeries && compatibility.isLoading) },
    recurringSessionBookingState: {
      isRecurringSessionBooking: isSeriesOn && isSessionSeries && isEnabled,
      // Stores the wish even if no series is offered now; it takes effect when one is.
      setRecurringSessionBooking: isOn => change({ isSeriesOn: isOn }),
      isRecurringSessionBookingEnabled: isEnabled,
      isRecurringSessionBookingAvailable: isSessionSeries,
      isRecurringSessionBookingLoading: compatibility.isLoading,
      recurringSessionBookingIncompatibility: compatibility.incompatibility,
    },
    recurringAppointmentBookingState: {
      isRecurringAppointmentBooking: isAppointmentSeriesOn && isAppointmentSeries,
      // Changes the switch alone and leaves the settings. These are returned even while it is off,
      // so readers have to check isAppointmentRecurringBookingSet before they use them.
      setRecurringAppointmentBooking: isOn => change({ isAppointmentSeriesOn: isOn }),
      isAppointmentRecurringBookingSet:
        isAppointmentSeriesOn && isAppointmentSeries && appointmentSeries !== undefined,
      recurringAppointmentBookingSettings: appointmentSeries,
      // An incomplete form passes undefined, which leaves the switch on but the booking not set.
      setRecurringAppointmentBookingSettings: settings => change({ appointmentSeries: settings }),
      isRecurringAppointmentBookingAvailable: isAppointmentSeries,
    },
  }
}
