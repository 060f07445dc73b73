/*
 * Shows two rows under one title, one to the workout itself and one to the session's participants.
 * Both rows share their arrow but lead on with different ids.
 */
import { useNavigation } from '@react-navigation/native'

import type { BasicSession } from '@/api/records/sessions'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { TitledSection } from '@ui/cards/TitledSection'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TableView } from '@ui/tables/TableView'

interface RelatedWorkoutSectionProps {
  sessionId: number
  /**
   * The record may have no workout, so the caller has to check for it before rendering this
   * section.
   */
  workout: NonNullable<BasicSession['workout']>
  /**
   * Passed to the translation as count, which lets i18next choose between singular and plural.
   */
  numberOfBookings: number
}

/** Leads to the workout that the session is about, and to those who take part. */
export function RelatedWorkoutSection({ sessionId, workout, numberOfBookings }: RelatedWorkoutSectionProps) {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  // One element can serve both rows, because React elements are never changed after they are made.
  const rightElement = <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" />

  return (
    <TitledSection title={t('Related workout', { wording: ['workout'] })}>
      <TableView
        items={[
          {
            key: 'related-workout',
            text: workout.workoutName,
            rightElement,
            onPress: () => navigation.navigate(Screens.WORKOUT_DETAIL, { workoutId: workout.id }),
          },
          {
            key: 'participants',
            text: t('session-detail.related-workout.participants', { count: numberOfBookings }),
            rightElement,
            // Takes the session's id, not the workout's: the list behind it asks for the
            // participants of this session.
            onPress: () => navigation.navigate(Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS, { sessionId }),
          },
        ]}
      />
    </TitledSection>
  )
}
