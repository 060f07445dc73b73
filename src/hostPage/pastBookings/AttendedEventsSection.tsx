/*
 * Lists past bookings at the host under a counter of visits, with two ways to the full list. One
 * query decides what is drawn: a skeleton, an error, nothing at all, or the card. Retrying is left
 * to the caller, whose reload may cover more than this list.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { getEventKey } from '@/bookings/memberEvents/memberEventKinds'
import { useEventCardPressHandler } from '@/bookings/memberEvents/useEventCardPressHandler'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostVisits } from '@/hostPage/info/useHostVisits'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Card } from '@ui/cards/Card'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { repeat } from '@ui/lists/repeat'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { AttendedItem } from './AttendedItem'
import { useAttendedEvents } from './useAttendedEvents'
import { VisitCounter, VisitCounterSkeleton } from './VisitCounter'

/** The member's latest past bookings at the host, and how often they have been there. */
export function AttendedEventsSection({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // One handler is made here and shared by the rows.
  const handleCardPress = useEventCardPressHandler()
  const { events, isPending, isLoadingError } = useAttendedEvents()
  // The counter below needs no booking to ask: its answer arrives with the list.
  useHostVisits()

  // Must come before the other checks, which take it that the first answer is in.
  if (isPending) return <AttendedEventsSectionSkeleton />
  // Keeps the heading, so the member can tell what failed to load.
  if (isLoadingError) {
    return (
      <VStack>
        <SectionHeader title={t('Past bookings')} />
        <LoadFailed onRetry={onRetry} />
      </VStack>
    )
  }
  // Without past bookings the heading and the counter go too, even if the counter has an answer.
  if (events.length === 0) return null

  // Shared by the link in the heading and the button under the rows, so both lead to the same
  // screen.
  const showAll = () => navigation.navigate(Screens.HOST_ATTENDED_EVENTS_LIST)
  return (
    <VStack>
      <SectionHeader title={t('Past bookings')} linkText={t('See all')} linkOnPress={showAll} />
      <Card gap={SPACES[8]}>
        <VisitCounter />
        {events.map(event => (
          <AttendedItem key={getEventKey({ event })} event={event} onCardPress={handleCardPress} />
        ))}
        <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={showAll}>
          {t('Show past')}
        </Button>
      </Card>
    </VStack>
  )
}

/**
 * Follows the order of the loaded card: heading, counter, rows and button. The four rows are a
 * fixed number, as the real count isn't known yet.
 */
function AttendedEventsSectionSkeleton() {
  return (
    <VStack gap={SPACES[12]}>
      <Skeleton width="45%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      <Card gap={SPACES[12]}>
        <VisitCounterSkeleton />
        {repeat(<Skeleton height={SPACES[36]} borderRadius={RADIUS_PX.lg} />, 4)}
        <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      </Card>
    </VStack>
  )
}
