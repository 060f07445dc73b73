import Animated from 'react-native-reanimated'

import { ScrollView } from '@ui/platform/scroll/ScrollView'

/** A scroll view whose style follows shared values and whose `onScroll` may run on the UI thread. */
export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView)
