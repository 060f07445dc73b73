/*
 * Offers the cancel button of a booking's detail screen. A press opens the cancellation sheet with
 * the host from the context and the accounts from the props, then waits for its answer. The
 * withdrawal itself happens in the sheet; this component only decides whether to leave the screen.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useHostContext } from '@/host/context/HostContext'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { CancelCircleIcon } from '@ui/icons/semanticIcons'

import type { CancellableMember } from './cancellableMember'

interface BookingDetailCancelButtonProps {
  isDisabled: boolean
  sessionId?: number
  startsAt: string
  cancellableMembers: CancellableMember[]
}

/** Cancels the booking that the screen shows, and leaves the screen once that is done. */
export function BookingDetailCancelButton({
  isDisabled,
  sessionId,
  startsAt,
  cancellableMembers,
}: BookingDetailCancelButtonProps) {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const navigation = useNavigation()

  const handlePress = async () => {
    const isCancelled = await showSheet(Sheets.BOOKING_CANCELLATION, {
      payload: { hostId, sessionId, startsAt, cancellableMembers },
    })
    // The sheet closes with `true` only after the withdrawal has succeeded. Without that answer
    // the booking still stands, and so the screen stays open.
    if (isCancelled) navigation.goBack()
  }

  return (
    <Button
      variant={ButtonVariant.SUBTLE}
      schema="danger"
      leadingIcon={CancelCircleIcon}
      disabled={isDisabled}
      onPress={() => void handlePress()}
    >
      {t('Cancel', { context: 'booking' })}
    </Button>
  )
}
