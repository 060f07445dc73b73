/*
 * Tells the member of the maintenance, with a slowly turning icon over a line of text. It takes no
 * props and offers no action, so its end has to come from whoever renders it.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { Icon } from '@ui/icons/Icon'
import { SettingsIcon } from '@ui/icons/semanticIcons'
import { RotatingView } from '@ui/primitives/RotatingView'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { GuardLayout } from './GuardLayout'

/**
 * Declared outside the component, so RotatingView gets the same object on every render.
 */
const turning = { duration: 6000 }

export function MaintenanceScreen() {
  const { t } = useTranslation()

  return (
    <GuardLayout header={t('maintenance.header')}>
      <View style={styles.body}>
        <RotatingView rotating config={turning}>
          <Icon name={SettingsIcon} size="3xl" />
        </RotatingView>
        <Text textAlign="center">{t('maintenance.detailText')}</Text>
      </View>
    </GuardLayout>
  )
}

const styles = createStyles({ body: { alignItems: 'center', gap: SPACES[24] } })
