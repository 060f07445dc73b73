/*
 * Holds the state of the workout wizard and the pure functions that move it. A scored step passes
 * from WORKOUT to SCORING, and leaving it moves its typed values into the scorings; a step without
 * a score is passed in one go, and after the last step comes CONFIRMATION. The typed values belong
 * to the step at the current index alone, so each move clears them or fills them from that step's
 * stored score. Callers must pass the same list of steps throughout, as the index points into it.
 */
import { WorkoutScoringType, type WorkoutScoringUnit } from '@/api/enumerations/generated'
import type { Workout, WorkoutComponent, WorkoutScoringComponent } from '@/api/records/workouts'

import { toKeptScore } from '../scoring/scoreValue'

/**
 * The constant gives the values at runtime, the type of the same name the union 0 | 1 | 2.
 */
export const WorkoutWizardStage = { WORKOUT: 0, SCORING: 1, CONFIRMATION: 2 } as const
export type WorkoutWizardStage = (typeof WorkoutWizardStage)[keyof typeof WorkoutWizardStage]

const { WORKOUT, SCORING, CONFIRMATION } = WorkoutWizardStage

export type ScoringPlace = 'primary' | 'secondary' | 'tertiary'
/**
 * The order matters: getScoringSlots looks at its first slot to tell whether there is a primary
 * one.
 */
const places: readonly ScoringPlace[] = ['primary', 'secondary', 'tertiary']

/** As the member types them. */
export type TypedValues = Partial<Record<ScoringPlace, string>>

/**
 * Storing keeps at most one scoring per step, found by its workoutComponentId and not by its
 * position.
 */
export type WizardState = {
  index: number
  stage: WorkoutWizardStage
  typed: TypedValues
  scorings: WorkoutScoringComponent[]
  note?: string
}

export type ScoringSlot = { place: ScoringPlace; type: WorkoutScoringType; unit: WorkoutScoringUnit | null }

/** What the member records of a step. Nothing can be kept without a primary value. */
export const getScoringSlots = ({ componentItem }: WorkoutComponent): ScoringSlot[] => {
  // An item with weight as primary and "none" for the others gives one slot. With only a secondary
  // type the list starts at "secondary", and the result is empty.
  const slots = places.flatMap(place => {
    const type = componentItem[`${place}ScoringType`]
    return type && type !== WorkoutScoringType.NONE
      ? [{ place, type, unit: componentItem[`${place}ScoringUnit`] }]
      : []
  })
  return slots[0]?.place === 'primary' ? slots : []
}

const isScoreable = (step?: WorkoutComponent) => Boolean(step && getScoringSlots(step).length > 0)

/** Without what was never typed. */
const toScoring = ({
  workoutComponentId,
  primaryValue,
  secondaryValue,
  tertiaryValue,
}: WorkoutScoringComponent): WorkoutScoringComponent => ({
  workoutComponentId,
  primaryValue: toKeptScore(primaryValue),
  ...(secondaryValue && { secondaryValue: toKeptScore(secondaryValue) }),
  ...(tertiaryValue && { tertiaryValue: toKeptScore(tertiaryValue) }),
})

/**
 * Saved scores go through toScoring just as typed ones do. It fixes the order of the keys and
 * leaves out empty values, which useSubmitScoring needs because it compares scorings as JSON text.
 */
export const createWizardState = ({ workoutScoring }: Pick<Workout, 'workoutScoring'>): WizardState => ({
  index: 0,
  stage: WORKOUT,
  typed: {},
  scorings: workoutScoring?.workoutScoringComponents.map(toScoring) ?? [],
  note: workoutScoring?.note ?? undefined,
})

/**
 * With three steps, index 1 leads to 2, while index 2 stays and only the stage changes. An empty
 * list leads straight to the confirmation.
 */
