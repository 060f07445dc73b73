/*
 * Renders one icon tab as a pressable whose selected look comes wholly from `isActive`. A press
 * starts light haptic feedback and reports the tab's index; layout events go to the parent with
 * the same index. A route without an icon shows just its title.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'
import { View } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { TabBarItemProps } from './BadgedTabBarItem'

/** A tab as an icon over its title, underlined while it is active. */
export function IconTabBarItem({
  route: { key, title, iconName },
  index,
  isActive,
  onIndexChange,
  onTabLayout,
}: TabBarItemProps) {
  const handlePress = () => {
    // Not awaited, so the feedback does not delay the change of tab.
    void impactAsync(ImpactFeedbackStyle.Light)
    onIndexChange(index)
  }

  // The test ID is built from the route's key, so it stays with the tab when the order changes.
  return (
    <Pressable
      namedByContent
      role="tab"
      aria-selected={isActive}
      testID={`icon-tab-bar-${key}`}
      onPress={handlePress}
      onLayout={event => onTabLayout(index, event)}
    >
      <View style={[styles.box, isActive && styles.active]}>
        <View style={styles.column}>
          {iconName && <Icon name={iconName} colorSchema={isActive ? 'primary' : 'gray'} />}
          <Text variant="caption3" color={isActive ? COLORS.primary[500] : COLORS.gray[400]}>
            {title}
          </Text>
        </View>
      </View>
    </Pressable>
  )
}

/**
 * The transparent border reserves the underline's 2 units, so activation changes a colour and not
 * the layout.
 */
const styles = createStyles({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 50,
    maxHeight: 50,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  active: { borderColor: COLORS.primary[500] },
  column: { alignItems: 'center', gap: SPACES[1], paddingBottom: SPACES[8] },
})
