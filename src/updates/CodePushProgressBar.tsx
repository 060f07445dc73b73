import { ProgressBar } from '@ui/notes/ProgressBar'

import { updateScreenColor } from './updateScreenColor'

/** `value` goes from 0 to 1. */
export function CodePushProgressBar({ value }: { value: number }) {
  return <ProgressBar value={value} color={updateScreenColor} />
}
