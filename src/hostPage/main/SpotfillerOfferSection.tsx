/*
 * Shows a last minute spot as an event card with a button that books it at the offered price. The
 * attempt carries just the session's id and the price, so the outer component loads the session
 * and picks between card, error and skeleton. The inner one draws the card once the session is
 * there, and its button leads to checkout with the ids of both.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import type { BasicSession } from '@/api/records/sessions'
import type { SpotfillerAttempt } from '@/api/records/spotfillerAttempts'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { getEventCardDateTimeProps } from '@/bookings/eventCard/getEventCardDateTimeProps'
import { mapTeacherToAvatarBadgeData } from '@/components/people/avatarBadges'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Screens } from '@/navigation/screens'
import { useBasicSession } from '@/sessions/detail/useBasicSession'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'

/**
 * The props that both components share; the inner one adds the loaded session.
 */
type SpotfillerOffer = { spotfillerAttempt: SpotfillerAttempt }

/** A place that the host offers the member at the last minute, at a price of its own. */
export function SpotfillerOfferSection({ spotfillerAttempt }: SpotfillerOffer) {
  const { t } = useTranslation()
  const { data: session, isError, refetch } = useBasicSession(spotfillerAttempt.sessionId, [])

  // A loaded session comes first, so a later failed read doesn't replace the card with an error.
  const getContent = () => {
    if (session) return <OfferedSession spotfillerAttempt={spotfillerAttempt} session={session} />
    // Reached only without a session: a failure can be retried in place, and anything else counts
    // as still loading.
    return isError ? <LoadFailed onRetry={() => void refetch()} /> : <EventCardSkeleton withShadow />
  }

  return (
    <VStack>
      <SectionHeader title={t('host.offer.title', { defaultValue: 'Last minute spot' })} />
      {getContent()}
    </VStack>
  )
}

/**
 * Takes the session as a required prop, so nothing in here has to handle its absence.
 */
function OfferedSession({ spotfillerAttempt, session }: SpotfillerOffer & { session: BasicSession }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // The price goes through Number before it is formatted, as the formatter is given a number.
  const { id: spotfillerAttemptId, sessionId, priceInCurrency } = spotfillerAttempt

  // The second image stands in when the first is missing or empty. A session without a semester
  // passes no days of the week.
  return (
    <EventCard
      withShadow
      title={session.sessionName}
      eventImageUri={session.topImage1 || session.topImage2}
      teachers={session.teachers.map(mapTeacherToAvatarBadgeData)}
      dateTimeProps={getEventCardDateTimeProps({
        sessionType: session.type,
        startsAtDate: dayjs(session.startsAt),
        endsAtDate: dayjs(session.endsAt),
        duration: session.durationMinutes,
        daysOfWeek: session.semester?.occurrences.map(({ dayOfWeek }) => dayOfWeek),
      })}
      location={session.location}
      isOnline={!session.inPerson}
      ctaButton={{
        label: t('host.offer.bookButton.label', {
          price: formatHostCurrencyValue(Number(priceInCurrency)),
          defaultValue: 'Book now for {{price}}',
        }),
        // The attempt's id must travel with the session's: it is what ties this checkout to the
        // offer, while entityType and id name only the session.
        onPress: () =>
          navigation.navigate(Screens.HOST_CHECKOUT, {
            entityType: EntityType.SESSION,
            id: sessionId,
            spotfillerAttemptId,
          }),
      }}
    />
  )
}
