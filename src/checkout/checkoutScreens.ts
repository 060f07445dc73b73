import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { lazyScreens } from '@/components/screens/lazyScreens'

import type { CardPaymentMethod } from './core/cart/cartTypes'
import type { HostCheckoutParams } from './core/checkoutParams'
import type { ConfirmationParams } from './core/purchase/confirmationParams'

declare module '@/navigation/params' {
  interface RouteParams {
    /** Without a number a new guest. */
    [Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS_DETAIL]: { ticketNumber: number | null }
    [Screens.HOST_CHECKOUT_SPOT_SELECTION]: { ticketId: string }
    /** The new card comes back from the screen on which it was entered. */
    [Screens.HOST_CHECKOUT_TOP_UP_CREDITS]: { prefillAmount?: number; paymentMethod?: CardPaymentMethod }
    [Screens.HOST_CHECKOUT]: HostCheckoutParams
    [Screens.HOST_CHECKOUT_CONFIRMATION]: ConfirmationParams
  }
}

export const checkoutHostScreens: HostScreen[] = [
  {
    name: Screens.HOST_CHECKOUT,
    look: 'modal',
    component: lazyScreens(() => import('./HostCheckoutNavigator')).pick('HostCheckoutNavigator'),
    // A swipe must not throw away what the member has filled in.
    options: { gestureEnabled: false },
  },
]
