import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { LostAnswer, type SentCall } from '@/api/clients/keyedCall'
import { paymentsInDoubt } from '@/api/clients/paymentsInDoubt'

/** `in-doubt`: nobody knows whether the money was taken. */
export type PaymentStage = 'running' | 'in-doubt' | 'paid'

type Run<Payment> = { stage: PaymentStage; payment: Payment }

/** What a payment came to. */
type End = {
  /** The bank takes longer than anybody waits. */
  isProcessing?: boolean
}

type Args<Payment, Call extends SentCall> = {
  /** What is paid for. */
  thing: string
  /** Of a booking. */
  startsAt?: string
  /** Goes on from where it stood. Fails with a `LostAnswer` as long as nobody knows what became of the money. */
  pay: (payment: Payment) => Promise<End | void>
  /** Makes a payment of what was sent before the app was closed. */
  restore: (call: Call) => Payment
  /** From now on nothing may lead the member away. */
  onBegin: () => void
  onRefused: (failure: unknown) => void
}

/**
 * Takes one payment to its end, as it was when the member pressed. While nobody knows how it ended it is kept, and
 * whoever opens the same thing again finds it first.
 */
export const usePaymentRun = <Payment, Call extends SentCall = SentCall>({
  thing,
  startsAt,
  pay,
  restore,
  onBegin,
  onRefused,
}: Args<Payment, Call>) => {
  const { memberId } = useAuth().user
  const queryClient = useQueryClient()
  const findInDoubt = (): Run<Payment> | undefined => {
    const kept = paymentsInDoubt.find(memberId, thing)
    // Kept under this thing only by this hook's own kind.
    const payment = (kept?.details as Payment | undefined) ?? (kept?.call && restore(kept.call as Call))
    return payment && { stage: 'in-doubt', payment }
  }
  const [run, setRun] = useState(findInDoubt)
  const isRunning = useRef(false)

  const hasBegun = run !== undefined
  const begin = useEffectEvent(onBegin)
  useEffect(() => {
    if (hasBegun) begin()
  }, [hasBegun])

  const start = async (payment: Payment) => {
    if (isRunning.current) return
    // Who opens the app by a link can be here before the store was read.
    const inDoubt = run ? undefined : findInDoubt()
    if (inDoubt) return setRun(inDoubt)

    isRunning.current = true
    setRun({ stage: 'running', payment })
    const keep = () =>
      paymentsInDoubt.keep({
        startsAt,
        ...paymentsInDoubt.find(memberId, thing),
        memberId,
        thing,
        details: payment,
        sentAt: Date.now(),
      })
    try {
      const end = await pay(payment)
      // Bought again it would be paid twice, as long as the bank may still say yes.
      if (end?.isProcessing) keep()
      else paymentsInDoubt.forget({ memberId, thing })
      setRun({ stage: 'paid', payment })
    } catch (failure) {
      if (failure instanceof LostAnswer) {
        keep()
        setRun({ stage: 'in-doubt', payment })
      } else {
        paymentsInDoubt.forget({ memberId, thing })
        setRun(undefined)
        onRefused(failure)
      }
      // A new price or a full class is what the member sees next.
      void queryClient.invalidateQueries()
    }
    isRunning.current = false
  }

  return {
    run,
    start,
    tryAgain: () => run && void start(run.payment),
    /** Before the answer: the phone may close the app while the bank's one is open. */
    noteSent: (call: Call) => paymentsInDoubt.keep({ memberId, thing, startsAt, call, sentAt: Date.now() }),
  }
}
