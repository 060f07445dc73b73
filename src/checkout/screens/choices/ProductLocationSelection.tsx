/*
 * Lists the locations that the product's inventories give for the current variant, and stores the
 * one pressed in productLocationState.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'

import { ChoiceScreen } from './ChoiceScreen'
import { getInventoryLocations } from '@/checkout/core/kinds/getInventoryLocations'
import { useInventoriesFallback } from './useInventoriesFallback'

export function ProductLocationSelection() {
  const { t } = useTranslation()
  const inventories = useCheckout(({ productInventoriesData }) => productInventoriesData.productInventories)
  // The list is worked out from this variant on each render, so another variant can bring other
  // locations.
  const variantId = useCheckout(({ entityIdVariable }) => entityIdVariable.variantId)
  const { productLocation, setProductLocation } = useCheckout(state => state.productLocationState)

  return (
    <ChoiceScreen
      title={t('host.checkout.productLocationSelection.title')}
      chosenId={productLocation?.id}
      fallback={useInventoriesFallback()}
      choices={getInventoryLocations(inventories, variantId).map(location => ({
        id: location.id,
        text: location.location,
        // Stores the whole location, as ProductLocationSection shows its text.
        onChoose: () => setProductLocation(location),
      }))}
    />
  )
}
