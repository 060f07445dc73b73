import { focusManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { AppState } from 'react-native'

/** What is on screen is refreshed when the member comes back to the app. */
export const useReactQueryFocusState = () => {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      focusManager.setFocused(state === 'active'),
    )
    return () => subscription.remove()
  }, [])
}
