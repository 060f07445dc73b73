import { useRef } from 'react'

import { unlockHostKisiLock } from '@/api/operations/locks'
import { QUERY_KISI_LOCK_PURCHASE_INFO } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { haptics } from '@/platform/haptics/haptics'

/** Opens a door. */
export const useUnlockKisiLock = () => {
  const invalidate = useInvalidateQueries()
  const isOnItsWay = useRef(false)

  const { mutate, ...mutation } = usePlavernMutation(unlockHostKisiLock, {
    // Without a connection it fails at once. Else the door would open when the connection returns,
    // wherever the member is by then.
    networkMode: 'always',
    onSuccess: haptics.notificationSuccess,
    onSettled: () => {
      isOnItsWay.current = false
      // A failed unlock can have been paid all the same.
      void invalidate(QUERY_KISI_LOCK_PURCHASE_INFO)
    },
  })

  return {
    ...mutation,
    unlock: (request: Parameters<typeof mutate>[0]) => {
      // The second tap of a quick double tap comes before the button has gone: it would pay again.
      if (isOnItsWay.current) return
      isOnItsWay.current = true
      mutate(request)
    },
  }
}
