/*
 * Draws a room's nodes as SVG in a fixed coordinate space that scales to whatever box holds it.
 * Nodes are filtered and sorted first, because SVG paints in document order and later shapes cover
 * earlier ones. Each then becomes a text, a plain rectangle or a spot. A spot's look and whether
 * it can be pressed follow from the unavailable and selected ids, which the caller owns.
 */
import Svg, { Circle, Rect, Text } from 'react-native-svg'

import type { Room, RoomNode, RoomSpotNode } from '@/api/records/sessions'
import { COLORS } from '@ui/theme/colors'
import { readableColor } from '@ui/theme/readableColor'

import { isSpotIcon, SpotIcon } from './SpotIcon'
import type { MapColors } from './useMapColors'

/**
 * The node coordinates and sizes are in these units, not in screen pixels.
 */
const REFERENCE_WIDTH = 800
const REFERENCE_HEIGHT = 400
const FONT_SIZE = 19
/** Of an icon's side to its spot's radius. */
const ICON_SHARE = 1.6

/**
 * Also the list of types that can be drawn: a node whose type has no rank is filtered out below.
 */
const ranks: Record<RoomNode['type'], number> = { descriptor: 1, spot: 2, 'spot-rect': 2, label: 3 }
/** Shapes lie under spots, labels on top. */
const roomMapSort = (a: RoomNode, b: RoomNode) => ranks[a.type] - ranks[b.type]

export interface RoomMapContentProps {
  room: Room
  mapColors: MapColors
  unavailableSpots: readonly number[]
  selectedSpotId?: number
  onSpotPress?: (spotId: number) => void
}

/** The room as the host has drawn it. */
export function RoomMapContent({ room, mapColors, ...spots }: RoomMapContentProps) {
  // filter makes a new array, so the sort leaves room.nodes untouched. Nodes of equal rank keep
  // the order they came in.
  const nodes = room.nodes.filter(({ type }) => type in ranks).sort(roomMapSort)

  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${REFERENCE_WIDTH} ${REFERENCE_HEIGHT}`}>
      {nodes.map(node => {
        switch (node.type) {
          // Labels lie on top, so they let presses through to the spot beneath. Their colour is
          // worked out from the canvas to stay legible on it.
          case 'label':
            return (
              <Text
                key={node.id}
                transform={`translate(${node.x}, ${node.y}) scale(${node.scaleX}, ${node.scaleY})`}
                fontSize={FONT_SIZE}
                fill={readableColor(mapColors.canvasColor[500])}
                alignmentBaseline="hanging"
                pointerEvents="none"
              >
                {node.text}
              </Text>
            )
          case 'descriptor':
            return (
              <Rect
                key={node.id}
                x={node.x}
                y={node.y}
                width={node.width}
                height={node.height}
                fill={COLORS.gray[400]}
              />
            )
          // Both kinds of spot, round and rectangular, end up here, as the filter has already
          // removed unknown types.
          default:
            return <Spot key={node.id} node={node} mapColors={mapColors} {...spots} />
        }
      })}
    </Svg>
  )
}

type SpotProps = Omit<RoomMapContentProps, 'room'> & { node: RoomSpotNode }

function Spot({ node, mapColors, unavailableSpots, selectedSpotId, onSpotPress }: SpotProps) {
  const { availableColor, unavailableColor } = mapColors
  const isAvailable = !unavailableSpots.includes(node.id)
  const isSelected = node.id === selectedSpotId
  // Undefined for a taken spot, and for all spots when the caller passes no onSpotPress, which
  // makes the map read-only.
  const handlePress = isAvailable && onSpotPress ? () => onSpotPress(node.id) : undefined

  // The order matters: a transparent spot stays so even when selected or taken, and a selected
  // spot keeps its selected shade even if it is also unavailable.
  const getFill = () => {
    if (node.isTransparent) return 'transparent'
    if (isSelected) return availableColor[200]
    if (!isAvailable) return unavailableColor[500]
    return availableColor[node.icon ? 300 : 500]
  }
  // The outline is drawn around the selected spot alone, and it is what marks a transparent spot
  // as selected.
  const look = {
    fill: getFill(),
    stroke: availableColor[500],
    strokeWidth: isSelected ? 4 : 0,
    onPress: handlePress,
  }
  const isRound = node.type === 'spot'
  // A radius of 20 gives an icon 32 wide, which still fits inside the circle.
  const iconSide = isRound ? ICON_SHARE * node.radius : 0
  // A circle's x and y are its centre, so half the side is taken off to reach the icon's corner:
  // with radius 20 at x 100, the icon starts at 84. A rectangle's x and y are its corner already,
  // and its icon fills it.
  const iconPlace = isRound
    ? { x: node.x - iconSide / 2, y: node.y - iconSide / 2, width: iconSide, height: iconSide }
    : { x: node.x, y: node.y, width: node.width, height: node.height }

  // The icon covers part of the shape, so it gets the same press handler.
  return (
    <>
      {isRound ? (
        <Circle cx={node.x} cy={node.y} r={node.radius} {...look} />
      ) : (
        <Rect {...iconPlace} {...look} />
      )}
      {isSpotIcon(node.icon) && (
        <SpotIcon
          name={node.icon}
          color={isAvailable ? availableColor[500] : unavailableColor[500]}
          onPress={handlePress}
          {...iconPlace}
        />
      )}
    </>
  )
}
