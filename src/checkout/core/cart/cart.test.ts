import { AttendanceOptions, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { HostStripeAccount } from '@/api/records/hosts'
import { appointmentOf } from '@/checkout/core/testing/entities'

import type { CardPaymentMethod } from './cartTypes'
import {
  type CheckoutChoices,
  chooseAccount,
  chooseAttendance,
  chooseDeposit,
  chooseGiftCard,
  chooseMembershipType,
  choosePaymentMethodType,
  choosePaymentPlan,
  choosePaymentType,
  chooseTuition,
  getFirstChoices,
} from './checkoutChoices'
import { toCart } from './toCart'

const ACCOUNT = 7
const card: CardPaymentMethod = { type: PaymentMethodTypes.CARD, id: 'pm_visa' }
const paidByCard: CheckoutChoices = {
  ...getFirstChoices({}),
  paymentType: PaymentType.CARD,
  paymentMethodType: PaymentMethodTypes.CARD,
  paymentMethod: card,
  paymentAccountId: ACCOUNT,
  membershipType: MembershipTypes.SUBSCRIPTION,
  boughtMemberships: [],
  homeLocation: { id: 1, location: 'Quay' },
  sessionTierId: 3,
}

const fields = [
  'paymentType',
  'paymentMethodType',
  'paymentMethod',
  'membershipType',
  'boughtMemberships',
  'homeLocation',
  'sessionTierId',
] as const

it.each([
  ['another kind of method', choosePaymentMethodType(), ['paymentMethodType', 'paymentMethod']],
  ['another kind of payment', choosePaymentType(), fields.slice(0, 5)],
  ['another kind of membership', chooseMembershipType(), ['membershipType', 'boughtMemberships']],
  ['another account', chooseAccount(111), fields.slice(0, 6)],
  ['the other half of a hybrid class', chooseAttendance(AttendanceOptions.ONLINE), ['sessionTierId']],
  ['the deposit alone', chooseDeposit(true), fields.slice(0, 5)],
  ['the full price again', chooseDeposit(false), []],
])('%s takes back what was chosen for the one before', (_, change, cleared) => {
  const choices = change(paidByCard)
  expect(fields.filter(field => choices[field] === undefined)).toEqual(cleared)
})

it('parts a price by a plan or by a tuition, never by both', () => {
  const byTuition = chooseTuition(true)(choosePaymentPlan(true)(paidByCard))
  expect(byTuition).toMatchObject({ isTuitionOn: true, isPaymentPlanApplied: false })
  expect(choosePaymentPlan(true)(byTuition)).toMatchObject({ isTuitionOn: false, isPaymentPlanApplied: true })
})

it('keeps the recipient when a gift card gets another value', () => {
  const sent = chooseGiftCard({ shouldSendEmailToRecipient: true, recipientEmail: 'ada@plavern.test' })
  expect(chooseGiftCard({ value: 40 })(sent(paidByCard)).giftCard).toEqual({
    value: 40,
    shouldSendEmailToRecipient: true,
    recipientEmail: 'ada@plavern.test',
  })
})

describe('the cart', () => {
  const cartOf = (choices: CheckoutChoices, rest: Partial<Parameters<typeof toCart>[0]> = {}) =>
    toCart({
      choices,
      isAutoBookingSelected: false,
      phoneSystem: 'ios',
      hostStripeAccount: { id: ACCOUNT } as HostStripeAccount,
      ...rest,
    })

  it("drops a card that the host's payment account doesn't know", () => {
    expect(cartOf(paidByCard).paymentMethod).toEqual(card)
    const hostStripeAccount = { id: 8 } as HostStripeAccount
    expect(cartOf(paidByCard, { hostStripeAccount }).paymentMethod).toBeUndefined()
  })

  it("pays with the phone's own wallet whatever card was chosen before", () => {
    const byWallet = { ...paidByCard, paymentType: PaymentType.APPLE_OR_GOOGLE_PAY }
    expect(cartOf(byWallet).paymentMethod).toEqual({ type: 'card', isApplePay: true })
    expect(cartOf(byWallet, { phoneSystem: 'android' }).paymentMethod).toEqual({
      type: 'card',
      isGooglePay: true,
    })
  })

  it('pays at the host for an appointment that costs nothing at booking', () => {
    const entity = appointmentOf({ selectedService: { isPaymentRequiredOnMemberBooking: false } })
    expect(cartOf(paidByCard, { entity }).paymentType).toBe(PaymentType.PAY_LATER)
  })
})
