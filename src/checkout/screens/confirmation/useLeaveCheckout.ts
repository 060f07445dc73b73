import { type NavigationProp, useNavigation, usePreventRemove } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { useOpenHostRoot } from '../useOpenHostRoot'
import { getWayOn } from './leavingCheckout'

/** Where the member goes on after a purchase. The paid pages are not among the ways. */
export const useLeaveCheckout = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The checkout is one screen among the host's.
  const hostNavigation = navigation.getParent<NavigationProp<RootParamList>>()
  const openHostRoot = useOpenHostRoot()
  const { navigateToTab } = useHostTabNavigator()
  const { hostTabs } = useHostTabs()
  const entity = useCheckout(({ cart }) => cart.entity)
  const autoBookEntity = useCheckout(({ cart }) => cart.autoBookEntity)

  const { routes = [], index = 0 } = hostNavigation?.getState() ?? {}
  const origin = routes[index - 1]?.name
  const isFromVideo = origin === Screens.COLLECTION_VIDEO_DETAIL
  const wayOn = entity && getWayOn({ entity, autoBookEntity, hostTabs })
  const isEarlierPurchase = useScreenParams(Screens.HOST_CHECKOUT_CONFIRMATION)?.earlierPurchase !== undefined
  const text = isFromVideo ? 'Go to video' : wayOn?.text

  const leaveCheckout = () => {
    // What was bought is there.
    if (isEarlierPurchase || isFromVideo || origin === Screens.COURSE_DETAIL) return hostNavigation?.goBack()
    openHostRoot()
    navigateToTab(wayOn?.tabs ?? [])
  }

  // A browser's back button brings the same checkout again, as it was before it was paid.
  const checkoutKey = routes[index]?.key
  usePreventRemove(true, ({ data: { action } }) => {
    const isPaidPageBack = checkoutKey && JSON.stringify(action.payload ?? {}).includes(checkoutKey)
    if (isPaidPageBack) leaveCheckout()
    else navigation.dispatch(action)
  })

  return { nextStepText: !isEarlierPurchase && text ? t(text) : undefined, leaveCheckout }
}
