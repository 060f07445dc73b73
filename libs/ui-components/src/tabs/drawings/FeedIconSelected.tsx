/*
 * Fills the cards of the plain icon with a gradient, then strokes them, so that the lines lie over
 * the tint. The gradient's ends, 2.925 and 21.075, are the cards' outer edges.
 */
import { Rect } from 'react-native-svg'

import { GradientFill } from './GradientFill'
import { feedCards, FeedOutline } from './FeedIcon'
import { SELECTED_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

export function FeedIconSelected({ color = SELECTED_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <GradientFill color={color} top={2.925} bottom={21.075}>
        {feedCards.map(feedCard => (
          <Rect key={feedCard.y} {...feedCard} />
        ))}
      </GradientFill>
      <FeedOutline color={color} strokeWidth={1.5} />
    </TabDrawing>
  )
}
