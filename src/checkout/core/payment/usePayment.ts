/*
 * Works out on each render how the current checkout is paid. The memberships and the host's
 * account decide which types are offered; from these and the member's choices follows the payment
 * type, and from that the method type, the card or bank account, the membership type and the
 * subscription. Each step reads the result of the one before, so their order matters. The choices
 * come in as an argument, and shownPayment goes out in the form in which they carry it.
 */
import { type EntityType, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { HostStripeAccount } from '@/api/records/hosts'
import type { EntityIdVariable } from '@/api/records/payments'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { type CheckoutChoices, getPaymentBasis } from '@/checkout/core/cart/checkoutChoices'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { pickMembershipType } from '@/checkout/core/memberships/membershipRules'
import { getOfferedMemberships, pickSubscription } from '@/checkout/core/memberships/offeredMemberships'
import { useMembershipData } from '@/checkout/core/memberships/useMembershipData'
import type { OfferStatus } from '@/checkout/core/price/offer'
import type { ListPrice } from '@/checkout/core/price/useListPrice'
import { useHostContext } from '@/host/context/HostContext'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { phoneSystem } from '@/platform/device/device'

import { getPaymentDerivedData } from './paymentDerivedData'
import { pickPaymentMethod, pickPaymentMethodType, pickPaymentType } from './pickPayment'
import { useCardOnFile } from './useCardOnFile'
import { usePaymentTypes } from './usePaymentTypes'

/**
 * The entity type, ids, appointment and buyForMemberId aren't read by the hook itself: they stay
 * in the rest object and go to useMembershipData as they are.
 */
type PaymentArgs = {
  entity?: CheckoutEntity
  entityType: EntityType
  ids: EntityIdVariable
  appointment?: AppointmentSelection
  entityDerivedData: EntityDerivedData
  listPrice: ListPrice
  offerStatus: OfferStatus
  buyForMemberId?: number
  /** Who come along to an appointment. */
  guests: AdditionalTicket[]
  hostStripeAccount?: HostStripeAccount
  isStripeAccountFetching: boolean
  isEntityFetching: boolean
  choices: CheckoutChoices
}

/** How it is paid: what the member has chosen while it's offered, else what is offered first. */
export const usePayment = ({
  entity,
  entityDerivedData,
  listPrice: { isFree, isAllDueLater, isDepositPayment },
  offerStatus,
  guests,
  hostStripeAccount,
  isStripeAccountFetching,
  isEntityFetching,
  choices,
  ...thing
}: PaymentArgs) => {
  const { hostId } = useHostContext()
  const { enableNonTaxableMoneyCredits } = useHostFeatureFlags()
  const description = describeEntity(entity)
  const { isMembershipFreeTrial, isGuestOnlyCheckout } = entityDerivedData

  const membershipData = useMembershipData({
    ...thing,
    areMembershipsRefused: description?.areMembershipsRefused,
    isDepositPayment,
    isGuestOnlyCheckout,
    addons: choices.appointmentServiceAddons,
    guests,
  })
  const paymentTypes = usePaymentTypes({
    entity,
    offerStatus,
    derivedData: { ...entityDerivedData, isFree, isAllDueLater },
    membershipData,
    hostStripeAccount,
    isStripeAccountFetching,
    isEntityFetching,
  })
  const { membershipTypes } = membershipData
  // A free trial costs nothing now but is still paid for later, so it must get a payment type like
  // anything that has a price.
  const isNothingPaid = isFree && !isMembershipFreeTrial
  const basis = getPaymentBasis(choices)
  const { shownPayment } = choices
  // What was shown counts while its basis equals that of the present choices. A basis of undefined
  // counts too, whatever the choices are: it marks a payment that went away after it was shown,
  // and must hold until another type is picked. With another basis the shown payment is dropped
  // and the first offered type can be picked again.
  const shown = [basis, undefined].includes(shownPayment?.basis) ? shownPayment : undefined
  const paymentType = pickPaymentType({
    chosen: choices.paymentType,
    shown,
    paymentTypes,
    membershipTypes,
    description,
    isFree: isNothingPaid,
  })
  // Undefined for a membership, Yappy or payment at the host; only cards, the phone's wallet and
  // direct debits have a method type.
  const paymentMethodType = pickPaymentMethodType(
    paymentType,
    paymentTypes.availableDirectDebitTypes,
    choices.paymentMethodType,
  )

  // The account id is part of the query key, so a card saved for one account isn't taken for
  // another when the host's account changes.
  const account = { hostId, stripeAccountId: hostStripeAccount?.id }
  const { data: cardOnFile } = useCardOnFile(account)
  const isByBankAccount = paymentMethodType === PaymentMethodTypes.ACH_DIRECT_DEBIT
  // Read only once ACH is the method type, while the card is asked for whatever the type.
  const bankAccount = useCardOnFile({
    ...account,
    paymentMethodType: PaymentMethodTypes.ACH_DIRECT_DEBIT,
    isNeeded: isByBankAccount,
  })

  // What the page has shown goes before the member's earlier choice, so that a membership isn't
  // swapped unseen.
  const membershipType =
    paymentType === PaymentType.MEMBERSHIP
      ? pickMembershipType(membershipTypes, shown?.membershipType ?? choices.membershipType)
      : undefined
  // Without a membership type, or with none of that type, the list starts out empty.
  const offeredMemberships = getOfferedMemberships(
    (membershipType && membershipData.categorizedMemberships[membershipType]) ?? [],
    { type: membershipType, enableNonTaxableMoneyCredits, isGuestOnlyCheckout, guestCount: guests.length },
  )
  const subscription =
    membershipType === MembershipTypes.SUBSCRIPTION
      ? pickSubscription(offeredMemberships, choices.boughtMemberships)
      : undefined

  // The shown payment has three outcomes. A picked type, or a thing that costs nothing, is noted
  // with the present basis. If nothing can be picked any more, the last one shown is kept with its
  // basis cleared: a subscription that has gone then still yields no type on the next render,
  // until the member chooses, say, a card that is offered. If nothing was shown before either, it
  // stays undefined and the first type can still be picked.
  return {
    membershipData,
    paymentTypes,
    paymentType,
    paymentMethodType,
    paymentMethod: pickPaymentMethod({
      paymentType,
      paymentMethodType,
      choices,
      paymentAccountId: hostStripeAccount?.id,
      cardOnFile,
      bankAccountOnFile: bankAccount.data,
      description,
      phoneSystem,
    }),
    cardOnFile,
    // A saved account that is still being read would be asked for again.
    methodRead: { isKnown: !isByBankAccount || !bankAccount.isLoading },
    membershipType,
    /** What the page shows, or what it has shown until it went. */
    shownPayment:
      paymentType !== undefined || isNothingPaid
        ? { paymentType, membershipType, basis }
        : shown && { ...shown, basis: undefined },
    offeredMemberships,
    subscription,
    paymentDerivedData: getPaymentDerivedData({
      paymentType,
      membershipType,
      subscription,
      isMembershipFreeTrial,
    }),
  }
}
