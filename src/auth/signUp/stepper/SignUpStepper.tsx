/*
 * Finds a route's place among the steps; with an unknown route no bar is active or past.
 */
import { VStepper } from './VStepper'

interface SignUpStepperProps {
  routeName: string
  /** The steps by route. */
  steps: Partial<Record<string, { order: number }>>
}

export function SignUpStepper({ routeName, steps }: SignUpStepperProps) {
  return <VStepper stepsCount={Object.keys(steps).length} activeStepNumber={steps[routeName]?.order} />
}
