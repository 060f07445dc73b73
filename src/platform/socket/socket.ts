import { io } from 'socket.io-client'

import type { Socket } from './types'

/** Connects, and goes on trying by itself whenever the connection breaks. */
export const openSocket = (endpoint: string, auth: Record<string, unknown>): Socket =>
  io(endpoint, { transports: ['websocket'], auth })
