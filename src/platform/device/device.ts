import { Platform } from 'react-native'

import type { PhoneSystem } from './types'

export const phoneSystem: PhoneSystem = Platform.OS === 'android' ? 'android' : 'ios'

/** Address of the page that the app runs in; a phone has none. */
export const pageOrigin: string = ''
