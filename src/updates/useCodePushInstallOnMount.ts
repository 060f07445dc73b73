import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { updates } from '@/platform/updates/updates'

import { useCodePushContext } from './CodePushContext'

/** An update that already waits when the signed-in app first shows runs at once. */
export const useCodePushInstallOnMount = () => {
  const { user } = useAuth()
  const { isPendingInstall } = useCodePushContext()

  const runUpdate = useEffectEvent(() => {
    if (isPendingInstall && !isHiddenForTestAccount(user.email)) updates.restartIfPending()
  })
  useEffect(() => runUpdate(), [])
}
