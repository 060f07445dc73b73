import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { button, press } from './support/controls'
import { closeBrowser, openApp } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

const type = async (page: Page, keys: string) => {
  for (const key of keys) await press(page, key)
}

test('a workout is logged at the second try, and its scores are changed later', async context => {
  const { page, server } = await openApp(context)
  await openHostTab(page, 'Ironline Fitness', 'Workouts')
  const completedBefore = await page.getByRole('button', { name: /Workouts completed/ }).textContent()
  await page.getByText('Heavy Monday').click()
  await press(page, 'Start workout')

  // The warm-up isn't scored.
  await press(page, 'Next')
  await press(page, 'Next')
  await type(page, '82.5')
  assert.ok(await button(page, 'Next').last().isDisabled())
  await button(page, /^10/).last().click()
  await type(page, '8')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Skip scoring')
  await page.getByText('82.5kg / 8pts').waitFor()

  server.answerNext('POST workout-scorings', { status: 500 })
  await press(page, 'Submit as completed')
  await page.getByText('Something went wrong. Please try again later.').waitFor()
  await press(page, 'Submit as completed')

  await press(page, 'Edit scoring')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Delete')
  await press(page, 'Delete')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Skip scoring')
  await press(page, 'Submit as completed')
  await page.getByText('82kg / 8pts').waitFor()

  type Scoring = { workoutScoringComponents: { workoutComponentId: number; primaryValue: string }[] }
  const sent = server.requests
    .filter(({ method, path }) => method !== 'GET' && path.includes('workout-scorings'))
    .map(({ method, body }) => ({ method, scores: (body as Scoring).workoutScoringComponents }))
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
