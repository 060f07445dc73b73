/*
 * Maps each tab of a host to the component that draws it. The main tab is imported directly and is
 * ready at once; the others are wrapped so their code arrives later. The record is keyed by the
 * whole enumeration, so a new tab without a scene fails type checking.
 */
import type { ComponentType } from 'react'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { HostMain } from './main/HostMain'
import { HostTabs } from '@/navigation/hostTabs'

/**
 * Held in a constant because the preload function and the tab's scene must use the same loader: a
 * second one for the scene would not share what was preloaded.
 */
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
  [HostTabs.APPOINTMENTS]: lazyScreens(() => import('@/appointments/tab/HostAppointments')).pick(
    'HostAppointments',
  ),
  [HostTabs.WORKOUTS]: lazyScreens(() => import('@/workouts/tab/HostWorkouts')).pick('HostWorkouts'),
  [HostTabs.CUSTOMER_RANKINGS]: lazyScreens(() => import('./rankings/HostCustomerRankings')).pick(
    'HostCustomerRankings',
  ),
  [HostTabs.ONDEMAND]: lazyScreens(() => import('@/ondemand/tab/HostOndemand')).pick('HostOndemand'),
  [HostTabs.MEMBERSHIPS]: lazyScreens(() => import('@/memberships/tab/HostMemberships')).pick(
    'HostMemberships',
  ),
  [HostTabs.LOCKS]: lazyScreens(() => import('./locks/HostLocks')).pick('HostLocks'),
  [HostTabs.RETAIL_PRODUCTS]: lazyScreens(() => import('./products/HostRetailProducts')).pick(
    'HostRetailProducts',
  ),
  [HostTabs.GIFT_CARDS]: lazyScreens(() => import('./giftCards/HostGiftCards')).pick('HostGiftCards'),
}
