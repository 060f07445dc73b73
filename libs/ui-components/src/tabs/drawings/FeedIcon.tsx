/*
 * Draws two stacked cards in outline, from measures that the selected icon reuses.
 */
import { G, Rect } from 'react-native-svg'

import { PLAIN_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

/**
 * Centred across the 24 units: 2.65 + 18.7 + 2.65.
 */
const card = { x: 2.65, width: 18.7, height: 7.15, rx: 1.925 }
/**
 * The second ends at 13.925 + 7.15 = 21.075, which leaves 2.925 below as above.
 */
export const feedCards = [
  { ...card, y: 2.925 },
  { ...card, y: 13.925 },
]

export function FeedOutline({ color, strokeWidth }: { color: string; strokeWidth: number }) {
  return (
    <G stroke={color} strokeWidth={strokeWidth}>
      {feedCards.map(feedCard => (
        <Rect key={feedCard.y} {...feedCard} />
      ))}
    </G>
  )
}

export function FeedIcon({ color = PLAIN_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <FeedOutline color={color} strokeWidth={1.6} />
    </TabDrawing>
  )
}
