/*
 * Draws the wizard's progress as a vertical line beside a list of rows, and lets the member go
 * back by pressing a row. The context supplies the state and what is derived from it,
 * getStepperRows turns that into rows and a count, and a press sends an openStep change back
 * through the context. The line is measured in whole rows, so its length and the list must share
 * one row height. Below both, a band unfolds when the time chosen has a reservation already.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { openStep } from '../state/wizardChanges'
import { WizardStep } from '../state/wizardState'
import { getStepperRows } from './stepperRows'
import { StepRowTitle } from './StepRowTitle'

/** What has been chosen, and the way back to each choice. */
export function WizardStepper() {
  const { t } = useTranslation()
  // The rest, kept in derived, must include the steps and the two flags for open staff and place
  // steps, because getStepperRows reads them.
  const { wizard, existingReservation, change, ...derived } = useAppointmentWizard()
  const { rows, rowsDone, isFinished } = getStepperRows({ wizard, ...derived })

  // The filled part covers the rows done and the lighter part the active row below it. With
  // rowsDone at 2 the first is 88 high and the second reaches from there to 132. At the finish all
  // rows are done, so the lighter part goes away. A row that can't be opened stays visible but is
  // disabled, and the pencil marks only rows before the active step.
  return (
    <View>
      <HStack gap={SPACES[12]} paddingH={SPACES[24]} paddingBottom={SPACES[8]}>
        <View style={styles.line}>
          <Animated.View style={[styles.done, gliding, { height: rowsDone * ROW_HEIGHT }]} />
          {!isFinished && <View style={styles.active} />}
        </View>
        <VStack flex={1}>
          {rows.map(({ step, isPast, isFuture, canOpen }) => (
            <Pressable
              key={step}
              namedByContent
              disabled={!canOpen}
              onPress={() => change(openStep(step))}
              style={styles.row}
            >
              <StepRowTitle step={step} color={isFuture ? COLORS.blacks[100] : COLORS.blacks[500]} />
              <HStack gap={SPACES[8]} alignItems="center" flexShrink={0}>
                {step === WizardStep.SERVICE && <ServiceNotes />}
                {isPast && <Icon name={PlavernIcon.EditOutline_20} color={COLORS.black} />}
              </HStack>
            </Pressable>
          ))}
        </VStack>
      </HStack>
      <ExpandingView visible={existingReservation !== undefined}>
        {existingReservation && (
          <Box paddingH={SPACES[24]} paddingV={SPACES[12]} backgroundColor={COLORS.primary[100]}>
            <Text variant="footnote" color={COLORS.primary[500]}>
              {t('{{taken}}/{{total}} spots are already taken at this time', {
                taken: existingReservation.numberOfAttendees,
                total: existingReservation.maxAttendeeCapacity,
              })}
            </Text>
          </Box>
        )}
      </ExpandingView>
    </View>
  )
}

/**
 * Counts the guests and add-ons at the right of the service row, as neither has a row of its own.
 */
function ServiceNotes() {
  const { t } = useTranslation()
  const { guests, addons } = useAppointmentWizard().wizard
  // The comparison with 0 makes an empty list yield false rather than 0, which is what the filter
  // looks for. With 2 guests and no add-ons one note remains. The texts then serve as keys.
  const notes = [
    guests.length > 0 && t('+ {{count}} additional spots', { count: guests.length }),
    addons.length > 0 && t('+ {{count}} add-ons', { count: addons.length }),
  ].filter(note => note !== false)

  return (
    <VStack alignItems="flex-end">
      {notes.map(note => (
        <Text key={note} variant="caption1" color={COLORS.blacks[100]}>
          {note}
        </Text>
      ))}
    </VStack>
  )
}

/**
 * Used for the rows, the active part and the length of the filled part alike. The rows have no gap
 * between them; adding one would shift the line against the list.
 */
const ROW_HEIGHT = 44
const LINE_WIDTH = 3

/**
 * Only the height is animated. The active part follows in the layout, so it is pushed along as the
 * filled part grows or shrinks.
 */
const gliding = { transitionProperty: 'height', transitionDuration: '250ms' } as const

const styles = createStyles({
  line: { width: LINE_WIDTH, backgroundColor: COLORS.gray[300] },
  done: { backgroundColor: toInk(COLORS.primary[500]) },
  active: { height: ROW_HEIGHT, backgroundColor: COLORS.primary[300] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[8],
    height: ROW_HEIGHT,
  },
})
