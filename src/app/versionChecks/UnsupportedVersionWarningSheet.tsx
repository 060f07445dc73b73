/*
 * Tells the member that the installed app version is no longer supported and names the store that
 * has the latest one. The sheet is opened by useUnsupportedVersionWarningChecker and gets its id
 * from the sheet host. Pressing Dismiss closes it by that id, which ends the wait in useSheetCheck
 * and lets the next check have its turn.
 */
import { useTranslation } from 'react-i18next'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { appInfo } from '@/platform/app-info/appInfo'
import { phoneSystem } from '@/platform/device/device'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** The member may go on with their old app, but not without having read this. */
export function UnsupportedVersionWarningSheet({
  sheetId,
}: SheetViewProps<SheetPayload<'unsupported-version-warning'>>) {
  // The English sentences double as translation keys, so changing a wording here also changes the
  // key it is looked up by.
  const { t } = useTranslation()
  // Anything but Android gets the App store. The name is translated first, then put into the
  // sentence below.
  const store = phoneSystem === 'android' ? t('Play store') : t('App store')

  // The names in the options object must match the {{version}} and {{store}} placeholders of the
  // sentence.
  return (
    <ActionSheet id={sheetId} mustAnswer>
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <VStack gap={SPACES[12]}>
          <Text variant="headline" role="heading">
            {t('Unsupported app version')}
          </Text>
          <Text variant="bodyBold">{t('Please update your app now.')}</Text>
          <Text>
            {t(
              'Your app version {{version}} is not supported anymore. Some features may not work properly or may not work at all. The latest version is available on the {{store}}.',
              { version: appInfo.version, store },
            )}
          </Text>
        </VStack>
        <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={() => void closeSheet(sheetId)}>
          {t('Dismiss')}
        </Button>
      </VStack>
    </ActionSheet>
  )
}
