import type { PurchaseTypes } from '@/api/enumerations/payments'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { secureStore } from '@/platform/secure-store/secureStore'

import type { SentCall } from './keyedCall'

/** At one host a member has at most one purchase in doubt, one top-up, and one visit through each door. */
export type PaymentPlace = {
  memberId: number
  hostId: number
  kind: 'purchase' | 'top-up' | `visit-${number}`
}

/** A payment that nobody knows the end of yet. */
export type PaymentInDoubt = PaymentPlace & {
  /** What the member knows it by. Without one, nothing is left to decide once its call is gone. */
  name: string
  details?: string
  sentAt: number
  /** No money is asked for. */
  isFree?: boolean
  /** Of a booking, whose place can be given back. */
  startsAt?: string
  /** Under which the server knows it, once it has answered. */
  transaction?: { paymentTransactionId: number; purchaseType: PurchaseTypes }
  /** As it went out. Gone after a day, since the server may have forgotten its key, and with the login. */
  call?: SentCall
}

/** It holds addresses: not for the open store. */
const ENTRY = { service: 'plavern-payments', account: 'inDoubt' }

const KEY_LIFE_MS = 24 * 60 * 60_000

let payments: PaymentInDoubt[] = []

let stored = Promise.resolve()
/** One after the other, so that the store ends up as the last step says. */
const store = (step: () => Promise<void>) =>
  (stored = stored.then(step).catch(errorReporting.captureException))

const change = (changed: PaymentInDoubt[]) => {
  payments = changed
  const text = JSON.stringify(payments)
  return store(() => (payments.length > 0 ? secureStore.write(ENTRY, text) : secureStore.remove(ENTRY)))
}

const isAt =
  ({ memberId, hostId, kind }: PaymentPlace) =>
  (payment: PaymentInDoubt) =>
    payment.memberId === memberId && payment.hostId === hostId && payment.kind === kind

const drop = (isMeant: (payment: PaymentInDoubt) => boolean) => {
  if (payments.some(isMeant)) void change(payments.filter(payment => !isMeant(payment)))
}

const withoutCall = ({ call, ...payment }: PaymentInDoubt): PaymentInDoubt => payment

const withoutOldCall = (payment: PaymentInDoubt) =>
  Date.now() - payment.sentAt > KEY_LIFE_MS ? withoutCall(payment) : payment

const readStored = async (): Promise<PaymentInDoubt[]> => {
  const text = await secureStore.read(ENTRY)
  const found: unknown = text ? JSON.parse(text) : undefined
  // Earlier versions of the app kept them without a name.
  return Array.isArray(found) ? found.filter(payment => typeof payment?.name === 'string') : []
}

/** Once, as the app starts. */
const restore = async () => {
  // Else they are still in mind.
  if (payments.length > 0) return
  const restored = await readStored()
  // Others can have come while it was read.
  const missing = restored.filter(payment => !payments.some(isAt(payment)))
  if (missing.length > 0) await change([...missing.map(withoutOldCall), ...payments])
}

/** Payments that nobody knows the end of yet, also after the app was closed, until the member has decided. */
export const paymentsInDoubt = {
  find: (place: PaymentPlace) => {
    const found = payments.find(isAt(place))
    return found && withoutOldCall(found)
  },
  keep: (kept: PaymentInDoubt) => void change([...payments.filter(payment => !isAt(kept)(payment)), kept]),
  forget: (place: PaymentPlace) => drop(isAt(place)),
  /** Whoever has given a place back and books again means a new booking. */
  forgetBooking: (place: Omit<PaymentPlace, 'kind'>, startsAt: string) =>
    drop(
      payment =>
        isAt({ ...place, kind: 'purchase' })(payment) &&
        payment.startsAt !== undefined &&
        Date.parse(payment.startsAt) === Date.parse(startsAt),
    ),
  restore,
  /** The calls hold what was typed: whoever signs out leaves none of it on the device. */
  removeCalls: async () => {
    // A login can end before they were read.
    await restore().catch(errorReporting.captureException)
    await change(payments.filter(({ name }) => name).map(withoutCall))
  },
}
