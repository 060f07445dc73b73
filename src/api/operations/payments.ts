/*
 * Asks how one payment transaction stands. The transaction's id is part of the member's path and
 * the purchase type goes along as a query parameter. Nothing here repeats the question, so a
 * caller that waits for an outcome has to ask again.
 */
import { memberPath } from '@/api/core/apiPath'
import { API_PAYMENT_TRANSACTIONS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { PurchaseTypes } from '@/api/enumerations/payments'
import type { PaymentTransactionStatus } from '@/api/records/payments'

type TransactionStatusArgs = { paymentTransactionId: number; purchaseType: PurchaseTypes }

export const getPaymentTransactionStatus = ({ paymentTransactionId, purchaseType }: TransactionStatusArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PaymentTransactionStatus>(
      memberPath(user, API_PAYMENT_TRANSACTIONS, paymentTransactionId),
      { params: { purchaseType } },
    )
    return data
  })
