import { useAuth } from '@/api/auth/AuthContext'
import { type KeyedCall, LostAnswer } from '@/api/clients/keyedCall'
import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import {
  QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
  QUERY_HOST_MEMBERS_WAIVERS,
  QUERY_MEMBER_ADDRESSES,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import type { QueryKeyFilter } from '@/api/queries/queryKey'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import type { PaymentResponse } from '@/api/records/payments'
import { doOnce } from '@/checkout/core/payment/doOnce'
import {
  purchaseTypes,
  type SettledPayment,
  type SettlementPlan,
  useSettlePayment,
} from '@/checkout/core/payment/useSettlePayment'
import { useHostContext } from '@/host/context/HostContext'

import type { ConfirmationParams } from './confirmationParams'
import { getBoughtDetails } from './getPurchase'
import { PurchaseRefusal } from './purchase'

export type PurchasePlan = SettlementPlan & { confirmation: ConfirmationParams }

type SentPurchaseParts = {
  send: KeyedCall<unknown>
  plan: PurchasePlan
  staleKeys: QueryKeyFilter[]
  note: (news: Partial<PaymentInDoubt>) => void
  /** The member may have agreed to it already: the server's answer was there. */
  isAskedAgain?: boolean
}

const KNOWN_ANSWERS: readonly unknown[] = Object.values(ResponseStatus)

/** An answer that lacks something tells nobody what became of the money. */
const readAnswer = (data: unknown, { isOnWaitlist }: ConfirmationParams): PaymentResponse => {
  const answer = data as Partial<PaymentResponse> | undefined
  // An appointment's waitlist takes none, and answers with the number of the entry.
  if (isOnWaitlist && !answer?.status) return { status: ResponseStatus.SUCCESS_RESPONSE_STATUS }

  const isComplete =
    KNOWN_ANSWERS.includes(answer?.status) &&
    (answer?.status === ResponseStatus.SUCCESS_RESPONSE_STATUS || isTransaction(answer?.payload))
  if (!isComplete) throw new LostAnswer('Invalid payment response')
  return answer as PaymentResponse
}

const isTransaction = (payload: unknown) =>
  typeof payload === 'object' && payload !== null && 'paymentTransactionId' in payload

/** Once the server has answered, only a refusal ends a payment: any other failure says nothing about the money. */
const keepInDoubt = (failure: unknown): never => {
  throw failure instanceof PurchaseRefusal ? failure : new LostAnswer('Unsettled payment', { cause: failure })
}

/** Takes a purchase from its call to its confirmation, as often as it takes: each try goes on from the last one. */
export const useFinishPurchase = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { hostId } = useHostContext()
  const invalidateQueries = useInvalidateQueries()
  const settlePayment = useSettlePayment()

  const refreshAfterPurchase = (staleKeys: QueryKeyFilter[]) =>
    void invalidateQueries(
      ...staleKeys,
      QUERY_MEMBER_HOSTS_FOLLOWING,
      QUERY_MEMBER_ADDRESSES,
      [QUERY_HOST_MEMBERS_WAIVERS, { hostId }],
      QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
    )

  const getConfirmation = async (
    { confirmation, entityType }: PurchasePlan,
    { isProcessing, ...bought }: SettledPayment,
  ) => {
    // It is bought, also where nothing more can be read about it.
    const details = await getBoughtDetails(entityType, bought, hostId)({ api, user }).catch(() => ({}))
    return { ...confirmation, ...details, isProcessing }
  }

  return ({ send, plan, staleKeys, note, isAskedAgain = false }: SentPurchaseParts) => {
    const ask = doOnce(async () => {
      const answer = readAnswer(await send(api), plan.confirmation)
      if (answer.status !== ResponseStatus.SUCCESS_RESPONSE_STATUS) {
        const { paymentTransactionId } = answer.payload
        note({ transaction: { paymentTransactionId, purchaseType: purchaseTypes[plan.entityType] } })
      }
      return answer
    })

    return async () => {
      const answer = await ask()
      const settled = settlePayment(answer, plan, isAskedAgain)
      isAskedAgain = true
      const payment = await settled.catch(keepInDoubt)
      refreshAfterPurchase(staleKeys)
      return getConfirmation(plan, payment)
    }
  }
}
