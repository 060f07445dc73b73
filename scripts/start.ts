import { spawn } from 'node:child_process'

import { parseProjectEnv } from '@expo/env'

import { DEFAULT_CLIENT, startServer } from '../dev/server/createServer'
import { DEMO_MEMBER } from '../dev/server/world/people'

const APP_PORT = 8081

/** Starts the local server with its demo world, and the app in the browser beside it. */
const start = async () => {
  const server = await startServer()
  const values = {
    SERVER_URL: server.url,
    SERVER_READONLY_URL: server.url,
    WS_ENDPOINT: server.url,
    WEB_URL: `http://localhost:${APP_PORT}`,
    API_VERSION: 'v1',
    MOBILE_CLIENT_ID: DEFAULT_CLIENT.id,
    MOBILE_CLIENT_SECRET: DEFAULT_CLIENT.secret,
    UNIQUE_WHITELABEL_ID: 'plavern',
    APP_SCHEME: 'plavern',
    API_ITUNES: server.outsideUrl,
    API_GOOGLE_PLAY: server.outsideUrl,
    API_IP_FIND: server.outsideUrl,
  }
  // A value of your own, from the shell or a .env file, wins.
  const app = spawn('npx', ['expo', 'start', '--web', '--localhost', '--port', String(APP_PORT)], {
    stdio: 'inherit',
    env: { ...values, ...parseProjectEnv('.', { mode: 'development' }).env, ...process.env },
  })
  app.on('exit', code => process.exit(code ?? 0))

  console.log(`
  App           http://localhost:${APP_PORT}
  Demo member   ${DEMO_MEMBER.email}
  Password      ${DEMO_MEMBER.password}
`)
}

void start()
