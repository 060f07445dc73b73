import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { AuthScreenLayout } from '@/auth/layouts/AuthScreenLayout'
import { splash } from '@/platform/splash/splash'
import { Icon } from '@ui/icons/Icon'
import { SettingsIcon } from '@ui/icons/semanticIcons'
import { RotatingView } from '@ui/primitives/RotatingView'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

const turning = { duration: 6000 }

export function MaintenanceScreen() {
  const { t } = useTranslation()
  useLayoutEffect(() => splash.hide(), [])

  return (
    <AuthScreenLayout safeAreaTop header={t('maintenance.header')}>
      <View style={styles.body}>
        <RotatingView rotating config={turning}>
          <Icon name={SettingsIcon} size="3xl" />
        </RotatingView>
        <Text textAlign="center">{t('maintenance.detailText')}</Text>
      </View>
    </AuthScreenLayout>
  )
}

const styles = createStyles({ body: { alignItems: 'center', gap: SPACES[24] } })