const goOn = (state: WizardState, steps: readonly WorkoutComponent[]): WizardState =>
  state.index < steps.length - 1
    ? { ...state, index: state.index + 1, stage: WORKOUT, typed: {} }
    : { ...state, stage: CONFIRMATION, typed: {} }

/**
 * Replaces the step's score or, without a primary value, removes it along with any secondary and
 * tertiary ones. "0" is a text that isn't empty, so it counts as a score.
 */
const store = (state: WizardState, { id }: WorkoutComponent): WizardState => {
  const others = state.scorings.filter(({ workoutComponentId }) => workoutComponentId !== id)
  const { primary, secondary, tertiary } = state.typed
  const scoring = primary && {
    workoutComponentId: id,
    primaryValue: primary,
    secondaryValue: secondary,
    tertiaryValue: tertiary,
  }
  // The new score goes to the end, so the order of the scorings is that of storing, not of the
  // steps.
  return { ...state, scorings: scoring ? [...others, toScoring(scoring)] : others }
}

/**
 * Null values become undefined here, as typed values are either text or absent.
 */
const openScoring = (state: WizardState, step: WorkoutComponent): WizardState => {
  const stored = state.scorings.find(({ workoutComponentId }) => workoutComponentId === step.id)
  return {
    ...state,
    stage: SCORING,
    typed: stored
      ? {
          primary: stored.primaryValue,
          secondary: stored.secondaryValue ?? undefined,
          tertiary: stored.tertiaryValue ?? undefined,
        }
      : {},
  }
}

/** Leaves what is on screen; the values of a scored step are kept. */
export const goToNext = (state: WizardState, steps: readonly WorkoutComponent[]): WizardState => {
  const step = steps[state.index]
  if (!step || !isScoreable(step)) return goOn(state, steps)
  return state.stage === WORKOUT ? openScoring(state, step) : goOn(store(state, step), steps)
}

/** Who looks at an earlier step again finds what was typed on the way back. */
export const goToPrevious = (state: WizardState, steps: readonly WorkoutComponent[]): WizardState => {
  const step = steps[state.index]
  // Stores only when there is a primary value, so going back from an empty field leaves an earlier
  // score in place, where goToNext would remove it.
  return {
    ...(step && state.typed.primary ? store(state, step) : state),
    index: Math.max(0, state.index - 1),
    stage: WORKOUT,
    // Another step's numbers must not be taken for this one's.
    typed: {},
  }
}

/**
 * Jumps straight to the scoring stage of a scored step. What was typed at the step being left
 * isn't stored, and an index outside the list changes nothing.
 */
export const goToStep = (
  state: WizardState,
  steps: readonly WorkoutComponent[],
  index: number,
): WizardState => {
  const step = steps[index]
  if (!step) return state
  const there = { ...state, index, stage: WORKOUT, typed: {} }
  return isScoreable(step) ? openScoring(there, step) : there
}

/**
 * Separators count too: "1234567,8" is full.
 */
const MAX_SCORING_VALUE_LENGTH = 9
/**
 * Anything but a digit. Without the global flag, test() remembers no position between calls.
 */
const SEPARATOR = /\D/

/** A second separator isn't taken: "82,,5" would count as 82. */
export const typeCharacter = (state: WizardState, place: ScoringPlace, character: string): WizardState => {
  const typed = state.typed[place] ?? ''
  const isFull = typed.length >= MAX_SCORING_VALUE_LENGTH
  const isRepeated = SEPARATOR.test(character) && SEPARATOR.test(typed)
  return isFull || isRepeated ? state : { ...state, typed: { ...state.typed, [place]: typed + character } }
}

/**
 * Deleting the last character leaves an empty text, which goToNext then takes as a removed score.
 * On an empty place it stays empty.
 */
export const deleteCharacter = (state: WizardState, place: ScoringPlace): WizardState => ({
  ...state,
  typed: { ...state.typed, [place]: (state.typed[place] ?? '').slice(0, -1) },
})
