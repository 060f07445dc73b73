/*
 * Shows the name of the variant held in productVariantState, the state that
 * ProductVariantSelection writes to, or a placeholder while there is none.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { ChoiceRow } from './ChoiceRow'

/** The kind of a product, such as its size. */
export function ProductVariantSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const variant = useCheckout(({ productVariantState }) => productVariantState.productVariant)
  // Loading follows the entity's fetch; the stock is not waited for here.
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.productVariant.selectRow.title')}
      chosen={variant?.name}
      placeholder={t('host.checkout.productVariant.selectRow.placeholder')}
      isLoading={isLoading}
      onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_PRODUCT_VARIANT_SELECT)}
    />
  )
}
