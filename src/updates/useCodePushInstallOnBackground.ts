import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { isAnySheetOpen } from '@/navigation/showSheet'
import { updates } from '@/platform/updates/updates'

import { followAbsence } from './followAbsence'

const RESTART_DELAY_MS = 5000

/** For the first screen of a main tab: an update that waits runs once the member has left the app from there. */
export const useCodePushInstallOnBackground = () => {
  const isFocused = useIsFocused()
  const { user } = useAuth()
  const isAllowed = isFocused && !isHiddenForTestAccount(user.email)

  useEffect(() => {
    if (!isAllowed) return

    return followAbsence(RESTART_DELAY_MS, () => {
      // What was typed into a sheet would be gone.
      if (!isAnySheetOpen()) updates.restartIfPending()
    })
  }, [isAllowed])
}
