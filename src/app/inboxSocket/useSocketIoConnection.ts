/*
 * Opens the member's socket and hands it to followInbox, which carries its events into the query
 * cache. The effect runs anew when the member, the endpoint or the token's expiry changes, and its
 * cleanup closes the old connection first. A ref outlives these runs and remembers who was
 * connected last.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'

import { Auth } from '@/api/auth/Auth'
import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { useAppEnvironmentParams } from '@/api/environments/AppEnvironmentContext'
import type { Socket } from '@/platform/socket/types'
import { loadCode } from '@shared/loadCode'

import { followInbox } from './followInbox'

/** Holds one live connection for the signed-in member, opened anew with each renewed token. */
export const useSocketIoConnection = () => {
  const queryClient = useQueryClient()
  const { wsEndpoint } = useAppEnvironmentParams()
  const { user, isAuthenticated, accessTokenExpiresAt } = useAuthWithNullableUser()
  const memberId = isAuthenticated ? user?.memberId : undefined
  const connectedMemberId = useRef<number>(undefined)

  useEffect(() => {
    if (!memberId || !wsEndpoint) return
    let isOver = false
    let socket: Socket | undefined

    const connect = async () => {
      const [{ openSocket }, accessToken] = await Promise.all([
        loadCode(() => import('@/platform/socket/socket')),
        Auth.getInstance().getAccessToken(),
      ])
      // The member may have left or the token changed during the wait. The cleanup then found no
      // socket to close, so one opened now would stay open.
      if (isOver || !accessToken) return
      socket = openSocket(wsEndpoint, { accessToken, memberId })
      // The ref is read before the next line sets it: a member's first connection gives false, the
      // one after a renewed token true, and one for another member false again.
      followInbox(socket, { queryClient, memberId, isReopened: connectedMemberId.current === memberId })
      connectedMemberId.current = memberId
    }
    // Without a token there is no connection; the next token brings one.
    connect().catch(() => undefined)

    return () => {
      isOver = true
      socket?.disconnect()
    }
  }, [memberId, wsEndpoint, accessTokenExpiresAt, queryClient])
}
