import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** What is chosen in a row that leads to the choice. */
export function ChosenValue({
  color = COLORS.secondary[500],
  children,
}: {
  color?: string
  children?: string
}) {
  return (
    <HStack gap={SPACES[8]} alignItems="center" style={styles.row}>
      {!!children && (
        <Text variant="callout" color={color} textAlign="right" style={styles.text}>
          {children}
        </Text>
      )}
      <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.secondary[400]} />
    </HStack>
  )
}

const styles = createStyles({
  // A long name wraps before it reaches the row's own text.
  row: { maxWidth: '100%' },
  text: { flexShrink: 1 },
})
