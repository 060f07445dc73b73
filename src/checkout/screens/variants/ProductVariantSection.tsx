/*
 * Pairs a row that names the chosen variant with the screen on which one is picked; both read
 * `productVariantState`. The screen joins two sources: names and prices come from the derived
 * variants, and the inventories decide which of them can still be picked.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { isVariantSoldOut } from '@/components/products/productStock'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Screens } from '@/navigation/screens'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { ChoiceRow } from '../ChoiceRow'
import { ChoiceScreen } from '../ChoiceScreen'
import { useInventoriesFallback } from './useInventoriesFallback'

/** The kind of a product, such as its size. */
export function ProductVariantSection() {
  const { t } = useTranslation()
  const variant = useCheckout(({ productVariantState }) => productVariantState.productVariant)
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.productVariant.selectRow.title')}
      chosen={variant?.name}
      placeholder={t('host.checkout.productVariant.selectRow.placeholder')}
      isLoading={isLoading}
      screen={Screens.HOST_CHECKOUT_PRODUCT_VARIANT_SELECT}
    />
  )
}

/**
 * The stock has to be known before a variant is offered, hence the fallback on the first load and
 * after a failure. While known inventories are fetched again there is no fallback, and the choices
 * are judged by those at hand.
 */
export function ProductVariantSelection() {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const variants = useCheckout(({ derivedData }) => derivedData.productVariants) ?? []
  const inventories = useCheckout(({ productInventoriesData }) => productInventoriesData.productInventories)
  const { productVariant, setProductVariant } = useCheckout(state => state.productVariantState)

  return (
    <ChoiceScreen
      title={t('host.checkout.productVariantSelection.title')}
      chosenId={productVariant?.id}
      fallback={useInventoriesFallback()}
      choices={variants.map(variant => {
        // Decides three things for a variant. A sold-out one has no `onChoose`, so there is
        // nothing to call for it, and a greyed "Sold out" stands where the price would be.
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
