import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { IconTabBarItem } from './IconTabBarItem'
import { IconTabBarSkeleton } from './IconTabBarSkeleton'
import type { SceneProps, TabRoute } from './tabRoute'
import { TabView } from './TabView'
import { useActiveTabInView } from './useActiveTabInView'

export interface IconTabBarProps {
  tabRoutes: readonly TabRoute[]
  renderScene: (scene: SceneProps) => ReactNode
  activeIndex: number
  isLoading?: boolean
  /** Properties of the bar's outer and inner animated containers. */
  tabBarViewContainerProps?: ComponentProps<typeof Animated.View>
  tabBarViewProps?: ComponentProps<typeof Animated.View>
  onIndexChange: (index: number) => void
}

/** Without enlarged texts. */
export const ICON_TAB_BAR_HEIGHT = 43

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
  return (
    <TabView
      navigationState={{ index: activeIndex, routes: tabRoutes }}
      renderScene={renderScene}
      onIndexChange={next => {
        if (!isLoading) onIndexChange(next)
      }}
      sceneStyle={styles.scene}
      renderTabBar={({ index }) => (
        <Animated.View {...tabBarViewContainerProps}>
          <Animated.View {...tabBarViewProps}>
            {isLoading ? (
              <IconTabBarSkeleton />
            ) : (
              <IconRow tabRoutes={tabRoutes} activeIndex={index} onIndexChange={onIndexChange} />
            )}
          </Animated.View>
        </Animated.View>
      )}
    />
  )
}

type IconRowProps = Pick<IconTabBarProps, 'tabRoutes' | 'activeIndex' | 'onIndexChange'>

function IconRow({ tabRoutes, activeIndex, onIndexChange }: IconRowProps) {
  const { scrollView, handleLayout, handleTabLayout } = useActiveTabInView(activeIndex)

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={handleLayout}
      style={styles.bar}
      contentContainerStyle={styles.content}
      testID="icon-tab-bar-scroll-view"
    >
      <View role="tablist" style={styles.row}>
        {tabRoutes.map((route, index) => (
          <IconTabBarItem
            key={route.key}
            route={route}
            index={index}
            isActive={index === activeIndex}
            onIndexChange={onIndexChange}
            onTabLayout={handleTabLayout}
          />
        ))}
      </View>
    </ScrollView>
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
})
