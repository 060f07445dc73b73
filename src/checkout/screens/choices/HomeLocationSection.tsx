/*
 * Shows the cart's home location in a ChoiceRow, or the placeholder while none is set.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { ChoiceRow } from './ChoiceRow'

/** The place at which the account is at home: some hosts ask for it. */
export function HomeLocationSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const homeLocation = useCheckout(({ cart }) => cart.homeLocation)
  // While the entity is being fetched the row is a skeleton, so a placeholder doesn't suggest that
  // nothing was chosen.
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.homeLocation.selectRow.title')}
      chosen={homeLocation?.location}
      placeholder={t('host.checkout.homeLocation.selectRow.placeholder')}
      isLoading={isLoading}
      onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_HOME_LOCATION_SELECT)}
    />
  )
}
