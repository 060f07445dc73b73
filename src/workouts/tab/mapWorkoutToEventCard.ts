/*
 * Turns a workout summary into the props of an event card. The result depends on the arguments and
 * on the language that i18next has at the time of the call, since `t` is the global function and
 * not a hook. Whether the workout is scored decides both the label and the button.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { t } from 'i18next'

import { MONTH_DAY_FORMAT_LONG } from '@/api/core/dateFormats'
import { MobileV3WorkoutTrackDtoColor } from '@/api/enumerations/generated'
import { MemberEventType } from '@/api/enumerations/wire'
import type { WorkoutSummary } from '@/api/records/workouts'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { COLORS } from '@ui/theme/colors'

/**
 * The Record type makes the compiler ask for an entry as soon as the enum gains a colour.
 */
const trackColors: Record<MobileV3WorkoutTrackDtoColor, string> = {
  [MobileV3WorkoutTrackDtoColor.RED]: '#ef4444',
  [MobileV3WorkoutTrackDtoColor.PINK]: '#ec4899',
  [MobileV3WorkoutTrackDtoColor.PURPLE]: '#a855f7',
  [MobileV3WorkoutTrackDtoColor.BLUE]: '#3b82f6',
  [MobileV3WorkoutTrackDtoColor.CYAN]: '#06b6d4',
  [MobileV3WorkoutTrackDtoColor.GREEN]: '#22c55e',
  [MobileV3WorkoutTrackDtoColor.LIME]: '#84cc16',
  [MobileV3WorkoutTrackDtoColor.ORANGE]: '#f97316',
  [MobileV3WorkoutTrackDtoColor.YELLOW]: '#eab308',
  [MobileV3WorkoutTrackDtoColor.BROWN]: '#f59e0b',
  [MobileV3WorkoutTrackDtoColor.STEEL]: '#71717a',
}

/** Nothing for a colour that this version doesn't know. */
const getColorFromCustomizableColor = (color?: MobileV3WorkoutTrackDtoColor | null) =>
  color ? (trackColors[color] as string | undefined) : undefined

type WorkoutCard = {
  workout: WorkoutSummary
  today: Dayjs
  onButtonPress: (workoutId: number) => void
  onCardPress: (workoutId: number) => void
}

/**
 * A score wins over the date. With today at 5 March, an unscored workout of 5 March gets 'wod', an
 * unscored one of 6 March gets no label, and a scored one gets 'completed' on either day. The
 * empty object adds no keys when it is spread into the card.
 */
const getLabel = ({ hasScoring, date }: WorkoutSummary, today: Dayjs) => {
  if (hasScoring) return { customLabel: t('completed'), customLabelColor: COLORS.success[500] }
  return dayjs(date).isSame(today, 'day')
    ? { customLabel: t('wod'), customLabelColor: COLORS.warning[500] }
    : {}
}

export const mapWorkoutToEventCard = ({
  workout,
  today,
  onButtonPress,
  onCardPress,
}: WorkoutCard): EventCardProps => {
  // The start button needs a workout without scores and at least one component; with a count of 0
  // there would be no step to go through.
  const { id, workoutName, workoutTrack, image, date, componentsCount, hasScoring } = workout

  return {
    id,
    type: MemberEventType.WORKOUT,
    title: workoutName,
    subTitle: workoutTrack?.name,
    subTitleBulletColor: getColorFromCustomizableColor(workoutTrack?.color),
    eventImageUri: image,
    dateTimeProps: { hasFixedLayout: true, line1: dayjs(date).format(MONTH_DAY_FORMAT_LONG) },
    location: t('{{count}} components', { count: componentsCount }),
    ctaButton:
      !hasScoring && componentsCount > 0
        ? { label: t('Start'), variant: ButtonVariant.SUBTLE, onPress: () => onButtonPress(id) }
        : undefined,
    ...getLabel(workout, today),
    onCardPress: () => onCardPress(id),
  }
}
