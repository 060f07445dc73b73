/*
 * Reads the member's workout results in three ways: as a list for an exercise, as a chart over
 * days, and as a place on a leaderboard. A stored scoring knows only component ids, so each way
 * joins it with its workout to learn the exercise and its units. An exercise is followed across
 * workouts by its item id, while a leaderboard belongs to one component of one workout. Nothing
 * here changes the world.
 */
import dayjs from 'dayjs'

import type {
  ComponentScore,
  ScoredComponentItem,
  ScoresChart,
  WorkoutComponentItem,
  WorkoutLeaderboardEntry,
  WorkoutScoringComponent,
} from '@/api/records/workouts'

import { found } from '../../http/refusal'
import type { Member } from '../people'
import { stranger } from '../strangers'
import type { World } from '../world'
import type { StoredScoring } from './createWorkouts'
import { scoringOf } from './workouts'

const findWorkout = (world: World, id: number) =>
  found(
    world.workouts.find(workout => workout.id === id),
    'Workout',
  )

/**
 * Values come from the scoring and units from the exercise. Values that were left out become null.
 */
const valuesOf = (item: WorkoutComponentItem, score: WorkoutScoringComponent) => ({
  primaryValue: score.primaryValue,
  secondaryValue: score.secondaryValue ?? null,
  tertiaryValue: score.tertiaryValue ?? null,
  primaryScoringUnit: item.primaryScoringUnit,
  secondaryScoringUnit: item.secondaryScoringUnit,
  tertiaryScoringUnit: item.tertiaryScoringUnit,
})

const scoringsOf = (world: World, member: Member) =>
  world.scorings.filter(({ memberId }) => memberId === member.memberId)

/** The scored exercises of one scoring. */
const scoredItems = (world: World, scoring: StoredScoring) =>
  findWorkout(world, scoring.workoutId).components.flatMap(({ id, componentItem }) => {
    // Components without a score, such as a warm-up, drop out here through the empty list.
    const score = scoring.workoutScoringComponents.find(({ workoutComponentId }) => workoutComponentId === id)
    return score ? [{ item: componentItem, score }] : []
  })

export const listScoredItems = (world: World, member: Member): ScoredComponentItem[] => {
  const items = scoringsOf(world, member).flatMap(scoring =>
    scoredItems(world, scoring).map(({ item }) => item),
  )
  // The map keeps one entry per exercise, however often it was trained, in the order of first
  // appearance.
  return [...new Map(items.map(({ id, name }) => [id, { id, name }])).values()]
}

/** The member's scores of one exercise, the newest first. */
export const listScores = (world: World, member: Member, itemId: number): ComponentScore[] =>
  scoringsOf(world, member)
    .flatMap(scoring =>
      scoredItems(world, scoring)
        .filter(({ item }) => item.id === itemId)
        .map(({ item, score }) => ({
          workoutId: scoring.workoutId,
          date: findWorkout(world, scoring.workoutId).date,
          ...valuesOf(item, score),
        })),
    )
    .sort((one, other) => other.date.localeCompare(one.date))

/**
 * The chart runs from oldest to newest, the reverse of listScores.
 */
export const chartScores = (world: World, member: Member, itemId: number, days: number): ScoresChart => {
  // The first day itself still counts. Both sides are YYYY-MM-DD, so text comparison follows the
  // calendar.
  const first = dayjs(world.now()).subtract(days, 'day').format('YYYY-MM-DD')
  // One point per day: if a day has several scores of the exercise, the last one in the list
  // replaces the others.
  const byDay = new Map(
    listScores(world, member, itemId)
      .filter(({ date }) => date >= first)
      .map(({ date, primaryValue, primaryScoringUnit }) => [
        date,
        // "9+12" counts as nine rounds.
        { date, primaryValue: Number.parseFloat(primaryValue), primaryScoringUnit },
      ]),
  )
  return { items: [...byDay.values()].reverse() }
}

/**
 * Together with the member a board has at most fifteen entries.
 */
const OTHERS_ON_BOARD = 14

/** The results of one workout's exercise: the member's own among those of others. */
export const leaderboardOf = (
  world: World,
  member: Member,
  componentId: number,
): WorkoutLeaderboardEntry[] => {
  // Component ids are unique across workouts, so the id alone leads to the workout.
  const workout = found(
    world.workouts.find(({ components }) => components.some(({ id }) => id === componentId)),
    'Exercise',
  )
  const item = found(
    workout.components.find(({ id }) => id === componentId),
    'Exercise',
  ).componentItem
  const isFasterBetter = item.primaryScoringType === 'time'
  const others = Array.from({ length: OTHERS_ON_BOARD }, (_, index): WorkoutLeaderboardEntry => {
    // The same component always gets the same people. The stranger's id is taken out to become
    // memberId.
    const { id, ...person } = stranger(componentId + index)
    // Times go from 430 up to 547 seconds, other values from 120 down to 55, so the list starts
    // with the best either way.
    const value = isFasterBetter ? 430 + index * 9 : 120 - index * 5
    return {
      memberId: id,
      ...person,
      ...valuesOf(item, { workoutComponentId: componentId, primaryValue: String(value) }),
    }
  })
  // Undefined when the member has not scored the workout, or has not scored this exercise in it.
  // The board then shows just the others.
  const own = scoringOf(world, member, workout.id)?.workoutScoringComponents.find(
    ({ workoutComponentId }) => workoutComponentId === componentId,
  )
  const { memberId, firstName, lastName, pictureUrl = null } = member
  const entries =
    own && !world.hiddenFromLeaderboards.has(memberId)
      ? [...others, { memberId, firstName, lastName, pictureUrl, ...valuesOf(item, own) }]
      : others
  // Lower ranks come first, so values where more is better are turned negative. A row of 482
  // seconds lands between 475 and 484, in seventh place. For "9+12" only the nine rounds count.
  const rank = (entry: WorkoutLeaderboardEntry) =>
    Number.parseFloat(entry.primaryValue) * (isFasterBetter ? 1 : -1)
  // Sorting is stable and the member was added last, so on a tie the member stands below the
  // others. The array is made anew on each call, so sorting it in place harms nothing.
  return entries.sort((one, other) => rank(one) - rank(other))
}
