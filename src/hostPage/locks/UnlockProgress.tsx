/*
 * Shows one unlock from the wait to the open door. The component keeps no state of its own: the
 * caller flips isUnlocked and counts secondsToRetry down, and hears of presses through onRetry and
 * onDone. Once the door is open, the header with its close button joins the same column of icon
 * and text, and a hint with a retry link stays below for as long as seconds are left.
 */
import { useTranslation } from 'react-i18next'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ProgressIcon } from '@/components/states/ProgressIcon'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { InfoBox } from '@ui/notes/InfoBox'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { formatRemainingTime } from './formatRemainingTime'

interface UnlockProgressProps {
  /**
   * While this is false there is neither a header nor a retry link here, so neither callback can
   * fire.
   */
  isUnlocked: boolean
  /** How long the paid visit still counts. */
  secondsToRetry: number
  onRetry: () => void
  /**
   * Called by the header's close button, which exists only after the door has opened.
   */
  onDone: () => void
}

/** A door that is being opened, and then is open. */
export function UnlockProgress({ isUnlocked, secondsToRetry, onRetry, onDone }: UnlockProgressProps) {
  const { t } = useTranslation()
  // One string feeds both the visible text and the announcement, so the two can't drift apart.
  const status = isUnlocked
    ? t('host.locks.unlockSheet.unlocked', { defaultValue: 'Unlocked!' })
    : t('Just a second...')
  // The result is spread onto the Text that shows the same status.
  const announced = useAnnouncement(status)

  return (
    <>
      {isUnlocked && (
        <ScreenHeader
          backgroundColor={COLORS.white}
          closeTitle={t('host.locks.unlockSheet.doneButton.label', { defaultValue: 'Done' })}
          onClose={onDone}
          testID="unlock-sheet-unlocked-header"
        />
      )}
      <VStack key="progress" alignItems="center" gap={SPACES[24]} padding={SPACES[24]}>
        <ProgressIcon size={ICON_SIZE} isDone={isUnlocked} />
        <Text variant="title2" textAlign="center" testID="lock-loading-text" {...announced}>
          {status}
        </Text>
        {isUnlocked && secondsToRetry > 0 && (
          <VStack alignItems="center" gap={SPACES[8]}>
            <InfoBox variant="plain">
              {t('host.locks.unlockSheet.troubleshootHint', {
                remainingTime: formatRemainingTime(secondsToRetry),
                defaultValue:
                  'Door didn’t open? You have {{remainingTime}} minutes left to retry at no extra cost. If the issue continues, please contact the host',
              })}
            </InfoBox>
            <Button variant={ButtonVariant.LINK} size={ButtonSize.SMALL} onPress={onRetry}>
              {t('host.locks.unlockSheet.retryButton.label', { defaultValue: 'Retry' })}
            </Button>
          </VStack>
        )}
      </VStack>
    </>
  )
}

/**
 * Read only when the component renders, by which time the module has run to its end.
 */
const ICON_SIZE = 72
