import { spawnSync } from 'node:child_process'
import { existsSync, readdirSync } from 'node:fs'
import { join } from 'node:path'

import { findBrowser } from './findBrowser'

const JOURNEYS = 'e2e'

/** `npm run test:journeys -- signIn` runs the journeys whose file has that name. */
const run = async () => {
  const wanted = process.argv.slice(2)
  const files = readdirSync(JOURNEYS)
    .filter(name => name.endsWith('.test.ts'))
    .filter(name => wanted.length === 0 || wanted.some(part => name.includes(part)))
    .map(name => join(JOURNEYS, name))

  // CI has just built it; elsewhere the code may have changed since.
  const isBuilt = process.env.CI && existsSync('dist/web/index.html')
  if (!isBuilt) spawnOrExit('npm', ['run', 'build:web'])

  const browser = await findBrowser()
  spawnOrExit(
    'node',
    ['--import', 'tsx', '--test', '--test-reporter=spec', '--test-concurrency=4', ...files],
    {
      CHROMIUM_PATH: browser,
    },
  )
}

const spawnOrExit = (command: string, args: string[], env: Record<string, string> = {}) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } })
  if (status !== 0) process.exit(status ?? 1)
}

void run()
