/*
 * Shows a currency symbol and a text field that grows with its content. An invisible text with the
 * same characters gives the box its width, and the real input is laid over it. The component keeps
 * no state: each edit goes to the caller, and the field shows whatever value comes back, so the
 * caller can turn an edit down.
 */
import { useTranslation } from 'react-i18next'
import { TextInput, View } from 'react-native'

import { useHost } from '@/host/context/useHost'
import { getCurrencySymbol } from '@/host/currency/getCurrencySymbol'
import { getMinorDigits } from '@shared/currency'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { getTextStyle } from '@ui/text/textStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { STYLED_TYPOGRAPHY } from '@ui/theme/typography'

/**
 * Separators count too: 12345.67 already fills the field.
 */
const MOST_CHARACTERS = 8

interface PriceInputLargeProps {
  value: string
  onChangeText: (text: string) => void
  onSubmit: () => void
}

/** One large field for an amount, behind the host's currency. */
export function PriceInputLarge({ value, onChangeText, onSubmit }: PriceInputLargeProps) {
  const { t, i18n } = useTranslation()
  const { host } = useHost()
  // Zero in the style of the language, with as many decimals as the currency has: for two
  // decimals, 0.00 in English and 0,00 in German. It also goes into the measuring text, so an
  // empty field is wide enough for it.
  const placeholder = (0).toLocaleString(i18n.language, {
    minimumFractionDigits: getMinorDigits(host?.currency),
  })

  return (
    <HStack alignItems="center" gap={SPACES[4]}>
      <Text variant="fullScreen" color={value ? COLORS.black : COLORS.secondary[400]}>
        {getCurrencySymbol(i18n.language, host?.currency)}
      </Text>
      <View style={styles.amount}>
        {/* Makes the field as wide as its text: so the amount stands in the middle. */}
        <Text variant="fullScreen" numberOfLines={1} aria-hidden style={styles.measure}>
          {value || placeholder}
        </Text>
        <TextInput
          autoFocus
          accessibilityLabel={t('Price')}
          style={[getTextStyle({ variant: 'fullScreen', color: COLORS.black }), styles.input]}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          placeholder={placeholder}
          placeholderTextColor={COLORS.secondary[400]}
          keyboardType="decimal-pad"
          returnKeyType="done"
          maxLength={MOST_CHARACTERS}
          maxFontSizeMultiplier={STYLED_TYPOGRAPHY.defaultTextProps.maxFontSizeMultiplier}
        />
      </View>
    </HStack>
  )
}

/**
 * The input is positioned absolutely and adds nothing to the size of the box, which comes from the
 * measuring text alone. Both use the fullScreen text variant; with different ones the width would
 * no longer fit what is typed.
 */
const styles = createStyles({
  amount: { flexShrink: 1 },
  // The cursor stands behind the last digit.
  measure: { opacity: 0, paddingRight: SPACES[8] },
  input: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    padding: 0,
    // The browser's own frame; the cursor tells where one types.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
})
