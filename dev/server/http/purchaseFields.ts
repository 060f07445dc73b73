/*
 * Describes the parts of purchase requests as groups of named fields, built from the readers in
 * `./fields`. Two hand-written readers, for the answers and the payment method, check a value and
 * then hand back the same object under a narrower type. Waiver types and processors come from the
 * wire enumerations, so a value added there is accepted here as well.
 */
import { PaymentProcessor, WaiverType } from '@/api/enumerations/wire'
import type { SentPaymentMethod } from '@/api/records/payments'

import {
  type Field,
  decimal,
  flag,
  integer,
  isRecord,
  listOf,
  Mismatch,
  nullable,
  oneOf,
  optional,
  record,
  text,
} from './fields'

const signature = record({ paths: listOf(record({ points: listOf(record({ x: decimal, y: decimal })) })) })

const answers: Field<Record<string, string>> = (value, place) => {
  // Lists fail `isRecord`, while an empty record passes, as it has no answer to object to.
  if (!isRecord(value) || Object.values(value).some(answer => typeof answer !== 'string')) {
    throw new Mismatch(`${place.name}: expected texts by the field's id, got ${JSON.stringify(value)}`)
  }
  return value as Record<string, string>
}

export const signatureFields = { signature: optional(nullable(signature)) }

/** What every purchase says about its buyer. */
export const buyerFields = {
  customerFields: answers,
  homeLocationId: optional(integer),
  buyForMemberId: optional(integer),
  waiverTypes: optional(listOf(oneOf(...Object.values(WaiverType)))),
  isWaiverAccepted: optional(flag),
  ...signatureFields,
}

export const priceFields = {
  discountCode: optional(text),
  userSelectedDynamicPriceInCurrency: optional(decimal),
  appliedPriceRuleIds: listOf(integer),
}

/** The chosen method without card details or form data, which the server must never see. */
const paymentMethod: Field<SentPaymentMethod> = (value, place) => {
  const allowed = ['type', 'id', 'isApplePay', 'isGooglePay']
  // For a value that is no record `extra` stays undefined, so the next line asks `isRecord` again;
  // that also lets `value.type` compile.
  const extra = isRecord(value) ? Object.keys(value).find(name => !allowed.includes(name)) : undefined
  if (!isRecord(value) || extra) throw new Mismatch(`${place.name}: expected only ${allowed.join(', ')}`)
  // Called for its throw alone: the type it returns is dropped, because the whole record is handed
  // back.
  oneOf('card', 'becs', 'ach-direct-debit', 'ideal')(value.type, { ...place, name: `${place.name}.type` })
  return value as SentPaymentMethod
}

const billingAddress = record({ address: text, city: text, country: text, zipcode: text })

export const moneyFields = {
  paymentMethod: optional(paymentMethod),
  stripeConnectedAccountId: optional(integer),
  billingAddress: optional(billingAddress),
}

export const processorField = { paymentProcessor: oneOf(...Object.values(PaymentProcessor)) }

export const membershipFields = { boughtMembershipIds: listOf(integer) }

export const customQuestionAnswers = optional(listOf(record({ questionId: integer, answer: optional(text) })))
