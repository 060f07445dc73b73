/*
 * Tints the head and shoulders, not the rest of the circle, and strokes the outline over them. The
 * shoulders' path repeats the outline's curve, then closes along the outer circle with its radius
 * of 10.6.
 */
import { Circle, Path } from 'react-native-svg'

import { GradientFill } from './GradientFill'
import { ProfileOutline } from './ProfileIcon'
import { SELECTED_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

export function ProfileIconSelected({ color = SELECTED_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <GradientFill color={color} top={5.803} bottom={22.587}>
        <Circle cx={12} cy={9.43} r={3.6} />
        <Path d="M4.61 19.6C6.2 17.5 8.9 16.2 12 16.2S17.8 17.5 19.39 19.6A10.6 10.6 0 0 1 4.61 19.6Z" />
      </GradientFill>
      <ProfileOutline color={color} strokeWidth={1.5} />
    </TabDrawing>
  )
}
