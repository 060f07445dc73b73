/*
 * Works out what an appointment costs, in money and in credits, and how long it takes with its
 * add-ons. `checkAppointmentPrice` runs `priceOf` again on the server and holds the sent rules and
 * price against the result.
 */
import type { AppointmentPriceData } from '@/api/records/appointments'

import { Mismatch } from '../../http/fields'
import { roundMoney } from '../memberships/wallet'
import { checkPrice, checkPriceRules } from '../prices/checkPrice'
import { discountOn } from '../prices/discounts'
import type { Price } from '../prices/taxes'
import { type StoredService, teacherIdOf } from './boards'

/**
 * Walks the service's own add-ons, so unknown ids are ignored and an id sent twice counts once.
 */
const addonsOf = (service: StoredService, addonIds: number[]) =>
  service.appointmentServiceAddons.filter(({ id }) => addonIds.includes(id))

/** The longest add-on counts, not their sum. */
export const durationOf = (service: StoredService, addonIds: number[]) =>
  service.minDurationInMinutes +
  Math.max(0, ...addonsOf(service, addonIds).map(({ durationInMinutes }) => durationInMinutes ?? 0))

/**
 * Adds up all chosen add-ons, unlike the duration.
 */
export const creditsOf = (service: StoredService, addonIds: number[]) =>
  service.priceInEventCredits +
  addonsOf(service, addonIds).reduce((sum, { priceInEventCredits }) => sum + priceInEventCredits, 0)

type Choice = { addonIds?: number[]; staffId?: number | null; attendees?: number }

/** For all who come, with their add-ons. Two tables with two therapists have one price. */
export const priceOf = (
  service: StoredService,
  { addonIds = [], staffId, attendees = 1 }: Choice,
): AppointmentPriceData => {
  // A teacher's own price replaces the service's; without a chosen teacher or an own price, the
  // service's holds.
  const own = staffId ? service.teacherPrices?.[teacherIdOf(staffId)] : undefined
  const addons = addonsOf(service, addonIds).reduce((sum, { priceInCurrency }) => sum + priceInCurrency, 0)
  // At 40 plus 10 for add-ons, three attendees make 150. A service with several staff stays at 50.
  const full = ((own ?? service.priceInCurrency) + addons) * (service.isMultiStaff ? 1 : attendees)
  // A rule of 20 percent turns 150 into 120.
  const price = roundMoney(full * (1 - (service.priceRule?.percentage ?? 0) / 100))
  // Taken from the reduced price: 25 percent of 120 is 30. A fixed deposit goes before this share.
  const share = service.depositPercentage ? roundMoney((price * service.depositPercentage) / 100) : null
  return {
    price,
    depositInCurrency: service.depositInCurrency ?? share,
    appliedPriceRuleDiscounts: service.priceRule ? [{ rule: { id: service.priceRule.id } }] : [],
  }
}

export type SentAppointmentPrice = {
  priceInCurrency: number
  appliedPriceRuleIds: number[]
  discountCode?: string
  /**
   * Decides whether `priceInCurrency` is compared with the deposit or with the discounted price.
   */
  isDepositPayment: boolean
}

export const checkAppointmentPrice = (
  service: StoredService,
  choice: Choice,
  sent: SentAppointmentPrice,
): Price => {
  const { price: full, depositInCurrency: deposit, appliedPriceRuleDiscounts } = priceOf(service, choice)
  checkPriceRules(
    sent.appliedPriceRuleIds,
    appliedPriceRuleDiscounts.map(({ rule }) => rule),
  )
  // A deposit must leave something to pay later, so one equal to the full price doesn't count.
  const isDepositPossible = deposit !== null && deposit > 0 && deposit < full
  if (sent.isDepositPayment && !isDepositPossible) {
    throw new Mismatch('body.isDepositPayment: there is no deposit that is lower than the price')
  }
  // No code counts for a deposit.
  const discount = sent.isDepositPayment ? 0 : discountOn(sent.discountCode, full)
  const price = (sent.isDepositPayment ? (deposit ?? 0) : full) - discount
  checkPrice('priceInCurrency', sent.priceInCurrency, price)
  return { price, discount }
}
