/*
 * Starts the server from the command line, then prints its addresses and the demo sign-in.
 */
import { parseArgs } from 'node:util'

import { startServer } from './createServer'
import { DEMO_MEMBER } from './world/people'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4600' },
    static: { type: 'string' },
  },
})

const port = Number(values.port)

// Port 4600 gives 4601 for the outside world; port 0 stays 0 for both.
void startServer({ port, outsidePort: port && port + 1, staticDir: values.static }).then(server => {
  console.log(`Local server   ${server.url}`)
  console.log(`Outside world  ${server.outsideUrl}`)
  console.log(`Demo member    ${DEMO_MEMBER.email}`)
  console.log(`Password       ${DEMO_MEMBER.password}`)
})
