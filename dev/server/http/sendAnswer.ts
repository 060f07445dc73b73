import type { IncomingMessage, ServerResponse } from 'node:http'

import type { Answer } from './answerCall'

export const allowOrigin = (request: IncomingMessage, response: ServerResponse) => {
  const { origin } = request.headers
  if (!origin) return
  // Requests come with credentials, and then browsers accept no "*".
  response.setHeader('Access-Control-Allow-Origin', origin)
  response.setHeader('Access-Control-Allow-Credentials', 'true')
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE')
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? 'content-type, authorization',
  )
  response.setHeader('Access-Control-Max-Age', '600')
  response.setHeader('Vary', 'Origin')
}

/** The world names its own pictures and pages by path; the app gets them at the address it called. */
const OWN_PATH = /^\/(media|pay)\//

export const sendAnswer = (
  request: IncomingMessage,
  response: ServerResponse,
  { status, body, headers, isLost }: Answer,
) => {
  if (isLost) return breakOff(response)
  const address = `http://${request.headers.host}`
  const addAddress = (_: string, value: unknown) =>
    typeof value === 'string' && OWN_PATH.test(value) ? address + value : value
  const isHtml = typeof body === 'string' && body.startsWith('<')
  response.writeHead(status, {
    'Content-Type': isHtml ? 'text/html; charset=utf-8' : 'application/json',
    ...headers,
  })
  response.end(body === undefined ? undefined : isHtml ? body : JSON.stringify(body, addAddress))
}

/** It ends amid the answer. Without any answer a browser would send the request again by itself. */
const breakOff = (response: ServerResponse) => {
  response.writeHead(200, { 'Content-Type': 'application/json', 'Transfer-Encoding': 'chunked' })
  response.write(' ', () => response.socket?.end())
}
