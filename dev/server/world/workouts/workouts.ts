/*
 * Turns a stored workout into what one member sees, as a short summary or in full. Both look up
 * the member's scoring through scoringOf; the summary only tells whether there is one. The ids
 * that exist for storage, such as hostId, are taken out on the way.
 */
import type { Workout, WorkoutScoring, WorkoutSummary } from '@/api/records/workouts'

import type { Member } from '../people'
import type { World } from '../world'
import type { StoredScoring, StoredWorkout } from './createWorkouts'

/**
 * Gives the first match, or undefined when the member has not scored the workout.
 */
export const scoringOf = (world: World, member: Member, workoutId: number) =>
  world.scorings.find(scoring => scoring.memberId === member.memberId && scoring.workoutId === workoutId)

const toScoring = ({ workoutId, memberId, ...scoring }: StoredScoring): WorkoutScoring => scoring

export const toWorkoutSummary = (world: World, member: Member, workout: StoredWorkout): WorkoutSummary => {
  const { hostId, components, ...summary } = workout
  return {
    ...summary,
    componentsCount: components.length,
    hasScoring: scoringOf(world, member, workout.id) !== undefined,
  }
}

/**
 * Sessions count as long as they have not started, so the number falls as the world's clock moves
 * on.
 */
export const toWorkout = (world: World, member: Member, { hostId, ...workout }: StoredWorkout): Workout => {
  const scoring = scoringOf(world, member, workout.id)
  return {
    ...workout,
    compatibleSessionsCount: world.sessions.filter(
      ({ workoutId, startsAt }) => workoutId === workout.id && startsAt > world.now(),
    ).length,
    workoutScoring: scoring ? toScoring(scoring) : null,
  }
}
