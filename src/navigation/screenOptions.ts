import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { createElement } from 'react'
import { Platform } from 'react-native'

import { phoneSystem } from '@/platform/device/device'
import { COLORS } from '@ui/theme/colors'
import { Font } from '@ui/theme/typography'

import { HeaderBackArrow } from './HeaderBackArrow'

// A browser's header lets a long title run into the arrow.
const SPACE_FOR_ARROW = { paddingHorizontal: 20 }

const defaultScreenOptions: NativeStackNavigationOptions = {
  title: '',
  headerShown: true,
  gestureEnabled: true,
  headerShadowVisible: false,
  headerTintColor: COLORS.black,
  headerTitleStyle: { fontFamily: Font.Inter, ...(Platform.OS === 'web' && SPACE_FOR_ARROW) },
  headerTitleAlign: phoneSystem === 'ios' ? 'center' : 'left',
  headerBackButtonDisplayMode: 'minimal',
  // The one that a browser gets otherwise has an English name in every language.
  headerLeft:
    Platform.OS === 'web'
      ? props => (props.canGoBack ? createElement(HeaderBackArrow, props) : null)
      : undefined,
}

/** For pages on which an iPhone shows no arrow by itself. */
export const OWN_ARROW: NativeStackNavigationOptions = {
  headerLeft: props => createElement(HeaderBackArrow, props),
}

/** The look of every stack's screens that have a header. */
export const useDefaultNavigatorScreenOptions = () => defaultScreenOptions

export const NO_HEADER_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
}
