import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** A faint shadow with the thinnest of borders, for the style of any view. */
export const shadowMixin = {
  boxShadow: `0.5px 0.5px 2px ${COLORS.gray[300]}BF`,
  borderWidth: SPACES['0.5'],
  borderColor: COLORS.gray[300],
} as const
