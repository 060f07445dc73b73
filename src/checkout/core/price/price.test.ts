/*
 * Follows a price from the entity's base price through named prices, plans, deposits and discounts
 * to the breakdown with taxes and fees. Most cases go through the `price` helper, which fills in a
 * plain order that each row then changes. The entities at the top are shared by several tables, so
 * a changed amount there shifts the expected numbers in more than one of them.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes, PriceTypes } from '@/api/enumerations/wire'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { OfferStatus } from '@/checkout/core/price/offer'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { getBasePrice, getNamedPrice, isFreeOfCharge } from './basePrice'
import { areTaxesApplied, getItemPrice, isDepositOffered, type ItemPriceInput } from './itemPrice'
import { getPriceBreakdown } from './priceBreakdown'
import { getPriceDerivedData } from './priceDerivedData'
import {
  type CheckoutDiscount,
  type CheckoutPaymentPlan,
  DiscountVariant,
  type ItemPriceInfo,
} from './priceTypes'

/**
 * Left at null, `renewals` makes a plain code; any number makes one that is meant for renewals,
 * and that takes nothing off a prorated price.
 */
const percent = (appliedDiscount: number, renewals: number | null = null): CheckoutDiscount => ({
  variant: DiscountVariant.CODE,
  type: 'percentage',
  appliedDiscount,
  usedCode: 'CODE',
  numberOfRenewalsDiscountIsValidFor: renewals,
})
const value = (appliedDiscount: number): CheckoutDiscount => ({ ...percent(appliedDiscount), type: 'value' })

const classFor = (fixedTicketPrice: number) =>
  sessionOf({ fixedTicketPrice, ticketPriceType: PriceTypes.FIXED_PRICE })
const freeToName = {
  ticketPriceType: PriceTypes.DYNAMIC,
  dynamicTicketPriceMin: 0,
  dynamicTicketPriceMax: 30,
}
const trial = membershipOf({ freeTrial: true, paidTrialAmount: 5, price: 40 })
const monthly = membershipOf({ autoRenew: true, price: 40 })
const named = membershipOf({
  autoRenew: true,
  priceType: PriceTypes.DYNAMIC,
  price: 10,
  minimumPrice: 0,
  maximumPrice: 50,
})
/**
 * The member pays 20 for the rest of the first period, and 40 is the full price that follows.
 */
const prorated = membershipOf({
  autoRenew: true,
  autoRenewOnDayInMonth: 1,
  priceBeforeProration: 40,
  price: 20,
})
const giftCard: CheckoutEntity = { type: EntityType.GIFT_CARD, data: {} }

/**
 * One ticket paid by card, with no offer, deposit or plan, unless `choices` says otherwise.
 */
const price = (entity: CheckoutEntity | undefined, choices: Partial<ItemPriceInput> = {}) =>
  getItemPrice({
    entity,
    offerState: { offerStatus: OfferStatus.NONE },
    paymentType: PaymentType.CARD,
    numberOfTickets: 1,
    isDepositPayment: false,
    ...choices,
  })

// The discount is worked out on the whole order: three tickets at 50 make 150, so a value of 20
// leaves 130 and 20 % leaves 120. A value is capped at the price, so 30 off 20 gives 0 and never a
// negative amount.
it.each<[string, CheckoutEntity, Partial<ItemPriceInput>, number]>([
  ['a class for 19.99 with 10 % off, not rounded', classFor(19.99), { discount: percent(10) }, 17.991],
  [
    'three tickets with a value off the whole order',
    classFor(50),
    { numberOfTickets: 3, discount: value(20) },
    130,
  ],
  [
    'three tickets with a percentage off each',
    classFor(50),
    { numberOfTickets: 3, discount: percent(20) },
    120,
  ],
  ['nothing when the code is worth more', classFor(20), { discount: value(30) }, 0],
  ['nothing for guests only while there are none', classFor(20), { numberOfTickets: 0 }, 0],
  ['a gift card with 10 % off', giftCard, { giftCardValue: 50, discount: percent(10) }, 45],
  ['a paid trial with 25 % off', trial, { discount: percent(25) }, 3.75],
  ['a trial without an amount', membershipOf({ freeTrial: true, paidTrialAmount: null, price: 40 }), {}, 0],
  ['a prorated month without the discount of its renewals', prorated, { discount: percent(50, 3) }, 20],
  ['a prorated month with a plain discount', prorated, { discount: percent(50) }, 10],
])('asks for %s', (_, entity, choices, expected) => {
  const { priceFinal, isPriceMissing } = price(entity, choices)
  // Taking a percentage off ends in a subtraction of floating-point numbers, so an exact
  // comparison could fail.
  expect(priceFinal).toBeCloseTo(expected, 10)
  // A price of 0 is still a price; only an undefined one counts as missing.
  expect(isPriceMissing).toBe(false)
})

