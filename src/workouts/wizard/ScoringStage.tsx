/*
 * Shows the values of a step side by side and lets the keypad edit the selected one. The typed
 * text lives in the wizard state of the parent; just the choice of the place is kept here. A key
 * press updates that state for the selected place, and the text comes back through `typed` to be
 * formatted, shown and announced.
 */
import { type Dispatch, Fragment, type SetStateAction, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { WorkoutScoringUnit } from '@/api/enumerations/generated'
import type { WorkoutComponent } from '@/api/records/workouts'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { tellChosen } from '@ui/buttons/tellChosen'
import { Separator } from '@ui/cards/Separator'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Announcement } from '@ui/text/Announcement'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import type { TextVariant } from '@ui/theme/typography'

import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'
import { getScoringPlaceholder } from './getScoringPlaceholder'
import { NumericalPad } from './NumericalPad'
import {
  deleteCharacter,
  getScoringSlots,
  type ScoringPlace,
  type ScoringSlot,
  type TypedValues,
  typeCharacter,
  type WizardState,
} from './wizardState'

interface ScoringStageProps {
  step: WorkoutComponent
  typed: TypedValues
  /**
   * Takes updater functions, so that two quick key presses build on each other and not both on the
   * state that was last rendered.
   */
  setState: Dispatch<SetStateAction<WizardState>>
  onSkip: () => void
}

/** Keeps the line's height. */
const NO_BREAK_SPACE = '\u00a0'
/**
 * A zero-width space. Put after a slash, it lets a long unit name wrap there without showing a
 * gap.
 */
const BREAK_HERE = '\u200b'

// The more values, the smaller.
const sizes: Record<number, TextVariant> = { 1: 'mega', 2: 'largeTitle', 3: 'title1' }

/** Takes the results of a step, up to three values. */
export function ScoringStage({ step, typed, setState, onSkip }: ScoringStageProps) {
  const { t, i18n } = useTranslation()
  const { formatScore, formatScoringType, formatScoringUnit } = useWorkoutScoringFormatters()
  // Nothing here resets the choice when `step` changes. The parent gives each step its own key,
  // which mounts this component anew.
  const [selected, setSelected] = useState<ScoringPlace>('primary')
  const slots = getScoringSlots(step)
  // Undefined when the step has no value at the selected place; then nothing is announced and the
  // keypad keeps the decimal separator.
  const selectedSlot = slots.find(({ place }) => place === selected)
  // Rounds and repetitions are typed as one text, such as '3+5', so the plus takes the key of the
  // decimal separator.
  const isCombined = selectedSlot?.unit === WorkoutScoringUnit.ROUNDS_REPETITIONS
  // Falls back to the name of the scoring type where the unit has no name.
  const getLabel = ({ type, unit }: ScoringSlot) => formatScoringUnit(unit) ?? formatScoringType(type)
  // An empty place is handled with `||` further down, since an empty string has to fall through as
  // well: first to the example, then to the no-break space.
  const getShownValue = ({ place }: ScoringSlot) => formatScore(typed[place] ?? '')
  // The example that stands in an empty place isn't a value.
  const describe = (slot: ScoringSlot) => `${getLabel(slot)}: ${getShownValue(slot) || t('Nothing entered')}`

  // The colour follows the typed text and not the shown one, so an example stays gray while a real
  // value is black. The selected background appears from two slots on; a single slot leaves
  // nothing to choose.
  return (
    <ScrolledScreenContent contentContainerStyle={styles.page}>
      <HStack justifyContent="center">
        {slots.map((slot, index) => (
          <Fragment key={slot.place}>
            {index > 0 && <Separator vertical />}
            <Pressable
              aria-label={describe(slot)}
              {...tellChosen(slot.place === selected)}
              onPress={() => setSelected(slot.place)}
              style={[styles.slot, slots.length > 1 && slot.place === selected && styles.selected]}
            >
              <Text
                variant={sizes[slots.length]}
                color={typed[slot.place] ? COLORS.black : COLORS.gray[300]}
                numberOfLines={1}
                adjustsFontSizeToFit
              >
                {getShownValue(slot) || getScoringPlaceholder(slot.unit, i18n.language) || NO_BREAK_SPACE}
              </Text>
              <Text variant="caption1" textAlign="center" color={COLORS.gray[600]} style={styles.unit}>
                {getLabel(slot).replace('/', `/${BREAK_HERE}`)}
              </Text>
            </Pressable>
          </Fragment>
        ))}
      </HStack>
      {selectedSlot && <Announcement>{describe(selectedSlot)}</Announcement>}
      <Box alignSelf="center">
        <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={onSkip}>
          {t('Skip scoring')}
        </Button>
      </Box>
      <NumericalPad
        specialCharacter={isCombined ? '+' : undefined}
        onValuePress={value => setState(state => typeCharacter(state, selected, String(value)))}
        onDeletePress={() => setState(state => deleteCharacter(state, selected))}
      />
    </ScrolledScreenContent>
  )
}

/**
 * Slots may shrink to their minimum width when three of them share a narrow screen. The number
 * then gets a smaller font, as it is bound to one line.
 */
const styles = createStyles({
  page: { flexGrow: 1, gap: SPACES[16], paddingHorizontal: SPACES[24], paddingVertical: SPACES[8] },
  slot: {
    flexShrink: 1,
    minWidth: 100,
    alignItems: 'center',
    paddingVertical: SPACES[8],
    paddingHorizontal: SPACES[8],
    borderRadius: RADIUS_PX.xl,
  },
  unit: { maxWidth: '100%' },
  selected: { backgroundColor: COLORS.neutralAlpha[500] },
})
