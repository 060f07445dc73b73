/*
 * Asks the member to confirm the deletion of the account and sends the request. After the server
 * has accepted it, the member's id is stored on the device, the member is logged out, the sheet
 * closes and a toast tells what happens next. If the request fails, the sheet stays open for
 * another try.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { useLogout } from '@/api/auth/useLogout'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { deleteUserAccount } from '@/api/operations/account'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

/** Asks for the deletion of the account. Afterwards this device lets the member in no more. */
export function AccountDeletionConfirmationSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { showToast } = useToast()
  const showFailure = useFailureToast()
  const logout = useLogout()
  const [isAsking, setIsAsking] = useState(false)

  const askForDeletion = async () => {
    // From here on the sheet insists on an answer and "No" is disabled. Only a failure resets
    // this; after a success the sheet stays busy until it has closed.
    setIsAsking(true)
    try {
      await deleteUserAccount()({ api, user })
    } catch (failure) {
      // Returning here keeps the id out of storage and the member logged in, as the server has not
      // accepted a request.
      setIsAsking(false)
      showFailure(failure)
      return
    }
    // Awaited before the logout, so the id is on the device by the time the session ends. The
    // default covers the first request, when nothing is stored yet; later ones are appended, so
    // several members of one device are kept.
    await storage.update(StorageKey.ACCOUNT_DELETION_REQUESTS, (memberIds = []) => [
      ...memberIds,
      user.memberId,
    ])
    // Neither the logout nor the closing is awaited, so the toast doesn't wait for them.
    void logout()
    void closeSheet(sheetId)
    showToast({ text: t('Your request for account deletion will be processed within a few days.') })
  }

  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding mustAnswer={isAsking}>
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <Text variant="title3" role="heading">
          {t('Are you sure you want request deletion of your account?')}
        </Text>
        <VStack gap={SPACES[8]}>
          <Button
            variant={ButtonVariant.SUBTLE}
            schema="danger"
            loading={isAsking}
            onPress={() => void askForDeletion()}
          >
            {t('Yes')}
          </Button>
          <Button
            variant={ButtonVariant.SUBTLE}
            schema="secondary"
            // What is under way can't be stopped any more.
            disabled={isAsking}
            onPress={() => void closeSheet(sheetId)}
          >
            {t('No')}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
