/*
 * Logs scores for a workout through the app and compares what the server received or kept. The
 * first journey covers a refused submission and a later correction, the other two a lost answer
 * while another phone changes the same record. That other phone is played by writing straight into
 * server.world, which the app learns of only by reading again. The workout has a warm-up, a squat
 * and rounds, and its component ids are taken in that order.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { ACCOUNT } from '../dev/server/world/people'
import { button, press } from './support/controls'
import { closeBrowser, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

/** "Today" is the same day for the member and for the gym. */
const NEAR_THE_GYM = { timezoneId: 'America/New_York' }

/**
 * Scores are entered on the app's own keypad, one button for each character: "82.5" presses 8, 2,
 * the point and 5.
 */
const type = async (page: Page, keys: string) => {
  for (const key of keys) await press(page, key)
}

/** Up to the summary. Neither the warm-up nor the rounds are scored. */
const scoreSquats = async (page: Page, weight: string) => {
  await press(page, 'Start workout')
  await press(page, 'Next')
  await press(page, 'Next')
  await type(page, weight)
  // A weight alone is not enough to go on. The field that still reads "Nothing entered" takes the
  // repetitions, after which Next works.
  assert.ok(await button(page, 'Next').last().isDisabled())
  await button(page, /: Nothing entered$/)
    .last()
    .click()
  await type(page, '8')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Skip scoring')
}

test('a workout is logged at the second try, and its scores are changed later', async context => {
  const { page, server } = await openApp(context, NEAR_THE_GYM)
  await openHostTab(page, 'Ironline Fitness', 'Workouts')
  // Kept for the end, where the count of completed workouts must read differently.
  const completedBefore = await page.getByRole('button', { name: /Workouts completed/ }).textContent()
  await page.getByText('Heavy Lifting').click()
  await scoreSquats(page, '82.5')
  await page.getByText('82.5kg / 8pts').waitFor()

  // The refusal takes a second, which leaves time to see that Close is gone while the request is
  // under way.
  server.answerNext('POST workout-scorings', {
    status: 400,
    body: { error: 'Closed for today' },
    delay: 1000,
  })
  await press(page, 'Submit as completed')
  // Nobody closes the scores away before it's known that they have arrived.
  await button(page, 'Close').waitFor({ state: 'detached' })
  await page.getByText('Closed for today').waitFor()
  await press(page, 'Submit as completed')

  await press(page, 'Edit scoring')
  await press(page, 'Next')
  await press(page, 'Next')
  // Two deletions turn "82.5" into "82." and then "82", the value that the last request must
  // carry.
  await press(page, 'Delete')
  await press(page, 'Delete')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Skip scoring')
  await press(page, 'Submit as completed')
  await button(page, 'Submit as completed').waitFor({ state: 'detached' })
  await page.getByText('82kg / 8pts').waitFor()

  type Scoring = { workoutScoringComponents: { workoutComponentId: number; primaryValue: string }[] }
  const sent = server.requests
    .filter(({ method, path }) => method !== 'GET' && path.includes('workout-scorings'))
    .map(({ method, body }) => ({ method, scores: (body as Scoring).workoutScoringComponents }))
  // The component id comes from the first request, so the comparison also proves that all three
  // requests score the same component. The refused and the repeated submission are both POST; only
  // the change of a saved score is PUT.
  const squat = { workoutComponentId: sent[0]?.scores[0]?.workoutComponentId, secondaryValue: '8' }
  assert.deepEqual(sent, [
    { method: 'POST', scores: [{ ...squat, primaryValue: '82.5' }] },
    { method: 'POST', scores: [{ ...squat, primaryValue: '82.5' }] },
    { method: 'PUT', scores: [{ ...squat, primaryValue: '82' }] },
  ])

  await press(page, 'Back')
  await page.getByText('completed', { exact: true }).first().waitFor()
  assert.notEqual(
    await page.getByRole('button', { name: /Workouts completed/ }).textContent(),
    completedBefore,
  )
})

