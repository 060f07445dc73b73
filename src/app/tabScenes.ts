import { type BottomTabNavigationOptions, SceneStyleInterpolators } from '@react-navigation/bottom-tabs'
import { Platform, type ViewStyle } from 'react-native'

const SHIFT = 50

/** The navigation library's shift, but hidden tabs come to rest in place: a browser would scroll to one beside the page. */
export const shiftScene: BottomTabNavigationOptions['sceneStyleInterpolator'] = ({ current }) => {
  const translateX = current.progress.interpolate({
    inputRange: [-1, 0, 0.99, 1],
    outputRange: [-SHIFT, 0, SHIFT, 0],
  })
  return {
    sceneStyle: [SceneStyleInterpolators.forShift({ current }).sceneStyle, { transform: [{ translateX }] }],
  }
}

/** Keeps a browser's keyboard out of a tab once it has faded away. */
export const hiddenScene: ViewStyle | undefined = Platform.select({
  web: { visibility: 'hidden', transition: 'visibility 150ms' } as object,
})
