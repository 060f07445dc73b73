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

type Args<Payment> = {
  /** What is paid for. */
  thing: string
  isBooking?: boolean
  /** Goes on from where it stood. Fails with a `LostAnswer` as long as nobody knows what became of the money. */
  pay: (payment: Payment) => Promise<End | void>
  /** Makes a payment of what was sent before the app was closed. */
  restore: (call: SentCall) => Payment
  /** From now on nothing may lead the member away. */
  onBegin: () => void
  onRefused: (failure: unknown) => void
}

/**
 * Takes one payment to its end, as it was when the member pressed. While nobody knows how it ended it is kept, and
 * whoever opens the same thing again finds it first.
 */
export const usePaymentRun = <Payment>({
  thing,
  isBooking = false,
  pay,
  restore,
  onBegin,
  onRefused,
}: Args<Payment>) => {
  const { memberId } = useAuth().user
  const queryClient = useQueryClient()
  const [run, setRun] = useState<Run<Payment> | undefined>(() => {
    const kept = paymentsInDoubt.find(memberId, thing)
    // Kept under this thing only by this hook's own kind.
    const payment = (kept?.details as Payment | undefined) ?? (kept?.call && restore(kept.call))
    return payment && { stage: 'in-doubt', payment }
  })
  const isRunning = useRef(false)

  const hasBegun = run !== undefined
  const begin = useEffectEvent(onBegin)
  useEffect(() => {
    if (hasBegun) begin()
  }, [hasBegun])

  const start = async (payment: Payment) => {
    if (isRunning.current) return
    isRunning.current = true
    setRun({ stage: 'running', payment })
    const keep = () =>
      paymentsInDoubt.keep({
        ...paymentsInDoubt.find(memberId, thing),
        ...{ memberId, thing, isBooking, details: payment, sentAt: Date.now() },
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
    noteSent: (call: SentCall) =>
      paymentsInDoubt.keep({ memberId, thing, isBooking, call, sentAt: Date.now() }),
  }
}
