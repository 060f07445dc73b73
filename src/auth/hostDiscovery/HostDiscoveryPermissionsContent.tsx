/*
 * Explains what the position is good for and offers to allow it or to do so later. The permission
 * status drives an effect that goes on without another press once access is granted. Both ways end
 * in the same onContinue, which isn't told whether access was given.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Image } from 'react-native'

import { LOCATION_PERMISSION, useRequestPermission } from '@/permissions/useRequestPermission'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface HostDiscoveryPermissionsContentProps {
  onContinue: () => void
}

/** Asks for the member's position, and goes on by itself as soon as it may be used. */
export function HostDiscoveryPermissionsContent({ onContinue }: HostDiscoveryPermissionsContentProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { permissionStatus, retryPermission } = useRequestPermission(LOCATION_PERMISSION)
  const isGranted = permissionStatus === 'granted'

  // Granted while another screen lies above, it leads nowhere.
  const goOn = useEffectEvent(() => {
    // As an effect event it reads the latest onContinue, which therefore need not be a dependency
    // of the effect.
    if (navigation.isFocused()) onContinue()
  })
  // Runs on mount too, so a member who granted access earlier passes straight through. Depending
  // on isGranted alone keeps a new callback from the parent from triggering it again.
  useEffect(() => {
    if (isGranted) goOn()
  }, [isGranted])

  // Once access is granted, Allow calls onContinue directly. Somebody who comes back to this
  // screen needs that: isGranted no longer changes, so the effect stays quiet.
  return (
    <>
      <ScrolledScreenContent contentContainerStyle={styles.body}>
        <Image source={require('../../../assets/host_search.png')} style={styles.picture} aria-hidden />
        <Text variant="title1" textAlign="center" role="heading">
          {t('Find hosts near you!')}
        </Text>
        <Text textAlign="center">
          {t(
            'Allow location access to quickly add nearby hosts to your new account. You can edit location access in your phone settings at any point later.',
          )}
        </Text>
      </ScrolledScreenContent>
      <VStack gap={SPACES[8]} paddingV={SPACES[16]}>
        <Button size={ButtonSize.LARGE} onPress={isGranted ? onContinue : () => void retryPermission()}>
          {t('Allow')}
        </Button>
        <Button size={ButtonSize.LARGE} variant={ButtonVariant.SUBTLE} onPress={onContinue}>
          {t('Do later')}
        </Button>
      </VStack>
    </>
  )
}

/**
 * flexGrow lets short content fill the height and sit in the middle, while longer content can
 * still scroll.
 */
const styles = createStyles({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACES[16] },
  picture: { width: 220, height: 250 },
})
