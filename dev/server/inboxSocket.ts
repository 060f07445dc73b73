/*
 * Attaches a websocket server to the HTTP server and keeps one room for each member, so that
 * `send` reaches all open connections of that member.
 */
import type { Server as HttpServer } from 'node:http'

import { Server } from 'socket.io'

import type { World } from './world/world'

/** The live connection that tells the app of new and read messages. */
export const openInboxSocket = (server: HttpServer, world: () => World) => {
  const sockets = new Server(server, { transports: ['websocket'], cors: { origin: true, credentials: true } })
  const room = (member: { memberId: number }) => `member-${member.memberId}`

  sockets.use((socket, next) => {
    const { accessToken, memberId } = socket.handshake.auth
    // The world is asked for anew at each handshake, so a token counts only if the current world
    // knows it.
    const member = world().tokens.memberOf(String(accessToken))
    if (!member || member.memberId !== memberId) return next(new Error('unauthorized'))
    void socket.join(room(member))
    next()
  })

  return {
    send: (member: { memberId: number }, event: string, value: unknown) => {
      sockets.to(room(member)).emit(event, value)
    },
    close: () => {
      sockets.disconnectSockets(true)
      sockets.engine.close()
    },
  }
}
