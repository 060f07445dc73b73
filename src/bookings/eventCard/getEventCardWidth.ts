import { CARD_FULL_SIZE_WIDTH, CARD_HORIZONTAL_SIZE } from '@ui/cards/cardSizes'

import type { EventCardProps } from './eventCardProps'

/** A given width holds whatever row the card stands in. */
export const getEventCardWidth = ({ width, horizontal }: Pick<EventCardProps, 'width' | 'horizontal'>) => {
  if (width) return { width, flexGrow: 0 }
  return horizontal ? CARD_HORIZONTAL_SIZE : { width: CARD_FULL_SIZE_WIDTH }
}
