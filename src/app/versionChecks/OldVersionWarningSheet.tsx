/*
 * Shows a sheet that offers an app update, with three ways out, all of which close it. One opens
 * the store address from the payload, one just closes, and one first stores the current time under
 * `UPDATE_TIMESTAMP`. The sheet itself doesn't decide when it is shown.
 */
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { toOpenableAddress } from '@/components/html/toOpenableAddress'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { phoneSystem } from '@/platform/device/device'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** Leads to the store's page of the app, if the member likes. */
export function OldVersionWarningSheet({
  sheetId,
  payload,
}: SheetViewProps<SheetPayload<'old-version-warning'>>) {
  const { t } = useTranslation()
  const close = () => void closeSheet(sheetId)

  // The payload may be absent and its address may not be openable; then no link is opened, but the
  // sheet still closes, so the button never leaves the member stuck.
  const openStore = () => {
    const address = toOpenableAddress(payload?.storeUrl)
    if (address) void Linking.openURL(address)
    close()
  }
  // Stores a moment and not a yes or no, so a reader can compare it with a later date. 'Later'
  // writes nothing, which is the whole difference between the two buttons. The write isn't
  // awaited, so the sheet closes without waiting for storage.
  const hideUntilNextPromotion = () => {
    void storage.write(StorageKey.UPDATE_TIMESTAMP, new Date().toISOString())
    close()
  }

  return (
    <ActionSheet id={sheetId}>
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <VStack gap={SPACES[12]}>
          <Text variant="headline" role="heading">
            {t('App update available')}
          </Text>
          <Text>{t('Update your app now to make use of the latest features.')}</Text>
        </VStack>
        <VStack gap={SPACES[8]}>
          <Button onPress={openStore}>
            {phoneSystem === 'android' ? t('Open Google Play') : t('Open App Store')}
          </Button>
          <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={close}>
            {t('Later')}
          </Button>
          <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={hideUntilNextPromotion}>
            {t("Don't show this again")}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
