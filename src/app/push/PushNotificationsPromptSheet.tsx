/*
 * Explains what notifications are good for and leaves the choice to the member. Enabling goes
 * through requestPermission of the context, which asks the system and updates the shared status,
 * and the sheet closes once that is over. Declining just closes the sheet, as
 * usePushNotificationsChecker has already stored the time of the next reminder.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { usePushNotificationContext } from '@/permissions/PushNotificationContext'

/** Asks before the system does, because the system asks only once. */
export function PushNotificationsPromptSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { requestPermission } = usePushNotificationContext()
  // Stays true until the sheet is gone, so the button shows as loading for as long as the system's
  // question is open.
  const [isAsking, setIsAsking] = useState(false)

  // No result is passed, so whoever opened the sheet can't tell from it which button was pressed.
  const close = () => void closeSheet(sheetId)
  const handleEnable = () => {
    setIsAsking(true)
    // Closes after a grant, a refusal or a failure alike; with then, a failed request would leave
    // the sheet open and the button loading.
    void requestPermission().finally(close)
  }

  return (
    <ActionSheet id={sheetId}>
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <VStack gap={SPACES[8]}>
          <Text variant="title3" role="heading">
            {t('Enable push notifications')}
          </Text>
          <Text variant="footnote" color={COLORS.blacks[100]}>
            {t("We'll be able to remind you about your bookings or chat with you")}
          </Text>
        </VStack>
        <VStack gap={SPACES[8]}>
          <Button variant={ButtonVariant.SUBTLE} loading={isAsking} onPress={handleEnable}>
            {t('Enable Notifications')}
          </Button>
          <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={close}>
            {t('Later')}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
