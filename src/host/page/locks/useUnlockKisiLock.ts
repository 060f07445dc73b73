import { unlockHostKisiLock } from '@/api/operations/locks'
import { QUERY_KISI_LOCK_PURCHASE_INFO } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useServerErrorToast } from '@/api/queries/useServerErrorToast'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { haptics } from '@/platform/haptics/haptics'

export const useUnlockKisiLock = () => {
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
