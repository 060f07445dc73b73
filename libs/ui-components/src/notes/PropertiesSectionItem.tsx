/*
 * Sets an icon and a small text side by side in a row.
 */
import { Icon, type IconName } from '@ui/icons/Icon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** One fact with its icon. */
export function PropertiesSectionItem({ iconName, text }: { iconName: IconName; text: string }) {
  return (
    <HStack gap={SPACES[8]} paddingRight={SPACES[24]}>
      <Icon name={iconName} />
      <Text variant="footnote" style={styles.text}>
        {text}
      </Text>
    </HStack>
  )
}

/**
 * `flexShrink` lets a long text wrap beside the icon; with React Native's default of 0 it could
 * run out of the row.
 */
const styles = createStyles({
  // Lines the text up with the icon.
  text: { marginTop: SPACES[1], flexShrink: 1 },
})
