/*
 * Shows the app's name and version with the CodePush label, and copies them on a press. Below
 * that, unless the account is a test account, UpdateControls offers what fits the state of the
 * update: a check, the progress of a download or the installation. That state lives in the
 * CodePush context, so the controls follow it without keeping any themselves.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { appInfo } from '@/platform/app-info/appInfo'
import { useCodePushContext } from '@/updates/CodePushContext'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Card } from '@ui/cards/Card'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ProgressBar } from '@ui/notes/ProgressBar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'
import { useClipboard } from '@ui/toast/useClipboard'

/** Which version runs, and whether there is a newer one. */
export function AppVersion() {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { runningLocalVersionMetadata: running } = useCodePushContext()
  // Without metadata for a running update, the label reads "N/A". The same string is shown and
  // copied, so what a member pastes matches the screen.
  const versions = `${appInfo.name} ${appInfo.version} CodePush: ${running?.label ?? 'N/A'}`
  const copyVersions = useClipboard({
    value: versions,
    copySuccessText: t('App versions copied to clipboard!'),
  })

  return (
    <Card gap={SPACES[12]}>
      <Pressable namedByContent onPress={() => void copyVersions()} style={styles.versions}>
        <VStack flexShrink={1}>
          <Text>{t('App version')}</Text>
          <Text variant="footnote" color={COLORS.blacks[100]}>
            {versions}
          </Text>
        </VStack>
        <Icon name={PlavernIcon.CopyOutline_20} />
      </Pressable>
      {!isHiddenForTestAccount(user.email) && <UpdateControls />}
    </Card>
  )
}

function UpdateControls() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const {
    isDownloadInProgress,
    downloadProgress,
    isPendingInstall,
    installUpdate,
    refetchRemoteVersionMetadata,
  } = useCodePushContext()

  // Uses the result of the refetch itself, since the context's value from this render would still
  // be the earlier one. A toast appears only when nothing is offered; otherwise the progress bar
  // is the answer.
  const check = async () => {
    const { data: offered } = await refetchRemoteVersionMetadata()
    // An offered one is downloaded by itself.
    if (!offered) showToast({ text: t('No new version available') })
  }

  // The check is offered only when no download runs and no update waits, so a member can't ask for
  // another while one is on its way. A waiting update gets an install button in its place.
  return (
    <>
      {isDownloadInProgress && (
        <VStack gap={SPACES[8]}>
          <ProgressBar value={downloadProgress} color={COLORS.primary[500]} />
          <Text variant="caption1">{t('Downloading update')}</Text>
        </VStack>
      )}
      {isPendingInstall && (
        <Button
          variant={ButtonVariant.SUBTLE}
          schema="secondary"
          onPress={() => void installUpdate('immediate')}
        >
          {t('Update to the latest version')}
        </Button>
      )}
      {!isDownloadInProgress && !isPendingInstall && (
        <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={() => void check()}>
          {t('Check for updates')}
        </Button>
      )}
    </>
  )
}

/**
 * The space between pushes the copy icon to the far edge. The text column may shrink, so a long
 * version wraps instead of pushing the icon out of the card.
 */
const styles = createStyles({
  versions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACES[8] },
})
