/*
 * Draws a checkout row with a label and the chosen value, and navigates to the given screen when
 * pressed. While loading, a skeleton without a press action takes its place.
 */
import { useNavigation } from '@react-navigation/native'

import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { ChosenValue } from '@/components/checkout-row/ChosenValue'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import type { Screens } from '@/navigation/screens'
import { COLORS } from '@ui/theme/colors'

interface ChoiceRowProps {
  text: string
  /**
   * Null, undefined and an empty text all show the placeholder, without the primary color.
   */
  chosen?: string | null
  placeholder: string
  isLoading?: boolean
  /** Where it's chosen. */
  screen:
    | typeof Screens.HOST_CHECKOUT_HOME_LOCATION_SELECT
    | typeof Screens.HOST_CHECKOUT_PRODUCT_LOCATION_SELECT
    | typeof Screens.HOST_CHECKOUT_PRODUCT_VARIANT_SELECT
    | typeof Screens.HOST_CHECKOUT_SESSION_TIER_SELECT
}

/** Shows what is chosen, and leads to the screen where it's chosen. */
export function ChoiceRow({ text, chosen, placeholder, isLoading = false, screen }: ChoiceRowProps) {
  const navigation = useNavigation()

  // Has to stay below useNavigation, since hooks must run in the same order on each render.
  if (isLoading) return <RowSkeleton />
  return (
    <CheckoutRow
      text={text}
      isLabel
      onPress={() => navigation.navigate(screen)}
      rightElement={
        <ChosenValue color={chosen ? COLORS.primary[500] : undefined}>{chosen || placeholder}</ChosenValue>
      }
    />
  )
}
