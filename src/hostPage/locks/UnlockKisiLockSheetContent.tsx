/*
 * Runs the unlock sheet for one lock by combining the distance check, the payment requirements and
 * the outcome of the unlock. Position and requirements load side by side, and the requirements
 * together with the retry countdown and the selected method yield a plan. The plan labels the
 * button and, on a press, becomes the request that goes to the parent's unlock with the
 * coordinates. While unlocking and after success, UnlockProgress replaces the whole form. The
 * parent owns those flags, and restartFlow clears them to bring the form back.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Dimensions } from 'react-native'
import { ScrollView } from 'react-native-actions-sheet'

import type { KisiLock } from '@/api/records/locks'
import { GeolocationStatus } from '@/permissions/useGeolocation'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { GeolocationStatusChecker } from './GeolocationStatusChecker'
import { LockGeofenceErrorBox } from './LockGeofenceErrorBox'
import { LockGeofenceMap } from './LockGeofenceMap'
import { type PaymentMethodIds, toPaymentMethodIds } from './lockPaymentMethods'
import { LockUnlockRequirementsSection } from './LockUnlockRequirementsSection'
import { UnlockButton } from './UnlockButton'
import { getUnlockPlan, toUnlockRequest, type UnlockRequest } from './unlockPlan'
import { UnlockProgress } from './UnlockProgress'
import { useCountdown } from './useCountdown'
import { useLockDistance } from './useLockDistance'
import { useLockUnlockRequirements } from './useLockUnlockRequirements'

interface UnlockKisiLockSheetContentProps {
  lock: KisiLock
  isUnlocking: boolean
  isUnlocked: boolean
  /** Nothing tells whether the last attempt has opened the door. */
  isUnanswered: boolean
  unlock: (request: UnlockRequest) => void
  /** Back from the open door to the button that opens it. */
  restartFlow: () => void
  onDone: () => void
}

/** The way through one door: where the member stands, what pays for the visit, and how it ends. */
export function UnlockKisiLockSheetContent({
  lock,
  isUnlocking,
  isUnlocked,
  isUnanswered,
  unlock,
  restartFlow,
  onDone,
}: UnlockKisiLockSheetContentProps) {
  const { t } = useTranslation()
  // Measured once, on the first render, so the limit stays put while the sheet is open. A window
  // 800 points high lets the scroll area grow to 480, which leaves room for the button below it.
  const [maxHeight] = useState(() => Dimensions.get('window').height * 0.6)
  const { lockDistanceResult, geolocationResult, retryPermission, retryPosition } = useLockDistance({ lock })

  const {
    unlockRequirements,
    isLoadingUnlockRequirements,
    isUnlockRequirementsError,
    refetchUnlockRequirements,
  } = useLockUnlockRequirements({ lock })
  // Undefined both while the requirements are absent and when no purchase is needed, so the
  // countdown and the preselection below concern paid visits alone.
  const visit = unlockRequirements?.purchaseRequired ? unlockRequirements : undefined
  const secondsToRetry = useCountdown({ targetTime: visit?.canRetryUntil })
  // At 1 second left this is still a retry. At 0 the plan and the requirements section both move
  // on to the ordinary payment path without a reload.
  const isRetry = secondsToRetry > 0

  const [selectedPaymentMethodIds, setSelectedPaymentMethodIds] = useState<PaymentMethodIds>()
  const cheapestMethod = visit?.availablePaymentMethodsSorted[0]
  // Only once: from then on the choice is the member's, even when what they chose is gone.
  if (!selectedPaymentMethodIds && cheapestMethod) {
    // Setting state while rendering makes React render again at once, before anything is shown, so
    // the form doesn't flash up with no method selected. The condition above is false on that
    // second pass, which is what ends the loop.
    setSelectedPaymentMethodIds(toPaymentMethodIds(cheapestMethod))
  }

  // This return has to stay below every hook, since React needs the same hooks in the same order
  // on each render. It also means that the selected method and the countdown live on during the
  // progress view and are still there after restartFlow.
  if (isUnlocking || isUnlocked) {
    return (
      <UnlockProgress
        isUnlocked={isUnlocked}
        secondsToRetry={secondsToRetry}
        onRetry={restartFlow}
        onDone={onDone}
      />
    )
  }

  const plan = getUnlockPlan({ unlockRequirements, isRetry, selectedPaymentMethodIds })
  // The comparison with false is deliberate: while no distance result exists the value is
  // undefined, and the button stays disabled instead of opening up too early.
  const canUnlock = !isLoadingUnlockRequirements && lockDistanceResult?.isDisabled === false

  const handleUnlock = () => {
    // The button is already disabled without a plan, but the status check is also what lets
    // TypeScript read the coordinates, which exist for READY only. The parent adds the host's and
    // the lock's ids to the request.
    if (!plan || geolocationResult.status !== GeolocationStatus.READY) return
    const { latitude, longitude } = geolocationResult.data.coords
    unlock({ location: { latitude, longitude }, ...toUnlockRequest(plan) })
  }

  return (
    <VStack padding={SPACES[24]} gap={SPACES[16]}>
      <GeolocationStatusChecker
        status={geolocationResult.status}
        retryPermission={() => void retryPermission()}
        retryPosition={retryPosition}
      >
        <HStack gap={SPACES[8]} alignItems="center">
          <Icon name={PlavernIcon.LocationOutline_20} />
          <Box flex={1}>
            <Text variant="headline" role="heading">
              {lock.name}
            </Text>
          </Box>
        </HStack>
        <ScrollView style={{ maxHeight }}>
          <VStack gap={SPACES[16]}>
            <LockGeofenceMap lock={lock} geolocationResult={geolocationResult} />
            <LockUnlockRequirementsSection
              canRetry={isRetry}
              unlockRequirements={unlockRequirements}
              hasFailed={isUnlockRequirementsError}
              onReload={() => void refetchUnlockRequirements()}
              selectedPaymentMethodIds={selectedPaymentMethodIds}
              setSelectedPaymentMethodIds={setSelectedPaymentMethodIds}
            />
          </VStack>
        </ScrollView>
        {/* Always in sight: it's why the button can't be pressed. */}
        {lockDistanceResult && <LockGeofenceErrorBox lockDistanceResult={lockDistanceResult} />}
        {isUnanswered && (
          <InfoBox variant="error">
            {t('We don’t know whether the lock has opened. Please check the door before you try again.')}
          </InfoBox>
        )}
        <UnlockButton
          plan={plan}
          secondsToRetry={secondsToRetry}
          disabled={!plan || !canUnlock}
          onPress={handleUnlock}
        />
        <InfoBox>
          {t('host.locks.unlockSheet.unlockInfo', {
            defaultValue:
              'Selecting the unlock now option will immediately open the lock - please make sure that you are in a direct proximity of the lock.',
          })}
        </InfoBox>
      </GeolocationStatusChecker>
    </VStack>
  )
}
