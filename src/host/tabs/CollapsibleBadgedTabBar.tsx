import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { BadgedTabBar, type BadgedTabBarProps } from '@ui/tabs/BadgedTabBar'

/** A tab's own row of tabs, which moves with the host's headers. */
export function CollapsibleBadgedTabBar(props: BadgedTabBarProps) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return <BadgedTabBar {...props} tabBarViewProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
}
