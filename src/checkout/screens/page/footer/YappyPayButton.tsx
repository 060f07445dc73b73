/*
 * Draws the pay button for Yappy as a full coloured bar with a translated label followed by the
 * logo. If the build has no logo address, the name is written as text instead, so the button stays
 * recognisable. It holds no state: the footer passes in the disabled flag and the press handler.
 */
import { useTranslation } from 'react-i18next'

import { buildConfig } from '@/config/buildConfig'
import { ScalePressable } from '@ui/buttons/ScalePressable'
import { Picture } from '@ui/platform/Picture'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface YappyPayButtonProps {
  isDisabled: boolean
  onPress: () => void
}

export function YappyPayButton({ isDisabled, onPress }: YappyPayButtonProps) {
  const { t } = useTranslation()

  // The flag is applied twice: on the pressable to stop presses, and on the bar to fade it to 0.6
  // opacity.
  return (
    <ScalePressable role="button" disabled={isDisabled} onPress={onPress}>
      <HStack gap={SPACES[8]} style={[styles.bar, isDisabled && styles.disabled]}>
        <Text variant="calloutBold" color={COLORS.white}>
          {t('pay-button-yappy')}
        </Text>
        {buildConfig.YAPPY_LOGO_URL ? (
          <Picture source={buildConfig.YAPPY_LOGO_URL} contentFit="contain" alt="Yappy" style={styles.logo} />
        ) : (
          <Text variant="headline" color={COLORS.white}>
            Yappy
          </Text>
        )}
      </HStack>
    </ScalePressable>
  )
}

/**
 * Has to stay above the styles, which read it as soon as the module loads.
 */
const YAPPY_BLUE = '#004c97'

const styles = createStyles({
  bar: {
    minHeight: SPACES[50],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX['2xl'],
    backgroundColor: YAPPY_BLUE,
  },
  logo: { width: 64, height: SPACES[24] },
  disabled: { opacity: 0.6 },
})
