/*
 * Tests how a change to one checkout choice affects the others. Each choose function takes its
 * arguments and returns a function from the old choices to the new ones, so the tests apply them
 * to a filled set of choices and look at what is left.
 */
import { AttendanceOptions, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'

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

const ACCOUNT = 7
const card: CardPaymentMethod = { type: PaymentMethodTypes.CARD, id: 'pm_visa' }
/**
 * Every field in the list below has a value here, so one that is undefined afterwards was cleared
 * by the change.
 */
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
  discountCode: {
    discount: {
      type: 'value',
      appliedDiscount: 5,
      usedCode: 'FIVEOFF',
      numberOfRenewalsDiscountIsValidFor: null,
    },
  },
}

/**
 * The order counts, as the cases below take slices: the first 5 run from paymentType to
 * boughtMemberships, and the first 6 add homeLocation.
 */
const fields = [
  'paymentType',
  'paymentMethodType',
  'paymentMethod',
  'membershipType',
  'boughtMemberships',
  'homeLocation',
  'sessionTierId',
  'discountCode',
] as const

// Each case gives a name, a change and the fields it must clear, in the order of the list. Account
// 111 differs from the 7 chosen before, so six fields go, while the session tier and the discount
// code stay.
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

it('lets the member come again with another way to pay, as the page shows it', () => {
  const guestsOnly = { ...paidByCard, isMemberComing: false }
  expect(choosePaymentType()(guestsOnly).isMemberComing).toBe(true)
})

// Checked in both directions: the tuition switches off a plan chosen earlier, and choosing the
// plan again switches off the tuition.
it('parts a price by a plan or by a tuition, never by both', () => {
  const byTuition = chooseTuition(true)(choosePaymentPlan(true)(paidByCard))
  expect(byTuition).toMatchObject({ isTuitionOn: true, isPaymentPlanApplied: false })
  expect(choosePaymentPlan(true)(byTuition)).toMatchObject({ isTuitionOn: false, isPaymentPlanApplied: true })
})

// The second call names just the value, so the recipient can only come from the first.
it('keeps the recipient when a gift card gets another value', () => {
  const sent = chooseGiftCard({ shouldSendEmailToRecipient: true, recipientEmail: 'ada@plavern.test' })
  expect(chooseGiftCard({ value: 40 })(sent(paidByCard)).giftCard).toEqual({
    value: 40,
    shouldSendEmailToRecipient: true,
    recipientEmail: 'ada@plavern.test',
  })
})
