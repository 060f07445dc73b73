import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { COLORS } from '@ui/theme/colors'

const defaultScreenOptions: NativeStackNavigationOptions = {
  title: '',
  headerShown: true,
  gestureEnabled: true,
  headerShadowVisible: false,
  headerTintColor: COLORS.black,
  headerBackButtonDisplayMode: 'minimal',
}

/** The look of every stack's screens that have a header. */
export const useDefaultNavigatorScreenOptions = () => defaultScreenOptions

export const NO_HEADER_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
}
