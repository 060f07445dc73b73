import { useEffect } from 'react'
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { Screens } from '@/navigation/screens'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** What follows them creates the account and is no step. */
const SIGNUP_STEPS = [
  Screens.SIGN_UP_EMAIL,
  Screens.SIGN_UP_VERIFY_EMAIL,
  Screens.SIGN_UP_NAME,
  Screens.SIGN_UP_PHONE,
  Screens.SIGN_UP_CREATE_PASSWORD,
] as const
export type SignUpStepName = (typeof SIGNUP_STEPS)[number]

export function SignUpStepper({ routeName }: { routeName: SignUpStepName }) {
  return <VStepper stepsCount={SIGNUP_STEPS.length} activeStepNumber={SIGNUP_STEPS.indexOf(routeName)} />
}

interface VStepperProps {
  stepsCount: number
  /** Counted from 0. */
  activeStepNumber: number
}

/** A row of bars, one for each step. */
function VStepper({ stepsCount, activeStepNumber }: VStepperProps) {
  return (
    // The tag holds the row in place while one step's screen replaces another.
    <Animated.View sharedTransitionTag="signup-stepper" style={styles.row} aria-hidden>
      {Array.from({ length: stepsCount }, (_, step) => (
        <VStepperTick key={step} isActive={step === activeStepNumber} isPast={step < activeStepNumber} />
      ))}
    </Animated.View>
  )
}

interface VStepperTickProps {
  isActive: boolean
  isPast: boolean
}

const COLOURING = { duration: 300, easing: Easing.linear }
const { 300: light, 500: full } = COLORS.primary

/** The bar of the step that has just opened takes its full colour before the person's eyes. */
function VStepperTick({ isActive, isPast }: VStepperTickProps) {
  const progress = useSharedValue(0)
  const colouring = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [light, full]),
  }))

  useEffect(() => {
    progress.set(withTiming(isActive ? 1 : 0, COLOURING))
  }, [isActive, progress])

  return <Animated.View style={[styles.bar, isActive ? colouring : isPast ? styles.past : styles.coming]} />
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
  bar: { flex: 1, borderRadius: RADIUS_PX.full },
  past: { backgroundColor: full },
  coming: { backgroundColor: light },
})
