/*
 * Lists a host's workouts, keeps the scores that members enter for them, and serves the history,
 * chart and leaderboard of single components. A member's scoring is created once per workout and
 * changed through its own id afterwards. The lists go through `toPage`, after filtering and
 * sorting, so that pages are cut from the final order.
 */
import { day, integer, listOf, nullable, oneOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { found, refuse } from '../http/refusal'
import { hostApi } from '../http/routes'
import { chartScores, leaderboardOf, listScoredItems, listScores } from '../world/workouts/scores'
import { scoringOf, toWorkout, toWorkoutSummary } from '../world/workouts/workouts'

/**
 * Shared by creating and changing a scoring. The workout's id is added just for creating, so a
 * change can't move a scoring to another workout.
 */
const scoringFields = {
  note: optional(nullable(text)),
  workoutScoringComponents: listOf(
    record({
      workoutComponentId: integer,
      primaryValue: text,
      secondaryValue: optional(nullable(text)),
      tertiaryValue: optional(nullable(text)),
    }),
  ),
}

export const workoutRoutes = [
  hostApi.get(
    'workouts',
    { query: { ...pageQuery, dateFrom: day, dateTo: day } },
    ({ world, member, host, query }) =>
      toPage(
        world.workouts
          .filter(({ hostId, date }) => hostId === host.id && date >= query.dateFrom && date <= query.dateTo)
          .map(workout => toWorkoutSummary(world, member, workout)),
        query,
      ),
  ),
  hostApi.get('workouts/:workoutId', {}, ({ world, member, ids }) =>
    toWorkout(
      world,
      member,
      found(
        world.workouts.find(({ id }) => id === ids.workoutId),
        'Workout',
      ),
    ),
  ),

  hostApi.get('workout-scorings', { query: pageQuery }, ({ world, member, host, query }) =>
    toPage(
      world.workouts
        .filter(({ hostId }) => hostId === host.id)
        .flatMap(({ id: workoutId, workoutName, image }) => {
          // Looks up this member's own scoring. The empty array makes `flatMap` leave out workouts
          // that the member hasn't scored.
          const scoring = scoringOf(world, member, workoutId)
          // The date is when the scoring was made, not the day of the workout, and the list is
          // sorted by it, newest first.
          return scoring ? [{ id: scoring.id, workoutId, workoutName, image, date: scoring.createdAt }] : []
        })
        .sort((one, other) => other.date.localeCompare(one.date)),
      query,
    ),
  ),
  hostApi.get('workout-scorings/count', {}, ({ world, member, host }) => ({
    count: world.workouts.filter(({ id, hostId }) => hostId === host.id && scoringOf(world, member, id))
      .length,
  })),
  hostApi.post(
    'workout-scorings',
    { body: record({ ...scoringFields, workoutId: integer }) },
    ({ world, member, body: { note = null, ...scoring } }) => {
      // Holds the rule of one scoring per member and workout, on which the single result of
      // `scoringOf` rests.
      if (scoringOf(world, member, scoring.workoutId))
        throw refuse(400, 'You have already scored this workout')
      // ISO texts in UTC sort by time when compared as texts, as the list of scorings does.
      const createdAt = world.now().toISOString()
      world.scorings.push({ id: world.newId(), memberId: member.memberId, createdAt, note, ...scoring })
    },
  ),
  hostApi.put(
    'workout-scorings/:scoringId',
    { body: record(scoringFields) },
    ({ world, member, ids, body }) => {
      // The member has to match too, so somebody else's scoring ends like an unknown id.
      const scoring = found(
        world.scorings.find(({ id, memberId }) => id === ids.scoringId && memberId === member.memberId),
        'Scoring',
      )
      // Changes the stored object in place, so its id, workout and creation date stay, and with
      // them its position in the list. A note that is left out is cleared to null, not kept.
      Object.assign(scoring, {
        note: body.note ?? null,
        workoutScoringComponents: body.workoutScoringComponents,
      })
    },
  ),

  hostApi.get('workout-components', { query: pageQuery }, ({ world, member, query }) =>
    toPage(listScoredItems(world, member), query),
  ),
  hostApi.get('workout-components/:itemId', { query: pageQuery }, ({ world, member, ids, query }) =>
    toPage(listScores(world, member, ids.itemId), query),
  ),
  hostApi.get(
    'workout-components/:itemId/chart',
    { query: { period: oneOf(7, 30, 90, 180, 365), timeZone: text } },
    ({ world, member, ids, query }) => chartScores(world, member, ids.itemId, query.period),
  ),
  hostApi.get(
    'workout-components/:componentId/leaderboard',
    { query: pageQuery },
    ({ world, member, ids, query }) => toPage(leaderboardOf(world, member, ids.componentId), query),
  ),
]
