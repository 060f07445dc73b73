import { useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { useHost } from '@/host/context/useHost'
import { useHostLocations } from '@/host/locations/useHostLocations'
import { useHostMembersHomeLocations } from '@/host/locations/useHostMembersHomeLocations'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { isSignatureValid } from '@/host/signature/signature'
import { phoneSystem } from '@/platform/device/device'

import {
  type Address,
  type CheckoutChoices,
  chooseAccount,
  chooseGiftCard,
  chooseMembershipType,
  choosePaymentMethodType,
  choosePaymentType,
  getFirstChoices,
} from './cart/checkoutChoices'
import { getPaymentType, toCart } from './cart/toCart'
import type { HostCheckoutParams } from './checkoutParams'
import { type AddressState, type CheckoutState, OfferStatus } from './checkoutValue'
import { useCustomerFieldsState } from './customerFields/useCustomerFieldsState'
import { getSpotfillerOfferState } from './discount/offer'
import { useProductState } from './kinds/useProductState'
import { useAppointmentVenue } from './kinds/useAppointmentVenue'
import { useAppointmentSelection } from './kinds/useAppointmentSelection'
import { getAutoBookSession } from './kinds/autoBookEntity'
import { pickAccount } from './kinds/eligibleAccounts'
import { getEntityDerivedData } from './kinds/entityDerivedData'
import { getEntityIdVariable } from './kinds/entityIds'
import { buildAppointmentAttendeeArray } from './memberships/appointmentAttendees'
import { getIsMembershipPaymentDisabled } from './memberships/membershipRules'
import { useMembershipData } from './memberships/useMembershipData'
import { getBasePrice } from './price/basePrice'
import { usePriceState } from './price/usePriceState'
import { useRecurringStates } from './recurring/useRecurringStates'
import { getAdditionalTicketsState } from './tickets/getAdditionalTicketsState'
import { getAllTicketIds } from './tickets/ticketIds'
import { getTuitionId } from './tuition/tuitionRules'
import { useTuitionState } from './tuition/useTuitionState'
import {
  useAutoBookSession,
  useCheckoutEntity,
  useOfferAttempt,
  usePaymentAccount,
  useSessionTiers,
  useWaiversStatus,
} from './useCheckoutReads'

const toAddressState = (address: Address, onChange: (address: Address) => void): AddressState => ({
  ...address,
  setAddress: text => onChange({ ...address, address: text }),
  setCity: city => onChange({ ...address, city }),
  setZipCode: zipcode => onChange({ ...address, zipcode }),
  setCountry: country => onChange({ ...address, country }),
})

/**
 * The member's choices, what the server knows about them, and all that follows. Each step uses only what stands
 * above it.
 */
export const useCheckoutState = (params: HostCheckoutParams, isPaymentPending: boolean): CheckoutState => {
  const { entityType, hybridOnlineSessionId, giftCardValue } = params
  const { user } = useAuth()
  const { host, hostId } = useHost()
  const { allMemberAccounts } = useMemberHosts()
  const { locations: homeLocations } = useHostLocations()
  const memberHomeLocations = useHostMembersHomeLocations()
  const appointment = useAppointmentSelection(entityType)
  const waiversStatus = useWaiversStatus()

  const [choices, setChoices] = useState(() => getFirstChoices({ ...params, appointment }))
  const change = (changes: Partial<CheckoutChoices>) => setChoices(current => ({ ...current, ...changes }))

  // What is bought, and what is booked with it.
  const entityRead = useCheckoutEntity(params, choices)
  const entity = appointment ? { type: EntityType.APPOINTMENT, data: appointment } : entityRead.entity
  const autoBookSession = useAutoBookSession(params.autoBookSessionId)
  const autoBookEntity =
    params.autoBookEntity ?? (autoBookSession ? getAutoBookSession(autoBookSession) : undefined)
  const isAutoBookingSelected = choices.isAutoBookingSelected ?? autoBookEntity !== undefined

  const attempt = useOfferAttempt(params.spotfillerAttemptId)
  const offerState = getSpotfillerOfferState({
    ...attempt,
    attemptId: params.spotfillerAttemptId,
    sessionId: entity?.type === EntityType.SESSION ? entity.data.id : undefined,
    isOfferOn: choices.isOfferOn,
  })
  const { offerStatus } = offerState

  // Who buys it, and how.
  const paymentType = getPaymentType(choices, entity)
  const { membershipType, boughtMemberships } = choices
  const entityDerivedData = getEntityDerivedData({
    entity,
    accountId: choices.accountId,
    paymentType,
    membershipType,
    boughtMemberships,
    allMemberAccounts,
    host,
    waiversStatus,
    memberHomeLocations,
    homeLocations,
    autoBookEntityType: isAutoBookingSelected ? autoBookEntity?.type : undefined,
    hybridOnlineSessionId,
    giftCardValue,
  })
  const { isWaitlistJoin, isGuestOnlyCheckout, documentsToSign } = entityDerivedData
  const memberAccount = entity && pickAccount(entityDerivedData.memberAccounts, choices.accountId)
  const accountId = memberAccount?.id ?? user.memberId
  const homeLocationId = choices.homeLocation?.id

  const venue = useAppointmentVenue(entity, choices.appointmentServiceAddons)
  const { productVariant } = choices
  const entityIdVariable = getEntityIdVariable({
    entity,
    randomlySelectedAppointmentVenueId: venue.randomVenueId,
    productVariant,
  })
  const { paymentAccount, isPaymentAccountFetching } = usePaymentAccount({
    isKnownWhatFor: entity !== undefined,
    buyForMemberId: memberAccount?.id,
    homeLocationId,
    ids: entityIdVariable,
    isGiftCard: entityType === EntityType.GIFT_CARD,
  })
  const hostStripeAccount = paymentAccount ?? host?.stripeConnect ?? undefined

  // Who comes along. Guests are free where the thing is, however it would be paid.
  const basePriceInput = {
    entity,
    offerState,
    paymentType,
    isWaitlistJoin,
    appointmentServiceAddons: choices.appointmentServiceAddons,
    productVariant,
    giftCardValue: choices.giftCard?.value,
  }
  const additionalTicketsState = getAdditionalTicketsState({
    choices,
    change,
    entityType,
    derivedData: entityDerivedData,
    paymentType,
    membershipType,
    offerStatus,
    isGuestOnlyCheckout,
    areMultipleTicketsEnabled: host?.sessionSettings?.enableMultipleTickets ?? false,
    isFreeForAll:
      entity !== undefined &&
      getBasePrice(basePriceInput).fixedPrice === 0 &&
      !entityDerivedData.isMembershipPaymentRequired &&
      choices.discountCode === undefined,
  })
  const { totalTicketCount, additionalTicketCount, additionalTicketData, includeMainTicket } =
    additionalTicketsState

  const { state: priceState, priceDerivedData } = usePriceState({
    basePriceInput,
    offerState,
    choices,
    setChoices,
    entityType,
    entityDerivedData,
    entityIdVariable,
    additionalTicketsState,
    targetMemberId: accountId,
  })
  const { itemPrice } = priceState

  const tuitionState = useTuitionState({
    entity,
    hostId,
    tuitionId: getTuitionId({
      entity,
      isGuestOnlyCheckout,
      isWaitlistJoin,
      isFreeBooking: priceDerivedData.isFreeBooking,
      paymentType,
      additionalTicketCount,
    }),
    isTuitionOn: choices.isTuitionOn,
    selectIsTuitionActive: isTuitionOn => change({ isTuitionOn }),
    price: itemPrice.priceFinal,
    numberOfTickets: totalTicketCount,
    buyForMemberId: accountId,
    homeLocationId,
  })
  const recurringStates = useRecurringStates({
    entity,
    choices,
    change,
    paymentType,
    offerStatus,
    isWaitlistJoin,
    isTuitionActive: tuitionState.isTuitionActive,
    additionalTicketCount,
    totalTicketCount,
    subscriptionId: membershipType === MembershipTypes.SUBSCRIPTION ? boughtMemberships?.[0]?.id : undefined,
  })

  const membershipData = useMembershipData({
    entity,
    hostId,
    buyForMemberId: memberAccount?.id,
    attendees: buildAppointmentAttendeeArray({
      memberId: user.memberId,
      buyForMemberId: memberAccount?.id,
      appointmentAddonIds: choices.appointmentServiceAddons?.map(({ id }) => id) ?? [],
      guests: additionalTicketData,
      isMemberComing: includeMainTicket,
      areGuestsOnPasses: true,
    }),
    isDepositPayment: priceState.depositPaymentState.isDepositPayment,
    isGuestOnlyCheckout,
    isAppointmentWithGuests: additionalTicketsState.isAppointmentWithGuests,
  })

  const customerFields = useCustomerFieldsState({
    forMemberId: accountId,
    sessionId:
      entityType === EntityType.SESSION
        ? params.id
        : autoBookEntity?.type === EntityType.SESSION
          ? autoBookEntity.data.id
          : undefined,
    membershipId: entityType === EntityType.MEMBERSHIP ? params.id : undefined,
  })

  const tiers = useSessionTiers(entityIdVariable.sessionId)
  const selectedSessionTier = tiers.sessionTiers.find(({ id }) => id === choices.sessionTierId)

  const productState = useProductState({
    hostId,
    productId: entityIdVariable.productId,
    choices,
    change,
  })

  const ticketIds = getAllTicketIds({ additionalTickets: additionalTicketData, includeMainTicket })
  const selectedSpots = new Map([...choices.spots].filter(([ticketId]) => ticketIds.includes(ticketId)))

  return {
    entityType,
    cart: toCart({
      choices,
      entity,
      memberAccount,
      autoBookEntity,
      randomlySelectedAppointmentVenueId: venue.randomVenueId,
      hostStripeAccount,
      isPaymentPending,
      phoneSystem,
    }),
    selectPaymentType: type => setChoices(choosePaymentType(type)),
    selectPaymentMethodType: type => setChoices(choosePaymentMethodType(type)),
    selectPaymentMethod: paymentMethod => change({ paymentMethod, paymentAccountId: hostStripeAccount?.id }),
    selectAccount: account => setChoices(chooseAccount(account?.id)),
    selectAttendance: attendanceOption => change({ attendanceOption }),
    setUserSelectedDynamicPrice: userSelectedDynamicPrice => change({ userSelectedDynamicPrice }),
    setAutoBooking: isSelected => change({ isAutoBookingSelected: isSelected }),
    setCustomQuestionsAnswers: customQuestionAnswers => change({ customQuestionAnswers }),
    setHomeLocation: homeLocation => change({ homeLocation }),
    setGiftCardValues: values => setChoices(chooseGiftCard(values)),
    selectAppointmentServiceAddons: appointmentServiceAddons => change({ appointmentServiceAddons }),

    offerState: { ...offerState, setIsSpotfillerOfferActive: isOfferOn => change({ isOfferOn }) },
    ...priceState,
    ...productState,

    entityIdVariable,
    membershipState: {
      isMembershipPaymentDisabled: getIsMembershipPaymentDisabled(entity),
      membershipType: paymentType === PaymentType.MEMBERSHIP ? membershipType : undefined,
      boughtMemberships,
      selectMembershipType: type => setChoices(chooseMembershipType(type)),
      selectMemberships: memberships => change({ boughtMemberships: memberships }),
    },
    customerFields,

    priceInfo: tuitionState.hasDueNowRegistrationFee ? tuitionState.registrationFeePriceInfo : itemPrice,
    sessionTiersState: {
      ...tiers,
      selectedSessionTier,
      sessionTiersLength: tiers.sessionTiers.length,
      selectSessionTier: tier => change({ sessionTierId: tier?.id }),
    },
    tuitionState,
    selectedSpotsState: {
      selectedSpots,
      areAllSpotsSelected: ticketIds.every(ticketId => selectedSpots.has(ticketId)),
      selectSpot: (ticketId, spot) => change({ spots: new Map(selectedSpots).set(ticketId, spot) }),
    },
    shippingInfoState: toAddressState(choices.shippingAddress, shippingAddress =>
      change({ shippingAddress }),
    ),
    billingAddressState: toAddressState(choices.billingAddress, billingAddress => change({ billingAddress })),
    ...recurringStates,

    derivedData: { ...priceDerivedData, ...entityDerivedData },
    documentsSignatureState: {
      signature: choices.signature,
      setSignature: signature =>
        change({ signature, signedDocuments: documentsToSign.map(({ type }) => type) }),
      // A document that has come since must be shown, and signed, too.
      isWaiverAccepted:
        isSignatureValid(choices.signature) &&
        documentsToSign.every(({ type }) => choices.signedDocuments.includes(type)),
    },
    additionalTicketsState,
    membershipData,

    isCheckoutDataReady:
      host !== undefined &&
      entity !== undefined &&
      itemPrice.isPriceKnown &&
      !itemPrice.isPriceFetching &&
      !entityRead.isFetching &&
      !isPaymentAccountFetching &&
      venue.isKnown &&
      !(tuitionState.isTuitionActive && !tuitionState.tuitionData),
    isEntityFetching: entityRead.isLoading || offerStatus === OfferStatus.LOADING,
    isEntityFailed: entityRead.isFailed,
    refetchEntity: entityRead.refetch,
    isAppointmentVenueFailed: venue.isFailed,
    isStripeAccountFetching: isPaymentAccountFetching,
  }
}