// A renewal price is told only when the first period comes to 0: 40 less 40 tells of 40, while 40
// less 30 leaves 10 to pay and tells of none. Where the member named 0, that 0 would also be the
// renewal price, and it is returned as undefined.
it.each<[string, CheckoutEntity, Partial<ItemPriceInput>, number | undefined]>([
  ['a first part of a month that a code pays for', prorated, { discount: percent(100) }, 40],
  ['a first month that a code pays for', monthly, { discount: value(40) }, 40],
  ['a month that the member gets for what they name', named, { userSelectedDynamicPrice: 0 }, undefined],
  ['a month that costs something already', monthly, { discount: value(30) }, undefined],
  ['a pack', membershipOf({ price: 40 }), { discount: value(40) }, undefined],
])('tells the full price that follows %s', (_, entity, choices, renewalPriceFinal) =>
  expect(price(entity, choices)).toMatchObject({ renewalPriceFinal }),
)

it('discounts the renewals after a trial too', () => {
  // Only a trial has its renewals discounted here: 40 less 25 % is 30. After other free first
  // periods the renewal is told in full.
  expect(price(trial, { discount: percent(25) }).renewalPriceFinal).toBe(30)
  expect(price(trial, { paymentType: PaymentType.MEMBERSHIP }).renewalPriceFinal).toBeUndefined()
})

describe('a price that the member names', () => {
  // The fixed price of 99 must not show up in any result, since the bounds take its place.
  const jam = sessionOf({ ...freeToName, fixedTicketPrice: 99 })
  // The cast lets a case give only the price fields that matter to it.
  const derive = (
    entity: CheckoutEntity,
    priceInfo: Partial<ItemPriceInfo>,
    hasDynamicPriceSelected: boolean,
  ) =>
    getPriceDerivedData({
      entity,
      priceInfo: priceInfo as ItemPriceInfo,
      entityDerivedData: { isMembershipPaymentRequired: false, isMoneyPayment: true, isPackageMoney: false },
      totalTicketCount: 1,
      applyPaymentPlan: false,
      hasDynamicPriceSelected,
      offerStatus: OfferStatus.NONE,
      isAllDueLater: false,
    })

  // The middle of 0 and 30 is 15. A named 0 has to survive, so the fallback may apply only when
  // nothing was named.
  it.each([
    ['the middle until one is named', undefined, 15],
    ['what was named', 7, 7],
    ['nothing when that was named', 0, 0],
  ])('is %s', (_, userSelectedDynamicPrice, expected) => {
    expect(price(jam, { userSelectedDynamicPrice }).priceFinal).toBe(expected)
  })

  // Both bounds belong to the range; a price outside it is dropped, not moved to the nearest
  // bound.
  it.each([
    ['the least', 5, 5],
    ['less than another class takes', 4.99, undefined],
    ['the most', 15, 15],
    ['more than it takes', 15.01, undefined],
  ])('counts between the bounds: %s', (_, named, expected) => {
    expect(getNamedPrice({ dynamicPriceMin: 5, dynamicPriceMax: 15 }, named)).toBe(expected)
  })

  it.each([
    ['while none is named', false, 15, { isDynamicPriceActive: true, isDynamicPricePending: true }],
    ['also after nothing was named', true, 0, { isDynamicPriceActive: true, isFreeBooking: true }],
  ])('can be named %s', (_, hasDynamicPriceSelected, priceFinal, expected) => {
    const priceInfo = { isPriceKnown: true, priceFinal, userSelectedDynamicPriceFinal: priceFinal }
    expect(derive(jam, priceInfo, hasDynamicPriceSelected)).toMatchObject(expected)
  })

  // While the price isn't known its 0 means nothing yet, so the booking must not pass for a free
  // one.
  it.each([
    ['is asked for', false, true],
    ['stays known while the price of a changed one is worked out', true, false],
  ])('of a gift card %s', (_, hasDynamicPriceSelected, isDynamicPricePending) => {
    const derived = derive(giftCard, { isPriceKnown: false, priceFinal: 0 }, hasDynamicPriceSelected)
    expect(derived).toMatchObject({ isDynamicPricePending, isFreeBooking: false })
  })

  it('gives way to a last-minute offer, whose own discount counts', () => {
    const offer = { priceInCurrency: 18, priceInEventCredits: 1, discountInCurrency: 8 }
    const offered = price(jam, {
      offerState: { offerStatus: OfferStatus.ACTIVE, priceData: offer },
      discount: { variant: DiscountVariant.OFFER, type: 'value', appliedDiscount: 8 },
      userSelectedDynamicPrice: 7,
    })
    // The base is the offer's price plus its discount, 18 + 8 = 26, and taking off the 8 gives 18
    // again. The named 7 is ignored, as the base price has no bounds while the offer is active.
    expect(offered).toMatchObject({ priceBase: 26, priceFinal: 18, userSelectedDynamicPriceFinal: undefined })
  })
})

// Both have a fixed price of 0; the bounds alone make the difference.
it.each([
  ['a class for nothing is free for everybody', classFor(0), true],
  [
    'one for what the member names is not, also when nothing will do',
    sessionOf({ ...freeToName, fixedTicketPrice: 0 }),
    false,
  ],
])('%s', (_, entity, isFree) => {
  const offerState = { offerStatus: OfferStatus.NONE }
  expect(isFreeOfCharge(getBasePrice({ entity, offerState }))).toBe(isFree)
})

