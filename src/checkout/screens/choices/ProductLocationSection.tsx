/*
 * Shows the pickup location held in productLocationState, the same state that
 * ProductLocationSelection writes to, so a choice made there appears here.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { ChoiceRow } from './ChoiceRow'

/** Where the member picks the product up. */
export function ProductLocationSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const location = useCheckout(({ productLocationState }) => productLocationState.productLocation)
  // Loading follows the fetch of the entity, not that of the inventories the selection screen
  // lists.
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.productLocation.selectRow.title')}
      chosen={location?.location}
      placeholder={t('host.checkout.productLocation.selectRow.placeholder')}
      isLoading={isLoading}
      onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_PRODUCT_LOCATION_SELECT)}
    />
  )
}
