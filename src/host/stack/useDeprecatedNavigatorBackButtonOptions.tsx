import { HeaderBackButton } from '@react-navigation/elements'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'

import { phoneSystem } from '@/platform/device/device'

type BackButtonArgs = { navigation: { goBack: () => void } }

/**
 * iOS draws no back button on the first screen of a stack within a stack: this one leaves the inner stack.
 * Android draws its own there.
 */
export const useDeprecatedNavigatorBackButtonOptions = () => {
  const { t } = useTranslation()
  if (phoneSystem === 'android') return undefined

  return ({ navigation }: BackButtonArgs): NativeStackNavigationOptions => ({
    headerLeft: ({ tintColor }) => (
      <HeaderBackButton
        tintColor={tintColor}
        displayMode="minimal"
        accessibilityLabel={t('Back')}
        onPress={navigation.goBack}
      />
    ),
  })
}
