import type { AxiosInstance } from 'axios'

import { createKeyedCall, type KeyedCall, LostAnswer } from './keyedCall'

/** Nobody is signed in before the sign-up. */
type Connection = { api: AxiosInstance; user?: { memberId: number } }
type Operation<Request, Context, Result> = (request: Request) => (context: Context) => Promise<Result>

type Change = { operation: unknown; request: string; memberId?: number; record?: unknown }
type SentChange = Change & { sentAt: number; send: KeyedCall<unknown> }

/** So long after a lost answer the same change is meant as the same one. */
const MEANT_AS_THE_SAME_MS = 10 * 60_000

let unanswered: SentChange[] = []

const findUnanswered = ({ operation, request, memberId }: Change) => {
  unanswered = unanswered.filter(({ sentAt }) => Date.now() - sentAt < MEANT_AS_THE_SAME_MS)
  return unanswered.find(
    sent => sent.operation === operation && sent.request === request && sent.memberId === memberId,
  )
}

export function onlyOnce<Request, Result, Context extends Connection>(
  operation: Operation<Request, Context, Result>,
  isDone?: undefined,
  getRecord?: (request: Request) => unknown,
): Operation<Request, Context, Result>
export function onlyOnce<Request, Result, Context extends Connection>(
  operation: Operation<Request, Context, Result>,
  isDone: Operation<Request, Context, boolean>,
  getRecord?: (request: Request) => unknown,
): Operation<Request, Context, Result | undefined>
/**
 * Declares an operation that must not be done twice: after a lost answer the member's next press sends the very same
 * call. Where a record can tell that it was done, `isDone` asks it, and nobody hears of a failure. Where the next
 * change of the same record undoes this one, `getRecord` names that: who then wants the first again means a new one.
 */
export function onlyOnce<Request, Result, Context extends Connection>(
  operation: Operation<Request, Context, Result>,
  isDone?: Operation<Request, Context, boolean>,
  getRecord?: (request: Request) => unknown,
) {
  return (request: Request) => async (context: Context) => {
    const change = {
      operation,
      request: JSON.stringify(request),
      memberId: context.user?.memberId,
      record: getRecord?.(request),
    }
    const earlier = findUnanswered(change)
    const sent = earlier ?? {
      ...change,
      sentAt: Date.now(),
      send: createKeyedCall(api => operation(request)({ ...context, api })),
    }
    if (!earlier) unanswered = [...unanswered, sent]
    const isOfSameRecord = (other: Change) =>
      change.record !== undefined &&
      other.record === change.record &&
      other.operation === operation &&
      other.memberId === change.memberId
    /** Unless it was refused it has undone the other changes of its record, or may have. */
    const note = ({ isLost = false, isRefused = false }) => {
      unanswered = unanswered.filter(other => (other === sent ? isLost : isRefused || !isOfSameRecord(other)))
    }

    try {
      const result = await sent.send(context.api)
      note({})
      return result as Result
    } catch (failure) {
      const isLost = failure instanceof LostAnswer
      // What has been done already is refused when it is sent again.
      const isFound = (isLost || earlier) && (await isDone?.(request)(context).catch(() => false))
      note(isFound ? {} : { isLost, isRefused: !isLost })
      if (isFound) return undefined
      throw failure
    }
  }
}
