import { memo } from 'react'

import { IconTabBar, type IconTabBarProps, useCollapsibleHeaderStyles } from '@ui'

/** The row of the host's tabs, which moves with the header above it. */
export const CollapsibleIconTabBar = memo(function CollapsibleIconTabBar(props: IconTabBarProps) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return (
    <IconTabBar {...props} tabBarViewContainerProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
  )
})
