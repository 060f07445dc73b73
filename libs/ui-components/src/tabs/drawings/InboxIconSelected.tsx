/*
 * Tints the inside of the bubble up to the ring's inner edge, then draws the ring. A change to
 * BUBBLE_INSIDE alters both.
 */
import { Path } from 'react-native-svg'

import { GradientFill } from './GradientFill'
import { BUBBLE_INSIDE, InboxOutline } from './InboxIcon'
import { SELECTED_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

export function InboxIconSelected({ color = SELECTED_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <GradientFill color={color} top={2.18} bottom={21.637}>
        <Path d={BUBBLE_INSIDE} />
      </GradientFill>
      <InboxOutline color={color} />
    </TabDrawing>
  )
}
