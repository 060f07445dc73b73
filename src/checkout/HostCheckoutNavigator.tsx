/*
 * Builds the stack of screens for one checkout and wraps it in what those screens share. The
 * params of the HOST_CHECKOUT route go to CheckoutContextProvider, which holds the checkout above
 * the stack, so moving between screens doesn't lose it. The sheet host and the purchase cover sit
 * inside that provider and around the stack. The stack opens on HOST_CHECKOUT_SETTINGS, takes its
 * choice screens from one table and registers the confirmation apart from them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { AfterFrame } from '@/components/screens/AfterFrame'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { screenLayout } from '@/components/screens/screenLayout'
import { SheetHost } from '@/components/sheets/SheetHost'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'
import { useScreenParams } from '@/navigation/useScreenParams'

import { CheckoutContextProvider } from './core/CheckoutContextProvider'
import { HomeLocationSelection } from './screens/buyer/HomeLocationSection'
import { ProductLocationSelection } from './screens/variants/ProductLocationSection'
import { ProductVariantSelection } from './screens/variants/ProductVariantSection'
import { SessionTierSelection } from './screens/variants/SessionTiersSection'
import { GiftCardValueSelection } from './screens/giftCard/GiftCardValueSection'
import { Checkout } from './screens/page/Checkout'
import { PurchaseCover } from './screens/page/PurchaseCover'
import { DynamicPriceSelection } from './screens/price/DynamicPriceSection'

/**
 * Made once for the module: a stack made during render would be a new component type each time,
 * and React would remount its screens and lose their state.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/**
 * Kept out of the table below because it needs options of its own: it appears without animation
 * and can't be swiped away, which would lead back into the checkout.
 */
const Confirmation = lazyScreens(() => import('./screens/confirmation/Confirmation')).pick('Confirmation')
/**
 * Maps a route name to its component; an entry here is enough to register a screen with the
 * stack's common options. Screens given as import functions are not among this module's static
 * imports, while ones such as ProductVariantSelection are loaded along with it. The lazy
 * components are made at module level for the same reason as the stack: they must stay the same
 * from render to render.
 */
const choices = {
  [Screens.HOST_CHECKOUT_SPOT_SELECTION]: lazyScreens(() => import('./screens/spots/SpotSelection')).pick(
    'SpotSelection',
  ),
  [Screens.HOST_CHECKOUT_SIGNATURES]: lazyScreens(() => import('./screens/signatures/SignaturesScreen')).pick(
    'SignaturesScreen',
  ),
  [Screens.HOST_CHECKOUT_PRODUCT_VARIANT_SELECT]: ProductVariantSelection,
  [Screens.HOST_CHECKOUT_PRODUCT_LOCATION_SELECT]: ProductLocationSelection,
  [Screens.HOST_CHECKOUT_FEATURED_MEMBERSHIP_SELECT]: lazyScreens(
    () => import('./screens/memberships/FeaturedMembershipsSelection'),
  ).pick('FeaturedMembershipsSelection'),
  [Screens.HOST_CHECKOUT_HOME_LOCATION_SELECT]: HomeLocationSelection,
  [Screens.HOST_CHECKOUT_SESSION_TIER_SELECT]: SessionTierSelection,
  [Screens.HOST_CHECKOUT_DYNAMIC_PRICE_SELECTION]: DynamicPriceSelection,
  [Screens.HOST_CHECKOUT_GIFT_CARD_VALUE_SELECTION]: GiftCardValueSelection,
  [Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS]: lazyScreens(
    () => import('./screens/tickets/AdditionalTicketsCheckoutSelection'),
  ).pick('AdditionalTicketsCheckoutSelection'),
  [Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS_DETAIL]: lazyScreens(
    () => import('./screens/tickets/AdditionalTicketsCheckoutForm'),
  ).pick('AdditionalTicketsCheckoutForm'),
  [Screens.HOST_CHECKOUT_TOP_UP_CREDITS]: lazyScreens(
    () => import('./screens/payment/topUp/TopUpCredits'),
  ).pick('TopUpCredits'),
  [Screens.HOST_CHECKOUT_TOP_UP_NEW_CARD_CREATION]: lazyScreens(
    () => import('./screens/payment/topUp/TopUpNewCardCreation'),
  ).pick('TopUpNewCardCreation'),
  [Screens.HOST_CHECKOUT_NEW_CARD_CREATION]: lazyScreens(
    () => import('./screens/payment/newCard/NewCardCreation'),
  ).pick('NewCardCreation'),
  [Screens.HOST_NEW_CHILD_CREATION]: lazyScreens(
    () => import('@/bookings/childAccounts/NewChildCreation'),
  ).pick('NewChildCreation'),
  [Screens.HOST_NEW_CHILD_ASSOCIATION]: lazyScreens(
    () => import('@/bookings/childAccounts/NewChildAssociation'),
  ).pick('NewChildAssociation'),
}

/** One checkout: its two pages, and the screens on which single choices are made. */
export function HostCheckoutNavigator() {
  const params = useScreenParams(Screens.HOST_CHECKOUT)
  // Spread first into screenOptions, so that the hidden header and the card presentation win over
  // the defaults.
  const defaultOptions = useDefaultNavigatorScreenOptions()

  // The nesting matters: whatever reads the checkout's store has to be below
  // CheckoutContextProvider, and that includes the sheets opened in this host. Both settings
  // routes render the same Checkout component under different names. Object.entries types its keys
  // as plain strings, hence the cast on the screen's name.
  return (
    <AfterFrame>
      <CheckoutContextProvider params={params}>
        <SheetHost context={SheetProviderContexts.CHECKOUT_MODAL}>
          <PurchaseCover>
            {/* The checkout's reads are on their way before its pages render. */}
            <AfterFrame>
              <Stack.Navigator
                initialRouteName={Screens.HOST_CHECKOUT_SETTINGS}
                screenLayout={screenLayout}
                screenOptions={{ ...defaultOptions, headerShown: false, presentation: 'card' }}
              >
                <Stack.Screen name={Screens.HOST_CHECKOUT_SETTINGS} component={Checkout} />
                <Stack.Screen name={Screens.HOST_CHECKOUT_ADDITIONAL_SETTINGS} component={Checkout} />
                {Object.entries(choices).map(([name, component]) => (
                  <Stack.Screen key={name} name={name as keyof typeof choices} component={component} />
                ))}
                <Stack.Screen
                  name={Screens.HOST_CHECKOUT_CONFIRMATION}
                  component={Confirmation}
                  options={{ animation: 'none', gestureEnabled: false }}
                />
              </Stack.Navigator>
            </AfterFrame>
          </PurchaseCover>
        </SheetHost>
      </CheckoutContextProvider>
    </AfterFrame>
  )
}
