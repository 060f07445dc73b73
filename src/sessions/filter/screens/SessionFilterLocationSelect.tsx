/*
 * Offers the host's locations for the filter as rows. The whole list arrives in one answer, so
 * paging is only imitated: scrolling raises the number of rows shown and sends no request.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { useAllHostLocations } from '@/host/locations/useHostLocations'
import { getFilterItemFromLocation } from '@/sessions/filter/filterItems'
import { FilterItemType } from '@/sessions/filter/sessionFilter'
import { useSessionFilterSelection } from '@/sessions/filter/SessionFilterContext'

import { SessionFilterSelect } from './SessionFilterSelect'

export function SessionFilterLocationSelect() {
  const { t } = useTranslation()
  const { filterSelection } = useSessionFilterSelection()
  // Until the locations arrive, the list passed on stays undefined, which the select takes as
  // loading; an empty list would mean that there are none.
  const { data: locations, isError, refetch } = useAllHostLocations()
  // All come at once; rendering them all takes time. What was chosen before must be in sight, though.
  const [shownCount, setShownCount] = useState(
    filterSelection.locations.length > 0 ? Infinity : LARGE_PAGE_SIZE,
  )

  // With a count of Infinity the slice keeps every location and hasMore is false, so nothing more
  // is loaded. Otherwise each step adds one page size.
  return (
    <SessionFilterSelect
      title={t('Locations')}
      type={FilterItemType.Locations}
      look="rows"
      listed={locations?.slice(0, shownCount).map(getFilterItemFromLocation)}
      noItemsText={t('No available locations.')}
      isFailed={isError}
      onRetry={() => void refetch()}
      hasMore={(locations?.length ?? 0) > shownCount}
      onLoadMore={() => setShownCount(count => count + LARGE_PAGE_SIZE)}
    />
  )
}
