import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'

import { assignMemberToHost } from '@/api/operations/hosts'
import { getFailureText } from '@/api/queries/failureText'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { ProgressIcon } from '@/components/states/ProgressIcon'
import { haptics } from '@/platform/haptics/haptics'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface HostConnectionProps {
  hostIds: number[]
  onConnected?: () => void
  /** Ends the discovery: a moment after the hosts were added, or when the member gives up. */
  onEnd: () => void
  /** Back to the selection. */
  onBack: () => void
}

/** How long the check mark stays. */
const FAREWELL_MS = 1000

/** Makes the member follow the selected hosts, once for each time it opens. */
export function HostConnection({ hostIds, onConnected, onEnd, onBack }: HostConnectionProps) {
  const { t } = useTranslation()
  const isStarted = useRef(false)

  const {
    mutate: assign,
    isSuccess,
    error,
  } = usePlavernMutation(assignMemberToHost, {
    // Without a connection it fails, where it would otherwise wait for one.
    networkMode: 'always',
    onSuccess: () => {
      onConnected?.()
      haptics.notificationSuccess()
    },
    // The screen itself says what went wrong.
    onError: undefined,
  })

  const start = useEffectEvent(() => assign({ hostIds }))
  useEffect(() => {
    if (isStarted.current) return
    isStarted.current = true
    start()
  }, [])

  const end = useEffectEvent(onEnd)
  useEffect(() => {
    if (!isSuccess) return
    const timer = setTimeout(() => end(), FAREWELL_MS)
    return () => clearTimeout(timer)
  }, [isSuccess])

  if (error) {
    return (
      <VStack gap={SPACES[8]}>
        <Failure>{getFailureText(error)}</Failure>
        <Button size={ButtonSize.LARGE} onPress={onBack}>
          {t('Back')}
        </Button>
        <Button size={ButtonSize.LARGE} variant={ButtonVariant.SUBTLE} onPress={onEnd}>
          {t('Do later')}
        </Button>
      </VStack>
    )
  }
  return (
    <VStack alignItems="center" gap={SPACES[24]}>
      <ProgressIcon isDone={isSuccess} />
      <Text variant="title2" textAlign="center" role="heading">
        {t('Just a second...')}
      </Text>
      <Text variant="signUpFont" textAlign="center">
        {t('Making connections to hosts', { count: hostIds.length })}
      </Text>
    </VStack>
  )
}

function Failure({ children }: { children: string }) {
  const announced = useAnnouncement(children)
  return (
    <Text textAlign="center" {...announced} style={styles.failure}>
      {children}
    </Text>
  )
}

const styles = createStyles({ failure: { marginBottom: SPACES[24] } })
