import { secureStore } from '@/platform/secure-store/secureStore'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

import type { SentCall } from './keyedCall'
import { MEANT_AS_THE_SAME_MS } from './onlyOnce'

type PaymentInDoubt = {
  memberId: number
  /** What is paid for. */
  thing: string
  /** Of a booking, whose place can be given back. */
  startsAt?: string
  sentAt: number
  /** As it went out. */
  call?: SentCall
  /** All else that its own screen knows of it; gone once the app was closed. */
  details?: unknown
}

/** It holds addresses: not for the open store. */
const ENTRY = { service: 'plavern-payments', account: 'inDoubt' }

let payments: PaymentInDoubt[] = []

const isRecent = ({ sentAt }: PaymentInDoubt) => Date.now() - sentAt < MEANT_AS_THE_SAME_MS

let stored = Promise.resolve()
/** One after the other, so that the store ends up as the last step says. */
const store = (step: () => Promise<void>) =>
  (stored = stored.then(step).catch(errorReporting.captureException))

const change = (changed: PaymentInDoubt[]) => {
  payments = changed.filter(isRecent)
  const text = JSON.stringify(payments.map(({ details, ...payment }) => payment))
  void store(() => (payments.length > 0 ? secureStore.write(ENTRY, text) : secureStore.remove(ENTRY)))
}

const isFor =
  ({ memberId, thing }: Pick<PaymentInDoubt, 'memberId' | 'thing'>) =>
  (payment: PaymentInDoubt) =>
    payment.memberId === memberId && payment.thing === thing

const drop = (isMeant: (payment: PaymentInDoubt) => boolean) => {
  if (payments.some(isMeant)) change(payments.filter(payment => !isMeant(payment)))
}

/** Payments that nobody knows the end of yet, by member and thing, also after the app was closed. */
export const paymentsInDoubt = {
  find: (memberId: number, thing: string) =>
    payments.find(payment => isRecent(payment) && isFor({ memberId, thing })(payment)),
  keep: (kept: PaymentInDoubt) => change([...payments.filter(payment => !isFor(kept)(payment)), kept]),
  forget: (payment: Pick<PaymentInDoubt, 'memberId' | 'thing'>) => drop(isFor(payment)),
  /** Whoever has given a place back and books again means a new booking. */
  forgetBooking: (memberId: number, startsAt: string) =>
    drop(
      payment =>
        payment.memberId === memberId &&
        payment.startsAt !== undefined &&
        Date.parse(payment.startsAt) === Date.parse(startsAt),
    ),
  /** Once, as the app starts. */
  restore: async () => {
    // Else they are still in mind.
    if (payments.length > 0) return
    const text = await secureStore.read(ENTRY)
    const restored: unknown = text ? JSON.parse(text) : undefined
    // Others can have come while it was read.
    if (Array.isArray(restored)) change([...payments, ...restored])
  },
  /** The device forgets them; who signs in again soon still finds them. */
  removeStored: () => store(() => secureStore.remove(ENTRY)),
}
