/*
 * Renders the unlock button with a label chosen by the kind of plan: the time left for a retry,
 * the price in credits for a purchase, and a plain text otherwise.
 */
import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

import { formatRemainingTime } from './formatRemainingTime'
import type { UnlockPlan } from './unlockPlan'

interface UnlockButtonProps {
  plan?: UnlockPlan
  /** How long the last paid visit still counts. */
  secondsToRetry: number
  /**
   * The button doesn't look at the plan for this. Without a plan it still shows a label and can be
   * pressed unless the parent disables it.
   */
  disabled: boolean
  onPress: () => void
}

/** Says what opening the door takes, and opens it. */
export function UnlockButton({ plan, secondsToRetry, disabled, onPress }: UnlockButtonProps) {
  const { t } = useTranslation()

  const getLabel = () => {
    // The optional access lets a missing plan reach the default case, which it shares with the
    // kinds that have no case here.
    switch (plan?.kind) {
      case 'retry':
        return t('host.locks.unlockSheet.unlockAgainButton.label', {
          remainingTime: formatRemainingTime(secondsToRetry),
          defaultValue: 'Unlock again ({{remainingTime}})',
        })
      case 'purchase':
        return t('host.locks.unlockSheet.unlockNowForCreditsButton.label', {
          count: plan.visit.priceInEventCredits,
          defaultValue: 'Unlock now for {{count}} credits',
        })
      default:
        return t('host.locks.unlockSheet.unlockNowButton.label', { defaultValue: 'Unlock now' })
    }
  }

  return (
    <Button
      leadingIcon={PlavernIcon.UnlockOutline_20}
      disabled={disabled}
      onPress={onPress}
      testID="lock-unlock-button"
    >
      {getLabel()}
    </Button>
  )
}
