import type { QueryClient } from '@tanstack/react-query'
import type { Dispatch, SetStateAction } from 'react'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

import { Auth, type AuthEvent } from './Auth'
import type { AuthContextValue } from './AuthContext'
import { getAuthData, setAuthData } from './authStorage'
import { onceMemberIsFree } from './memberHold'
import { removeCachedMemberData, removeStoredMemberData } from './removeMemberData'

export type AuthState = Pick<
  AuthContextValue,
  'isInitialized' | 'isAuthenticated' | 'isAuthFlowComplete' | 'isShowHostDiscovery' | 'accessTokenExpiresAt'
>

export const SIGNED_OUT_STATE: AuthState = {
  isInitialized: false,
  isAuthenticated: undefined,
  isAuthFlowComplete: undefined,
  isShowHostDiscovery: false,
  accessTokenExpiresAt: undefined,
}

/** Reads the stored tokens, then keeps the store and the state in step with the token manager. Returns how to stop. */
export const followAuth = (
  queryClient: QueryClient,
  setState: Dispatch<SetStateAction<AuthState>>,
  onMemberFound: () => void,
) => {
  const auth = Auth.getInstance()
  const change = (changes: Partial<AuthState>) => setState(current => ({ ...current, ...changes }))

  // One after the other, so that the store ends up as the last event says. The member doesn't wait for it.
  let stored = Promise.resolve()
  const store = (payload: AuthEvent['payload']) => {
    stored = stored.then(() =>
      // Without a store the member is signed in until the app closes.
      payload.accessToken
        ? setAuthData(payload).catch(errorReporting.captureException)
        : removeStoredMemberData(),
    )
  }

  const handleAuthEvent = ({ payload }: AuthEvent) => {
    const { accessTokenExpiresAt } = payload
    if (payload.accessToken) {
      change({ isAuthenticated: true, accessTokenExpiresAt })
    } else {
      onceMemberIsFree(() => {
        setState(({ isInitialized }) => ({ ...SIGNED_OUT_STATE, isInitialized, isAuthenticated: false }))
        removeCachedMemberData(queryClient)
      })
    }
    store(payload)
  }

  const start = async () => {
    try {
      const found = auth.heldTokens ?? (await getAuthData())
      // Tokens renewed while nobody listened, or meanwhile, are newer than the stored ones.
      const tokens = auth.heldTokens ?? found
      if (tokens) {
        auth.setAuth(tokens)
        onMemberFound()
        change({ isAuthFlowComplete: true })
      } else {
        auth.resetAuth()
      }
    } catch (failure) {
      // A store that can't be read now may be readable at the next start: leave it alone.
      errorReporting.captureException(failure)
      change({ isAuthenticated: false })
    }
    change({ isInitialized: true })
  }

  auth.addListener(handleAuthEvent)
  void start()
  return () => auth.removeListener(handleAuthEvent)
}
