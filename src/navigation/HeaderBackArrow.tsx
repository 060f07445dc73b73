import { HeaderBackButton } from '@react-navigation/elements'
import { useNavigation } from '@react-navigation/native'
import type { NativeStackHeaderBackProps } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

/** The header's arrow, where the system shows none of its own. */
export function HeaderBackArrow({ tintColor }: NativeStackHeaderBackProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <HeaderBackButton
      tintColor={tintColor}
      style={[styles.arrow, tintColor === COLORS.white && styles.onPicture]}
      displayMode="minimal"
      accessibilityLabel={t('Back')}
      onPress={() => {
        // The second of two quick presses would leave the screen below as well.
        if (navigation.isFocused()) navigation.goBack()
      }}
    />
  )
}

const styles = createStyles({
  // As large as a finger needs; in a browser in the room of the smaller one and its margins.
  arrow: Platform.select({
    web: {
      width: 44,
      height: 44,
      marginVertical: -4,
      marginHorizontal: 4,
      justifyContent: 'center' as const,
    },
    default: { minWidth: 44, minHeight: 44 },
  }),
  // A white arrow on a bright picture.
  onPicture: { filter: 'drop-shadow(0 0 3px rgba(0, 0, 0, 0.6))' },
})
