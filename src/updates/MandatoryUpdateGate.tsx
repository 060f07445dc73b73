import type { PropsWithChildren } from 'react'

import { useIsMemberHeld } from '@/api/auth/memberHold'

import { CodePushBlockingUpdate } from './CodePushBlockingUpdate'
import { useCodePushContext } from './CodePushContext'
import { isUpdateBlocking } from './isUpdateBlocking'

/** Holds back the signed-in app until a mandatory update is on the device. Who is paying sees first how it ended. */
export function MandatoryUpdateGate({ children }: PropsWithChildren) {
  const isBlocking = isUpdateBlocking(useCodePushContext())
  const isMemberHeld = useIsMemberHeld()
  return isBlocking && !isMemberHeld ? <CodePushBlockingUpdate /> : children
}
