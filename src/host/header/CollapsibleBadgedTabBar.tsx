import { memo } from 'react'

import { BadgedTabBar, type BadgedTabBarProps, useCollapsibleHeaderStyles } from '@ui'

/** A tab's own row of tabs, which moves with the host's headers. */
export const CollapsibleBadgedTabBar = memo(function CollapsibleBadgedTabBar(props: BadgedTabBarProps) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return <BadgedTabBar {...props} tabBarViewProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
})