test('what another phone saved meanwhile is kept, a double tap sends nothing unseen, and a note is taken back', async context => {
  const { page, server } = await openApp(context, NEAR_THE_GYM)
  await openHostTab(page, 'Ironline Fitness', 'Workouts')
  await page.getByText('Heavy Lifting').click()
  await button(page, 'Start workout').waitFor()

  const workout = server.world.workouts.find(({ workoutName }) => workoutName === 'Heavy Lifting')
  const [, squat, rounds] = workout?.components.map(({ id }) => id) ?? []
  assert.ok(workout && squat && rounds)
  // The other phone wrote a decimal comma. The requests checked at the end carry "82.5" with a
  // point.
  const squatScore = { workoutComponentId: squat, primaryValue: '82,5', secondaryValue: '8' }
  // The record is added after the workout was opened, so the app starts scoring with no knowledge
  // of it.
  server.world.scorings.push({
    id: server.world.newId(),
    workoutId: workout.id,
    memberId: ACCOUNT.ROBIN,
    createdAt: server.world.now().toISOString(),
    note: 'Strong',
    workoutScoringComponents: [squatScore],
  })

  await press(page, 'Start workout')
  // One Next for each component and one more lead to the score of the rounds.
  for (let step = 0; step < workout.components.length; step++) await press(page, 'Next')
  await press(page, 'Next')
  await type(page, '3+5')
  // The second tap of the pair may land on the summary that the first one opens. The summary must
  // still be there afterwards, with nothing submitted.
  await button(page, 'Next').last().dblclick()
  await button(page, /^Twelve minutes of rounds.*3\+5/).waitFor()
  await page.getByRole('textbox').fill('Stronger still')
  // This object is also the one inside the server's record, so the change from 8 to 9 is what
  // another phone saves meanwhile. Replacing it with a copy would leave the record at 8.
  squatScore.secondaryValue = '9'
  // It is saved, but neither the answer nor the record tells.
  server.answerNext('GET workouts/*', { delay: 1 })
  server.dropNext('GET workouts/*')
  // The PUT is carried out but its answer is lost, and the dropped read keeps the app from finding
  // out. The member therefore sees the notice awaited below.
  server.loseAnswer('PUT workout-scorings/*')
  await press(page, 'Submit as completed')
  await page.getByText('Nothing will be done twice.').waitFor()
  await page.getByRole('textbox').fill('Strong')
  await press(page, 'Submit as completed')
  await button(page, 'Submit as completed').waitFor({ state: 'detached' })

  // Exactly two PUTs are expected, one for each note. Both carry the other phone's 9 repetitions,
  // and the second takes the note back to "Strong".
  assert.deepEqual(
    server.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body),
    ['Stronger still', 'Strong'].map(note => ({
      note,
      workoutScoringComponents: [
        { workoutComponentId: squat, primaryValue: '82.5', secondaryValue: '9' },
        { workoutComponentId: rounds, primaryValue: '3+5' },
      ],
    })),
  )
})

test('scores that may have arrived can be corrected, and what another phone saves meanwhile stays', async context => {
  const { page, server } = await openApp(context, NEAR_THE_GYM)
  // The function reads workout, which is declared on the next line, so it may be called only after
  // that.
  const saved = () => server.world.scorings.filter(({ workoutId }) => workoutId === workout?.id)
  const workout = server.world.workouts.find(({ workoutName }) => workoutName === 'Heavy Lifting')
  const [, squat, rounds] = workout?.components.map(({ id }) => id) ?? []
  assert.ok(workout && squat && rounds)
  await openHostTab(page, 'Ironline Fitness', 'Workouts')
  await page.getByText('Heavy Lifting').click()
  await scoreSquats(page, '80')

  // Neither can the workout be read that would tell.
  server.answerNext('GET workouts/*', { delay: 1 })
  server.dropNext('GET workouts/*')
  server.loseAnswer('POST workout-scorings')
  await press(page, 'Submit as completed')
  await page.getByText('Nothing will be done twice.').waitFor()
  // The lost answer hid a POST that was saved, so a record exists here and another phone adds its
  // rounds. Had nothing been saved, this would add nothing and the last comparison would fail.
  saved()[0]?.workoutScoringComponents.push({ workoutComponentId: rounds, primaryValue: '3+5' })

  await button(page, /^Back squat/)
    .last()
    .click()
  // Two deletions empty the "80", so that typing gives "90" and not "8090".
  for (const key of ['Delete', 'Delete']) await press(page, key)
  await type(page, '90')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Skip scoring')
  await press(page, 'Submit as completed')
  // Edit scoring appears once the submission has gone through, so the world is compared only after
  // that.
  await press(page, 'Edit scoring')

  // One inner list means one record: the correction changed the saved scores and made no second
  // entry. The rounds come first because the other phone's score stayed while "90" was put after
  // it.
  assert.deepEqual(
    saved().map(({ workoutScoringComponents }) =>
      workoutScoringComponents.map(({ primaryValue }) => primaryValue),
    ),
    [['3+5', '90']],
  )
})
