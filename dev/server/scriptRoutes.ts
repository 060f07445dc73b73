/*
 * Lets a test steer the local server over HTTP: GET reads what was logged, and other methods run a
 * command. The last piece of the path names the command, and its arguments come as one JSON body.
 */
import type { IncomingMessage } from 'node:http'
import { json } from 'node:stream/consumers'

import { anything, integer, optional, record, text } from './http/fields'
import type { LocalServer } from './localServer'
import type { PlayedPayment } from './world/transactions'

/**
 * One shape for all commands, so each field is optional and a command reads just its own.
 */
const command = record({
  call: optional(text),
  answer: optional(anything),
  times: optional(integer),
  seconds: optional(integer),
})

/** The script for tests that run in another process: the same names as in `LocalServer`, after /__test/. */
export const scriptRoutes = async (request: IncomingMessage, path: string, server: LocalServer) => {
  // Cuts by length without a check, so the caller must pass a path that starts with this prefix.
  const name = path.slice('/__test/'.length)
  const done = { status: 200, body: null }
  if (request.method === 'GET') {
    if (name === 'requests') return { status: 200, body: server.requests }
    if (name === 'violations') return { status: 200, body: server.violations }
  } else {
    // An empty or unreadable body counts as no arguments, so commands such as `reset` need none.
    const sent = request.headers['content-length'] === '0' ? {} : await json(request).catch(() => ({}))
    const {
      call = '',
      answer = {},
      times,
      seconds = 0,
    } = command(sent, { name: 'command', isAllText: false })
    // The comma runs the command and then returns `done`. How often the answer is given is read
    // from `answer`, not from `times`.
    if (name === 'answerNext') return (server.answerNext(call, answer as object), done)
    if (name === 'dropNext') return (server.dropNext(call, times), done)
    if (name === 'loseAnswer') return (server.loseAnswer(call, times), done)
    if (name === 'playNextPayment') return (server.playNextPayment(answer as PlayedPayment), done)
    if (name === 'tokensLive') return (server.tokensLive(seconds), done)
    if (name === 'refuseRenewals') return (server.refuseRenewals(), done)
    if (name === 'reset') return (server.reset(), done)
  }
  // Also reached by a known name under the wrong method, such as GET `reset`.
  return { status: 404, body: { error: `No such script command: ${name}` } }
}
