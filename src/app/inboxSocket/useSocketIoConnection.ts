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
  const isTokenChecked = useRef(false)
  const connectedMemberId = useRef<number>(undefined)

  useEffect(() => {
    if (!memberId || !wsEndpoint) return
    let isOver = false
    let socket: Socket | undefined

    // Only the first time: on a phone whose clock is wrong every new token looks expired, and each check
    // would renew it and so lead here again.
    const getAccessToken = () => {
      const auth = Auth.getInstance()
      if (isTokenChecked.current) return auth.heldTokens?.accessToken
      isTokenChecked.current = true
      return auth.getAccessToken()
    }
    const connect = async () => {
      const [{ openSocket }, accessToken] = await Promise.all([
        loadCode(() => import('@/platform/socket/socket')),
        getAccessToken(),
      ])
      if (isOver || !accessToken) return
      socket = openSocket(wsEndpoint, { accessToken, memberId })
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
