import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Switch } from '@ui/selects/Switch'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface CheckoutSwitchRowProps {
  value: boolean
  onValueChange: (value: boolean) => void
  /** Also what the switch is called. */
  text: string
  disabled?: boolean
  /** The text is the title of what follows. */
  asHeader?: boolean
}

/** An option to turn on or off. */
export function CheckoutSwitchRow({
  value,
  onValueChange,
  text,
  disabled,
  asHeader,
}: CheckoutSwitchRowProps) {
  return (
    <HStack gap={SPACES[8]} alignItems="center" justifyContent="space-between">
      <Box flexShrink={1}>
        <Text variant={asHeader ? 'subhead' : 'callout'}>{text}</Text>
      </Box>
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
