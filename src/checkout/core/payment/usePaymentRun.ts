import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { holdMember } from '@/api/auth/memberHold'
import { LostAnswer } from '@/api/clients/keyedCall'
import { type PaymentInDoubt, type PaymentPlace, paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { useHostContext } from '@/host/context/HostContext'

/**
 * `in-doubt`: nobody knows whether the money was taken. `found`: still so, and the member comes back to it; until the
 * server was asked it is `checking`.
 */
export type PaymentStage = 'checking' | 'found' | 'running' | 'in-doubt' | 'paid'

type Run<Payment> = { stage: PaymentStage; payment?: Payment; found?: PaymentInDoubt }

/** What a payment came to. */
type End = {
  /** The bank takes longer than anybody waits. */
  isProcessing?: boolean
}

type Args<Payment> = {
  kind: PaymentPlace['kind']
  /** Goes on from where it stood. Fails with a `LostAnswer` as long as nobody knows what became of the money. */
  pay: (payment: Payment) => Promise<End | void>
  /** Makes a payment of what was kept, to be sent again. Nothing where that can't be any more. */
  restore: (found: PaymentInDoubt) => Payment | undefined
  /** Tells the member how it ended if the server knows that by now. Answers whether it does. */
  tellIfSettled?: (found: PaymentInDoubt) => Promise<boolean>
  onRefused: (failure: unknown) => void
}

/**
 * Takes one payment to its end, as it was when the member pressed. While nobody knows how it ended it is kept, and
 * whoever wants to pay the same host again meets it first. Until its end was seen nothing leads the member away.
 */
export const usePaymentRun = <Payment>({ kind, pay, restore, tellIfSettled, onRefused }: Args<Payment>) => {
  const { memberId } = useAuth().user
  const { hostId } = useHostContext()
  const place = { memberId, hostId, kind }
  const queryClient = useQueryClient()
  const findInDoubt = (): Run<Payment> | undefined => {
    const found = paymentsInDoubt.find(place)
    return found && { stage: found.transaction ? 'checking' : 'found', found }
  }
  const [run, setRun] = useState(findInDoubt)
  const isRunning = useRef(false)

  const hasBegun = run !== undefined
  useEffect(() => (hasBegun ? holdMember() : undefined), [hasBegun])

  const forget = () => {
    paymentsInDoubt.forget(place)
    setRun(undefined)
  }
  const unchecked = run?.stage === 'checking' ? run.found : undefined
  // No answer is no news about the money.
  const askServer = useEffectEvent(async (found: PaymentInDoubt) => tellIfSettled?.(found).catch(() => false))
  const handleNews = useEffectEvent((isOver?: boolean) =>
    isOver ? forget() : setRun(current => current && { ...current, stage: 'found' }),
  )
  useEffect(() => {
    if (unchecked) void askServer(unchecked).then(isOver => handleNews(isOver))
  }, [unchecked])

  const start = async (payment: Payment) => {
    if (isRunning.current) return
    // Who opens the app by a link can be here before the store was read.
    const inDoubt = run ? undefined : findInDoubt()
    if (inDoubt) return setRun(inDoubt)

    isRunning.current = true
    setRun(current => ({ ...current, stage: 'running', payment }))
    try {
      const end = await pay(payment)
      // Bought again it would be paid twice, as long as the bank may still say yes.
      if (!end?.isProcessing) paymentsInDoubt.forget(place)
      setRun(current => ({ ...current, stage: 'paid', payment }))
    } catch (failure) {
      if (failure instanceof LostAnswer) {
        setRun(current => ({ ...current, stage: 'in-doubt', payment }))
      } else {
        forget()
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
    tryAgain: () => {
      const kept = paymentsInDoubt.find(place)
      // What was answered on this page isn't sent again: only the bank is asked.
      const isAnswered = kept?.transaction !== undefined && !run?.found
      // After a day the server may take the old call for a new one.
      if (kept && !kept.call && !isAnswered) return setRun(findInDoubt())
      const payment = run?.payment ?? (run?.found && restore(run.found))
      if (payment) void start(payment)
    },
    /** For who wants to pay all the same. */
    forget,
  }
}
