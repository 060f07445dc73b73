/*
 * Shows a duration in white on a small dark badge; the text arrives already formatted.
 */
import { Badge, BadgeSize } from '@ui/badges/Badge'
import { COLORS } from '@ui/theme/colors'

export function VideoDurationBadge({ durationText }: { durationText: string }) {
  return (
    <Badge size={BadgeSize.SM} backgroundColor={COLORS.darkAlpha[500]} textColor={COLORS.white}>
      {durationText}
    </Badge>
  )
}
