/*
 * Renders one tab as a pressable pill and defines the properties that the icon tab shares with it.
 * It holds no state: a press reports the tab's index, and the pill changes its colours only when
 * the parent passes a new `isActive`. Its layout is reported with the same index, so the parent
 * can tell which tab was measured.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'
import { View, type LayoutChangeEvent } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { TabRoute } from './tabRoute'

export interface TabBarItemProps {
  route: TabRoute
  index: number
  isActive: boolean
  onIndexChange: (index: number) => void
  onTabLayout: (index: number, event: LayoutChangeEvent) => void
}

interface BadgedTabBarItemProps extends TabBarItemProps {
  /** All pills are equally wide, instead of as wide as their texts. */
  sharesWidth: boolean
}

/** A tab as a pill, with a count behind its title. */
export function BadgedTabBarItem({
  route: { title, count },
  index,
  isActive,
  sharesWidth,
  onIndexChange,
  onTabLayout,
}: BadgedTabBarItemProps) {
  const handlePress = () => {
    // The promise is not awaited, so the tab changes without waiting for the haptic feedback.
    void impactAsync(ImpactFeedbackStyle.Light)
    onIndexChange(index)
  }

  // `!!count` turns 0 into false. A bare 0 would be rendered as a string outside a `Text`, which
  // React Native does not allow.
  return (
    <Pressable
      namedByContent
      role="tab"
      aria-selected={isActive}
      onPress={handlePress}
      onLayout={event => onTabLayout(index, event)}
      style={sharesWidth ? styles.sharing : styles.own}
    >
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
    </Pressable>
  )
}

/**
 * `flex: 1` shares the width from a basis of zero, while `flexGrow: 1` starts from the content's
 * width and only adds spare room.
 */
const styles = createStyles({
  sharing: { flex: 1 },
  own: { flexGrow: 1 },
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
