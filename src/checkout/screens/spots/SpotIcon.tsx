/*
 * Draws one of a fixed set of apparatus as an SVG, scaled to the box it is given. The name picks a
 * path and its circles, and both get the same stroke props. A name from the data should pass
 * isSpotIcon first, as SpotIcon reads its drawing without a fallback.
 */
import Svg, { Circle, Path } from 'react-native-svg'

import type { RoomSpotNode } from '@/api/records/sessions'

type SpotIconName = NonNullable<RoomSpotNode['icon']>

/**
 * Side of the square that the drawings' coordinates refer to. The viewBox maps it to width and
 * height, so another value here would rescale or crop the drawings.
 */
const CANVAS = 141.73

/** Line drawings; circles are given as centre and radius. */
const drawings: Record<SpotIconName, { lines: string; wheels: [x: number, y: number, radius: number][] }> = {
  airbike: {
    lines: 'M42,92 L66,56 H96 M66,56 L58,38 H46 M98,92 L84,30 H100 M58,68 L78,92 H98 M30,116 H114',
    wheels: [
      [98, 92, 22],
      [42, 92, 12],
    ],
  },
  bench: { lines: 'M20,62 H122 V76 H20 Z M36,76 V108 M106,76 V108 M26,108 H46 M96,108 H116', wheels: [] },
  reformer: {
    lines:
      'M14,54 H128 V90 H14 Z M52,46 H92 V98 H52 Z M14,72 H52 M92,64 H128 M92,80 H128 M22,90 V104 M120,90 V104',
    wheels: [],
  },
  treadmill: { lines: 'M18,104 L104,92 L108,106 L22,118 Z M100,92 L112,34 H92 M112,34 L122,42', wheels: [] },
}

interface SpotIconProps {
  name: SpotIconName
  color: string
  x: number
  y: number
  width: number
  height: number
  onPress?: () => void
}

/** The apparatus that stands on a spot. */
export function SpotIcon({ name, color, onPress, ...place }: SpotIconProps) {
  // The x of a circle is also its React key, so two circles of one drawing need different ones.
  const { lines, wheels } = drawings[name]
  const line = { stroke: color, strokeWidth: 6, strokeMiterlimit: 10, fill: 'none', onPress }

  return (
    <Svg {...place} viewBox={`0 0 ${CANVAS} ${CANVAS}`}>
      <Path d={lines} {...line} />
      {wheels.map(([x, y, radius]) => (
        <Circle key={x} cx={x} cy={y} r={radius} {...line} />
      ))}
    </Svg>
  )
}

export const isSpotIcon = (name: string | null | undefined): name is SpotIconName =>
  name != null && name in drawings
