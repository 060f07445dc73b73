import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import type { EntityIdVariable } from '@/api/records/payments'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { type ChangeChoices, type CheckoutChoices, chooseAccount } from '@/checkout/core/cart/checkoutChoices'
import type { CheckoutStart } from '@/checkout/core/checkoutParams'
import { usePaymentAccount } from '@/checkout/core/payment/usePaymentAccount'

import { pickAccount } from './eligibleAccounts'
import { useEntityDerivedData } from './useEntityDerivedData'

type BuyerArgs = {
  params: CheckoutStart
  choices: CheckoutChoices
  change: ChangeChoices
  entity?: CheckoutEntity
  isEntityRefreshing: boolean
  ids: EntityIdVariable
  /** The place of an appointment can still be open. */
  areIdsKnown: boolean
  /** What is booked along, while that is switched on. */
  bookedEntity?: AutoBookEntity
}

/** Who buys the thing, and which of the host's accounts is paid for it. */
export const useBuyer = ({ change, isEntityRefreshing, ids, areIdsKnown, ...thing }: BuyerArgs) => {
  const { user } = useAuth()
  const { params, choices, entity } = thing
  const { entityDerivedData, homeLocationsRead } = useEntityDerivedData(thing)

  const memberAccount = pickAccount(entityDerivedData.memberAccounts, choices.accountId)
  // For another account the thing can have another price: it is read again. A record from before may know of
  // bookings that are no more.
  if (entity && !isEntityRefreshing && memberAccount && memberAccount.id !== choices.accountId) {
    // Nobody has chosen that account: it pays as the page has shown, or the member says how.
    change(current => ({
      ...chooseAccount(memberAccount.id)(current),
      paymentMethodType: current.paymentMethodType,
      paymentMethod: current.paymentMethod,
      shownPayment: current.shownPayment && { ...current.shownPayment, basis: undefined },
    }))
  }

  return {
    entityDerivedData,
    homeLocationsRead,
    memberAccount,
    accountId: memberAccount?.id ?? user.memberId,
    ...usePaymentAccount({
      areIdsKnown,
      ids,
      buyForMemberId: memberAccount?.id,
      homeLocationId: choices.homeLocation?.id,
      isGiftCard: params.entityType === EntityType.GIFT_CARD,
    }),
  }
}
