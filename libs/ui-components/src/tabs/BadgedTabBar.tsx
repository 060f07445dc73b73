import { useState, type ComponentProps, type ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { BadgedTabBarItem } from './BadgedTabBarItem'
import { BadgedTabBarSkeletonElements } from './BadgedTabBarSkeletonElements'
import type { SceneProps, TabRoute } from './tabRoute'
import { TabView } from './TabView'
import { useActiveTabInView } from './useActiveTabInView'

export interface BadgedTabBarProps {
  tabRoutes: readonly TabRoute[]
  renderScene: (scene: SceneProps) => ReactNode
  initialTabIndex?: number
  isLoading?: boolean
  /** How many placeholders stand for the tabs while loading. */
  estimatedTabCount?: number
  /** Properties of the bar's animated container. */
  tabBarViewProps?: ComponentProps<typeof Animated.View>
  onIndexChange?: (index: number) => void
}

/** Without enlarged texts. */
export const BADGED_TAB_BAR_HEIGHT = 38

/** As many tabs share the width of the screen; more of them scroll. */
const MAX_FITTING_TABS = 3

/** Tabs as a row of pills; a single tab needs no row. */
export function BadgedTabBar({
  tabRoutes,
  renderScene,
  initialTabIndex = 0,
  isLoading = false,
  estimatedTabCount = 5,
  tabBarViewProps,
  onIndexChange,
}: BadgedTabBarProps) {
  const [chosen, setChosen] = useState({ index: initialTabIndex, key: tabRoutes[initialTabIndex]?.key })
  // Tabs can come and go before the chosen one: it stays. When it goes itself, its neighbour shows.
  const position = tabRoutes.findIndex(({ key }) => key === chosen.key)
  const index = position < 0 ? chosen.index : position

  const handleIndexChange = (next: number) => {
    setChosen({ index: next, key: tabRoutes[next]?.key })
    onIndexChange?.(next)
  }

  return (
    <TabView
      navigationState={{ index, routes: tabRoutes }}
      renderScene={renderScene}
      onIndexChange={handleIndexChange}
      renderTabBar={shown => (
        <Animated.View {...tabBarViewProps}>
          {tabRoutes.length !== 1 && (
            <PillRow
              tabRoutes={tabRoutes}
              activeIndex={shown.index}
              onIndexChange={handleIndexChange}
              skeletonCount={isLoading ? estimatedTabCount : undefined}
            />
          )}
        </Animated.View>
      )}
    />
  )
}

interface PillRowProps {
  tabRoutes: readonly TabRoute[]
  activeIndex: number
  onIndexChange: (index: number) => void
  skeletonCount: number | undefined
}

function PillRow({ tabRoutes, activeIndex, onIndexChange, skeletonCount }: PillRowProps) {
  const { scrollView, handleLayout, handleTabLayout } = useActiveTabInView(activeIndex)
  const isFitting = tabRoutes.length <= MAX_FITTING_TABS

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={handleLayout}
      style={styles.bar}
      contentContainerStyle={isFitting ? styles.fitting : styles.scrolling}
    >
      <View role="tablist" style={styles.row}>
        {skeletonCount === undefined ? (
          tabRoutes.map((route, index) => (
            <BadgedTabBarItem
              key={route.key}
              route={route}
              index={index}
              isActive={index === activeIndex}
              sharesWidth={isFitting}
              onIndexChange={onIndexChange}
              onTabLayout={handleTabLayout}
            />
          ))
        ) : (
          <BadgedTabBarSkeletonElements count={skeletonCount} />
        )}
      </View>
    </ScrollView>
  )
}

const TOUCH_ROOM = 3

const styles = createStyles({
  // Higher than it looks, by what the row has above and below: a finger needs the room.
  bar: { flexGrow: 0, marginVertical: -TOUCH_ROOM },
  fitting: { width: '100%' },
  scrolling: { flexGrow: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[8],
    paddingVertical: 4 + TOUCH_ROOM,
    paddingHorizontal: SPACES[8],
  },
})
