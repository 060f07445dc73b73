/*
 * Puts the terms before the member and acts on the answer. Accepting stores a flag under the
 * member's id and then closes the sheet, while rejecting starts the logout and stores nothing. The
 * stored flag is what useAndroidTermsAgreementChecker reads to decide whether to ask again.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { useLogout } from '@/api/auth/useLogout'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { buildConfig } from '@/config/buildConfig'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** A member who rejects the terms is signed out, and the sheet goes with the signed-in app. */
export function AndroidTermsAgreementSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const logout = useLogout()
  // Set on rejection and not reset here: it disables Accept and shows Reject as loading, so that
  // the member can't accept while the logout is running.
  const [isLeaving, setIsLeaving] = useState(false)

  const accept = async () => {
    // The other members' entries are kept, as several members may use one phone: when member 9
    // accepts, { 7: true } becomes { 7: true, 9: true }. With nothing stored yet, spreading
    // undefined adds nothing.
    await storage.update(StorageKey.AGREEMENTS, agreements => ({ ...agreements, [memberId]: true }))
    // Closing waits for the write, so a write that fails leaves the sheet open.
    await closeSheet(sheetId)
  }
  const reject = () => {
    setIsLeaving(true)
    void logout()
  }

  const openPolicy = () => void Linking.openURL(buildConfig.PRIVACY_POLICY_URL)

  return (
    <ActionSheet id={sheetId} closeOnTouchBackdrop={false}>
      <ScreenHeader title={t('Terms of Use')} backgroundColor={COLORS.white} />
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <Text variant="headline">
          {`${t('Before using this app, please read and accept our')} `}
          <Text variant="headline" bold color={COLORS.primary[500]} role="link" onPress={openPolicy}>
            {t('privacy policy')}
          </Text>
        </Text>
        <VStack gap={SPACES[8]}>
          <Button disabled={isLeaving} onPress={() => void accept()}>
            {t('Accept')}
          </Button>
          <Button variant={ButtonVariant.SUBTLE} schema="secondary" loading={isLeaving} onPress={reject}>
            {t('Reject')}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
