import { createContext, use } from 'react'

import type { User } from '@/api/records/user'

export type AuthContextValue = {
  /** Absent while the record isn't loaded and after sign-out. */
  user: User | undefined
  /** The stored tokens have been read. */
  isInitialized: boolean
  /** Undefined until the tokens have been announced once. */
  isAuthenticated: boolean | undefined
  /** Sign-in or sign-up is finished. */
  isAuthFlowComplete: boolean | undefined
  /** The host discovery that follows a sign-up is to be shown. */
  isShowHostDiscovery: boolean
  accessTokenExpiresAt: string | undefined
  /** The user record loads for the first time. */
  isUserLoading: boolean
  /** The user record could not be loaded: offer `retryUser`, and to sign out with `logoutLocally`. */
  isUserLoadFailed: boolean
  retryUser: () => void
  setIsAuthFlowComplete: (isComplete: boolean) => void
  setIsShowHostDiscovery: (isShown: boolean) => void
}

export const AuthContext = createContext<AuthContextValue | undefined>(undefined)

/** For places where no member may be signed in yet. */
export const useAuthWithNullableUser = (): AuthContextValue => {
  const value = use(AuthContext)
  if (!value) throw new Error('useAuthWithNullableUser must be used within a AuthContextProvider')
  return value
}

/** For the signed-in app, where the member is always there. */
export const useAuth = (): AuthContextValue & { user: User } => {
  const value = use(AuthContext)
  if (!value) throw new Error('useAuth must be used within a AuthContextProvider')

  const { user, isAuthenticated } = value
  if (!user || !isAuthenticated) {
    throw new Error(
      'Unable to use AuthContext without authenticated user. Use useAuthWithNullableUser instead ',
    )
  }
  return { ...value, user }
}
