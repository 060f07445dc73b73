import type { ReactNode } from 'react'
import Animated from 'react-native-reanimated'

import {
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { DATE_SELECT_HEIGHT } from '@ui/dates/DateSelect'
import { ScreenContent } from '@ui/layout/ScreenContent'

interface CollapsibleStripProps {
  /** Of days or months. */
  strip: ReactNode
  children: ReactNode
}

/** A list under a strip that stays right below the tabs while the list scrolls. */
export function CollapsibleStrip({ strip, children }: CollapsibleStripProps) {
  const { totalAnimatedHeaderHeight, animatedHeaderHeight } = useCollapsibleHeader()

  return (
    <CollapsibleHeaderContextProvider
      topOffsetValue={totalAnimatedHeaderHeight}
      shouldStickToTop
      // Right below the tabs, which stay at the top.
      shouldStickToTopOffset={animatedHeaderHeight}
      expectedHeight={DATE_SELECT_HEIGHT}
    >
      <ScreenContent safeAreaBottom={false}>
        <StickyStrip>{strip}</StickyStrip>
        {children}
      </ScreenContent>
    </CollapsibleHeaderContextProvider>
  )
}

function StickyStrip({ children }: { children: ReactNode }) {
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()
  return (
    <Animated.View style={headerStyle} onLayout={handleHeaderLayout}>
      {children}
    </Animated.View>
  )
}
