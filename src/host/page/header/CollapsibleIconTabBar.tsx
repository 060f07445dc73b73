import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { IconTabBar, type IconTabBarProps } from '@ui/tabs/IconTabBar'

/** The row of the host's tabs, which moves with the header above it. */
export function CollapsibleIconTabBar(props: IconTabBarProps) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return (
    <IconTabBar {...props} tabBarViewContainerProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
  )
}
