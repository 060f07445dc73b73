/*
 * Draws a house as one stroked path, shared with the selected icon.
 */
import { Path } from 'react-native-svg'

import { PLAIN_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

/**
 * The base runs from 4.41 to 8.7 and from 15.3 to 19.59. Between them the line goes up around the
 * doorway, whose arch of radius 3.3 spans the full width of 6.6.
 */
const OUTLINE =
  'M8.7 21.94H4.41A1.98 1.98 0 0 1 2.43 19.96V10.47A2.2 2.2 0 0 1 3.272 8.74L10.643 2.963A2.2 2.2 0 0 1 13.357 2.963L20.728 8.74A2.2 2.2 0 0 1 21.57 10.47V19.96A1.98 1.98 0 0 1 19.59 21.94H15.3V16A3.3 3.3 0 0 0 8.7 16Z'

export function HomeOutline({ color, strokeWidth }: { color: string; strokeWidth: number }) {
  return (
    <Path d={OUTLINE} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
  )
}

export function HomeIcon({ color = PLAIN_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <HomeOutline color={color} strokeWidth={1.6} />
    </TabDrawing>
  )
}
