/*
 * Draws a head and shoulders within a circle, stroked at the width asked for.
 */
import { Circle, G, Path } from 'react-native-svg'

import { PLAIN_COLOR, TabDrawing, type TabDrawingProps } from './TabDrawing'

/**
 * Both ends lie on the outer circle: 7.39 across and 7.6 down from its centre make 10.6, its
 * radius.
 */
const SHOULDERS = 'M4.61 19.6C6.2 17.5 8.9 16.2 12 16.2S17.8 17.5 19.39 19.6'

export function ProfileOutline({ color, strokeWidth }: { color: string; strokeWidth: number }) {
  return (
    <G stroke={color} strokeWidth={strokeWidth}>
      <Circle cx={12} cy={12} r={10.6} />
      <Circle cx={12} cy={9.43} r={3.6} />
      <Path d={SHOULDERS} />
    </G>
  )
}

export function ProfileIcon({ color = PLAIN_COLOR, ...props }: TabDrawingProps) {
  return (
    <TabDrawing color={color} {...props}>
      <ProfileOutline color={color} strokeWidth={1.6} />
    </TabDrawing>
  )
}
