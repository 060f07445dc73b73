/*
 * Drives the wizard's pure state functions over three fixed steps, the second without a score, and
 * checks the states they return. The helpers chain those functions the way presses on the screen
 * would, so each test reads as one walk through the workout.
 */
import type { Workout } from '@/api/records/workouts'

import {
  createWizardState,
  goToNext,
  goToPrevious,
  goToStep,
  typeCharacter,
  type WizardState,
} from './wizardState'

const unused = { secondaryScoringType: 'none', tertiaryScoringType: 'none' } as const
const noUnits = { secondaryScoringUnit: null, tertiaryScoringUnit: null }

/**
 * The item's id is ten times the step's, so a mix-up of the two ids would show in the expected
 * scorings.
 */
const makeStep = (id: number, primaryScoringType: 'weight' | 'none'): Workout['components'][number] => ({
  id,
  componentItem: {
    id: 10 * id,
    name: `Exercise ${id}`,
    description: '',
    attachments: [],
    primaryScoringType,
    primaryScoringUnit: 'kilos',
    ...unused,
    ...noUnits,
  },
})
const steps = [makeStep(1, 'weight'), makeStep(2, 'none'), makeStep(3, 'weight')]

/**
 * Types one character at a time into the primary place, since the length and separator rules apply
 * per character.
 */
const type = (state: WizardState, text: string) =>
  [...text].reduce((typed, character) => typeCharacter(typed, 'primary', character), state)
const next = (state: WizardState) => goToNext(state, steps)

it('keeps one score for each step, also when one is changed or emptied', () => {
  // Eleven digits are typed and nine are kept. The first next only opens the scoring stage, the
  // second stores.
  const first = next(type(next(createWizardState({ workoutScoring: null })), '12345678901'))
  expect(first).toMatchObject({ index: 1, stage: 0, typed: {} })
  expect(first.scorings).toEqual([{ workoutComponentId: 1, primaryValue: '123456789' }])

  const last = next(type(next(next(first)), '40'))
  expect(last.stage).toBe(2)

  // Step 1 already holds nine characters, so the "!" isn't taken. Storing still moves its score
  // behind that of step 3.
  const changed = next(type(goToStep(last, steps, 0), '!'))
  expect(changed.scorings.map(({ workoutComponentId }) => workoutComponentId)).toEqual([3, 1])

  const emptied = next({ ...goToStep(last, steps, 2), typed: { primary: '' } })
  expect(emptied.scorings.map(({ workoutComponentId }) => workoutComponentId)).toEqual([1])
})

it("never takes one exercise's numbers for another's", () => {
  // Starts at the last step. Going back twice stores 99 for step 3 and lands on step 1, which has
  // no score to show.
  const last = { ...createWizardState({ workoutScoring: null }), index: 2 }
  const back = goToPrevious(goToPrevious(type(next(last), '99'), steps), steps)
  expect(next(back).typed).toEqual({})
  // On the way forward again the number is still there.
  expect(next(next(next(next(back)))).typed).toEqual({ primary: '99' })
})

it('takes one separator, however often it is pressed', () => {
  expect(type(createWizardState({ workoutScoring: null }), '82,,5,').typed.primary).toBe('82,5')
})

it('keeps what is typed with a decimal comma with a point, and reads both', () => {
  const workoutScoring = {
    id: 7,
    note: null,
    createdAt: '',
    workoutScoringComponents: [{ workoutComponentId: 1, primaryValue: '82,5' }],
  }
  const edited = next(type(goToStep(createWizardState({ workoutScoring }), steps, 2), '9,5'))
  expect(edited.scorings.map(({ primaryValue }) => primaryValue)).toEqual(['82.5', '9.5'])
})
