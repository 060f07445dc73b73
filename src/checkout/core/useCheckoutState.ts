import { useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import { useChosenAppointment } from '@/bookings/appointmentChoice/AppointmentChoiceContext'
import { useHost } from '@/host/context/useHost'
import { phoneSystem } from '@/platform/device/device'

import { getAddressState } from './cart/address'
import { getCartActions } from './cart/cartActions'
import { type ChangeChoices, chooseAccount, getFirstChoices } from './cart/checkoutChoices'
import { getPaymentType, toCart } from './cart/toCart'
import type { HostCheckoutParams } from './checkoutParams'
import type { CheckoutState } from './checkoutValue'
import { useCustomerFieldsState } from './customerFields/useCustomerFieldsState'
import { getDocumentsSignatureState } from './documents/signatureState'
import { pickAccount } from './kinds/eligibleAccounts'
import { useAutoBookEntity, useCheckoutItem } from './kinds/useCheckoutItem'
import { useEntityDerivedData } from './kinds/useEntityDerivedData'
import { useProductState } from './kinds/useProductState'
import { getMembershipPaymentState } from './memberships/membershipRules'
import { useMembershipData } from './memberships/useMembershipData'
import { usePaymentAccount } from './payment/usePaymentAccount'
import { getBasePrice, isFreeOfCharge } from './price/basePrice'
import { OfferStatus } from './price/offer'
import { useOfferState } from './price/useOfferState'
import { usePriceState } from './price/usePriceState'
import { useRecurringStates } from './recurring/useRecurringStates'
import { getAdditionalTicketsState } from './tickets/getAdditionalTicketsState'
import { getSelectedSpotsState } from './tickets/selectedSpots'

/**
 * The member's choices, what the server knows about them, and all that follows. Each step uses only what stands
 * above it.
 */
export const useCheckoutState = (params: HostCheckoutParams): CheckoutState => {
  const { entityType } = params
  const { user } = useAuth()
  const { host } = useHost()

  // What the wizard holds later doesn't reach this checkout.
  const chosenAppointment = useChosenAppointment()
  const [appointment] = useState(entityType === EntityType.APPOINTMENT ? chosenAppointment : undefined)
  const [choices, setChoices] = useState(() =>
    getFirstChoices({ ...params, accountId: params.defaultMemberId ?? user.memberId, appointment }),
  )
  const change: ChangeChoices = next =>
    setChoices(current => (typeof next === 'function' ? next(current) : { ...current, ...next }))

  // What is bought, and what is booked with it.
  const { entity, entityIdVariable, read, venue, sessionTiersState } = useCheckoutItem({
    params,
    choices,
    change,
    appointment,
  })
  const autoBookEntity = useAutoBookEntity(params)
  const isAutoBookingSelected = choices.isAutoBookingSelected ?? autoBookEntity !== undefined
  const offerState = useOfferState({
    attemptId: params.spotfillerAttemptId,
    sessionId: entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    isOfferOn: choices.isOfferOn,
    setIsSpotfillerOfferActive: isOfferOn => change({ isOfferOn }),
  })
  const { offerStatus } = offerState

  // Who buys it, and how.
  const paymentType = getPaymentType(choices, entity)
  const entityDerivedData = useEntityDerivedData({
    params,
    choices,
    entity,
    paymentType,
    bookedEntity: isAutoBookingSelected ? autoBookEntity : undefined,
  })
  const { isWaitlistJoin, isGuestOnlyCheckout } = entityDerivedData
  const memberAccount = pickAccount(entityDerivedData.memberAccounts, choices.accountId)
  // For another account the thing can have another price: it is read again. A record from before may know of
  // bookings that are no more.
  if (entity && !read.isFetching && memberAccount && memberAccount.id !== choices.accountId) {
    change(chooseAccount(memberAccount.id))
  }

  const accountId = memberAccount?.id ?? user.memberId
  const { hostStripeAccount, isStripeAccountFetching } = usePaymentAccount({
    areIdsKnown: venue.isKnown,
    ids: entityIdVariable,
    buyForMemberId: memberAccount?.id,
    homeLocationId: choices.homeLocation?.id,
    isGiftCard: entityType === EntityType.GIFT_CARD,
  })

  // Who comes along.
  const basePriceInput = {
    entity,
    offerState,
    paymentType,
    isWaitlistJoin,
    appointmentServiceAddons: choices.appointmentServiceAddons,
    productVariant: choices.productVariant,
    giftCardValue: choices.giftCard?.value,
  }
  const additionalTicketsState = getAdditionalTicketsState({
    guests: choices.guests,
    isMemberComing: choices.isMemberComing,
    change,
    entityType,
    derivedData: entityDerivedData,
    isGuestOnlyCheckout,
    paymentType,
    membershipType: choices.membershipType,
    offerStatus,
    areMultipleTicketsEnabled: host?.sessionSettings?.enableMultipleTickets ?? false,
    isFreeForAll:
      isFreeOfCharge(getBasePrice(basePriceInput)) &&
      !entityDerivedData.isMembershipPaymentRequired &&
      choices.discountCode === undefined,
  })

  // What it costs.
  const {
    state: priceState,
    derivedData,
    isPriceSettled,
  } = usePriceState({
    basePriceInput,
    choices,
    change,
    entityDerivedData,
    entityIdVariable,
    additionalTicketsState,
    targetMemberId: accountId,
  })
  const recurringStates = useRecurringStates({
    entity,
    choices,
    change,
    paymentType,
    offerStatus,
    isWaitlistJoin,
    isTuitionActive: priceState.tuitionState.isTuitionActive,
    tickets: additionalTicketsState,
  })

  const membershipState = getMembershipPaymentState({
    entity,
    paymentType,
    membershipType: choices.membershipType,
    boughtMemberships: choices.boughtMemberships,
    change,
  })
  const membershipData = useMembershipData({
    entityType,
    ids: entityIdVariable,
    appointment,
    buyForMemberId: memberAccount?.id,
    isMembershipPaymentDisabled: membershipState.isMembershipPaymentDisabled,
    isDepositPayment: priceState.depositPaymentState.isDepositPayment,
    isGuestOnlyCheckout,
    addons: choices.appointmentServiceAddons,
    tickets: additionalTicketsState,
  })

  const bookedSessionId =
    params.autoBookSessionId ??
    (params.autoBookEntity?.type === EntityType.SESSION ? params.autoBookEntity.data.id : undefined)
  const customerFields = useCustomerFieldsState({
    forMemberId: accountId,
    sessionId: entityType === EntityType.SESSION ? params.id : bookedSessionId,
    membershipId: entityIdVariable.membershipId,
  })
  const productState = useProductState({ productId: entityIdVariable.productId, choices, change })

  return {
    entityType,
    entityIdVariable,
    cart: toCart({
      choices,
      entity,
      memberAccount,
      autoBookEntity,
      isAutoBookingSelected,
      randomlySelectedAppointmentVenueId: venue.randomVenueId,
      hostStripeAccount,
      phoneSystem,
    }),
    ...getCartActions(change, hostStripeAccount?.id),
    derivedData,

    offerState,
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

    isCheckoutDataReady:
      host !== undefined &&
      entity !== undefined &&
      !read.isFetching &&
      venue.isKnown &&
      !isStripeAccountFetching &&
      isPriceSettled &&
      !customerFields.isLoading,
    isEntityFetching: read.isLoading || offerStatus === OfferStatus.LOADING,
    isEntityFailed: read.isFailed,
    isAppointmentVenueFailed: venue.isFailed,
    isStripeAccountFetching,
  }
}
