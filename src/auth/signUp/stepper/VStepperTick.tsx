/*
 * Draws one bar of the stepper: full colour when past, light when still to come, and fading from
 * light to full while active.
 */
import { useEffect } from 'react'
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

interface VStepperTickProps {
  isActive: boolean
  isPast: boolean
}

const COLOURING = { duration: 300, easing: Easing.linear }
const { 300: light, 500: full } = COLORS.primary

/** The bar of the step that has just opened takes its full colour before the person's eyes. */
export function VStepperTick({ isActive, isPast }: VStepperTickProps) {
  const progress = useSharedValue(0)
  const colouring = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [light, full]),
  }))

  // Progress starts at 0, so a bar mounted as active fades in over 300 ms, standing halfway
  // between the colours at 150 ms. A bar that stops being active takes its fixed style at once, so
  // its way back to 0 isn't seen.
  useEffect(() => {
    progress.set(withTiming(isActive ? 1 : 0, COLOURING))
  }, [isActive, progress])

  return <Animated.View style={[styles.bar, isActive ? colouring : isPast ? styles.past : styles.coming]} />
}

const styles = createStyles({
  bar: { flex: 1, borderRadius: RADIUS_PX.full },
  past: { backgroundColor: full },
  coming: { backgroundColor: light },
})
