import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { isAnyDraftKept } from '@/components/drafts/keepDrafts'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { isAnySheetOpen } from '@/navigation/showSheet'
import { updates } from '@/platform/updates/updates'

import { followAbsence } from './followAbsence'

const RESTART_DELAY_MS = 5000

/** For the first screen of a main tab: an update that waits runs once the member has left the app from there. */
export const useCodePushInstallOnBackground = () => {
  const isFocused = useIsFocused()
  const { user } = useAuth()
  const queryClient = useQueryClient()
  const isAllowed = isFocused && !isHiddenForTestAccount(user.email)

  useEffect(() => {
    if (!isAllowed) return

    return followAbsence(RESTART_DELAY_MS, () => {
      // What was typed would be gone, and what is on its way cut off.
      const isAtWork = isAnySheetOpen() || isAnyDraftKept() || queryClient.isMutating() > 0
      if (!isAtWork) updates.restartIfPending()
    })
  }, [isAllowed, queryClient])
}
