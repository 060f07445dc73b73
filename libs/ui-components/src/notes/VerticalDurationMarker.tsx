/*
 * Draws a column of dots with a line between neighbours. The column stretches to the height of its
 * row and the lines share what the dots leave free, so no height is passed in or measured.
 */
import { Fragment } from 'react'
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface VerticalDurationMarkerProps {
  /** The number of dots; a payment plan without payments has none. */
  sections?: number
  highlightFirstElement?: boolean
}

/** Dots joined by lines, spread over the height of the row beside them. */
export function VerticalDurationMarker({ sections = 2, highlightFirstElement }: VerticalDurationMarkerProps) {
  // A count of 3 gives the indexes 0, 1 and 2; zero or less gives an empty column.
  const dots = Array.from({ length: Math.max(0, sections) }, (_, index) => index)

  // Each dot but the first brings the line above it: three dots have two lines, a single dot has
  // none.
  return (
    <View style={styles.column}>
      {dots.map(index => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <View style={[styles.dot, highlightFirstElement && index === 0 && styles.highlighted]} />
        </Fragment>
      ))}
    </View>
  )
}

const DIM = COLORS.darkGrayAlpha[500]

/**
 * `highlighted` only swaps the colour, so it has to follow `dot` in the style array.
 */
const styles = createStyles({
  column: { width: SPACES[20], alignSelf: 'stretch', alignItems: 'center', paddingVertical: SPACES[5] },
  dot: { width: SPACES[6], height: SPACES[6], borderRadius: RADIUS_PX.full, backgroundColor: DIM },
  highlighted: { backgroundColor: toInk(COLORS.primary[500]) },
  line: { width: SPACES[1], flexGrow: 1, borderRadius: SPACES[1], backgroundColor: DIM },
})