describe('an appointment', () => {
  const massage = appointmentOf({ selectedService: { isPaymentRequiredOnMemberBooking: true } })
  const appointmentPrice = { price: 100, depositInCurrency: 25, appliedPriceRuleDiscounts: [] }

  // A time that somebody else has makes the booking one for the waiting list, which costs nothing.
  const taken = { isCutOff: false, isTaken: true, isAvailableForSelectedStaffIds: true }

  // An appointment is priced as a whole, so two people pay 100 and not 200. A deposit replaces the
  // price that is asked for now.
  it.each([
    ['one price for all who come', massage, { numberOfTickets: 2 }, 100],
    ['the deposit alone', massage, { isDepositPayment: true }, 25],
    ['nothing for waiting', appointmentOf({ ...massage.data, selectedTime: taken } as object), {}, 0],
  ])('costs %s', (_, entity, choices, expected) => {
    expect(price(entity, { appointmentPrice, ...choices }).priceFinal).toBe(expected)
  })

  // The deposit has to lie strictly between 0 and the full price.
  it.each([
    ['a part of the price', 25, true],
    ['the whole price', 100, false],
    ['nothing', 0, false],
  ])('offers a deposit of %s: %s is %s', (_, deposit, isOffered) => {
    expect(isDepositOffered({ deposit, originalPriceBase: 100 })).toBe(isOffered)
  })

  it('has no price at all before the server has named it', () => {
    // The final price falls back to 0 here, so this flag is what tells an unknown price from a
    // free one.
    expect(price(massage).isPriceMissing).toBe(true)
  })
})

describe('a payment plan', () => {
  const plan: CheckoutPaymentPlan = { initialAmountInCurrency: 32, orderedInstallments: [] }
  const discountInfo = { initialPaymentDiscount: 4, initialAmountInCurrencyAfterDiscount: 28 }

  // The first part is 32 for each of two tickets, 64 in all. The 4 off counts per ticket for a
  // percentage, 64 - 8 = 56, and once for a value, 64 - 4 = 60. The amount comes from the plan's
  // discount info, while the discount's own type decides whether it is multiplied.
  it.each<[string, Partial<ItemPriceInput>, number]>([
    ['its first part for each ticket', { appliedPaymentPlan: plan }, 64],
    [
      'a percentage off each ticket',
      {
        appliedPaymentPlan: { ...plan, discountInfo: { ...discountInfo, discountCodeType: 'percentage' } },
        discount: percent(12.5),
      },
      56,
    ],
    [
      'a value off the order',
      {
        appliedPaymentPlan: { ...plan, discountInfo: { ...discountInfo, discountCodeType: 'value' } },
        discount: value(4),
      },
      60,
    ],
  ])('asks now for %s', (_, choices, expected) => {
    // The class price of 96 has no part in what is due now.
    expect(price(classFor(96), { numberOfTickets: 2, ...choices }).priceFinal).toBe(expected)
  })
})

it('shows taxes and fees on top of the discounted price, each as the server names them', () => {
  const { priceBase, priceDiscount, priceFinal } = price(classFor(24.2), { discount: percent(10) })
  const shown = getPriceBreakdown({
    priceBase,
    priceDiscount,
    priceVat: { includingVat: 24.2, excludingVat: 20, vatAmount: 4.2 },
    discountVat: { includingVat: 2.42, excludingVat: 2, vatAmount: 0.42 },
    fees: { creditCardFeeInCurrency: '0.50' },
  })

  // Including tax, 24.20 less 2.42 is 21.78. The tax shrinks with the discount, 4.20 - 0.42 =
  // 3.78, and the fee of 0.50 comes on top of the whole, which makes 22.28.
  expect(priceFinal).toBeCloseTo(21.78, 10)
  expect(shown).toMatchObject({ priceBaseWithoutTaxes: 20, priceDiscountWithoutTaxes: 2 })
  expect(shown.priceFinalTax).toBeCloseTo(3.78, 10)
  expect(shown.priceFinalWithFeesTaxesDiscount).toBeCloseTo(22.28, 10)
})

// The host's setting matters for money credits alone: with event credits it is on as well, and
// still nothing is taxed. Without a payment type the answer is no.
it.each([
  ['a card', PaymentType.CARD, undefined, false, true],
  [
    'money credits at a host that taxes them',
    PaymentType.MEMBERSHIP,
    MembershipTypes.PACKAGE_MONEY,
    true,
    true,
  ],
  ['money credits elsewhere', PaymentType.MEMBERSHIP, MembershipTypes.PACKAGE_MONEY, false, false],
  ['event credits', PaymentType.MEMBERSHIP, MembershipTypes.PACKAGE_EVENTS, true, false],
  ['nothing chosen yet', undefined, undefined, true, false],
])('taxes by %s', (_, paymentType, membershipType, isVatAppliedToMoneyCreditPurchases, isTaxed) => {
  expect(areTaxesApplied({ paymentType, membershipType, isVatAppliedToMoneyCreditPurchases })).toBe(isTaxed)
})
