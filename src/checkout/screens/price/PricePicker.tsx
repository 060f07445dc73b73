/*
 * Shows the current price in a row, with buttons for one step less or more and a line about the
 * limits. The component holds no price of its own: a step computes the next one with stepPrice and
 * hands it to setPrice, and the new value returns as a prop. Pressing the row only calls
 * onOpenPriceSelection, so the caller decides where typing happens.
 */
import { useTranslation } from 'react-i18next'

import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { type PriceLimits, PriceSelectorWording, stepPrice } from './priceEntry'

interface PricePickerProps extends PriceLimits {
  /**
   * Undefined means that nothing has been chosen: the row then shows a prompt and the steppers are
   * left out. A price of 0 is a chosen price and keeps them.
   */
  price?: number
  setPrice: (price: number) => void
  onOpenPriceSelection: () => void
  /**
   * Only changes the texts here; the steps are the same for both kinds.
   */
  wording?: PriceSelectorWording
}

/** An amount with steppers; the amount itself leads to where it can be typed. */
export function PricePicker({
  price,
  setPrice,
  minValue,
  maxValue,
  onOpenPriceSelection,
  wording = PriceSelectorWording.PRICE,
}: PricePickerProps) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const isForBooking = wording === PriceSelectorWording.PRICE

  // A step that would cross a limit lands on it: from 10.5 with a minimum of 10, one step down
  // gives 9.5, which is raised to 10. At the limit the button is disabled, and without a minimum
  // the lower end is 0.
  const step = (direction: 1 | -1) => setPrice(stepPrice(price ?? 0, direction, { minValue, maxValue }))
  // Formatted once for both the sentence and the check whether there is a sentence at all.
  const [lowest, highest] = [formatHostCurrencyValue(minValue), formatHostCurrencyValue(maxValue)]
  // Called only when at least one limit has a text. So if the highest is missing, the lowest is
  // there, and past both checks the two can be named together.
  const getLimitsText = () => {
    if (!highest) return t('host.checkout.priceInput.minPrice.label', { value: lowest })
    if (!lowest) return t('host.checkout.priceInput.maxPrice.label', { value: highest })
    return isForBooking
      ? t('Enter the price you want to pay for your booking between {{minimumPrice}} and {{maximumPrice}}', {
          minimumPrice: lowest,
          maximumPrice: highest,
        })
      : t('Select the gift card value between {{minimumValue}} and {{maximumValue}}', {
          minimumValue: lowest,
          maximumValue: highest,
        })
  }
  // Shared by both steppers, so that they keep the same look.
  const stepper = { variant: ButtonVariant.BEZELED, size: ButtonSize.MEDIUM_SMALL, rounded: true } as const

  return (
    <VStack gap={SPACES[8]}>
      <HStack gap={SPACES[8]} alignItems="center">
        <Box flex={1}>
          <CheckoutRow
            text={
              formatHostCurrencyValue(price) ?? (isForBooking ? t('Enter the price') : t('Select the value'))
            }
            rightElement={<Icon name={PlavernIcon.EditOutline_20} size="sm" color={COLORS.primary[500]} />}
            onPress={onOpenPriceSelection}
          />
        </Box>
        {price !== undefined && (
          <>
            <Button
              {...stepper}
              accessibilityLabel={t('Less')}
              disabled={price <= (minValue ?? 0)}
              onPress={() => step(-1)}
            >
              −
            </Button>
            <Button
              {...stepper}
              accessibilityLabel={t('More')}
              disabled={maxValue !== undefined && price >= maxValue}
              onPress={() => step(1)}
            >
              +
            </Button>
          </>
        )}
      </HStack>
      {(lowest || highest) && (
        <Text variant="caption1" color={COLORS.secondary[500]}>
          {getLimitsText()}
        </Text>
      )}
    </VStack>
  )
}

/**
 * Two bars, for the row and for the line of limits, with the same gap as in the picker, so the
 * page moves little when the price arrives.
 */
export function PricePickerSkeleton() {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[16]} borderRadius={RADIUS_PX.xl} />
    </VStack>
  )
}
