import type { ReactNode } from 'react'

import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Switch } from '@ui/selects/Switch'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface CheckoutSwitchRowProps {
  value: boolean
  onValueChange: (value: boolean) => void
  /** Also what the switch is called. */
  text: string
  textColor?: string
  leftElement?: ReactNode
  /** Rendered above the text. */
  centerElement?: ReactNode
  disabled?: boolean
  /** The text is the title of what follows. */
  asHeader?: boolean
}

/** An option to turn on or off. */
export function CheckoutSwitchRow({
  value,
  onValueChange,
  text,
  textColor,
  leftElement,
  centerElement,
  disabled,
  asHeader,
}: CheckoutSwitchRowProps) {
  return (
    <HStack gap={SPACES[8]} alignItems="center" justifyContent="space-between">
      <HStack gap={SPACES[8]} alignItems="center" flexShrink={1}>
        {leftElement}
        <VStack flexShrink={1}>
          {centerElement}
          <Text variant={asHeader ? 'subhead' : 'callout'} color={textColor}>
            {text}
          </Text>
        </VStack>
      </HStack>
      <Box>
        <Switch
          value={value}
          onValueChange={onValueChange}
          isDisabled={disabled}
          nativeInputProps={{ accessibilityLabel: text }}
        />
      </Box>
    </HStack>
  )
}
