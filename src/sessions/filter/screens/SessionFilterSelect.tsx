/*
 * Provides the common screen behind the location, tag and staff lists. The caller supplies the
 * items listed so far and the ways to get more; this screen keeps the ticks as local ids. Only
 * "Continue" turns these into filter items and writes them to the shared selection, and the main
 * filter screen must still apply that. Loading, a failed first load and a failed further load are
 * told apart by whether a list is present.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useLoadMoreOnScroll } from '@/components/lists/useLoadMoreOnScroll'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import type { RootParamList } from '@/navigation/params'
import { mergeChosenItems } from '@/sessions/filter/mergeChosenItems'
import type { FilterItem, FilterItemType } from '@/sessions/filter/sessionFilter'
import { useSessionFilterSelection } from '@/sessions/filter/SessionFilterContext'
import { BadgeLoadingSkeleton } from '@ui/badges/BadgeCollection'
import { HStack } from '@ui/primitives/Stack'
import { Select } from '@ui/selects/Select'
import { SPACES } from '@ui/theme/spaces'

import { SessionFilterPersonChip } from './SessionFilterPersonChip'

interface SessionFilterSelectProps {
  title: string
  type: FilterItemType
  /** What the server has listed so far; absent before its first answer. */
  listed?: FilterItem[]
  noItemsText: string
  look: 'chips' | 'chips with avatar' | 'rows'
  /**
   * True for a failed first load and for a failed further one; the presence of a list tells which.
   */
  isFailed: boolean
  /**
   * Used only while nothing is listed. Once there is a list, the retry calls onLoadMore instead,
   * so the items already shown stay.
   */
  onRetry: () => void
  hasMore: boolean
  isLoadingMore?: boolean
  onLoadMore: () => void
}

/**
 * Makes the select flow its items as wrapping chips without its own frame or check mark. Rows
 * don't get these props and keep the select's defaults.
 */
const chipLayout = {
  showSelectItemWrapper: false,
  showSelectionCheck: false,
  flexDirection: 'row',
  itemMarginRight: SPACES[4],
  itemMarginBottom: SPACES[4],
  loadingSkeleton: BadgeLoadingSkeleton,
  selectBoxWrapperProps: { flexWrap: 'wrap' },
} as const

/** Lets the member choose items of one kind for the session filter. */
export function SessionFilterSelect({
  title,
  type,
  listed,
  noItemsText,
  look,
  isFailed,
  onRetry,
  hasMore,
  isLoadingMore = false,
  onLoadMore,
}: SessionFilterSelectProps) {
  const { t } = useTranslation()
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { filterSelection, selectItems, resetSelectionValues } = useSessionFilterSelection()
  // Frozen at the first render. The ticks are bare ids, and for a chosen item on a page not loaded
  // yet this is the only source of its label.
  const [earlier] = useState(filterSelection[type])
  const [chosenIds, setChosenIds] = useState(() => earlier.map(({ id }) => id))
  // Before the first answer the count is 0.
  const scrolling = useLoadMoreOnScroll({
    itemCount: listed?.length ?? 0,
    hasMore,
    isLoadingMore,
    onLoadMore,
  })

  const handleContinue = () => {
    // Say 5 and 12 were chosen before, the server has listed 3 and 5, and the member ticks 3. The
    // listed ones come first as 3 and 5, then 12 from the earlier items, so the selection becomes
    // 3, 5, 12. Without the earlier items, 12 would be lost.
    selectItems(type, mergeChosenItems({ chosenIds, listed: listed ?? [], earlier }))
    navigation.goBack()
  }
  const handleClose = () => {
    // Closing here leaves the whole filter, so edits of the other kinds are dropped too. Going
    // back a single step would leave them in the selection.
    resetSelectionValues()
    navigation.getParent()?.goBack()
  }

  // "Clear" is offered only while something is ticked, and it empties the local ticks; the
  // selection changes with "Continue". A failed further load leaves the list usable and puts the
  // retry below it, hidden while a new attempt runs.
  return (
    <ModalScreenLayout
      title={title}
      navigation={navigation}
      onClose={handleClose}
      scrollViewProps={scrolling}
      primaryButtonLabel={t('Continue')}
      primaryButtonOnPressAction={handleContinue}
      secondaryButtonLabel={chosenIds.length > 0 ? t('Clear') : undefined}
      secondaryButtonOnPressAction={() => setChosenIds([])}
    >
      {isFailed && !listed ? (
        <LoadFailed onRetry={onRetry} />
      ) : (
        <Select
          multiselect
          value={chosenIds}
          onChange={setChosenIds}
          isLoading={!listed}
          noItemsText={noItemsText}
          items={(listed ?? []).map(item => ({ key: item.id, content: getContent(item, look) }))}
          {...(look !== 'rows' && chipLayout)}
        />
      )}
      {isLoadingMore && <MoreChipsSkeleton />}
      {isFailed && listed && hasMore && !isLoadingMore && <LoadFailed onRetry={onLoadMore} />}
    </ModalScreenLayout>
  )
}

/**
 * Rows are plain text. Chips are given as a function, because their colours come in as arguments
 * when they are drawn.
 */
const getContent = (item: FilterItem, look: SessionFilterSelectProps['look']) =>
  look === 'rows'
    ? item.label
    : (textColor: string, backgroundColor: string) => (
        <SessionFilterPersonChip
          item={item}
          textColor={textColor}
          backgroundColor={backgroundColor}
          withAvatar={look === 'chips with avatar'}
        />
      )

/**
 * Widths alternate from 60 at index 0 to 100 at index 1 and end with 60 at index 14, so the
 * placeholders look like labels of mixed length.
 */
const SKELETON_WIDTHS = Array.from({ length: 15 }, (_, index) => (index % 2 === 0 ? 60 : 100))

/**
 * The index is good enough as a key, since this list never changes its length or order.
 */
function MoreChipsSkeleton() {
  return (
    <HStack flexWrap="wrap" gap={SPACES[8]} paddingTop={SPACES[8]}>
      {SKELETON_WIDTHS.map((width, index) => (
        <BadgeLoadingSkeleton key={index} width={width} />
      ))}
    </HStack>
  )
}
