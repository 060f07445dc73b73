import type { getTimeStaffQuery } from '../state/stepQueries'

export type TimeStaffPayload = {
  hostId: number
  /** Who is asked for. */
  query: ReturnType<typeof getTimeStaffQuery>
  /** The zone in which the sheet's title tells the time. */
  timezone: string
  staffCount: number
  /** Otherwise the sheet only shows who has time. */
  canChoose: boolean
  /** Ids of staff records. */
  chosenIds: number[]
}
