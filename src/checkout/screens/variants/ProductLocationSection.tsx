/*
 * Pairs a row that shows the chosen place with the screen on which it is chosen. The row only
 * leads there; both read `productLocationState`, through which a choice made on the screen reaches
 * the row. The places on offer are worked out from the inventories and the chosen variant.
 */
import { useTranslation } from 'react-i18next'

import { getInventoryLocations } from '@/checkout/core/kinds/getInventoryLocations'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { ChoiceRow } from '../ChoiceRow'
import { ChoiceScreen } from '../ChoiceScreen'
import { useInventoriesFallback } from './useInventoriesFallback'

/** Where the member picks the product up. */
export function ProductLocationSection() {
  const { t } = useTranslation()
  const location = useCheckout(({ productLocationState }) => productLocationState.productLocation)
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.productLocation.selectRow.title')}
      chosen={location?.location}
      placeholder={t('host.checkout.productLocation.selectRow.placeholder')}
      isLoading={isLoading}
      screen={Screens.HOST_CHECKOUT_PRODUCT_LOCATION_SELECT}
    />
  )
}

/**
 * The places depend on the inventories, so `useInventoriesFallback` supplies a skeleton for their
 * first load and a retry after a failure. Otherwise it gives `undefined`.
 */
export function ProductLocationSelection() {
  const { t } = useTranslation()
  const inventories = useCheckout(({ productInventoriesData }) => productInventoriesData.productInventories)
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
        // Stores the whole location, because the row reads its text from there, while the screen
        // marks the choice by `id` alone.
        onChoose: () => setProductLocation(location),
      }))}
    />
  )
}
