import { SessionType } from '@/api/enumerations/wire'

type Times = { startsAt: string; endsAt: string }

/** A booking names the session's kind `sessionType`, a session of the schedule `type`. */
type CancellableSession = Times & ({ sessionType: SessionType } | { type: SessionType; sessionType?: never })

const RUNNING_KINDS: readonly SessionType[] = [SessionType.COURSE, SessionType.SEMESTER]

/** A course or a semester can be left until its last day, everything else until it begins. */
export const isSessionCancellable = ({ session }: { session: CancellableSession }, now: number) => {
  const kind = session.sessionType ?? session.type
  return now < Date.parse(RUNNING_KINDS.includes(kind) ? session.endsAt : session.startsAt)
}

export const isAppointmentCancellable = (
  { appointment }: { appointment: { startsAt: string } },
  now: number,
) => now < Date.parse(appointment.startsAt)
