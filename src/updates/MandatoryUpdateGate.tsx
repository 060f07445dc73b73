import { Fragment, type PropsWithChildren, useState } from 'react'

import { useIsMemberHeld } from '@/api/auth/memberHold'

import { CodePushBlockingUpdate } from './CodePushBlockingUpdate'
import { useCodePushContext } from './CodePushContext'
import { isUpdateBlocking } from './isUpdateBlocking'

/** Holds back the signed-in app until a mandatory update is on the device. Who is paying sees first how it ended. */
export function MandatoryUpdateGate({ children }: PropsWithChildren) {
  const isBlocking = isUpdateBlocking(useCodePushContext())
  const isMemberHeld = useIsMemberHeld()
  const [hasWaited, setHasWaited] = useState(false)
  if (isBlocking && isMemberHeld && !hasWaited) setHasWaited(true)

  if (isBlocking && !isMemberHeld) return <CodePushBlockingUpdate />
  // Begun anew, the signed-in app runs the update that has arrived meanwhile.
  return <Fragment key={hasWaited && !isMemberHeld ? 'after-payment' : 'usual'}>{children}</Fragment>
}
