/*
 * Holds both ends of choosing a home location: a row showing the current one, and the screen it
 * leads to with the host's locations. The two share the cart's homeLocation, so a choice made on
 * the screen appears in the row without being passed back.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostLocations } from '@/host/locations/useHostLocations'
import { Screens } from '@/navigation/screens'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'

import { ChoiceRow } from '../ChoiceRow'
import { ChoiceScreen } from '../ChoiceScreen'

/** The place at which the account is at home: some hosts ask for it. */
export function HomeLocationSection() {
  const { t } = useTranslation()
  const homeLocation = useCheckout(({ cart }) => cart.homeLocation)
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  return (
    <ChoiceRow
      text={t('host.checkout.homeLocation.selectRow.title')}
      chosen={homeLocation?.location}
      placeholder={t('host.checkout.homeLocation.selectRow.placeholder')}
      isLoading={isLoading}
      screen={Screens.HOST_CHECKOUT_HOME_LOCATION_SELECT}
    />
  )
}

/** The server's name for "no location". */
const NOWHERE = 0

/**
 * The whole location object goes into the cart, because the row needs its text as well as its id.
 */
export function HomeLocationSelection() {
  const { t } = useTranslation()
  const chosenId = useCheckout(({ cart }) => cart.homeLocation?.id)
  const setHomeLocation = useCheckout(checkout => checkout.setHomeLocation)
  const { locations, isSuccess, isError, refetch } = useHostLocations()

  // Locations already at hand win over an error, so a failed refetch doesn't hide a usable list.
  // With none at hand, an error offers a retry and anything else shows the skeleton. A successful
  // but empty answer gets no fallback.
  const getFallback = () => {
    if (isSuccess || locations.length > 0) return undefined
    return isError ? <LoadFailed onRetry={() => void refetch()} /> : <TableViewSkeleton />
  }
  return (
    <ChoiceScreen
      title={t('host.checkout.homeLocationSelection.title')}
      chosenId={chosenId}
      fallback={getFallback()}
      choices={locations
        .filter(({ id }) => id !== NOWHERE)
        .map(location => ({
          id: location.id,
          text: location.location,
          onChoose: () => setHomeLocation(location),
        }))}
    />
  )
}
