/*
 * Shows the workout whose id came with the navigation. WorkoutDetail loads it and sets up the
 * frame with the picture, the loading state and the button to the wizard; Sections fills the frame
 * and leaves out the parts that have nothing to show. Whether a scoring exists decides both the
 * words on the button and the mode in which the wizard opens.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'

import type { Workout } from '@/api/records/workouts'
import { useNowByDay } from '@/bookings/calendar/useNowByDay'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useWorkout } from '@/workouts/workoutReads'
import { TitledSection } from '@ui/cards/TitledSection'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { WorkoutComponents } from './WorkoutComponents'

/** One workout: what to do, and what the member has scored. */
export function WorkoutDetail() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { workoutId } = useScreenParams(Screens.WORKOUT_DETAIL)
  const { data: workout, isFetching, isLoadingError, refetch } = useWorkout(workoutId)
  // Holds only when the first load failed: after a failed refetch the workout that is already
  // there stays on the screen. As it returns early, it must stay below the hooks, which React
  // needs in the same order at each render.
  if (isLoadingError) return <DetailLoadFailed onRetry={() => void refetch()} />

  // Also false while there is no workout yet, which the member can't see: the button waits for the
  // components.
  const isScored = Boolean(workout?.workoutScoring)
  // `isFetching` is true during a refetch as well, so the view hears of each reload and not only
  // of the first. `!!` turns a missing or empty list of components into false, and then there is
  // no button.
  return (
    <BaseDetailView
      isLoading={isFetching}
      heroImageUrl={workout?.image}
      cta={
        !!workout?.components.length && (
          <Button
            size={ButtonSize.LARGE}
            onPress={() =>
              navigation.navigate(Screens.WORKOUT_WIZARD, { workoutId, isScoringEdit: isScored })
            }
          >
            {isScored ? t('Edit scoring') : t('Start workout', { wording: ['workout'] })}
          </Button>
        )
      }
    >
      {workout && <Sections workout={workout} />}
    </BaseDetailView>
  )
}

/**
 * Mounted only with a loaded workout, so nothing here has to deal with a missing one. The host may
 * still be absent, and its section is then left out.
 */
function Sections({ workout }: { workout: Workout }) {
  const { t } = useHostTranslation()
  const { host } = useHost()
  const { workoutName, date, description, compatibleSessionsCount, components, workoutScoring } = workout
  // Only the calendar day counts: a workout dated 06:00 is still today's at 23:00, but not at
  // 00:30 of the following night.
  const isForToday = dayjs(date).isSame(useNowByDay(), 'day')

  // The conditions are real booleans, by `> 0` or `!!`. A bare 0 or an empty text before `&&`
  // would itself become a child, and React Native allows no text outside a Text.
  return (
    <>
      <DetailTitleSection
        title={workoutName}
        descriptorText={isForToday ? t('Workout of the day', { wording: ['workout'] }) : undefined}
      />
      {host && <HostedBySection hostName={host.name} hostImage={host.profileImage} />}
      {compatibleSessionsCount > 0 && (
        <RelatedWorkoutSessionsSection sessionsCount={compatibleSessionsCount} workoutId={workout.id} />
      )}
      {!!description && <DetailDescriptionSection title={t('Description')} description={description} />}
      {components.length > 0 && <WorkoutComponents components={components} workoutScoring={workoutScoring} />}
      {!!workoutScoring?.note && <WorkoutScoringNote note={workoutScoring.note} />}
    </>
  )
}

/**
 * Expects a count above zero, which Sections checks. The count serves the text alone; the screen
 * behind the row gets just the workout's id.
 */
function RelatedWorkoutSessionsSection({
  sessionsCount,
  workoutId,
}: {
  sessionsCount: number
  workoutId: number
}) {
  const { t } = useHostTranslation()
  const navigation = useNavigation()

  return (
    <TitledSection title={t('Related sessions', { wording: ['session'] })}>
      <TableViewItem
        isTop
        isBottom
        backgroundColor={COLORS.gray[100]}
        text={t('{{count}} sessions', { count: sessionsCount, wording: ['session'] })}
        rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.blacks[500]} />}
        onPress={() => navigation.navigate(Screens.WORKOUT_RELATED_SESSIONS, { workoutId })}
      />
    </TitledSection>
  )
}

/**
 * Sections leaves it out for a missing or empty note, so the box never stands there without words.
 */
function WorkoutScoringNote({ note }: { note: string }) {
  const { t } = useHostTranslation()
  return (
    <TitledSection title={t('Your scoring note')}>
      <VStack
        padding={SPACES[16]}
        marginBottom={SPACES[16]}
        borderRadius={RADIUS_PX.xl}
        backgroundColor={COLORS.neutralAlpha[500]}
      >
        <Text variant="caption1" color={COLORS.blacks[100]}>
          {note}
        </Text>
      </VStack>
    </TitledSection>
  )
}
