import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextInput } from 'react-native'

import { isAmountInProgress, readAmount } from '@/components/formatting/readAmount'
import { useHost } from '@/host/context/useHost'
import { getCurrencySymbol } from '@/host/currency/getCurrencySymbol'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { STYLED_TYPOGRAPHY } from '@ui/theme/typography'

import type { PriceLimits } from './getDefaultQuickPriceOptions'

const MOST_CHARACTERS = 8

interface PriceInputLargeProps extends PriceLimits {
  initialPrice?: number
  /** Nothing while the text is no amount, or one out of range. */
  onChangePrice: (price: number | undefined) => void
  onSubmit: () => void
}

/** One large field for an amount. */
export function PriceInputLarge({
  initialPrice,
  minValue,
  maxValue,
  onChangePrice,
  onSubmit,
}: PriceInputLargeProps) {
  const { t, i18n } = useTranslation()
  const { host } = useHost()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const [text, setText] = useState(String(initialPrice ?? ''))

  const isOutOfRange = (amount: number | undefined) => ({
    isBelow: amount !== undefined && minValue !== undefined && amount < minValue,
    isAbove: amount !== undefined && maxValue !== undefined && amount > maxValue,
  })
  const handleChange = (nextText: string) => {
    if (!isAmountInProgress(nextText)) return
    const amount = readAmount(nextText)
    const { isBelow, isAbove } = isOutOfRange(amount)
    setText(nextText)
    onChangePrice(isBelow || isAbove ? undefined : amount)
  }

  const { isBelow, isAbove } = isOutOfRange(readAmount(text))
  const getLimitColor = (isViolated: boolean) => (isViolated ? COLORS.danger[500] : COLORS.secondary[500])

  return (
    <VStack gap={SPACES[8]} alignItems="center" paddingV={SPACES[24]}>
      <HStack alignItems="center" gap={SPACES[4]}>
        <Text variant="fullScreen" color={text ? COLORS.black : COLORS.secondary[400]}>
          {getCurrencySymbol(i18n.language, host?.currency)}
        </Text>
        <TextInput
          autoFocus
          accessibilityLabel={t('Price')}
          style={styles.input}
          value={text}
          onChangeText={handleChange}
          onSubmitEditing={onSubmit}
          placeholder="0.00"
          placeholderTextColor={COLORS.secondary[400]}
          keyboardType="decimal-pad"
          returnKeyType="done"
          maxLength={MOST_CHARACTERS}
          maxFontSizeMultiplier={STYLED_TYPOGRAPHY.defaultTextProps.maxFontSizeMultiplier}
        />
      </HStack>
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
  )
}

const styles = createStyles({
  input: {
    ...STYLED_TYPOGRAPHY.variants.fullScreen,
    color: COLORS.black,
    minWidth: 120,
    maxWidth: 220,
    // The browser's own frame; the cursor tells where one types.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
})
