/*
 * Shows the first page of upcoming bookings as a section on a page, with a link to the full list.
 * One query supplies the cards, the skeleton, the failure notice and the link. Both press handlers
 * are used in their plain form, because no modal has to close first and the cancel sheet opens
 * above the page.
 */
import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'

import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { CARD_HORIZONTAL_SIZE } from '@ui/cards/cardSizes'
import { Section } from '@ui/lists/Section'
import { SPACES } from '@ui/theme/spaces'

import { MemberEventCard } from './MemberEventCard'
import { getEventKey } from './memberEventKinds'
import { useEventCardCancelPressHandler } from './useEventCardCancelPressHandler'
import { useEventCardPressHandler } from './useEventCardPressHandler'
import { useUpcomingEvents } from './useUpcomingEvents'

interface UpcomingEventsSectionProps {
  hostIds: number[]
  isHostLoading?: boolean
  /** The children whose bookings are shown beside the member's own. */
  hostSelectedMemberChildren?: number[]
  /**
   * Shown when loading succeeded without bookings; a failed first load shows the retry notice
   * instead.
   */
  emptyComponent: ReactElement
  /**
   * Reachable only while the query has a next page, since otherwise the section already holds all
   * the bookings.
   */
  onSeeAllPress: () => void
  /** After a failure; without it only the bookings are asked for again. */
  onRetry?: () => void
}

export function UpcomingEventsSection({
  hostIds,
  isHostLoading = false,
  hostSelectedMemberChildren,
  emptyComponent,
  onSeeAllPress,
  onRetry,
}: UpcomingEventsSectionProps) {
  const { t } = useTranslation()
  const handleCardPress = useEventCardPressHandler()
  const handleCancelPress = useEventCardCancelPressHandler()
  const { data, isLoading, isLoadingError, hasNextPage, refetch } = useUpcomingEvents(
    hostIds,
    hostSelectedMemberChildren,
  )
  // Later pages are ignored, even if the query has them.
  const events = data?.pages[0]?.payload.events ?? []

  // Two or more cards get a fixed width and the horizontal layout; a single card has no set width.
  // The skeleton also stays while the host itself is loading. In React Query isLoadingError means
  // that the first load failed, so a failed refresh keeps the cards.
  return (
    <Section
      title={t('Upcoming for you')}
      headerMarginLeft={SPACES[24]}
      headerMarginRight={SPACES[24]}
      initialSpace={24}
      linkText={t('See all')}
      linkOnPress={hasNextPage ? onSeeAllPress : undefined}
      isLoading={isLoading || isHostLoading}
      loadingSkeleton={<EventCardSkeleton horizontal />}
      ListEmptyComponent={
        isLoadingError ? <LoadFailed onRetry={onRetry ?? (() => void refetch())} /> : emptyComponent
      }
      data={events}
      cardWidth={events.length > 1 ? CARD_HORIZONTAL_SIZE.width : undefined}
      keyExtractor={event => getEventKey({ event })}
      renderItem={({ item }) => (
        <MemberEventCard
          event={item}
          horizontal={events.length > 1}
          isChildSelectorActive={Boolean(hostSelectedMemberChildren?.length)}
          onCardPress={handleCardPress}
          onButtonPress={handleCancelPress}
        />
      )}
    />
  )
}
