import { type IncomingMessage, type Server, type ServerResponse, createServer } from 'node:http'
import type { AddressInfo } from 'node:net'

import { type AnsweringSystem, type GivenAnswer, answerCall } from './http/answerCall'
import { allowOrigin, sendAnswer } from './http/sendAnswer'
import { openInboxSocket } from './inboxSocket'
import type { LocalServer } from './localServer'
import { routes } from './routes/routes'
import { Script } from './script'
import { scriptRoutes } from './scriptRoutes'
import { sendStoredFile } from './sendStoredFile'
import { type World, createWorld } from './world/world'

type ServerOptions = {
  /** 0 takes a free port. */
  port?: number
  /** The outside look-ups live at an address of their own, as in real life. */
  outsidePort?: number
  world?: World
  client?: { id: string; secret: string }
  /** A built web app to serve at the same address. */
  staticDir?: string
}

export const DEFAULT_CLIENT = { id: 'plavern-mobile', secret: 'local-secret' }

export const startServer = async (options: ServerOptions = {}): Promise<LocalServer> => {
  const script = new Script()
  const givenAnswers = new Map<string, GivenAnswer>()
  let world = options.world ?? createWorld()

  const systemFor = (isOutside: boolean): AnsweringSystem => ({
    routes: routes.filter(route => (route.caller === 'outside') === isOutside),
    script,
    world: () => world,
    client: options.client ?? DEFAULT_CLIENT,
    givenAnswers,
  })

  const listener =
    (system: AnsweringSystem) => async (request: IncomingMessage, response: ServerResponse) => {
      allowOrigin(request, response)
      if (request.method === 'OPTIONS') return response.writeHead(204).end()
      const path = new URL(request.url ?? '/', 'http://server').pathname
      try {
        if (path.startsWith('/__test/'))
          return sendAnswer(request, response, await scriptRoutes(request, path, local))
        const answer = await answerCall(request, system)
        if (answer) return setTimeout(() => sendAnswer(request, response, answer), answer.delay ?? 0)
        if (await sendStoredFile(request, response, path, options.staticDir)) return
        if (INTERFACE.test(path)) script.violations.push(`${request.method} ${path}: no such path`)
        sendAnswer(request, response, { status: 404, body: { error: 'No such path' } })
      } catch (error) {
        // The app went away in the middle of its request.
        if (request.socket.destroyed) return
        // A fault of this server, not of the app: it shows in the terminal and fails the test.
        console.error(error)
        script.violations.push(`${request.method} ${path}: the server failed: ${String(error)}`)
        sendAnswer(request, response, { status: 500, body: { error: 'The local server failed' } })
      }
    }

  const server = createServer(listener(systemFor(false)))
  const outside = createServer(listener(systemFor(true)))
  const inbox = openInboxSocket(server, () => world)
  world.announce = inbox.send

  const local: LocalServer = {
    url: '',
    outsideUrl: '',
    get world() {
      return world
    },
    requests: script.requests,
    violations: script.violations,
    answerNext: script.answerNext,
    dropNext: script.dropNext,
    loseAnswer: script.loseAnswer,
    replaceAnswer: script.replaceAnswer,
    playNextPayment: payment => {
      world.playedPayments.push(payment)
    },
    tokensLive: seconds => {
      world.tokens.accessTokenSeconds = seconds
    },
    refuseRenewals: () => {
      world.tokens.areRenewalsRefused = true
    },
    reset: () => {
      // An answer of the old world's hosts may still be on its way.
      world.announce = () => {}
      world = createWorld({ now: world.now, announce: inbox.send })
      script.clear()
      givenAnswers.clear()
    },
    close: async () => {
      inbox.close()
      await Promise.all([server, outside].map(stop))
    },
  }
  local.url = await listen(server, options.port)
  local.outsideUrl = await listen(outside, options.outsidePort)
  return local
}

/** Below these paths a miss is a wrong call; elsewhere a browser only looked for a file. */
const INTERFACE = /^\/(mobile|auth|api|portal)\//

const listen = (server: Server, port = 0) =>
  new Promise<string>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', () => {
      resolve(`http://127.0.0.1:${(server.address() as AddressInfo).port}`)
    })
  })

const stop = (server: Server) =>
  new Promise<void>(resolve => {
    server.close(() => resolve())
    server.closeAllConnections()
  })
