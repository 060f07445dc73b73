import { useState, type ComponentProps, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

import { repeat } from '@ui/lists/repeat'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { SceneProps, TabRoute } from './tabRoute'
import { TabRow } from './TabRow'
import { TabView } from './TabView'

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

  const isFitting = tabRoutes.length <= MAX_FITTING_TABS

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
            <TabRow
              tabRoutes={tabRoutes}
              activeIndex={shown.index}
              onIndexChange={handleIndexChange}
              renderTab={(route, isActive) => <BadgedTabBarItem route={route} isActive={isActive} />}
              skeleton={isLoading ? <BadgedTabBarSkeletonElements count={estimatedTabCount} /> : undefined}
              style={styles.bar}
              contentStyle={isFitting ? styles.fitting : styles.scrolling}
              rowStyle={styles.row}
              tabStyle={isFitting ? styles.sharing : styles.own}
            />
          )}
        </Animated.View>
      )}
    />
  )
}

interface BadgedTabBarItemProps {
  route: TabRoute
  isActive: boolean
}

function BadgedTabBarItem({ route: { title, count }, isActive }: BadgedTabBarItemProps) {
  return (
    <View style={[styles.pill, isActive && styles.active]}>
      <Text
        variant="caption2"
        textAlign="center"
        style={styles.title}
        color={isActive ? COLORS.primary[500] : COLORS.blacks[500]}
      >
        {title}
      </Text>
      {!!count && (
        <Text variant="caption2Caps" color={isActive ? COLORS.primary[500] : COLORS.blacks[100]}>
          {count}
        </Text>
      )}
    </View>
  )
}

function BadgedTabBarSkeletonElements({ count }: { count: number }) {
  return repeat(<Skeleton width="70px" height="30px" borderRadius={RADIUS_PX.full} />, count)
}

const ROOM_ABOVE = 4
const ROOM_BELOW = 10

/** A tab fills the height of its row. */
const touch = {
  marginTop: -ROOM_ABOVE,
  marginBottom: -ROOM_BELOW,
  paddingTop: ROOM_ABOVE,
  paddingBottom: ROOM_BELOW,
}

const styles = createStyles({
  // Reaches over what lies below: a finger needs the room, and the bar above would take it.
  bar: { flexGrow: 0, marginBottom: ROOM_ABOVE - ROOM_BELOW },
  fitting: { width: '100%' },
  scrolling: { flexGrow: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[8],
    paddingTop: ROOM_ABOVE,
    paddingBottom: ROOM_BELOW,
    paddingHorizontal: SPACES[8],
  },
  sharing: { ...touch, flex: 1 },
  own: { ...touch, flexGrow: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACES[4],
    minWidth: 84,
    padding: SPACES[9],
    borderRadius: RADIUS_PX.full,
    backgroundColor: COLORS.white,
  },
  title: { flexShrink: 1 },
  active: { backgroundColor: COLORS.primary[100] },
})
