/*
 * Shows the member's past bookings at the host in a card, below a visit counter and with two ways
 * to the full list. What useAttendedEvents returns decides the view: a skeleton while pending, a
 * retry block after a failed load, nothing for an empty list, and otherwise the card. Retrying is
 * left to the parent through onRetry.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useEventCardPressHandler } from '@/bookings/memberEvents/useEventCardPressHandler'
import { getEventKey } from '@/bookings/rules/getEventKey'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Card } from '@ui/cards/Card'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { AttendedEventsSectionSkeleton } from './AttendedEventsSectionSkeleton'
import { AttendedItem } from './AttendedItem'
import { useAttendedEvents } from './useAttendedEvents'
import { VisitCounter } from './VisitCounter'

/** The member's latest past bookings at the host, and how often they have been there. */
export function AttendedEventsSection({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // A hook can't be called inside the map below, so one handler is made here and shared by the
  // rows.
  const handleCardPress = useEventCardPressHandler()
  const { events, isPending, isLoadingError } = useAttendedEvents()

  // Loading and failure are dealt with before the length check, so the section vanishes only when
  // a finished load brought no events.
  if (isPending) return <AttendedEventsSectionSkeleton />
  if (isLoadingError) {
    return (
      <VStack>
        <SectionHeader title={t('Past bookings')} />
        <LoadFailed onRetry={onRetry} />
      </VStack>
    )
  }
  if (events.length === 0) return null

  // Used by the link in the header and by the button under the rows.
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
