/*
 * Splits a tuition price into monthly payments and checks a booking against that split.
 * checkTuition calls planInstallments for the total in the request, compares the amounts it was
 * sent, and returns what is due today. Both take the registration fee from one constant, so the
 * plan shown and the booking check agree.
 */
import dayjs from 'dayjs'

import type { Host } from '@/api/records/hosts'
import type { TuitionInstallment, TuitionInstallments } from '@/api/records/sessions'

import { Mismatch } from '../../http/fields'
import { found } from '../../http/refusal'
import { roundMoney } from '../memberships/wallet'
import { checkPrice } from '../prices/checkPrice'
import type { Price } from '../prices/taxes'
import type { World } from '../world'
import type { StoredSession } from './storedSession'

const INSTALLMENTS = 4
const REGISTRATION_FEE = 35

/** A term's price in equal monthly payments, the first one in a month: today the fee is due. */
export const planInstallments = (
  world: World,
  host: Pick<Host, 'id'>,
  tuitionId: number,
  total: number,
): TuitionInstallments => {
  // The session found is not used further; the lookup only makes sure that this host has one with
  // the tuition.
  found(
    world.sessions.find(session => session.hostId === host.id && session.rules.tuitionId === tuitionId),
    'Tuition',
  )
  // The first payment takes whatever rounding leaves over, so the four always add up to the total.
  // For 480 each is 120.
  const part = roundMoney(total / INSTALLMENTS)
  return {
    tuitionId,
    installments: Array.from({ length: INSTALLMENTS }, (_, month) => ({
      priceInCurrency: month === 0 ? roundMoney(total - part * (INSTALLMENTS - 1)) : part,
      scheduledAt: dayjs(world.now())
        .add(month + 1, 'month')
        .toISOString(),
    })),
    totalTuitionPriceInCurrency: total,
    totalNewNetTuitionLedgerInCurrency: total,
    registrationFeeInCurrency: REGISTRATION_FEE,
  }
}

type SentTuition = {
  totalPriceInCurrency: number
  selectedTuitionId?: number
  tuitionInstallments?: TuitionInstallment[]
  tuitionRegistrationFee?: number
}

/** What is due now in place of the price; nothing without a tuition. */
export const checkTuition = (
  world: World,
  { hostId, rules }: StoredSession,
  sent: SentTuition,
): Price | undefined => {
  // Undefined tells the caller that the normal price applies. A tuition-only session still lets a
  // total of 0 through.
  if (sent.selectedTuitionId === undefined) {
    if (rules.isTuitionExclusive && sent.totalPriceInCurrency > 0) {
      throw new Mismatch('body.selectedTuitionId: this session is booked by its tuition only')
    }
    return undefined
  }
  // Also refuses a session without any tuition, as its tuitionId is undefined.
  if (sent.selectedTuitionId !== rules.tuitionId) {
    throw new Mismatch('body.selectedTuitionId: the session belongs to another tuition')
  }
  const own = planInstallments(world, { id: hostId }, rules.tuitionId, sent.totalPriceInCurrency)
  // A missing list has no length and fails here too.
  if (sent.tuitionInstallments?.length !== own.installments.length) {
    throw new Mismatch(`body.tuitionInstallments: expected ${own.installments.length} payments`)
  }
  own.installments.forEach(({ priceInCurrency }, index) =>
    checkPrice(
      `tuitionInstallments[${index}]`,
      sent.tuitionInstallments?.[index]?.priceInCurrency,
      priceInCurrency,
    ),
  )
  checkPrice('tuitionRegistrationFee', sent.tuitionRegistrationFee, REGISTRATION_FEE)
  // Installments fall due later, so today it is 35 or nothing.
  return { price: rules.isTuitionRegistrationFeePaidUponBooking ? REGISTRATION_FEE : 0 }
}
