import type { ReactNode } from 'react'
import Animated from 'react-native-reanimated'

import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { SessionList } from '@/sessions/list/SessionList'
import {
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { DATE_SELECT_HEIGHT } from '@ui/dates/DateSelect'
import { ScreenContent } from '@ui/layout/ScreenContent'

import { ScheduleDateSelect } from './ScheduleDateSelect'
import { SessionMonthSelect } from './SessionMonthSelect'
import { SessionTimeframeContextProvider } from './SessionTimeframeContextProvider'

/** One page of the schedule: all sessions day by day, or those of one special kind month by month. */
export function Schedule({ sessionType }: { sessionType: SpecialSessionType }) {
  const { totalAnimatedHeaderHeight, animatedHeaderHeight } = useCollapsibleHeader()

  return (
    <SessionTimeframeContextProvider>
      <CollapsibleHeaderContextProvider
        topOffsetValue={totalAnimatedHeaderHeight}
        shouldStickToTop
        // Right below the tabs, which stay at the top.
        shouldStickToTopOffset={animatedHeaderHeight}
        expectedHeight={DATE_SELECT_HEIGHT}
      >
        <ScreenContent safeAreaBottom={false}>
          <StickyStrip>{sessionType ? <SessionMonthSelect /> : <ScheduleDateSelect />}</StickyStrip>
          <SessionList type={sessionType} />
        </ScreenContent>
      </CollapsibleHeaderContextProvider>
    </SessionTimeframeContextProvider>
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
