import { HeaderBackButton } from '@react-navigation/elements'
import { useNavigation } from '@react-navigation/native'
import type { NativeStackHeaderBackProps } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'

/** The header's arrow, where the system draws none of its own. */
export function HeaderBackArrow({ tintColor }: NativeStackHeaderBackProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <HeaderBackButton
      tintColor={tintColor}
      displayMode="minimal"
      accessibilityLabel={t('Back')}
      onPress={navigation.goBack}
    />
  )
}
