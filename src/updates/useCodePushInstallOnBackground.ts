import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { AppState } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { isAnySheetOpen } from '@/navigation/showSheet'
import { updates } from '@/platform/updates/updates'

const RESTART_DELAY_MS = 5000

/** For the first screen of a main tab: an update that waits runs once the member has left the app from there. */
export const useCodePushInstallOnBackground = () => {
  const isFocused = useIsFocused()
  const { user } = useAuth()
  const isAllowed = isFocused && !isHiddenForTestAccount(user.email)

  useEffect(() => {
    if (!isAllowed) return
    let timer: ReturnType<typeof setTimeout> | undefined

    const restart = () => {
      // What was typed into a sheet would be gone.
      if (!isAnySheetOpen()) updates.restartIfPending()
    }
    const subscription = AppState.addEventListener('change', state => {
      clearTimeout(timer)
      if (state !== 'active') timer = setTimeout(restart, RESTART_DELAY_MS)
    })

    return () => {
      subscription.remove()
      clearTimeout(timer)
    }
  }, [isAllowed])
}
