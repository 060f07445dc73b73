import { type ReactNode, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { phoneSystem } from '@/platform/device/device'
import { GeolocationStatus } from '@/permissions/useGeolocation'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

const SLOW_POSITION_MS = 5000

interface GeolocationStatusCheckerProps {
  status: GeolocationStatus
  retryPermission: () => void
  children: ReactNode
}

/** Shows its content once the device's position is known, and until then what stands in the way. */
export function GeolocationStatusChecker({
  status,
  retryPermission,
  children,
}: GeolocationStatusCheckerProps) {
  const { t } = useTranslation()

  switch (status) {
    case GeolocationStatus.READY:
      return children
    case GeolocationStatus.INITIALIZING:
      return <AwaitedPosition />
    case GeolocationStatus.ERROR:
      return (
        <StatusText>
          {t('host.locks.geolocationError.unableToAccessLocation', {
            defaultValue: 'Unable to access the device location.',
          })}
        </StatusText>
      )
    case GeolocationStatus.MISSING_PERMISSIONS:
      return (
        <VStack gap={SPACES[16]}>
          <StatusText>
            {t('host.locks.geolocationError.missingPermission', {
              defaultValue: 'Location access needs to be permitted in order to access locks!',
            })}
          </StatusText>
          {phoneSystem === 'android' && (
            <StatusText>
              {t('An approximate location is not enough: please allow the precise one.')}
            </StatusText>
          )}
          <Button variant={ButtonVariant.SUBTLE} onPress={retryPermission}>
            {t('host.locks.grantLocationPermissionButton.label', { defaultValue: 'Grant permission' })}
          </Button>
        </VStack>
      )
  }
}

function AwaitedPosition() {
  const { t } = useTranslation()
  const [isSlow, setIsSlow] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SLOW_POSITION_MS)
    return () => clearTimeout(timer)
  }, [])

  return (
    <VStack gap={SPACES[16]}>
      <StatusText>
        {t('host.locks.geolocationInitializing', {
          defaultValue: 'Retrieving current location in order to access the locks...',
        })}
      </StatusText>
      {isSlow && (
        <StatusText>
          {t('host.locks.geolocationInitializingTooLong', {
            defaultValue:
              'The process is taking longer than expected - please make sure that your phone location access is properly set up and try moving yourself to an open area.',
          })}
        </StatusText>
      )}
    </VStack>
  )
}

function StatusText({ children }: { children: string }) {
  return (
    <Text variant="footnote" textAlign="center" aria-live="polite">
      {children}
    </Text>
  )
}
