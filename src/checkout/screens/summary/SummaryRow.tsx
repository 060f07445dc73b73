/*
 * Lays out a label on the left and its value on the right, each cut after two lines. While
 * loading, a skeleton replaces the value and the label stays readable.
 */
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The value is finished text, formatted by the caller, so a row can also carry a name in place of
 * an amount.
 */
interface SummaryRowProps {
  label: string
  value?: string
  isLoading?: boolean
  isEmphasized?: boolean
}

/** A name and its amount. */
export function SummaryRow({ label, value, isLoading = false, isEmphasized = false }: SummaryRowProps) {
  return (
    <HStack justifyContent="space-between" gap={SPACES[8]}>
      <Text variant="footnoteBold" numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      {isLoading ? (
        <Skeleton width={SPACES[50]} height={SPACES[18]} borderRadius={RADIUS_PX.lg} />
      ) : (
        <Text
          variant={isEmphasized ? 'footnoteBold' : 'footnote'}
          color={isEmphasized ? undefined : COLORS.secondary[500]}
          textAlign="right"
          numberOfLines={2}
          style={styles.value}
        >
          {value}
        </Text>
      )}
    </HStack>
  )
}

/**
 * The label gives way when space is short, and minWidth 0 lets it shrink below the width of its
 * text. The value keeps its width up to the cap.
 */
const styles = createStyles({
  label: { flexShrink: 1, minWidth: 0 },
  // A long name of a subscription leaves room for what it pays.
  value: { flexShrink: 0, maxWidth: '45%' },
})
