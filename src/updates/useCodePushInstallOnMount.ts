import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { isAnyDraftKept } from '@/components/drafts/keepDrafts'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { updates } from '@/platform/updates/updates'

import { useCodePushContext } from './CodePushContext'

/** An update that already waits when the signed-in app first shows runs at once. */
export const useCodePushInstallOnMount = () => {
  const { user } = useAuth()
  const { isPendingInstall, latestLocalVersionMetadata: latest } = useCodePushContext()

  const runUpdate = useEffectEvent(() => {
    if (!isPendingInstall || isHiddenForTestAccount(user.email)) return
    // Drafts outlive a maintenance and a new sign-in.
    if (latest?.isMandatory || !isAnyDraftKept()) updates.restartIfPending()
  })
  useEffect(() => runUpdate(), [])
}
