import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** Mirrors the home screen while the member's record loads. */
export function AppHomeSkeleton() {
  const { t } = useTranslation()

  return (
    <ScreenContent safeAreaTop>
      <View style={styles.screen}>
        <Text variant="title1" accessibilityRole="header">
          {IS_BRANDED_APP || IS_CORPORATE_APP ? t('Book') : t('Your hosts')}
        </Text>
        <Skeleton />
        <Skeleton />
      </View>
    </ScreenContent>
  )
}

const styles = createStyles({ screen: { flex: 1, padding: SPACES[24], gap: SPACES[12] } })
