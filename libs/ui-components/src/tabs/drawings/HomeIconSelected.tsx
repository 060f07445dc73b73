/*
 * Tints the house and strokes the outline over it. The filled path has the same walls and roof but
 * a straight base, so the tint covers the doorway too; the gradient ends at that base, 21.94.
 */
import { Path } from 'react-native-svg'

import { GradientFill } from './GradientFill'
import { HomeOutline } from './HomeIcon'
import { SELECTED_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

export function HomeIconSelected({ color = SELECTED_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <GradientFill color={color} top={1.81} bottom={21.94}>
        <Path d="M4.41 21.94A1.98 1.98 0 0 1 2.43 19.96V10.47A2.2 2.2 0 0 1 3.272 8.74L10.643 2.963A2.2 2.2 0 0 1 13.357 2.963L20.728 8.74A2.2 2.2 0 0 1 21.57 10.47V19.96A1.98 1.98 0 0 1 19.59 21.94Z" />
      </GradientFill>
      <HomeOutline color={color} strokeWidth={1.5} />
    </TabDrawing>
  )
}
