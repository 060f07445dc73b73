/*
 * Builds the whole checkout state anew on each render. What the member chose lives in one record,
 * altered through change; the rest is derived from it and from server reads. Data runs downwards:
 * entity, buyer, list price, way to pay, tickets, final price, then memberships and recurring
 * bookings. The derived data grows on that path, from the entity's through the payment's to the
 * priced one, so a step has to be given the version that already holds what it needs. At the end
 * the reads are gathered into one flag for readiness and one for failure.
 */
import { replaceEqualDeep } from '@tanstack/react-query'
import { useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import { useChosenAppointment } from '@/bookings/appointmentChoice/AppointmentChoiceContext'
import { useHost } from '@/host/context/useHost'

import { getAddressState } from './cart/address'
import { getCartActions } from './cart/cartActions'
import { useBillingAddress } from './cart/useBillingAddress'
import { type ChangeChoices, getFirstChoices } from './cart/checkoutChoices'
import type { CheckoutStart } from './checkoutParams'
import type { CheckoutState } from './checkoutValue'
import { useCustomerFieldsState } from './customerFields/useCustomerFieldsState'
import { getDocumentsSignatureState } from './documents/signatureState'
import { useBuyer } from './kinds/useBuyer'
import { useAutoBookEntity, useCheckoutItem } from './kinds/useCheckoutItem'
import { useProductState } from './kinds/useProductState'
import { getMembershipPaymentState } from './memberships/membershipState'
import { sumCredits } from './memberships/offeredMemberships'
import { usePayment } from './payment/usePayment'
import { OfferStatus } from './price/offer'
import { useListPrice } from './price/useListPrice'
import { useOfferState } from './price/useOfferState'
import { usePriceState } from './price/usePriceState'
import type { RequiredRead } from './requiredRead'
import { useRecurringStates } from './recurring/useRecurringStates'
import { getAdditionalTicketsState } from './tickets/getAdditionalTicketsState'
import { getSelectedSpotsState } from './tickets/selectedSpots'

/**
 * The member's choices, what the server knows about them, and all that follows. Each step uses only what stands
 * above it.
 */
export const useCheckoutState = (params: CheckoutStart): CheckoutState => {
  const { entityType } = params
  const { user } = useAuth()
  const { host, isLoading: isHostLoading, isError: isHostFailed } = useHost()

  // What the wizard holds later doesn't reach this checkout.
  const chosenAppointment = useChosenAppointment()
  // useState keeps the value of the first render. For other entity types it is undefined, which
  // also leaves the guests out of the list price and the payment further down.
  const [appointment] = useState(entityType === EntityType.APPOINTMENT ? chosenAppointment : undefined)
  // Runs once, so later changes of params or of the signed-in user don't reset what the member has
  // chosen. The buyer is defaultMemberId at first, or the user where none is given.
  const [choices, setChoices] = useState(() =>
    getFirstChoices({ ...params, accountId: params.defaultMemberId ?? user.memberId, appointment }),
  )
  // A record is merged over the current choices, and a field given as undefined clears that
  // choice. A function must return the complete next record, since its result isn't merged. Both
  // work on the latest state, so several changes in one event add up and don't overwrite each
  // other.
  const change: ChangeChoices = next =>
    setChoices(current => (typeof next === 'function' ? next(current) : { ...current, ...next }))

  // What is bought, and what is booked with it.
  const { entity, isOwnPrice, entityIdVariable, read, venue, sessionTiersState } = useCheckoutItem({
    params,
    choices,
    change,
    appointment,
  })
  const { autoBookEntity, bookedSessionId, autoBookRead } = useAutoBookEntity(params)
  // Undefined means that the member hasn't decided: auto booking is then on exactly if there is
  // something to book. A choice of false stands, since ?? passes over null and undefined alone.
  const isAutoBookingSelected = choices.isAutoBookingSelected ?? autoBookEntity !== undefined
  const offerState = useOfferState({
    attemptId: params.spotfillerAttemptId,
    sessionId: entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    isOfferOn: choices.isOfferOn,
    setIsSpotfillerOfferActive: isOfferOn => change({ isOfferOn }),
  })
  const { offerStatus } = offerState

  // The entity booked along is handed over only while auto booking is selected, so turning it off
  // takes that entity out of what is derived for the buyer.
  const { entityDerivedData, memberAccount, accountId, ...buyer } = useBuyer({
    params,
    choices,
    change,
    entity,
    isEntityRefreshing: read.isFetching,
    ids: entityIdVariable,
    areIdsKnown: venue.isKnown,
    bookedEntity: isAutoBookingSelected ? autoBookEntity : undefined,
  })
  const { hostStripeAccount, isStripeAccountFetching } = buyer

  // What it costs by itself, and how it is paid.
  const guests = appointment ? choices.guests : []
  // Comes before the way to pay, because usePayment needs this price. What depends on the payment
  // in turn is worked out by usePriceState, which starts from this result.
  const listPrice = useListPrice({
    entity,
    ids: entityIdVariable,
    isOwnPrice,
    appointment,
    offerState,
    entityDerivedData,
    targetMemberId: accountId,
    guestCount: guests.length,
    choices,
  })
  // A loading offer counts as a loading entity, because the offer's status goes into both the
  // price and the payment.
  const isEntityFetching = read.isLoading || offerStatus === OfferStatus.LOADING
  const { paymentTypes, cardOnFile, membershipData, shownPayment, ...payment } = usePayment({
    entity,
    entityType,
    ids: entityIdVariable,
    appointment,
    entityDerivedData,
    listPrice,
    offerStatus,
    buyForMemberId: memberAccount?.id,
    guests,
    hostStripeAccount,
    isStripeAccountFetching,
    isEntityFetching,
    choices,
  })
  const { paymentType, paymentMethodType, membershipType, subscription } = payment
  // The payment's fields are spread last and win over fields of the same name. The tickets and the
  // price use this merged record, while the documents to sign still come from entityDerivedData.
  const buyerDerivedData = { ...entityDerivedData, ...payment.paymentDerivedData }

  // Who comes along.
  const additionalTicketsState = getAdditionalTicketsState({
    guests: choices.guests,
    isMemberComing: choices.isMemberComing,
    change,
    entityType,
    derivedData: buyerDerivedData,
    isGuestOnlyCheckout: entityDerivedData.isGuestOnlyCheckout,
    paymentType,
    membershipType,
    offerStatus,
    areMultipleTicketsEnabled: host?.sessionSettings?.enableMultipleTickets ?? false,
    isFreeForAll: listPrice.isFree && choices.discountCode === undefined,
  })

  // What it costs with all that.
  const {
    state: priceState,
    derivedData: pricedDerivedData,
    priceRead,
  } = usePriceState({
    listPrice,
    paymentType,
    paymentMethodType,
    membershipType,
    choices,
    change,
    entityDerivedData: buyerDerivedData,
    entityIdVariable,
    additionalTicketsState,
    targetMemberId: accountId,
  })
  // Has to follow usePriceState, as the memberships are weighed against the total price in
  // credits, which depends on the tickets.
  const membershipState = getMembershipPaymentState({
    membershipType,
    offeredMemberships: payment.offeredMemberships,
    subscription,
    price: pricedDerivedData.totalPriceInCredits,
    currency: host?.currency,
    choices,
    change,
  })
  // Needs isTuitionActive from the price state, hence its place after it. The seriesRead is split
  // off for requiredReads, so that the spread of recurringStates doesn't carry it into the result.
  const { seriesRead, ...recurringStates } = useRecurringStates({
    entity,
    choices,
    change,
    paymentType,
    subscriptionId: subscription?.id,
    offerStatus,
    isWaitlistJoin: entityDerivedData.isWaitlistJoin,
    isTuitionActive: priceState.tuitionState.isTuitionActive,
    tickets: additionalTicketsState,
  })

  // A session checkout asks for the fields of its own session, another one for those of the
  // session booked along. That id comes from params alone, so switching auto booking off doesn't
  // change the fields.
  const customerFields = useCustomerFieldsState({
    forMemberId: accountId,
    sessionId: entityType === EntityType.SESSION ? params.id : bookedSessionId,
    membershipId: entityIdVariable.membershipId,
  })
  const { isBillingAddressMissing, addressesRead } = useBillingAddress()
  const productState = useProductState({ productId: entityIdVariable.productId, choices, change })

  // Also what the host requires: it can't be skipped because nobody knew of it.
  const requiredReads: RequiredRead[] = [
    { isKnown: host !== undefined && !isHostLoading, isFailed: host === undefined && isHostFailed },
    buyer.paymentAccountRead,
    { isKnown: entity !== undefined && !read.isFetching, isFailed: read.isFailed },
    venue,
    autoBookRead,
    sessionTiersState.sessionTiersRead,
    buyer.homeLocationsRead,
    membershipData.membershipsRead,
    payment.methodRead,
    priceRead,
    priceState.tuitionState.tuitionRead,
    seriesRead,
    customerFields.fieldsRead,
    addressesRead,
  ]
  // One unknown read is enough to hold the checkout back, and a new fetch of the entity makes this
  // false again. A read that failed and stays unknown keeps it false while isCheckoutDataFailed
  // turns true, which lets a page tell failing from waiting.
  const isCheckoutDataReady = requiredReads.every(({ isKnown }) => isKnown)
  // Before, the first way to pay can still turn out to be another one.
  const isPaymentShown = isCheckoutDataReady && paymentTypes.isFirstTypeCertain
  // Setting state while rendering is allowed for a component's own state: React drops this result
  // and renders again at once. The condition must therefore become false on the next run, or the
  // rendering would loop. As replaceEqualDeep returns the old reference when the contents are
  // equal, a newly built record with the same contents causes no change.
  if (isPaymentShown && replaceEqualDeep(choices.shownPayment, shownPayment) !== choices.shownPayment) {
    change({ shownPayment })
  }

  // The selected credits join the derived data only here, since they are summed from memberships
  // that themselves needed the price. From priceRead and seriesRead the caller sees no more than
  // their share in the ready and failed flags.
  return {
    entityType,
    entityIdVariable,
    cart: {
      entity,
      memberAccount,
      paymentType,
      paymentMethodType,
      paymentMethod: payment.paymentMethod,
      hostStripeAccount,
      autoBookEntity,
      isAutoBookingSelected,
      randomlySelectedAppointmentVenueId: venue.randomVenueId,
      userSelectedDynamicPrice: listPrice.namedPrice,
      attendanceOption: choices.attendanceOption,
      customQuestionAnswers: choices.customQuestionAnswers,
      homeLocation: choices.homeLocation,
      giftCard: choices.giftCard,
      appointmentServiceAddons: choices.appointmentServiceAddons,
    },
    ...getCartActions(change, hostStripeAccount?.id),
    derivedData: {
      ...pricedDerivedData,
      selectedCredits: sumCredits(membershipState.boughtMemberships),
    },

    offerState,
    paymentTypes,
    cardOnFile,
    ...priceState,
    membershipState,
    membershipData,

    ...productState,
    ...recurringStates,
    sessionTiersState,
    additionalTicketsState,
    selectedSpotsState: getSelectedSpotsState({
      spots: choices.spots,
      change,
      tickets: additionalTicketsState,
    }),
    customerFields,
    documentsSignatureState: getDocumentsSignatureState({
      signature: choices.signature,
      signedDocuments: choices.signedDocuments,
      change,
      documentsToSign: entityDerivedData.documentsToSign,
    }),
    shippingInfoState: getAddressState(choices.shippingAddress, shippingAddress =>
      change({ shippingAddress }),
    ),
    billingAddressState: getAddressState(choices.billingAddress, billingAddress =>
      change({ billingAddress }),
    ),

    isBillingAddressMissing,
    isCheckoutDataReady,
    isCheckoutDataFailed: requiredReads.some(({ isFailed }) => isFailed),
    isEntityFetching,
    isEntityFailed: read.isFailed,
    isStripeAccountFetching,
  }
}
