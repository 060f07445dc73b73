/*
 * Gates its children behind the geolocation status and renders one of four views for it. READY
 * passes the children through, INITIALIZING shows a waiting text, and the two remaining cases pair
 * an explanation with a button that calls the matching retry callback. The component holds no
 * position itself: the caller owns the status and has to change it after a retry. Texts go through
 * StatusText, which also hands them to useAnnouncement.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { GeolocationStatus } from '@/permissions/useGeolocation'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

const SLOW_POSITION_MS = 5000

interface GeolocationStatusCheckerProps {
  status: GeolocationStatus
  retryPermission: () => void
  retryPosition: () => void
  children: ReactNode
}

/** Shows its content once the device's position is known, and until then what stands in the way. */
export function GeolocationStatusChecker({
  status,
  retryPermission,
  retryPosition,
  children,
}: GeolocationStatusCheckerProps) {
  const { t } = useTranslation()

  // Children are mounted in the READY case alone. When the status leaves READY they unmount and
  // lose their own state, so anything that must outlast this belongs in the parent. There is no
  // default, so a new status needs a case here.
  switch (status) {
    case GeolocationStatus.READY:
      return children
    case GeolocationStatus.INITIALIZING:
      return <AwaitedPosition />
    case GeolocationStatus.ERROR:
      return (
        <VStack gap={SPACES[16]}>
          <StatusText>
            {t('host.locks.geolocationError.unableToAccessLocation', {
              defaultValue: 'Unable to access the device location.',
            })}
          </StatusText>
          <Button variant={ButtonVariant.SUBTLE} onPress={retryPosition}>
            {t('Try again')}
          </Button>
        </VStack>
      )
    case GeolocationStatus.MISSING_PERMISSIONS:
      return (
        <VStack gap={SPACES[16]}>
          <StatusText>
            {t('host.locks.geolocationError.missingPermission', {
              defaultValue: 'Location access needs to be permitted in order to access locks!',
            })}
          </StatusText>
          <StatusText>
            {t('We need your precise location to open locks. Please allow it in your phone’s settings.')}
          </StatusText>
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

  // The timer runs once per mount. A retry that passes from ERROR back to INITIALIZING mounts this
  // component anew, so the five seconds start over and the hint is hidden again. The cleanup stops
  // the timer when the position arrives sooner.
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

/**
 * Children are typed as a string, not as a ReactNode, because the same value is passed on as the
 * text to announce.
 */
function StatusText({ children }: { children: string }) {
  const announced = useAnnouncement(children)
  return (
    <Text variant="footnote" textAlign="center" {...announced}>
      {children}
    </Text>
  )
}
