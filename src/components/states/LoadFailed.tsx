import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

type LoadFailedProps = { onRetry: () => void }

/** Stands in place of what a first load should have brought. */
export function LoadFailed({ onRetry }: LoadFailedProps) {
  const { t } = useTranslation()
  const { hideError } = useToast()

  const handleRetry = () => {
    hideError()
    onRetry()
  }

  return (
    <View style={styles.message} accessibilityRole="alert">
      <Text variant="subhead" textAlign="center">
        {t('Something went wrong. Please try again later.')}
      </Text>
      <Button variant={ButtonVariant.SUBTLE} onPress={handleRetry}>
        {t('Try again')}
      </Button>
    </View>
  )
}

const styles = createStyles({
  message: { alignItems: 'center', gap: SPACES[16], padding: SPACES[24] },
})
