/*
 * Shows the first workouts of today in a panel, with a button for the rest. It reads nothing
 * itself; the cards, the total and the state of the query come from the parent. From these it
 * chooses between a retry, two placeholders, the cards and a card that says there are none.
 */
import { EventCard } from '@/bookings/eventCard/EventCard'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface WorkoutOfTheDayListProps {
  /**
   * Only the two parts that are used here, so the panel doesn't depend on the type of the whole
   * query.
   */
  query: { isLoadingError: boolean; refetch: () => unknown }
  /** The first few of the day; nothing before they have loaded. */
  cards?: EventCardProps[]
  /**
   * Counts all of the day's workouts, not just the cards passed. With 3 cards and a total of 8 the
   * button appears; with 3 of 3 it doesn't. A total not yet known counts as 0 and keeps the button
   * away.
   */
  totalCount?: number
  onShowMorePress: () => void
}

export function WorkoutOfTheDayList({
  query,
  cards,
  totalCount = 0,
  onShowMorePress,
}: WorkoutOfTheDayListProps) {
  const { t } = useHostTranslation()

  // Undefined cards and an empty array mean different things: the first shows the placeholders
  // unless loading has failed, the second the card for a day without workouts.
  return (
    <VStack
      gap={SPACES[12]}
      // With the screen's margin a card's own width remains.
      paddingH={SPACES[8]}
      paddingV={SPACES[12]}
      borderRadius={RADIUS_PX['2xl']}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      <Text variant="caption1" bold role="heading">
        {t("Today's workouts", { wording: ['workout'] })}
      </Text>
      {query.isLoadingError && <LoadFailed onRetry={() => void query.refetch()} />}
      {!cards && !query.isLoadingError && (
        <>
          <EventCardSkeleton isShort />
          <EventCardSkeleton isShort />
        </>
      )}
      {cards?.map(card => (
        <EventCard key={card.id} {...card} />
      ))}
      {cards?.length === 0 && <EmptyEventCard label={t('No workouts for today', { wording: ['workout'] })} />}
      {!!cards && cards.length < totalCount && (
        <Button
          size={ButtonSize.SMALL}
          variant={ButtonVariant.SUBTLE}
          schema="secondary"
          onPress={onShowMorePress}
        >
          {t('Show all workouts', { wording: ['workout'] })}
        </Button>
      )}
    </VStack>
  )
}
