import { Platform } from 'react-native'
import Animated, { LinearTransition } from 'react-native-reanimated'

/** A view whose style runs on the UI thread, with layout animations. */
export const AnimatedView = Animated.View

/** For what moves and grows with its content. A browser would stretch the texts meanwhile. */
export const smoothLayout = Platform.OS === 'web' ? undefined : LinearTransition
