import Animated from 'react-native-reanimated'
import { Path } from 'react-native-svg'

/** A vector path whose properties run on the UI thread. */
export const AnimatedPath = Animated.createAnimatedComponent(Path)
