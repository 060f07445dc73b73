interface HeaderPlace {
  /** How far the list below has scrolled. */
  scrolled: number
  headerHeight: number
  /** Where the header rests, measured from the top. */
  topOffset: number
}

/** Where the header stands: it moves up as far as the list has scrolled, and rests at both ends. */
export const getHeaderTop = ({ scrolled, headerHeight, topOffset }: HeaderPlace, stickAt?: number) => {
  'worklet'
  const highest = stickAt ?? -headerHeight
  // The resting place wins: a header not yet measured may stick below it.
  return Math.min(topOffset, Math.max(topOffset - scrolled, highest))
}

/** 0 while the header is in place, 1 when it has just gone; beyond these where the list is overscrolled. */
export const getHiddenShare = ({ scrolled, headerHeight, topOffset }: HeaderPlace) => {
  'worklet'
  const distance = headerHeight + topOffset
  return distance > 0 ? scrolled / distance : 0
}
