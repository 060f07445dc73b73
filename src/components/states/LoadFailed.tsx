/*
 * Shows a short failure message with a button to try again, and hands the same text to
 * `useAnnouncement`. It keeps no state of its own: a press only calls `onRetry`, and the parent
 * decides when to put content in its place.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface LoadFailedProps {
  onRetry: () => void
}

/** Stands in place of what a first load should have brought. */
export function LoadFailed({ onRetry }: LoadFailedProps) {
  const { t } = useTranslation()
  const text = t('Something went wrong. Please try again later.')
  // These props belong on the view around the message, so the announced text and the shown one
  // come from a single translation.
  const announced = useAnnouncement(text)

  return (
    <View style={styles.message} {...announced}>
      <Text variant="footnote" color={COLORS.gray[600]} textAlign="center">
        {text}
      </Text>
      <Button variant={ButtonVariant.SUBTLE} onPress={onRetry}>
        {t('Try again')}
      </Button>
    </View>
  )
}

const styles = createStyles({
  message: {
    alignItems: 'center',
    gap: SPACES[12],
    paddingVertical: SPACES[24],
    paddingHorizontal: SPACES[16],
  },
})
