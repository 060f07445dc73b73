import Animated from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { VStepperTick } from './VStepperTick'

interface VStepperProps {
  stepsCount: number
  /** Counted from 0. */
  activeStepNumber?: number
}

/** A row of bars, one for each step. */
export function VStepper({ stepsCount, activeStepNumber }: VStepperProps) {
  return (
    // The tag holds the row in place while one step's screen replaces another.
    <Animated.View sharedTransitionTag="signup-stepper" style={styles.row} aria-hidden>
      {Array.from({ length: stepsCount }, (_, step) => (
        <VStepperTick
          key={step}
          isActive={step === activeStepNumber}
          isPast={activeStepNumber !== undefined && step < activeStepNumber}
        />
      ))}
    </Animated.View>
  )
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    height: SPACES[4],
    marginTop: SPACES[6],
    marginHorizontal: SPACES[24],
    gap: SPACES[4],
    backgroundColor: COLORS.white,
  },
})
