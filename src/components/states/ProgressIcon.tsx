import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { COLORS } from '@ui/theme/colors'

interface ProgressIconProps {
  isDone?: boolean
  /** The side, in pixels. */
  size?: number
}

/** Turns while the app is busy with what the member asked for, and ends in a tick. */
export function ProgressIcon({ isDone, size }: ProgressIconProps) {
  return (
    <LoadingIcon
      size={size}
      checked={isDone}
      backgroundColor={COLORS.primary[300]}
      foregroundColor={COLORS.primary[500]}
      checkmarkStrokeColor={COLORS.green[500]}
    />
  )
}
