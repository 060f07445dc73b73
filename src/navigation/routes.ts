import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'

import type { Screens } from './screens'

// A feature lists its screens in one file, `<feature>Screens.ts`, with the parameters that they take. The app and
// the host's page register what is listed.

/** A screen that opens above the tabs. */
export type RootScreen = {
  name: Screens
  component: ComponentType
  /** `page` has the stack's header; `modal` and `plain` render their own; `overlay` lets what is below shine through. */
  look: 'page' | 'modal' | 'plain' | 'overlay'
  options?: NativeStackNavigationOptions
  /** Two visits with different answers are two places; without it a name is one place. */
  getId?: (route: { params?: object }) => string | undefined
}

/** A screen that opens within a host. */
export type HostScreen = {
  name: Screens
  component: ComponentType
  /** `page` has the stack's header; `detail` a see-through one over its picture; `modal` renders its own. */
  look: 'page' | 'detail' | 'modal'
  options?: NativeStackNavigationOptions
}

/** For `getId`: each host is a place of its own. */
export const getHostRouteId: RootScreen['getId'] = ({ params }) =>
  params && 'hostId' in params ? String(params.hostId) : undefined
