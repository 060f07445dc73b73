/*
 * Renders an error box with the formatted distance to the lock, or nothing while unlocking isn't
 * blocked or no distance is known.
 */
import { useTranslation } from 'react-i18next'

import { formatDistance } from '@/components/formatting/formatDistance'
import { InfoBox } from '@ui/notes/InfoBox'

import type { LockDistanceResult } from './useLockDistance'

/** Tells a member who stands too far from the lock how far that is. */
export function LockGeofenceErrorBox({ lockDistanceResult }: { lockDistanceResult: LockDistanceResult }) {
  const { t } = useTranslation()
  const { isDisabled, distanceFromLock } = lockDistanceResult
  // The comparison with undefined lets a distance of 0 through, which a plain truthiness check
  // would drop.
  if (!isDisabled || distanceFromLock === undefined) return null

  // The translation gets the distance in two forms: the raw number as count, for the plural form,
  // and this formatted text to print.
  const { value, unit } = formatDistance({ distance: distanceFromLock, useLowerUnitIfSuitable: true })
  return (
    <InfoBox variant="error" testID="lock-geofence-error">
      {t('host.locks.unlockSheet.moveCloserError', {
        count: distanceFromLock,
        distance: `${value} ${unit}`,
        defaultValue: 'Move closer to the location to access the lock. Current distance is {{distance}}',
      })}
    </InfoBox>
  )
}
