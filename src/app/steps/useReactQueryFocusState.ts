import { focusManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { AppState } from 'react-native'

/** What is on screen is refreshed when the member comes back to the app. */
export const useReactQueryFocusState = () => {
  useEffect(() => {
    // The cache takes the app for focused; to say so once more would refresh everything at the start.
    if (AppState.currentState !== 'active') focusManager.setFocused(false)

    const subscription = AppState.addEventListener('change', state =>
      focusManager.setFocused(state === 'active'),
    )
    return () => {
      subscription.remove()
      // Without a signed-in app the cache follows its own rule again.
      focusManager.setFocused(undefined)
    }
  }, [])
}
