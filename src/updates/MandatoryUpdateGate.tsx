import { Fragment, type PropsWithChildren, useState } from 'react'

import { useIsMemberHeld } from '@/api/auth/memberHold'

import { CodePushBlockingUpdate } from './CodePushBlockingUpdate'
import { useCodePushContext } from './CodePushContext'
import { isUpdateBlocking } from './isUpdateBlocking'

/** Holds back the signed-in app until a mandatory update is on the device. Who is paying sees first how it ended. */
export function MandatoryUpdateGate({ children }: PropsWithChildren) {
  const isBlocking = isUpdateBlocking(useCodePushContext())
  const isMemberHeld = useIsMemberHeld()
  const [isPutOff, setIsPutOff] = useState(false)
  const [start, setStart] = useState(1)

  if (isBlocking && isMemberHeld && !isPutOff) setIsPutOff(true)
  if (isPutOff && !isMemberHeld) {
    setIsPutOff(false)
    // Begun anew, the signed-in app runs the update that has arrived meanwhile.
    setStart(start + 1)
  }

  if (isBlocking && !isMemberHeld) return <CodePushBlockingUpdate />
  return <Fragment key={start}>{children}</Fragment>
}
