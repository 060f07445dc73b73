/*
 * Shows the host's locations as a multiple choice that starts from the member's stored one. Ticks
 * and Clear change only local state; Continue hands them to the host choices context, while
 * closing the screen drops them. The locations arrive together, but the list grows by a page as
 * the member scrolls.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { useLoadMoreOnScroll } from '@/components/lists/useLoadMoreOnScroll'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { Select } from '@ui/selects/Select'
import { SPACES } from '@ui/theme/spaces'

import { useHostLocations } from './useHostLocations'

/** Lets the member say for which locations the host is shown. */
export function HostLocationSelect() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { getHostSelectedLocations, setHostSelectedLocations } = useHostChoices()
  const { locations, isSuccess, isError, refetch } = useHostLocations()
  // The stored choice is read on the first render only, so later changes to it don't overwrite the
  // ticks. No stored choice starts as an empty list.
  const [chosenIds, setChosenIds] = useState(getHostSelectedLocations(hostId) ?? [])

  // All come at once, but rendering them all takes time.
  const [shownCount, setShownCount] = useState(LARGE_PAGE_SIZE)
  // Nothing is fetched here, hence isLoadingMore is false; loading more just raises the count. If
  // a page were 50, 120 locations would show as 50, then 100, then 120.
  const scrolling = useLoadMoreOnScroll({
    itemCount: Math.min(shownCount, locations.length),
    hasMore: locations.length > shownCount,
    isLoadingMore: false,
    // The count may run past the number of locations; slice and Math.min both stop at the end.
    onLoadMore: () => setShownCount(count => count + LARGE_PAGE_SIZE),
  })

  // Closes the screen without waiting for the save. With nothing ticked it stores an empty list,
  // not undefined.
  const handleContinue = () => {
    navigation.goBack()
    void setHostSelectedLocations(hostId, chosenIds)
  }

  return (
    <ModalScreenLayout
      title={t('Select locations')}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      scrollViewProps={scrolling}
      primaryButtonLabel={t('Continue')}
      primaryButtonOnPressAction={handleContinue}
      secondaryButtonLabel={chosenIds.length > 0 ? t('Clear') : undefined}
      secondaryButtonOnPressAction={() => setChosenIds([])}
    >
      {isError && locations.length === 0 ? (
        <LoadFailed onRetry={() => void refetch()} />
      ) : (
        <Select
          multiselect
          value={chosenIds}
          onChange={setChosenIds}
          isLoading={!isSuccess && locations.length === 0}
          noItemsText={t('No available locations.')}
          items={locations.slice(0, shownCount).map(({ id, location }) => ({ key: id, content: location }))}
          marginBottom={SPACES[40]}
        />
      )}
    </ModalScreenLayout>
  )
}
