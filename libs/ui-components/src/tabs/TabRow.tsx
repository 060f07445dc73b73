/*
 * Lays the tabs side by side in a horizontal scroll view and reports which one is pressed. The
 * choice itself lives with the caller: a press hands over an index, and another tab looks active
 * only once a new activeIndex comes back. Each tab passes its measured place to
 * useActiveTabInView, which scrolls the active one towards the middle.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'

import type { TabRoute } from './tabRoute'
import { useActiveTabInView } from './useActiveTabInView'

interface TabRowProps {
  tabRoutes: readonly TabRoute[]
  activeIndex: number
  /**
   * Called for a press on the active tab too, so the caller must bear the same index twice.
   */
  onIndexChange: (index: number) => void
  renderTab: (route: TabRoute, isActive: boolean) => ReactNode
  /** Shown in place of the tabs. */
  skeleton?: ReactNode
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  rowStyle?: StyleProp<ViewStyle>
  tabStyle?: StyleProp<ViewStyle>
  /** Begins the test ids of the row and of each tab. */
  testID?: string
}

/** The tabs of a bar. More of them than the screen is wide scroll, the active one into sight. */
export function TabRow({
  tabRoutes,
  activeIndex,
  onIndexChange,
  renderTab,
  skeleton,
  style,
  contentStyle,
  rowStyle,
  tabStyle,
  testID,
}: TabRowProps) {
  // Both handlers have to be attached: the hook scrolls only when it knows the row's width and the
  // tab's place.
  const { scrollView, handleLayout, handleTabLayout } = useActiveTabInView(activeIndex)

  const handlePress = (index: number) => {
    // Not awaited, so the change of tab doesn't wait for the haptics.
    void impactAsync(ImpactFeedbackStyle.Light)
    onIndexChange(index)
  }

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={handleLayout}
      style={style}
      contentContainerStyle={contentStyle}
      testID={testID && `${testID}-scroll-view`}
    >
      <View role="tablist" style={rowStyle}>
        {skeleton ??
          tabRoutes.map((route, index) => (
            <Pressable
              key={route.key}
              namedByContent
              role="tab"
              aria-selected={index === activeIndex}
              onPress={() => handlePress(index)}
              onLayout={event => handleTabLayout(index, event)}
              style={tabStyle}
              testID={testID && `${testID}-${route.key}`}
            >
              {renderTab(route, index === activeIndex)}
            </Pressable>
          ))}
      </View>
    </ScrollView>
  )
}
