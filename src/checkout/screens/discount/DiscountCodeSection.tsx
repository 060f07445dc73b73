/*
 * Lets the member enter a promotion code and swaps the input for a row with the discount once the
 * checkout holds one. The typed code is local state, while the discount and the verifying flag
 * come from the checkout. Applying hands the code over; the result comes back through the store,
 * which decides what is rendered.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { InputSize } from '@ui/inputs/inputLooks'
import { TextInput } from '@ui/inputs/TextInput'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { RemoveButton } from '../RemoveButton'
import { useDiscountTexts } from './useDiscountTexts'

/** Takes a promotion code, and shows what it takes off. */
export function DiscountCodeSection() {
  const { t } = useTranslation()
  // This alone picks between row and input. As long as no discount is set, the input stays
  // mounted.
  const discount = useCheckout(({ discountState }) => discountState.discount)
  const applyDiscount = useCheckout(checkout => checkout.applyDiscount)
  const clearDiscount = useCheckout(checkout => checkout.clearDiscount)
  const isVerifying = useCheckout(checkout => checkout.isVerifyDiscountLoading)
  const { getDiscountLabel, formatDiscount } = useDiscountTexts()
  // Lives in the section and not in the input, so it outlasts the time in which the discount row
  // stands in the input's place.
  const [code, setCode] = useState('')

  // A refused code stays, to be corrected.
  const handleApply = () => {
    // Reached from the keyboard's done key and from the button. An empty field sends nothing.
    if (code) applyDiscount(code)
  }
  const handleClear = () => {
    // Without this the input would come back filled with the code that was just removed, because
    // the state survived while the row was shown.
    setCode('')
    clearDiscount()
  }

  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('host.checkout.discountCode.title')}</CheckoutSectionTitle>
      {discount ? (
        <CheckoutRow
          text={getDiscountLabel(discount)}
          rightElement={
            <HStack gap={SPACES[8]} alignItems="center">
              <Text variant="callout" color={COLORS.secondary[400]}>
                {formatDiscount(discount)}
              </Text>
              <RemoveButton onPress={handleClear} />
            </HStack>
          }
        />
      ) : (
        <TextInput
          size={InputSize.SMALL}
          placeholder={t('host.checkout.discountCode.placeholder')}
          value={code}
          onChangeText={setCode}
          disabled={isVerifying}
          nativeInputProps={{
            autoCapitalize: 'none',
            autoCorrect: false,
            returnKeyType: 'done',
            onSubmitEditing: handleApply,
          }}
          InputRightElement={
            <Button
              variant={ButtonVariant.LINK}
              size={ButtonSize.SMALL}
              loading={isVerifying}
              onPress={handleApply}
              style={styles.apply}
            >
              {t('host.checkout.discountCode.applyButton.title')}
            </Button>
          }
        />
      )}
    </VStack>
  )
}

const styles = createStyles({ apply: { paddingHorizontal: SPACES[14] } })
