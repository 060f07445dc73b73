/*
 * Draws a checkout row with a title on the left and the current choice with a chevron on the
 * right. Pressing it navigates to the screen passed in; the row itself stores nothing, and the
 * choice comes back through its props. The screen type is limited to four selection screens, so
 * another one must be added there first.
 */
import { useNavigation } from '@react-navigation/native'

import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import type { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface ChoiceRowProps {
  text: string
  /**
   * Null, undefined and an empty string all count as no choice: the placeholder is shown then, in
   * the secondary colour.
   */
  chosen?: string | null
  placeholder: string
  isLoading: boolean
  /** Where it's chosen. */
  screen:
    | typeof Screens.HOST_CHECKOUT_HOME_LOCATION_SELECT
    | typeof Screens.HOST_CHECKOUT_PRODUCT_LOCATION_SELECT
    | typeof Screens.HOST_CHECKOUT_PRODUCT_VARIANT_SELECT
    | typeof Screens.HOST_CHECKOUT_SESSION_TIER_SELECT
}

/** Shows what is chosen, and leads to the screen where it's chosen. */
export function ChoiceRow({ text, chosen, placeholder, isLoading, screen }: ChoiceRowProps) {
  const navigation = useNavigation()

  if (isLoading) return <RowSkeleton />
  return (
    <CheckoutRow
      text={text}
      onPress={() => navigation.navigate(screen)}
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

/**
 * Both the stack and the text must shrink, so that a long choice is cut to one line and leaves
 * room for the chevron.
 */
const styles = createStyles({ chosen: { flexShrink: 1 }, text: { flexShrink: 1 } })
