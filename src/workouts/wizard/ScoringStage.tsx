import { type Dispatch, Fragment, type SetStateAction, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { WorkoutScoringUnit } from '@/api/enumerations/generated'
import type { WorkoutComponent } from '@/api/records/workouts'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Separator } from '@ui/cards/Separator'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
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
  type TypedValues,
  typeCharacter,
  type WizardState,
} from './wizardState'

interface ScoringStageProps {
  step: WorkoutComponent
  typed: TypedValues
  setState: Dispatch<SetStateAction<WizardState>>
  onSkip: () => void
}

// The more values, the smaller.
const sizes: Record<number, TextVariant> = { 1: 'mega', 2: 'largeTitle', 3: 'title1' }

/** Takes the results of a step, up to three values. */
export function ScoringStage({ step, typed, setState, onSkip }: ScoringStageProps) {
  const { t, i18n } = useTranslation()
  const { formatScoringUnit } = useWorkoutScoringFormatters()
  const [selected, setSelected] = useState<ScoringPlace>('primary')
  const slots = getScoringSlots(step)
  const isCombined =
    slots.find(({ place }) => place === selected)?.unit === WorkoutScoringUnit.ROUNDS_REPETITIONS

  return (
    <ScrolledScreenContent>
      <VStack gap={SPACES[24]} paddingH={SPACES[24]} paddingV={SPACES[16]}>
        <HStack justifyContent="center">
          {slots.map(({ place, unit }, index) => (
            <Fragment key={place}>
              {index > 0 && <Separator vertical />}
              <Pressable
                namedByContent
                aria-selected={place === selected}
                onPress={() => setSelected(place)}
                style={[styles.slot, slots.length > 1 && place === selected && styles.selected]}
              >
                <Text
                  variant={sizes[slots.length]}
                  color={typed[place] ? COLORS.black : COLORS.gray[300]}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                >
                  {typed[place] || getScoringPlaceholder(unit, i18n.language)}
                </Text>
                <Text variant="caption1" color={COLORS.gray[600]}>
                  {formatScoringUnit(unit)}
                </Text>
              </Pressable>
            </Fragment>
          ))}
        </HStack>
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
      </VStack>
    </ScrolledScreenContent>
  )
}

const styles = createStyles({
  slot: {
    flexShrink: 1,
    minWidth: 100,
    alignItems: 'center',
    paddingVertical: SPACES[8],
    paddingHorizontal: SPACES[12],
    borderRadius: RADIUS_PX.xl,
  },
  selected: { backgroundColor: COLORS.neutralAlpha[500] },
})
