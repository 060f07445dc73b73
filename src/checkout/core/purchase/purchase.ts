import type { QueryKeyFilter } from '@/api/queries/queryKey'
import type { Fetcher } from '@/api/core/request'
import type { Host } from '@/api/records/hosts'
import type { CustomerFieldAnswers } from '@/api/records/payments'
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
export type PayCall = { operation: unknown; request: object; send: Fetcher<unknown> }

export const toPayCall = <Request extends object>(
  operation: (request: Request) => Fetcher<unknown>,
  request: Request,
): PayCall => ({ operation, request, send: operation(request) })

export type Purchase = {
  call: PayCall
  /** What the app holds of these is no longer true. */
  staleKeys: QueryKeyFilter[]
  /** As far as it's known before the answer. */
  confirmation: ConfirmationParams
}

/** The new record where the answer brought it, else its id where that is known. */
export type Bought = { record?: unknown; id?: number }

/** Nothing was bought, and nothing is paid. The text is for the member. */
export class PurchaseRefusal extends Error {}
