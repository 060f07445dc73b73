import { getHostKisiLockVisitPaymentMethods } from '@/api/operations/locks'
import { QUERY_KISI_LOCK_PURCHASE_INFO } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { KisiLock, VisitPurchaseDetails } from '@/api/records/locks'
import { useHostContext } from '@/host/context/HostContext'

import { createLockPaymentMethods, type LockPaymentMethod } from './lockPaymentMethods'

export type LockUnlockRequirements =
  | { purchaseRequired: false }
  | {
      purchaseRequired: true
      availablePaymentMethodsSorted: LockPaymentMethod[]
      unavailablePaymentMethods: LockPaymentMethod[]
      /** Until then the last paid visit opens the door again. */
      canRetryUntil?: string | null
      /** Nobody knows yet whether it was paid. */
      visitInDoubt?: VisitPurchaseDetails
    }

const FREE: LockUnlockRequirements = { purchaseRequired: false }

/** What opening a lock takes. Nobody pays by an old answer: it may hide that the last visit still counts. */
export const useLockUnlockRequirements = ({ lock }: { lock: KisiLock }) => {
  const { hostId } = useHostContext()
  const isPaid = Boolean(lock.visitTypes?.length)
  const { data, fetchStatus, isError, refetch } = usePlavernQuery(
    [QUERY_KISI_LOCK_PURCHASE_INFO, hostId, lock.id],
    getHostKisiLockVisitPaymentMethods({ hostId, lockId: lock.id }),
    { enabled: isPaid, gcTime: 0 },
  )
  // Without a connection a read waits instead of running.
  const isReading = fetchStatus !== 'idle'

  const getPaidRequirements = (): LockUnlockRequirements | undefined =>
    data && !isError
      ? {
          purchaseRequired: true,
          ...createLockPaymentMethods(data),
          canRetryUntil: data.canRetryUntil,
          visitInDoubt: data.visitInDoubt,
        }
      : undefined

  return {
    unlockRequirements: isPaid ? getPaidRequirements() : FREE,
    isLoadingUnlockRequirements: isPaid && isReading,
    isUnlockRequirementsError: isPaid && isError && !isReading,
    refetchUnlockRequirements: refetch,
  }
}
