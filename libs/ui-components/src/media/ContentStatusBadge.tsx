/*
 * Turns a status word into a small badge by looking up its text and colours in a table; a missing
 * or empty status draws nothing.
 */
import { Badge, BadgeSize } from '@ui/badges/Badge'
import { COLORS } from '@ui/theme/colors'

interface ContentStatusBadgeProps {
  /** The server's word for it. */
  status?: string | null
}

// These texts are the same in every language.
const looks: Partial<Record<string, { text: string; backgroundColor: string; textColor: string }>> = {
  new: { text: 'NEW!', backgroundColor: COLORS.lightAlpha[400], textColor: COLORS.black },
  purchased: { text: 'Purchased', backgroundColor: COLORS.darkAlpha[500], textColor: COLORS.white },
}

export function ContentStatusBadge({ status }: ContentStatusBadgeProps) {
  if (!status) return null
  // The lookup is exact, so 'new' finds its entry and 'New' does not. `?? {}` keeps the
  // destructuring from throwing on a word that the table lacks.
  const { text, backgroundColor = COLORS.darkAlpha[500], textColor } = looks[status] ?? {}
  return (
    <Badge size={BadgeSize.SM} backgroundColor={backgroundColor} textColor={textColor}>
      {text}
    </Badge>
  )
}
