/*
 * Lays out the rooms in which members pick a spot. Sessions refer to the objects in `ROOMS`
 * themselves, and `findRoomId` relies on that identity.
 */
import type { Room, RoomLabelNode, RoomSpotNode } from '@/api/records/sessions'

const ROOM_WIDTH = 800
/**
 * Keeps the ids apart within one room: spot 1101 has label 2101, and the descriptor is 3101.
 * Across rooms they can repeat.
 */
const LABEL_NODE_OFFSET = 1000

type Apparatus = NonNullable<RoomSpotNode['icon']>

/** Rows of numbered places before a teacher's podium. */
const createRoom = (
  firstSpotId: number,
  rows: number,
  places: number,
  apparatus?: Apparatus,
  prefix = '',
): Room => {
  // Counts row by row. With 5 places, index 7 is the third of the second row: x 400, y 255, text
  // 8.
  const spotLabelPairs = Array.from({ length: rows * places }, (_, index): [RoomSpotNode, RoomLabelNode] => {
    const id = firstSpotId + index
    const x = (ROOM_WIDTH / (places + 1)) * ((index % places) + 1)
    const y = 150 + Math.floor(index / places) * 105
    return [
      { id, type: 'spot', x, y, radius: 32, icon: apparatus ?? null },
      {
        id: LABEL_NODE_OFFSET + id,
        type: 'label',
        x: x - 8,
        y: y + 38,
        text: `${prefix}${index + 1}`,
        scaleX: 1,
        scaleY: 1,
      },
    ]
  })
  return {
    nodes: [
      { id: LABEL_NODE_OFFSET * 2 + firstSpotId, type: 'descriptor', x: 300, y: 20, width: 200, height: 46 },
      ...spotLabelPairs.flat(),
    ],
    spotLabelPairs,
  }
}

export const ROOM = { REFORMER: 1, RIDE: 2, ROWERS: 3 } as const

export const ROOMS: Record<number, Room> = {
  [ROOM.REFORMER]: createRoom(1101, 2, 5, 'reformer'),
  [ROOM.RIDE]: createRoom(2101, 3, 6, 'airbike'),
  [ROOM.ROWERS]: createRoom(2201, 2, 6, 'bench', 'A'),
}

/**
 * Compares by reference, so a copied room gives null, as does no room.
 */
export const findRoomId = (room: Room | null) => {
  const id = Object.keys(ROOMS).find(candidate => ROOMS[Number(candidate)] === room)
  return id === undefined ? null : Number(id)
}
