/*
 * Joins two sources into the auth context: the token state that `followAuth` reports and the user
 * record from the query cache. When tokens are found at the start, the record is prefetched under
 * the same options that `useQuery` takes, so both share one cache entry. Children mount only after
 * initialization.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getUser } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import { STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { prefetchImage } from '@/platform/image-cache/prefetchImage'

import { AuthContext } from './AuthContext'
import { followAuth, type AuthState, SIGNED_OUT_STATE } from './followAuth'

/** Knows whether a member is signed in, and who. Shows nothing until the stored tokens have been read. */
export function AuthContextProvider({ children }: PropsWithChildren) {
  const queryClient = useQueryClient()
  const api = useApi()
  const [state, setState] = useState<AuthState>(SIGNED_OUT_STATE)

  const userOptions = queryOptions({
    queryKey: [QUERY_USER],
    queryFn: () => getUser(api.authenticatedApi)(),
    staleTime: STALE_TIME_1HOUR,
    meta: { isMemberData: true },
  })

  // A returning member waits for this answer: it's asked for before anything renders.
  const loadUser = useEffectEvent(() => void queryClient.prefetchQuery(userOptions))
  // The returned function removes the listener on unmount or when the client changes. `loadUser`
  // is an effect event, so it sees the latest options without restarting this effect.
  useEffect(() => followAuth(queryClient, setState, () => loadUser()), [queryClient])

  // `isAuthenticated` is undefined until the first announcement, which must not count as signed
  // in.
  const isSignedIn = state.isInitialized && state.isAuthenticated === true
  const userQuery = useQuery({ ...userOptions, enabled: isSignedIn })
  // Hides a record that is still cached once the member is signed out.
  const user = isSignedIn ? userQuery.data : undefined

  const pictureUrl = user?.pictureUrl
  useEffect(() => {
    // Only a head start: the picture loads anyway when it's shown.
    if (pictureUrl) prefetchImage(pictureUrl).catch(() => undefined)
  }, [pictureUrl])

  // Must stay below the hooks, which have to run on every render.
  if (!state.isInitialized) return null

  // A failed refetch with a record still in the cache doesn't count as a load failure, because
  // `user` is then set.
  return (
    <AuthContext
      value={{
        ...state,
        user,
        isUserLoading: userQuery.isLoading,
        isUserLoadFailed: isSignedIn && userQuery.isError && !user,
        retryUser: () => void userQuery.refetch(),
        setIsAuthFlowComplete: isAuthFlowComplete =>
          setState(current => ({ ...current, isAuthFlowComplete })),
        setIsShowHostDiscovery: isShowHostDiscovery =>
          setState(current => ({ ...current, isShowHostDiscovery })),
      }}
    >
      {children}
    </AuthContext>
  )
}
