import Big from 'big.js'

import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { PriceTypes } from '@/api/enumerations/wire'
import type { AppointmentPriceData, AppointmentServiceAddon } from '@/api/records/appointments'
import type { ProductVariant } from '@/api/records/products'
import type { CheckoutEntity, CheckoutSession } from '@/checkout/core/cart/cartTypes'

import { type Offer, OfferStatus } from './offer'

/** The price as the thing's own record tells it, before tickets, deposit and discount. */
type BasePrice = {
  /** Missing while it isn't known: that is no price of 0. */
  fixedPrice?: number
  dynamicPriceMin?: number
  dynamicPriceMax?: number
  priceInEventCredits?: number
  /** What a membership costs after its trial. */
  renewalPrice?: number
  deposit?: number | null
  priceRulesIds: number[]
}

export type BasePriceInput = {
  entity?: CheckoutEntity
  offerState: Offer
  paymentType?: PaymentType
  isWaitlistJoin: boolean
  appointmentPrice?: AppointmentPriceData
  appointmentServiceAddons?: AppointmentServiceAddon[]
  productVariant?: ProductVariant
  giftCardValue?: number
}

const toIds = (rules?: { id: number }[] | null) => rules?.map(({ id }) => id) ?? []

const getSessionPrice = (session: CheckoutSession, offer: BasePriceInput['offerState']): BasePrice => {
  if (offer.offerStatus === OfferStatus.ACTIVE && offer.priceData) {
    const { priceInCurrency, discountInCurrency, priceInEventCredits } = offer.priceData
    // The offer's discount comes off again as the discount in force.
    return { fixedPrice: priceInCurrency + discountInCurrency, priceInEventCredits, priceRulesIds: [] }
  }
  const isDynamic = session.ticketPriceType === PriceTypes.DYNAMIC
  return {
    fixedPrice: session.fixedTicketPrice,
    ...(isDynamic && {
      dynamicPriceMin: session.dynamicTicketPriceMin ?? undefined,
      dynamicPriceMax: session.dynamicTicketPriceMax ?? undefined,
    }),
    priceInEventCredits: session.priceInEventCredits,
    priceRulesIds: isDynamic ? [] : toIds(session.fixedTicketPricePriceRules),
  }
}

/** Of the whole appointment, not of each person. */
const getAppointmentTotalPriceInEventCredits = (
  serviceCredits: number | null | undefined,
  addons: readonly Pick<AppointmentServiceAddon, 'priceInEventCredits'>[] = [],
) =>
  addons
    .reduce((sum, addon) => sum.plus(addon.priceInEventCredits ?? 0), new Big(serviceCredits ?? 0))
    .toNumber()

export const getBasePrice = ({ entity, offerState, paymentType, ...input }: BasePriceInput): BasePrice => {
  switch (entity?.type) {
    case EntityType.SESSION:
      return getSessionPrice(entity.data, offerState)

    case EntityType.APPOINTMENT: {
      const { selectedService: service, selectedExistingReservation: reservation } = entity.data
      const isFree =
        input.isWaitlistJoin || reservation?.isZeroPaymentForced || reservation?.isZeroDepositPaymentForced
      return {
        fixedPrice: isFree ? 0 : input.appointmentPrice?.price,
        priceInEventCredits: getAppointmentTotalPriceInEventCredits(
          service.priceInEventCredits,
          input.appointmentServiceAddons,
        ),
        deposit:
          service.isPaymentRequiredOnMemberBooking && !isFree
            ? input.appointmentPrice?.depositInCurrency
            : null,
        priceRulesIds: toIds(input.appointmentPrice?.appliedPriceRuleDiscounts.map(({ rule }) => rule)),
      }
    }
    case EntityType.MEMBERSHIP: {
      const membership = entity.data
      const isDynamic = membership.priceType === PriceTypes.DYNAMIC
      const isTrial = membership.freeTrial && paymentType !== PaymentType.MEMBERSHIP
      return {
        // A trial without an amount is free.
        fixedPrice: isTrial ? (membership.paidTrialAmount ?? 0) : (membership.price ?? undefined),
        ...(isDynamic && {
          dynamicPriceMin: membership.minimumPrice ?? undefined,
          dynamicPriceMax: membership.maximumPrice ?? undefined,
        }),
        renewalPrice: isTrial ? (membership.price ?? undefined) : undefined,
        priceRulesIds: isDynamic ? [] : toIds(membership.priceRules),
      }
    }
    case EntityType.ONDEMAND_VIDEO: {
      const { price, priceType, dynamicPriceMin, dynamicPriceMax } = entity.data
      return {
        fixedPrice: price,
        ...(priceType === PriceTypes.DYNAMIC && { dynamicPriceMin, dynamicPriceMax }),
        priceRulesIds: [],
      }
    }
    case EntityType.ONDEMAND_COURSE:
      return { fixedPrice: entity.data.price, priceRulesIds: [] }

    case EntityType.PRODUCT:
      return {
        fixedPrice: input.productVariant?.priceInCurrency ?? entity.data.priceInCurrency,
        priceRulesIds: toIds(entity.data.appliedPriceRules),
      }
    case EntityType.GIFT_CARD:
      return { fixedPrice: input.giftCardValue, priceRulesIds: [] }

    default:
      return { priceRulesIds: [] }
  }
}

/** The member names the price themselves, between two bounds. */
export const hasDynamicPrice = ({ dynamicPriceMin, dynamicPriceMax }: BasePrice) =>
  dynamicPriceMin != null && dynamicPriceMax != null

/** Free for everybody, whoever pays how. */
export const isFreeOfCharge = (price: BasePrice) => price.fixedPrice === 0 && !hasDynamicPrice(price)

/** What counts until the member has named one: the middle. */
export const getDefaultDynamicPrice = ({ dynamicPriceMin, dynamicPriceMax }: BasePrice) =>
  dynamicPriceMin != null && dynamicPriceMax != null
    ? dynamicPriceMin + (dynamicPriceMax - dynamicPriceMin) / 2
    : undefined
