import { Fragment } from 'react'

import { Circle } from '@ui/images/Circle'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface VerticalDurationMarkerProps {
  /** The number of dots; a payment plan without payments has none. */
  sections?: number
  highlightFirstElement?: boolean
}

const DIM = COLORS.darkGrayAlpha[500]

/** Dots joined by lines, spread over the height of the row beside them. */
export function VerticalDurationMarker({ sections = 2, highlightFirstElement }: VerticalDurationMarkerProps) {
  const dots = Array.from({ length: Math.max(0, sections) }, (_, index) => index)

  return (
    <VStack width={SPACES[20]} height="100%" alignItems="center" paddingV={SPACES[5]}>
      {dots.map(index => (
        <Fragment key={index}>
          {index > 0 && <Box width={SPACES[1]} flexGrow={1} borderRadius={SPACES[1]} backgroundColor={DIM} />}
          <Circle
            size={SPACES[6]}
            backgroundColor={highlightFirstElement && index === 0 ? COLORS.primary[500] : DIM}
          />
        </Fragment>
      ))}
    </VStack>
  )
}
