/*
 * Draws a speech bubble as a filled ring rather than a stroke, so two contours fix its thickness.
 */
import { Path } from 'react-native-svg'

import { PLAIN_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

const BUBBLE =
  'M12 2.2C17.8 2.2 22.5 6.25 22.5 11.25C22.5 13.6 21.5 15.7 19.9 17.3C20.1 19 21 20.4 22.4 21.6C20 21.6 17.8 20.9 16.2 19.6C14.9 20.1 13.5 20.3 12 20.3C6.2 20.3 1.5 16.25 1.5 11.25C1.5 6.25 6.2 2.2 12 2.2Z'
/**
 * The ring's inner edge, at the top 1.6 below the outer one: 3.8 against 2.2. The selected icon
 * fills it.
 */
export const BUBBLE_INSIDE =
  'M12 3.8C7.1 3.8 3.1 7.15 3.1 11.25C3.1 15.35 7.1 18.7 12 18.7C13.5 18.7 14.9 18.4 16.1 17.9L16.6 17.7C17.4 18.5 18.3 19.1 19.2 19.5C18.6 18.6 18.3 17.6 18.2 16.7L18.4 16.4C20 15.1 20.9 13.3 20.9 11.25C20.9 7.15 16.9 3.8 12 3.8Z'

/**
 * Even-odd filling leaves empty what lies within both contours.
 */
export function InboxOutline({ color }: { color: string }) {
  return <Path d={BUBBLE + BUBBLE_INSIDE} fill={color} fillRule="evenodd" />
}

export function InboxIcon({ color = PLAIN_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <InboxOutline color={color} />
    </TabDrawing>
  )
}
