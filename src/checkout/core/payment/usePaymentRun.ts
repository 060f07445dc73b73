import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { holdMember } from '@/api/auth/memberHold'
import { LostAnswer } from '@/api/clients/keyedCall'
import { MEANT_AS_THE_SAME_MS } from '@/api/clients/onlyOnce'

/** `in-doubt`: nobody knows whether the money was taken. */
export type PaymentStage = 'running' | 'in-doubt' | 'paid'

type Run<Payment> = { stage: PaymentStage; payment: Payment }

type PaymentInDoubt = { memberId: number; thing: string; payment: unknown; sentAt: number }

/** By member and thing, also of checkouts that the member has left. */
let inDoubt: PaymentInDoubt[] = []

const takeInDoubt = (memberId: number, thing: string) => {
  const found = inDoubt.find(
    entry =>
      entry.memberId === memberId &&
      entry.thing === thing &&
      Date.now() - entry.sentAt < MEANT_AS_THE_SAME_MS,
  )
  return found?.payment
}

type Args<Payment> = {
  /** What is paid for. */
  thing: string
  /** Goes on from where it stood. Fails with a `LostAnswer` as long as nobody knows what became of the money. */
  pay: (payment: Payment) => Promise<void>
  onRefused: (failure: unknown) => void
}

/**
 * Takes one payment to its end, as it was when the member pressed. While nobody knows how it ended it is kept, and
 * whoever opens the same thing again finds it first.
 */
export const usePaymentRun = <Payment>({ thing, pay, onRefused }: Args<Payment>) => {
  const { memberId } = useAuth().user
  const queryClient = useQueryClient()
  const [run, setRun] = useState<Run<Payment> | undefined>(() => {
    // Kept under this thing only by this hook's own kind.
    const payment = takeInDoubt(memberId, thing) as Payment | undefined
    return payment && { stage: 'in-doubt', payment }
  })
  const isRunning = useRef(false)

  const isHeld = run !== undefined
  useEffect(() => (isHeld ? holdMember() : undefined), [isHeld])

  const start = async (payment: Payment) => {
    if (isRunning.current) return
    isRunning.current = true
    setRun({ stage: 'running', payment })
    inDoubt = inDoubt.filter(entry => entry.payment !== payment)
    try {
      await pay(payment)
      setRun({ stage: 'paid', payment })
    } catch (failure) {
      if (failure instanceof LostAnswer) {
        inDoubt = [...inDoubt, { memberId, thing, payment, sentAt: Date.now() }]
        setRun({ stage: 'in-doubt', payment })
      } else {
        setRun(undefined)
        onRefused(failure)
      }
      // A new price or a full class is what the member sees next.
      void queryClient.invalidateQueries()
    }
    isRunning.current = false
  }

  return { run, start, tryAgain: () => run && void start(run.payment) }
}
