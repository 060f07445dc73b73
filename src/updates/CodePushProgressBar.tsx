/*
 * Draws the shared progress bar in the colour of the splash screen's texts.
 */
import { splashTextColor } from '@/components/splash/splashBackground'
import { ProgressBar } from '@ui/notes/ProgressBar'

/** `value` goes from 0 to 1. */
export function CodePushProgressBar({ value }: { value: number }) {
  return <ProgressBar value={value} color={splashTextColor} />
}
