import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { PagedList, type PagedListProps } from '@/components/lists/PagedList'

import { useHostTabList } from './useHostTabList'

/** The chooser of children and locations floats over the list's end. */
const SPACE_BELOW = 80

/** The paged list of a host's tab: it begins below the headers and moves them. */
export function HostTabList<Item>(list: PagedListProps<Item>) {
  const { ref, ...scrolling } = useHostTabList()

  return (
    <PagedList
      ref={ref}
      {...scrolling}
      ListHeaderComponent={CollapsibleListPaddingHeader}
      extraBottomSpace={SPACE_BELOW}
      {...list}
    />
  )
}
