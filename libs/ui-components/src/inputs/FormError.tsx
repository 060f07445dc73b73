import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

import { Icon } from '@ui/icons/Icon'
import { WarningIcon } from '@ui/icons/semanticIcons'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text, type TextProps } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function FormError({ children, ...text }: TextProps) {
  useEffect(() => {
    // Android and browsers announce the live region by themselves.
    if (Platform.OS === 'ios' && typeof children === 'string') {
      AccessibilityInfo.announceForAccessibilityWithOptions(children, { queue: true })
    }
  }, [children])

  return (
    <HStack gap={SPACES[4]} alignItems="center" accessible role="alert" accessibilityLiveRegion="polite">
      <Icon name={WarningIcon} size="xs" color={COLORS.danger[500]} aria-hidden />
      <Text variant="caption1" color={COLORS.danger[500]} style={styles.message} {...text}>
        {children}
      </Text>
    </HStack>
  )
}

const styles = createStyles({
  message: { flexShrink: 1 },
})
