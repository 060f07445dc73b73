import { EntityType, type PaymentType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type {
  OfferStatus,
  RecurringAppointmentBookingState,
  RecurringSessionBookingState,
} from '@/checkout/core/checkoutValue'
import { useHost } from '@/host/context/useHost'

import { isAppointmentSeriesOffered, isSessionSeriesOffered } from './recurringRules'
import { useSeriesCompatibility } from './useSeriesCompatibility'

type RecurringInput = {
  entity?: CheckoutEntity
  choices: CheckoutChoices
  change: (choices: Partial<CheckoutChoices>) => void
  paymentType?: PaymentType
  offerStatus: OfferStatus
  isWaitlistJoin: boolean
  isTuitionActive: boolean
  additionalTicketCount: number
  totalTicketCount: number
  /** The subscription that pays. */
  subscriptionId?: number
}

type RecurringStates = {
  recurringSessionBookingState: RecurringSessionBookingState
  recurringAppointmentBookingState: RecurringAppointmentBookingState
}

/** Whether the same is booked again and again. */
export const useRecurringStates = ({ choices, change, ...input }: RecurringInput): RecurringStates => {
  const { entity, subscriptionId, totalTicketCount } = input
  const { host } = useHost()
  const isSubscriptionBased = host?.sessionSettings?.enableSubscriptionBasedRecurringBookings ?? false

  const isSessionSeries = isSessionSeriesOffered({ ...input, isSubscriptionBased })
  const compatibility = useSeriesCompatibility({
    isAsked: isSubscriptionBased && isSessionSeries,
    boughtMembershipId: subscriptionId,
    sessionId: entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    numberOfTickets: totalTicketCount,
  })
  const isEnabled = !isSubscriptionBased || (!compatibility.isLoading && !compatibility.incompatibility)

  const isAppointmentSeries = isAppointmentSeriesOffered({
    ...input,
    hasGuests: input.additionalTicketCount > 0,
  })
  const { isAppointmentSeriesOn, appointmentSeries } = choices

  return {
    recurringSessionBookingState: {
      isRecurringSessionBooking: choices.isSeriesOn && isSessionSeries && isEnabled,
      setRecurringSessionBooking: isSeriesOn => change({ isSeriesOn }),
      isRecurringSessionBookingEnabled: isEnabled,
      isRecurringSessionBookingAvailable: isSessionSeries,
      isRecurringSessionBookingLoading: compatibility.isLoading,
      recurringSessionBookingIncompatibility: compatibility.incompatibility,
    },
    recurringAppointmentBookingState: {
      isRecurringAppointmentBooking: isAppointmentSeriesOn && isAppointmentSeries,
      setRecurringAppointmentBooking: isOn => change({ isAppointmentSeriesOn: isOn }),
      isAppointmentRecurringBookingSet:
        isAppointmentSeriesOn && isAppointmentSeries && appointmentSeries !== undefined,
      recurringAppointmentBookingSettings: appointmentSeries,
      setRecurringAppointmentBookingSettings: settings => change({ appointmentSeries: settings }),
      isRecurringAppointmentBookingAvailable: isAppointmentSeries,
    },
  }
}
