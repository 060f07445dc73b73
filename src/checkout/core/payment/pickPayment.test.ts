/*
 * Checks the pure functions that settle how a checkout is paid: the payment type comes first, then
 * what the money comes from, then the card or account itself, and last the flags that follow from
 * the type. The tables for the type and for the card or account spread each row over a full
 * default input, so a row names only what differs from the usual case.
 */
import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { LatestPaymentMethod } from '@/api/records/hosts'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { appointmentOf } from '@/checkout/core/testing/entities'

import { getPaymentDerivedData } from './paymentDerivedData'
import { pickPaymentMethod, pickPaymentMethodType, pickPaymentType } from './pickPayment'

const { CARD, MEMBERSHIP, DIRECT_DEBIT, APPLE_OR_GOOGLE_PAY, PAY_LATER, YAPPY } = PaymentType
const { BECS, IDEAL, ACH_DIRECT_DEBIT } = PaymentMethodTypes

/**
 * Stands for two rules at once: the first table needs its description to send payment to the host,
 * the method table needs it to take only cards.
 */
const paidAtHost = describeEntity(appointmentOf({ selectedService: { isCardOnFileRequired: true } }))

type TypeInput = Parameters<typeof pickPaymentType>[0]
/**
 * The cast is enough because pickPaymentType reads no more than these two fields.
 */
const offered = {
  availablePaymentTypes: [MEMBERSHIP, CARD],
  isFirstTypeCertain: true,
} as TypeInput['paymentTypes']
const onlyCard = { ...offered, availablePaymentTypes: [CARD] }
/**
 * The tests offer only PACKAGE_EVENTS, so this shown type counts as gone and MEMBERSHIP is
 * filtered out, though it is still in the available types.
 */
const subscription = { paymentType: MEMBERSHIP, membershipType: MembershipTypes.SUBSCRIPTION }

// An empty shown object still counts as shown: no offered type equals its undefined type, so
// nothing is picked instead of the first one.
it.each<[string, Partial<TypeInput>, PaymentType | undefined]>([
  ['the first that is offered', {}, MEMBERSHIP],
  ['what the member has chosen', { chosen: CARD }, CARD],
  ['the first again once the chosen one is no longer offered', { chosen: YAPPY }, MEMBERSHIP],
  [
    'nothing while something may still come first',
    { paymentTypes: { ...offered, isFirstTypeCertain: false } },
    undefined,
  ],
  ['nothing where nothing is paid', { isFree: true }, undefined],
  ['the card that was shown, whatever else is offered since', { shown: { paymentType: CARD } }, CARD],
  ['nothing once the subscription that was shown is gone', { shown: subscription }, undefined],
  ['nothing either when only a card is left', { shown: subscription, paymentTypes: onlyCard }, undefined],
  ['the card that the member then chooses', { chosen: CARD, shown: subscription }, CARD],
  ['nothing when a free class has got a price', { shown: {} }, undefined],
  ['the host, for an appointment that is paid there', { description: paidAtHost, chosen: CARD }, PAY_LATER],
])('pays by %s', (_, input, type) =>
  expect(
    pickPaymentType({
      paymentTypes: offered,
      membershipTypes: [MembershipTypes.PACKAGE_EVENTS],
      isFree: false,
      ...input,
    }),
  ).toBe(type),
)

// The offered debits are BECS and IDEAL. ACH_DIRECT_DEBIT isn't among them, so the choice falls
// back to BECS, the first.
it.each([
  [DIRECT_DEBIT, undefined, BECS],
  [DIRECT_DEBIT, IDEAL, IDEAL],
  [DIRECT_DEBIT, ACH_DIRECT_DEBIT, BECS],
  [CARD, IDEAL, PaymentMethodTypes.CARD],
  [PAY_LATER, IDEAL, undefined],
])('%s, with %s chosen before, is made by %s', (paymentType, chosen, type) =>
  expect(pickPaymentMethodType(paymentType, [BECS, IDEAL], chosen)).toBe(type),
)

/**
 * The new card was chosen for account 7. The row that pays account 8 no longer matches it and gets
 * the saved card.
 */
const ACCOUNT = 7
const saved = { paymentMethod: 'saved', last4: '4242' } as LatestPaymentMethod
const newCard = { type: PaymentMethodTypes.CARD, id: 'new' }

type MethodInput = Parameters<typeof pickPaymentMethod>[0]
it.each<[string, Partial<MethodInput>, object | undefined]>([
  ['the new card', {}, { id: 'new' }],
  [
    "the saved card where the host's payment account doesn't know the new one",
    { paymentAccountId: 8 },
    { id: 'saved' },
  ],
  ["the phone's own wallet", { paymentType: APPLE_OR_GOOGLE_PAY }, { type: 'card', isApplePay: true }],
  [
    'that of an Android phone',
    { paymentType: APPLE_OR_GOOGLE_PAY, phoneSystem: 'android' },
    { isGooglePay: true },
  ],
  [
    'the saved bank account',
    { paymentType: DIRECT_DEBIT, paymentMethodType: ACH_DIRECT_DEBIT },
    { type: ACH_DIRECT_DEBIT, id: 'saved' },
  ],
  ['no card where a membership pays', { paymentType: MEMBERSHIP, paymentMethodType: undefined }, undefined],
  ['a card that is only kept', { paymentMethodType: undefined, description: paidAtHost }, { id: 'new' }],
])('takes %s', (_, input, method) => {
  // The row is spread last, so a row that sets paymentMethodType to undefined really removes the
  // default CARD.
  const picked = pickPaymentMethod({
    paymentType: CARD,
    paymentMethodType: PaymentMethodTypes.CARD,
    choices: { paymentMethod: newCard, paymentAccountId: ACCOUNT },
    paymentAccountId: ACCOUNT,
    cardOnFile: saved,
    bankAccountOnFile: saved,
    phoneSystem: 'ios',
    ...input,
  })
  // Only the fields that a row names are compared; a row without a method needs its own check, as
  // toMatchObject takes an object.
  if (method) expect(picked).toMatchObject(method)
  else expect(picked).toBeUndefined()
})

// Yappy is the row that keeps the two flags apart: it is money, yet allows no payment plan.
it.each([
  [CARD, true, true],
  [YAPPY, true, false],
  [PAY_LATER, false, false],
  [MEMBERSHIP, false, false],
])('%s: money %s, payment plan %s', (paymentType, isMoneyPayment, isPaymentPlanAllowed) =>
  expect(getPaymentDerivedData({ paymentType, isMembershipFreeTrial: false })).toMatchObject({
    isMoneyPayment,
    isPaymentPlanAllowed,
  }),
)
