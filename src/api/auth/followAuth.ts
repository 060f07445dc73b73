import type { QueryClient } from '@tanstack/react-query'
import type { Dispatch, SetStateAction } from 'react'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

import { Auth, type AuthEvent } from './Auth'
import type { AuthContextValue } from './AuthContext'
import { getAuthData, setAuthData } from './authStorage'
import { resetMemberData } from './resetMemberData'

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
export const followAuth = (queryClient: QueryClient, setState: Dispatch<SetStateAction<AuthState>>) => {
  const auth = Auth.getInstance()
  const change = (changes: Partial<AuthState>) => setState(current => ({ ...current, ...changes }))

  const apply = async ({ payload }: AuthEvent) => {
    if (payload.accessToken) {
      // Without a store the member is signed in until the app closes.
      await setAuthData(payload).catch(errorReporting.captureException)
    } else {
      setState(({ isInitialized }) => ({ ...SIGNED_OUT_STATE, isInitialized }))
      await resetMemberData(queryClient)
    }
    change({
      isAuthenticated: Boolean(payload.accessToken),
      accessTokenExpiresAt: payload.accessTokenExpiresAt,
    })
  }

  // One after the other, so that store and state always end up as the last event says.
  let applied = Promise.resolve()
  const handleAuthEvent = (event: AuthEvent) => {
    applied = applied.then(() => apply(event))
  }

  const start = async () => {
    try {
      // Tokens renewed while nobody listened are newer than the stored ones.
      const tokens = auth.heldTokens ?? (await getAuthData())
      if (tokens) {
        auth.setAuth(tokens)
        change({ isAuthFlowComplete: true })
      } else {
        auth.resetAuth()
      }
    } catch (failure) {
      // A store that can't be read now may be readable at the next start: leave it alone.
      errorReporting.captureException(failure)
      change({ isAuthenticated: false })
    }
    await applied
    change({ isInitialized: true })
  }

  auth.addListener(handleAuthEvent)
  void start()
  return () => auth.removeListener(handleAuthEvent)
}
