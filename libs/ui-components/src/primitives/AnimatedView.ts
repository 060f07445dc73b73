import Animated from 'react-native-reanimated'

/** A view whose style runs on the UI thread, with layout animations. */
export const AnimatedView = Animated.View
