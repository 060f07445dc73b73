import { PaymentStatus } from '@/api/enumerations/payments'
import type { PaymentTransactionStatus } from '@/api/records/payments'

const MOST_QUESTIONS = 21

type TransactionVerdict =
  | { status: 'paid'; items: PaymentTransactionStatus['items'] }
  | { status: 'failed' }
  /** Nobody knows yet: the money may have been taken. */
  | { status: 'processing' }

const KNOWN: readonly PaymentStatus[] = Object.values(PaymentStatus)
const FAILED: readonly PaymentStatus[] = [PaymentStatus.FAILED, PaymentStatus.VOIDED]

export const toVerdict = ({
  status,
  purchasedItemsCount,
  items,
}: PaymentTransactionStatus): TransactionVerdict | undefined => {
  if (FAILED.includes(status)) return { status: 'failed' }
  const isOnItsWay =
    !KNOWN.includes(status) ||
    status === PaymentStatus.INCOMPLETE ||
    (status === PaymentStatus.PENDING && !purchasedItemsCount)
  return isOnItsWay ? undefined : { status: 'paid', items }
}

type PollArgs = {
  ask: () => Promise<PaymentTransactionStatus>
  /** A second. */
  wait: () => Promise<void>
}

/** Asks each second what has come of a payment. */
export const pollTransaction = async ({ ask, wait }: PollArgs): Promise<TransactionVerdict> => {
  for (let question = 0; question < MOST_QUESTIONS; question++) {
    await wait()
    // No answer is no news about the money.
    const answer = await ask().catch(() => undefined)
    const verdict = answer && toVerdict(answer)
    if (verdict) return verdict
  }
  return { status: 'processing' }
}
