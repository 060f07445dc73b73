import { type ReactNode, useEffect } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { haptics } from '@/platform/haptics/haptics'
import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

interface ExpandingChooserProps {
  visible: boolean
  onPress: () => void
  children: ReactNode
}

/** Opens to the width of its content, and closes. */
export function ExpandingChooser({ visible, onPress, children }: ExpandingChooserProps) {
  const openness = useSharedValue(visible ? 1 : 0)
  const contentWidth = useSharedValue(0)
  const frameStyle = useAnimatedStyle(() => ({ width: openness.get() * contentWidth.get() }))

  useEffect(() => {
    openness.set(withTiming(visible ? 1 : 0))
  }, [visible, openness])

  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a browser, whatever lies under another screen has no width: it would fold, and unfold on coming back.
    if (layout.width > 0) contentWidth.set(layout.width)
  }

  const handlePress = () => {
    haptics.impactLight()
    onPress()
  }

  return (
    <Animated.View aria-hidden={!visible} style={[styles.frame, frameStyle]}>
      <View style={styles.room}>
        <Pressable
          namedByContent
          disabled={!visible}
          onPress={handlePress}
          onLayout={handleLayout}
          style={styles.content}
        >
          {children}
        </Pressable>
      </View>
    </Animated.View>
  )
}

const styles = createStyles({
  frame: { overflow: 'hidden' },
  // Wider than any content, which would otherwise be measured as narrow as the frame is.
  room: { width: 300, flexDirection: 'row' },
  content: { height: SPACES[44], flexDirection: 'row', alignItems: 'center' },
})
