import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { HeaderBackArrow } from '@/navigation/HeaderBackArrow'
import { phoneSystem } from '@/platform/device/device'

const getOwnArrow = (): NativeStackNavigationOptions => ({
  headerLeft: props => <HeaderBackArrow {...props} />,
})

/**
 * iOS draws no back button on the first screen of a stack within a stack: this one leaves the inner stack.
 * Android draws its own there.
 */
export const useDeprecatedNavigatorBackButtonOptions = () =>
  phoneSystem === 'android' ? undefined : getOwnArrow
