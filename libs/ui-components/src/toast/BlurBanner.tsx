/*
 * Draws a message on a blurred backdrop, with an optional icon before it and an optional close
 * button after it. The variant goes on to BlurView for the backdrop and also picks the colour of
 * text and icon, so the two stay matched. It keeps no state: closing is left to the caller through
 * onClose.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { BlurView, type BlurVariant } from './BlurView'

interface BlurBannerProps {
  children?: ReactNode
  iconName?: IconName
  variant?: BlurVariant
  /**
   * Has an effect only together with onClose; without a handler no button is drawn, even when this
   * is true.
   */
  showCloseButton?: boolean
  onClose?: () => void
}

export function BlurBanner({
  children,
  iconName,
  variant = 'primary',
  showCloseButton = true,
  onClose,
}: BlurBannerProps) {
  const { t } = useTranslation()
  // BlurView tints primary dark and secondary light, so a new variant needs its text colour
  // settled here as well.
  const color = variant === 'primary' ? COLORS.white : COLORS.black

  return (
    <BlurView variant={variant} borderRadius={RADIUS_PX.xl}>
      <HStack padding={SPACES[8]} alignItems="center" justifyContent="space-between">
        {iconName && (
          <Box paddingV={SPACES[8]} alignSelf="flex-start">
            <Icon name={iconName} size="lg" color={color} />
          </Box>
        )}
        <Box padding={SPACES[8]} flex={1}>
          <Text variant="callout" color={color}>
            {children}
          </Text>
        </Box>
        {showCloseButton && onClose && (
          <Button
            variant={ButtonVariant.LINK}
            size={ButtonSize.SMALL}
            schema="gray"
            trailingIcon={PlavernIcon.CrossOutline_20}
            onPress={onClose}
            accessibilityLabel={t('screen.header.close', { defaultValue: 'Close' })}
          />
        )}
      </HStack>
    </BlurView>
  )
}
