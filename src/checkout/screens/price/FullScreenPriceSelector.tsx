/*
 * Lets an amount be typed or picked from chips, then stores it and leaves the screen. The typed
 * text is the only state; the amount, the broken limits and whether the button works are derived
 * from it on each render. The button and the keyboard's submit key go through handleSelect, which
 * checks the amount, while chips call choose directly. Both ways end in choose, which sets the
 * price and goes back.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { isAmountInProgress, readAmount } from '@/components/formatting/readAmount'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatNumber } from '@/i18n/formatNumber'
import { Chip } from '@ui/badges/Chip'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { getDefaultQuickPriceOptions, type PriceLimits, PriceSelectorWording } from './priceEntry'
import { PriceInputLarge } from './PriceInputLarge'

interface FullScreenPriceSelectorProps extends PriceLimits {
  initialPrice?: number
  setPrice: (price: number) => void
  /**
   * Decides the title and also whether zero is accepted: PRICE lets it through, VALUE doesn't.
   */
  wording?: PriceSelectorWording
}

/** Where an amount is typed, or taken from a few that are offered. */
export function FullScreenPriceSelector({
  initialPrice,
  setPrice,
  wording = PriceSelectorWording.PRICE,
  minValue,
  maxValue,
}: FullScreenPriceSelectorProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const currency = useHost().host?.currency
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Filled from initialPrice on the first render only; a later change of that prop doesn't reach
  // the field. The text is kept instead of a number so that half-typed amounts survive.
  const [text, setText] = useState(initialPrice === undefined ? '' : formatNumber(initialPrice))

  // Undefined when the text holds no amount. Neither limit then counts as broken, so no label
  // turns red, but the button stays disabled.
  const price = readAmount(text, currency)
  // The limits themselves are allowed. With 5 to 20, an amount of 5 or 20 passes, while 4 colours
  // the minimum label and 21 the maximum label.
  const isBelow = price !== undefined && minValue !== undefined && price < minValue
  const isAbove = price !== undefined && maxValue !== undefined && price > maxValue
  // A booking can be free, a gift card can't be worth nothing.
  const isWorthSomething = (amount: number) => amount > 0 || wording === PriceSelectorWording.PRICE
  const isSelectable = price !== undefined && !isBelow && !isAbove && isWorthSomething(price)

  // With limits of 0 and 100 the offers are 0, 50 and 100. A booking keeps all three, a gift card
  // loses the 0.
  const options = getDefaultQuickPriceOptions({ minValue, maxValue }).filter(isWorthSomething)

  // Chips come here without a check, as the offered amounts already lie within the limits and have
  // passed the filter above.
  const choose = (chosenPrice: number) => {
    // The second of two quick presses would leave the checkout.
    if (!navigation.isFocused()) return
    setPrice(chosenPrice)
    navigation.goBack()
  }
  const handleSelect = () => {
    // The submit key of the keyboard gets here even while the button is disabled, so the check has
    // to be repeated.
    if (isSelectable) choose(price)
  }

  return (
    <ModalScreenLayout
      title={
        wording === PriceSelectorWording.PRICE
          ? t('host.checkout.priceSelectionModal.title')
          : t('host.checkout.valueSelectionModal.title')
      }
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      footerContent={
        <VStack gap={SPACES[16]}>
          {options.length > 0 && (
            <HStack gap={SPACES[8]} justifyContent="center" flexWrap="wrap">
              {options.map(option => (
                <Chip
                  key={option}
                  label={formatHostCurrencyValue(option) ?? ''}
                  state={SelectionState.Actionable}
                  onPress={() => choose(option)}
                />
              ))}
            </HStack>
          )}
          <Button size={ButtonSize.LARGE} bold disabled={!isSelectable} onPress={handleSelect}>
            {t('host.checkout.priceSelectionModal.confirmButton.label')}
          </Button>
        </VStack>
      }
    >
      <VStack gap={SPACES[8]} alignItems="center" paddingV={SPACES[24]}>
        <PriceInputLarge
          value={text}
          onChangeText={nextText => isAmountInProgress(nextText, currency) && setText(nextText)}
          onSubmit={handleSelect}
        />
        <HStack gap={SPACES[16]}>
          {minValue !== undefined && (
            <Text variant="caption1" color={getLimitColor(isBelow)}>
              {t('host.checkout.priceInput.minPrice.label', { value: formatHostCurrencyValue(minValue) })}
            </Text>
          )}
          {maxValue !== undefined && (
            <Text variant="caption1" color={getLimitColor(isAbove)}>
              {t('host.checkout.priceInput.maxPrice.label', { value: formatHostCurrencyValue(maxValue) })}
            </Text>
          )}
        </HStack>
      </VStack>
    </ModalScreenLayout>
  )
}

const getLimitColor = (isViolated: boolean) => (isViolated ? COLORS.danger[500] : COLORS.secondary[500])
