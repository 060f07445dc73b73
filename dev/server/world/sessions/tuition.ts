import dayjs from 'dayjs'

import type { Host } from '@/api/records/hosts'
import type { TuitionInstallments } from '@/api/records/sessions'

import { found } from '../../http/refusal'
import { roundMoney } from '../memberships/wallet'
import type { World } from '../world'

const INSTALLMENTS = 4
const REGISTRATION_FEE = 35

/** A term's price in equal monthly payments, from today on. */
export const planInstallments = (
  world: World,
  host: Host,
  tuitionId: number,
  total: number,
): TuitionInstallments => {
  found(
    world.sessions.find(session => session.hostId === host.id && session.rules.tuitionId === tuitionId),
    'Tuition',
  )
  const part = roundMoney(total / INSTALLMENTS)
  return {
    tuitionId,
    installments: Array.from({ length: INSTALLMENTS }, (_, month) => ({
      priceInCurrency: month === 0 ? roundMoney(total - part * (INSTALLMENTS - 1)) : part,
      scheduledAt: dayjs(world.now()).add(month, 'month').toISOString(),
    })),
    totalTuitionPriceInCurrency: total,
    totalNewNetTuitionLedgerInCurrency: total,
    registrationFeeInCurrency: REGISTRATION_FEE,
  }
}
