import type { IconName } from '@ui/icons/Icon'

export interface TabRoute {
  /** Unique among the tabs: it names the scene. */
  key: string
  title: string
  /** Shown by the bar of pills unless it is 0. */
  count?: number
  /** Needed by the bar of icons. */
  iconName?: IconName
}

export interface TabNavigationState {
  index: number
  routes: readonly TabRoute[]
}

export interface SceneProps {
  route: TabRoute
  /** Switches to the tab of a key. */
  jumpTo: (key: string) => void
}
