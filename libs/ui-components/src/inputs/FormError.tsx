/*
 * Shows a message in the danger colour beside a warning icon, and passes it to useAnnouncement
 * when it is a plain string.
 */
import { Icon } from '@ui/icons/Icon'
import { WarningIcon } from '@ui/icons/semanticIcons'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text, type TextProps } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function FormError({ id, children, ...text }: TextProps) {
  const announced = useAnnouncement(typeof children === 'string' ? children : undefined)

  // The id sits on the accessible row, so a reference to it reaches the whole message.
  return (
    <HStack id={id} gap={SPACES[4]} alignItems="center" accessible {...announced}>
      <Icon name={WarningIcon} size="xs" color={COLORS.danger[500]} aria-hidden />
      <Text variant="caption1" color={COLORS.danger[500]} style={styles.message} {...text}>
        {children}
      </Text>
    </HStack>
  )
}

/**
 * Lets a long message wrap, since React Native doesn't shrink row items by default.
 */
const styles = createStyles({
  message: { flexShrink: 1 },
})
