import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface ChoiceRowProps {
  text: string
  chosen?: string | null
  placeholder: string
  isLoading: boolean
  onPress: () => void
}

/** Shows what is chosen, and leads to the screen where it's chosen. */
export function ChoiceRow({ text, chosen, placeholder, isLoading, onPress }: ChoiceRowProps) {
  if (isLoading) return <RowSkeleton />
  return (
    <CheckoutRow
      text={text}
      onPress={onPress}
      rightElement={
        <HStack gap={SPACES[4]} alignItems="center" style={styles.chosen}>
          <Text
            variant="callout"
            color={chosen ? COLORS.primary[500] : COLORS.secondary[500]}
            numberOfLines={1}
            style={styles.text}
          >
            {chosen || placeholder}
          </Text>
          <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.secondary[400]} />
        </HStack>
      }
    />
  )
}

const styles = createStyles({ chosen: { flexShrink: 1 }, text: { flexShrink: 1 } })
