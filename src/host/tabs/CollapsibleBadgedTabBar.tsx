import {
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { BADGED_TAB_BAR_HEIGHT, BadgedTabBar, type BadgedTabBarProps } from '@ui/tabs/BadgedTabBar'

const AWAITED_TAB = { key: 'awaited', title: '' }

/** A tab's own row of tabs: it moves with the host's headers, as far as the top of the page. */
export function CollapsibleBadgedTabBar({ tabRoutes, ...bar }: BadgedTabBarProps) {
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  // A single tab has no row. While others may come, placeholders keep its room: the list below must not jump.
  const tabs = bar.isLoading && tabRoutes.length === 1 ? [...tabRoutes, AWAITED_TAB] : tabRoutes

  return (
    <CollapsibleHeaderContextProvider
      topOffsetValue={totalAnimatedHeaderHeight}
      shouldStickToTop
      expectedHeight={tabs.length === 1 ? 0 : BADGED_TAB_BAR_HEIGHT}
    >
      <StickyTabBar tabRoutes={tabs} {...bar} />
    </CollapsibleHeaderContextProvider>
  )
}

function StickyTabBar(props: BadgedTabBarProps) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()
  return <BadgedTabBar {...props} tabBarViewProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
}
