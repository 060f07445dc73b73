import type { PropsWithChildren } from 'react'

import { CodePushBlockingUpdate } from './CodePushBlockingUpdate'
import { useCodePushContext } from './CodePushContext'
import { isUpdateBlocking } from './isUpdateBlocking'

/** Holds back the signed-in app until a mandatory update is on the device. */
export function MandatoryUpdateGate({ children }: PropsWithChildren) {
  return isUpdateBlocking(useCodePushContext()) ? <CodePushBlockingUpdate /> : children
}
