/*
 * Reads a room and the session's blocked and taken spots with three queries and merges them into
 * one result. The room is held back until both lists have data, so a caller that sees a room can
 * rely on goneSpotIds being filled from both.
 */
import {
  QUERY_HOST_ROOM,
  QUERY_SESSION_BLOCKED_SPOTS,
  QUERY_SESSION_TAKEN_SPOTS,
} from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { getSessionBlockedSpots, getSessionTakenSpots } from '@/api/operations/sessions'
import { getHostRoom } from '@/api/operations/sessionsOfHost'

type RoomSpotsArgs = { hostId: number; roomId: number; sessionId: number }

/** The session's room, with the spots that are gone. */
export const useRoomSpots = ({ hostId, roomId, sessionId }: RoomSpotsArgs) => {
  const room = usePlavernQuery([QUERY_HOST_ROOM, roomId], getHostRoom({ hostId, roomId }))
  const blocked = usePlavernQuery(
    [QUERY_SESSION_BLOCKED_SPOTS, sessionId],
    getSessionBlockedSpots({ sessionId }),
  )
  const taken = usePlavernQuery([QUERY_SESSION_TAKEN_SPOTS, sessionId], getSessionTakenSpots({ sessionId }))
  const reads = [room, blocked, taken]

  // A failed read that still has earlier data isn't reported as an error, since the page can go on
  // with it.
  return {
    // Without the list of taken spots a booked one would look free.
    room: blocked.data && taken.data ? room.data : undefined,
    goneSpotIds: [...(blocked.data ?? []), ...(taken.data ?? [])],
    isError: reads.some(({ isError, data }) => isError && !data),
    // Repeats all three reads, also those that succeeded; the promises are dropped, as the outcome
    // arrives through the queries' state.
    refetch: () => reads.forEach(read => void read.refetch()),
  }
}
