/*
 * Pairs scenes with a bar of icon tabs, while the caller controls which one is active. A press in
 * the row and a change reported by the tab view both end in the caller's `onIndexChange`, and the
 * new index comes back through `activeIndex`. While loading, a skeleton takes the place of the
 * row, and changes from the tab view are dropped.
 */
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

import { Icon } from '@ui/icons/Icon'
import { repeat } from '@ui/lists/repeat'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import type { SceneProps, TabRoute } from './tabRoute'
import { TabRow } from './TabRow'
import { TabView } from './TabView'

export interface IconTabBarProps {
  tabRoutes: readonly TabRoute[]
  renderScene: (scene: SceneProps) => ReactNode
  /**
   * No copy of it is kept here, so the caller must store what `onIndexChange` reports for the
   * active tab to change.
   */
  activeIndex: number
  isLoading?: boolean
  /** Properties of the bar's outer and inner animated containers. */
  tabBarViewContainerProps?: ComponentProps<typeof Animated.View>
  /**
   * Goes to the inner container, which directly holds the row or its skeleton; the one above goes
   * to the container around it.
   */
  tabBarViewProps?: ComponentProps<typeof Animated.View>
  onIndexChange: (index: number) => void
}

/** Without enlarged texts. */
export const ICON_TAB_BAR_HEIGHT = 44

/** Tabs as icons over their titles. The caller holds the active one. */
export function IconTabBar({
  tabRoutes,
  renderScene,
  activeIndex,
  isLoading = false,
  tabBarViewContainerProps,
  tabBarViewProps,
  onIndexChange,
}: IconTabBarProps) {
  // The row takes its index from what the tab view hands to `renderTabBar`, not straight from
  // `activeIndex`.
  return (
    <TabView
      navigationState={{ index: activeIndex, routes: tabRoutes }}
      renderScene={renderScene}
      onIndexChange={next => {
        // The skeleton has no tabs to press, so this stops the other source of changes, the tab
        // view.
        if (!isLoading) onIndexChange(next)
      }}
      sceneStyle={styles.scene}
      renderTabBar={({ index }) => (
        <Animated.View {...tabBarViewContainerProps}>
          <Animated.View {...tabBarViewProps}>
            {isLoading ? (
              <IconTabBarSkeleton />
            ) : (
              <TabRow
                tabRoutes={tabRoutes}
                activeIndex={index}
                onIndexChange={onIndexChange}
                renderTab={(route, isActive) => <IconTabBarItem route={route} isActive={isActive} />}
                style={styles.bar}
                contentStyle={styles.content}
                rowStyle={styles.row}
                tabStyle={styles.touch}
                testID="icon-tab-bar"
              />
            )}
          </Animated.View>
        </Animated.View>
      )}
    />
  )
}

/** Underlined while it is active. */
function IconTabBarItem({ route: { iconName, title }, isActive }: { route: TabRoute; isActive: boolean }) {
  // The style order matters: `active` follows `tab` and replaces only its transparent border
  // colour. The border keeps its width of 2 in both states, so the content does not jump when the
  // tab is chosen.
  return (
    <View style={[styles.box, styles.tab, isActive && styles.active]}>
      <View style={styles.column}>
        {iconName && <Icon name={iconName} colorSchema={isActive ? 'primary' : 'gray'} />}
        <Text variant="caption3" color={isActive ? COLORS.primary[500] : COLORS.gray[400]}>
          {title}
        </Text>
      </View>
    </View>
  )
}

/**
 * Shows five cells, whatever the number of tabs will be. They use the same `box` and `column`
 * styles as the real tabs, so a change to either affects both; `skeletonColumn` comes later in the
 * array and replaces just the gap.
 */
export function IconTabBarSkeleton() {
  return (
    <View style={styles.skeleton}>
      {repeat(
        <View style={styles.box}>
          <View style={[styles.column, styles.skeletonColumn]}>
            <Skeleton width="20px" height="20px" borderRadius={RADIUS_PX.sm} />
            <Skeleton width="40px" height="12px" borderRadius={RADIUS_PX.full} />
          </View>
        </View>,
        5,
      )}
    </View>
  )
}

const styles = createStyles({
  scene: { flexGrow: 1 },
  bar: { flexGrow: 0 },
  content: { flexGrow: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: SPACES[8],
    paddingHorizontal: SPACES[8],
  },
  // With it a tab is as high as a finger needs.
  touch: { paddingTop: SPACES[1] },
  box: { alignItems: 'center', justifyContent: 'center', minWidth: 50, maxHeight: 50 },
  tab: { borderBottomWidth: 2, borderColor: 'transparent' },
  active: { borderColor: toInk(COLORS.primary[500]) },
  column: { alignItems: 'center', gap: SPACES[1], paddingBottom: SPACES[8] },
  skeleton: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACES[1],
    paddingBottom: SPACES[2],
    backgroundColor: COLORS.white,
  },
  skeletonColumn: { gap: SPACES[2] },
})
