import type { QueryKeyFilter } from '@/api/queries/queryKey'
import type { Fetcher } from '@/api/core/request'
import type { Host } from '@/api/records/hosts'
import type { CustomerFieldAnswers, PaymentResponse } from '@/api/records/payments'
import type { User } from '@/api/records/user'
import type { CheckoutState } from '@/checkout/core/checkoutValue'

import type { ConfirmationParams } from './confirmationParams'

/** All that a purchase is made of. */
export type PurchaseInput = CheckoutState & {
  user: User
  host: Host
  customerFieldAnswers: CustomerFieldAnswers
  /** The device's IP location as it came. */
  customerLocation?: object
}

/** The one call that buys. */
export type PayCall = { operation: unknown; request: object; send: Fetcher<PaymentResponse> }

export const toPayCall = <Request extends object>(
  operation: (request: Request) => Fetcher<PaymentResponse>,
  request: Request,
): PayCall => ({ operation, request, send: operation(request) })

export type Purchase = {
  call: PayCall
  /** What the app holds of these is no longer true. */
  staleKeys: QueryKeyFilter[]
  /** `bought` is the new record when the answer brought it, else its id when that is known. */
  getConfirmation: (bought: { record?: unknown; id?: number }) => Fetcher<ConfirmationParams>
}

/** It can't be bought like this: the pages should not have let it come so far. The text is for the member. */
export class PurchaseRefusal extends Error {}
