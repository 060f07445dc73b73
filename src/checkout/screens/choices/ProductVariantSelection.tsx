/*
 * Lists the product's variants with their prices and stores the one pressed in
 * productVariantState. Stock comes from the inventories, which are looked up per variant, and the
 * same fallback hook as for pickup locations covers the time when they can't be used.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { isVariantSoldOut } from '@/components/products/productStock'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { ChoiceScreen } from './ChoiceScreen'
import { useInventoriesFallback } from './useInventoriesFallback'

export function ProductVariantSelection() {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Missing variants become an empty list, so the mapping below still works.
  const variants = useCheckout(({ derivedData }) => derivedData.productVariants) ?? []
  const inventories = useCheckout(({ productInventoriesData }) => productInventoriesData.productInventories)
  const { productVariant, setProductVariant } = useCheckout(state => state.productVariantState)

  return (
    <ChoiceScreen
      title={t('host.checkout.productVariantSelection.title')}
      chosenId={productVariant?.id}
      fallback={useInventoriesFallback()}
      choices={variants.map(variant => {
        // One flag drives three things: a sold out variant gets no onChoose, shows "Sold out"
        // where the price would be, and is greyed.
        const isSoldOut = isVariantSoldOut(variant.id, inventories)
        return {
          id: variant.id,
          text: variant.name,
          onChoose: isSoldOut ? undefined : () => setProductVariant(variant),
          rightElement: (
            <Text variant="caption1" color={isSoldOut ? COLORS.secondary[500] : undefined}>
              {isSoldOut ? t('Sold out') : formatHostCurrencyValue(variant.priceInCurrency)}
            </Text>
          ),
        }
      })}
    />
  )
}
