import { Platform } from 'react-native'

// iOS finds a font by its inner name, Android by its file name.
export const ICON_FONT_FAMILY = Platform.select({ android: 'plavern-icons', default: 'icons' })
