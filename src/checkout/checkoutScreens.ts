import type { EntityType } from '@/api/enumerations/entities'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

import type { AutoBookEntity } from './core/cart/cartTypes'

declare module '@/navigation/params' {
  interface RouteParams {
    /** Without a number a new guest. */
    [Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS_DETAIL]: { ticketNumber: number | null }
    [Screens.HOST_CHECKOUT_SPOT_SELECTION]: { ticketId: string }
    [Screens.HOST_CHECKOUT]: {
      entityType: EntityType
      id?: number
      /** The online half of a hybrid class. */
      hybridOnlineSessionId?: number
      /** Booked right after the purchase of a membership. */
      autoBookSessionId?: number
      autoBookEntity?: AutoBookEntity
      /** The account to buy for. */
      defaultMemberId?: number
      giftCardValue?: number
      spotfillerAttemptId?: number
    }
  }
}

export const checkoutHostScreens: HostScreen[] = [
  {
    name: Screens.HOST_CHECKOUT,
    look: 'modal',
    component: StandInScreen,
    // A swipe must not throw away what the member has filled in.
    options: { gestureEnabled: false },
  },
]
