/*
 * Creates the gym's workouts around today and the demo member's results in the past ones.
 * Exercises are shared objects with fixed ids, and each workout wraps them in components with ids
 * of their own. createScorings takes the list from createWorkouts and relies on its order, where
 * past days run from yesterday backwards. Both should get the same moment, as dates are counted
 * from it in New York time.
 */
import {
  MobileV3WorkoutTrackDtoColor as TrackColor,
  WorkoutScoringType as ScoringType,
  WorkoutScoringUnit as ScoringUnit,
} from '@/api/enumerations/generated'
import type { Workout, WorkoutComponentItem, WorkoutScoring } from '@/api/records/workouts'

import type { Subject } from '../../media/subjects'
import { HOST } from '../hosts'
import { ACCOUNT } from '../people'
import { FILES, PICTURES } from '../pictures'
import { dateIn } from '../time'

/**
 * Leaves out what depends on the member or the clock; it is added when a workout is read.
 */
export type StoredWorkout = Omit<Workout, 'workoutScoring' | 'compatibleSessionsCount'> & { hostId: number }
export type StoredScoring = WorkoutScoring & { workoutId: number; memberId: number }

/**
 * Scoring types come in pairs with their unit. Without a second pair the secondary scoring is
 * NONE, and the tertiary one is NONE for all.
 */
const item = (
  id: number,
  name: string,
  subject: Subject,
  description: string,
  [primaryScoringType, primaryScoringUnit]: [ScoringType, ScoringUnit | null],
  [secondaryScoringType, secondaryScoringUnit]: [ScoringType, ScoringUnit | null] = [ScoringType.NONE, null],
): WorkoutComponentItem => ({
  id,
  name,
  description,
  primaryScoringType,
  primaryScoringUnit,
  secondaryScoringType,
  secondaryScoringUnit,
  tertiaryScoringType: ScoringType.NONE,
  tertiaryScoringUnit: null,
  attachments: [
    {
      collectionVideo: {
        videoFile: { url: FILES.film },
        image: PICTURES.scene(subject, 2),
        title: name,
      },
    },
  ],
})

/**
 * These ids are what ties scores to an exercise across workouts, and scoreOf picks its formula by
 * them.
 */
const EXERCISES = {
  WARM_UP: item(1, 'Warm-up', 'rope', '<p>Row easy for five minutes, then ten air squats.</p>', [
    ScoringType.NONE,
    null,
  ]),
  BACK_SQUAT: item(
    2,
    'Back squat',
    'squat',
    '<p>Build to a heavy set of five.</p>',
    [ScoringType.WEIGHT, ScoringUnit.KILOS],
    [ScoringType.RPE, ScoringUnit.SCALE],
  ),
  ROUNDS: item(
    3,
    'Twelve minutes of rounds',
    'kettlebell',
    '<p>10 swings, 8 push-ups, 6 lunges. As many as you can.</p>',
    [ScoringType.AMRAP, ScoringUnit.ROUNDS_REPETITIONS],
  ),
  ROW: item(4, '2 km row', 'rower', '<p>One honest effort.</p>', [ScoringType.TIME, ScoringUnit.SECONDS]),
}

const NAMED: [string, Subject][] = [
  ['Heavy Lifting', 'barbell'],
  ['Engine', 'rower'],
  ['Long and Steady', 'stopwatch'],
  ['Up and Down', 'rope'],
  ['Bars and Bells', 'kettlebell'],
]
const DAYS_BACK = 30
const DAYS_AHEAD = 7

/** Two workouts for every day. The first two are those that classes are built on. */
export const createWorkouts = (now: Date): StoredWorkout[] => {
  // Today comes first, then the days ahead, then the past: 0, 1 … 7, -1, -2 … -29. This keeps ids
  // 1 and 2 on today's workouts.
  const days = Array.from({ length: DAYS_BACK + DAYS_AHEAD }, (_, index) =>
    index <= DAYS_AHEAD ? index : DAYS_AHEAD - index,
  )
  const { WARM_UP, BACK_SQUAT, ROUNDS, ROW } = EXERCISES
  return days.flatMap(day =>
    [0, 1].map((track): StoredWorkout => {
      // Counts on from the place in the list: today has 1 and 2, tomorrow 3 and 4, yesterday, at
      // place 8, has 17 and 18.
      const id = days.indexOf(day) * 2 + track + 1
      // Names go round every five ids, so workout 6 is called like workout 1.
      const [workoutName, subject] = NAMED[(id - 1) % NAMED.length] ?? ['', 'barbell']
      // Component ids are the workout's id times ten plus the place: workout 17 has 170, 171 and
      // 172. More than ten exercises would run into the next workout's ids.
      const exercises = track === 0 ? [WARM_UP, BACK_SQUAT, ROUNDS] : [WARM_UP, ROW]
      return {
        id,
        hostId: HOST.IRONLINE,
        workoutName,
        description:
          '<p>An hour from the first step to the last stretch. Pick weights that let you move well.</p>',
        image: PICTURES.scene(subject, id),
        date: dateIn(now, day, 'America/New_York'),
        workoutTrack:
          track === 0
            ? { name: 'Strength', color: TrackColor.BLUE }
            : { name: 'Conditioning', color: TrackColor.ORANGE },
        components: exercises.map((componentItem, index) => ({ id: id * 10 + index, componentItem })),
      }
    }),
  )
}

/** The demo member has trained about twice a week and got a little stronger. */
export const createScorings = (workouts: StoredWorkout[], now: Date): StoredScoring[] => {
  // Dates are YYYY-MM-DD, so comparing them as text puts them in order. Today's workouts get no
  // scoring yet.
  const today = dateIn(now, 0, 'America/New_York')
  // The rule on ids keeps two of each seven: 21 and 22 from three days ago, then 28 and 29, and so
  // on. Index 0 is therefore the most recent training, and a higher index is longer ago.
  return workouts
    .filter(({ id, date }) => date < today && id % 7 < 2)
    .map((workout, index) => ({
      id: 600 + index,
      workoutId: workout.id,
      memberId: ACCOUNT.ROBIN,
      note: index === 0 ? 'Felt strong. Slept well.' : null,
      createdAt: `${workout.date}T18:30:00.000Z`,
      workoutScoringComponents: workout.components
        .filter(({ componentItem }) => componentItem.primaryScoringType !== ScoringType.NONE)
        .map(({ id, componentItem }) => ({ workoutComponentId: id, ...scoreOf(componentItem, index) })),
    }))
}

/**
 * Gets the index of the whole scoring, so values get weaker the further back it lies. The warm-up
 * is filtered out before and never comes here.
 */
const scoreOf = ({ id }: WorkoutComponentItem, index: number) => {
  // The latest squat is 85 kilos; workout 29, at index 3, has 85 - 7.5 = 77.5.
  if (id === EXERCISES.BACK_SQUAT.id) return { primaryValue: String(85 - index * 2.5), secondaryValue: '8' }
  // Rounds and extra repetitions, as in "9+15" for index 3. The remainder stays below 24 because
  // 10 + 8 + 6 repetitions make a full round.
  if (id === EXERCISES.ROUNDS.id)
    return { primaryValue: `${9 - (index % 3)}+${(index * 5) % 24}`, secondaryValue: null }
  // What is left is the row, in seconds: 478 at index 0 and four more for each step back.
  return { primaryValue: String(478 + index * 4), secondaryValue: null }
}
