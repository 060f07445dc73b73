import { useTranslation } from 'react-i18next'

import { readErrorBody } from '@/api/core/errors'
import { unlockHostKisiLock } from '@/api/operations/locks'
import { QUERY_KISI_LOCK_PURCHASE_INFO } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useServerErrorToast } from '@/api/queries/useServerErrorToast'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { useHostContext } from '@/host/context/HostContext'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { haptics } from '@/platform/haptics/haptics'
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { UnlockKisiLockSheetContent } from './UnlockKisiLockSheetContent'
import { useLocks } from './useLocks'

/** Opens one of the host's doors. */
export function UnlockKisiLockSheet({ sheetId, payload }: SheetViewProps<SheetPayload<'unlock-kisi-lock'>>) {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { locks } = useLocks()
  const { unlock, reset, isLoading, isSuccess, error } = useUnlockKisiLock()

  const lock = locks?.find(({ id }) => id === payload?.lockId)
  // The member must see how an unlock ends.
  const isDismissible = !lock || (!isLoading && !isSuccess)

  return (
    <ActionSheet
      id={sheetId}
      withCross
      testIDs={{ sheet: `unlock-sheet-${payload?.lockId}` }}
      closeOnTouchBackdrop={isDismissible}
      closeOnPressBack={isDismissible}
    >
      {lock ? (
        <UnlockKisiLockSheetContent
          lock={lock}
          isUnlocking={isLoading}
          isUnlocked={isSuccess}
          isUnanswered={error !== null && !readErrorBody(error)}
          unlock={request => unlock({ hostId, lockId: lock.id, ...request })}
          restartFlow={reset}
          onDone={() => void closeSheet(sheetId)}
        />
      ) : (
        <Box padding={SPACES[24]}>
          <Text variant="footnote" textAlign="center">
            {t('host.locks.unlockSheet.unableToAccessLock', {
              defaultValue: 'Unable to access the lock at this moment.',
            })}
          </Text>
        </Box>
      )}
    </ActionSheet>
  )
}

const useUnlockKisiLock = () => {
  const invalidate = useInvalidateQueries()

  const { mutate: unlock, ...mutation } = useSingleMutation(unlockHostKisiLock, {
    // Without a connection it fails at once. Else the door would open when the connection returns,
    // wherever the member is by then.
    networkMode: 'always',
    // When no answer came, the sheet says more: the door may have opened.
    onError: useServerErrorToast(),
    onSuccess: haptics.notificationSuccess,
    onSettled: () => {
      // A failed unlock can have been paid all the same.
      void invalidate(QUERY_KISI_LOCK_PURCHASE_INFO)
    },
  })
  return { ...mutation, unlock }
}
