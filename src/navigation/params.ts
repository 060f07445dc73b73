import type { PictureSource } from '@ui/platform/pictureTypes'

import type { HostTabs } from './hostTabs'
import type { Screens } from './screens'

type HostVisit = {
  hostId: number
  /** The name and logo that the member tapped. */
  hostName?: string
  profileImage?: PictureSource
  /** The tabs to begin with, the most preferred first. */
  initialTab?: HostTabs[]
}

/** A screen of the host to open in place of its page, with that screen's parameters. */
type ScreenWithin = { screen: Exclude<Screens, keyof RouteParams>; params?: undefined } | ScreenWithParams

type ScreenWithParams = {
  [Name in Exclude<keyof RouteParams, typeof Screens.HOST>]: undefined extends RouteParams[Name]
    ? { screen: Name; params?: RouteParams[Name] }
    : { screen: Name; params: RouteParams[Name] }
}[Exclude<keyof RouteParams, typeof Screens.HOST>]

/**
 * The parameters of each route that takes any. A feature adds its own beside its screens:
 * `declare module '@/navigation/params' { interface RouteParams { … } }`.
 */
export interface RouteParams {
  [Screens.HOST]: HostVisit & (ScreenWithin | { screen?: undefined; params?: undefined })
}

/** Every route by name; one without stated parameters takes none. */
export type RootParamList = {
  [Name in Screens]: Name extends keyof RouteParams ? RouteParams[Name] : undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library's way to learn the routes
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootParams {}
  }
}
type RootParams = RootParamList
