import type { ComponentType } from 'react'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { HostMain } from '@/host/main/HostMain'
import { HostTabs } from '@/navigation/hostTabs'

import { StandInTab } from './StandInTab'

const sessions = lazyScreens(() => import('@/sessions/schedule/HostSessions'))

/** Most members open a host for its sessions. */
export const preloadSessions = sessions.preload

/**
 * What each tab of a host shows. A tab's code is loaded when the tab is first opened:
 * `lazyScreens(() => import('@/…/File')).pick('ExportName')`.
 */
export const hostTabScenes: Record<HostTabs, ComponentType> = {
  [HostTabs.MAIN]: HostMain,
  [HostTabs.SESSIONS]: sessions.pick('HostSessions'),
  [HostTabs.APPOINTMENTS]: StandInTab,
  [HostTabs.WORKOUTS]: StandInTab,
  [HostTabs.CUSTOMER_RANKINGS]: lazyScreens(() => import('@/host/rankings/HostCustomerRankings')).pick(
    'HostCustomerRankings',
  ),
  [HostTabs.ONDEMAND]: StandInTab,
  [HostTabs.MEMBERSHIPS]: StandInTab,
  [HostTabs.LOCKS]: lazyScreens(() => import('@/host/locks/HostLocks')).pick('HostLocks'),
  [HostTabs.RETAIL_PRODUCTS]: lazyScreens(() => import('@/host/products/HostRetailProducts')).pick(
    'HostRetailProducts',
  ),
  [HostTabs.GIFT_CARDS]: lazyScreens(() => import('@/host/giftCards/HostGiftCards')).pick('HostGiftCards'),
}
