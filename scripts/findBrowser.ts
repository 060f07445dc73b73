/*
 * Looks for a Chromium or Chrome that is already there and installs one only if nothing is found.
 * `findBrowser` returns the path of the program or throws, so callers can launch it without a
 * check of their own.
 */
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
]

const findOnPath = (name: string) => {
  const found = spawnSync('which', [name], { encoding: 'utf8' })
  return found.status === 0 ? found.stdout.trim() : undefined
}

/**
 * The first hit wins: the environment variable, taken as it is, then the names on the path, then
 * the macOS applications.
 */
const findInstalled = () =>
  process.env.CHROMIUM_PATH ?? NAMES.map(findOnPath).find(Boolean) ?? APPLICATIONS.find(existsSync)

const install = async () => {
  // `getuid` doesn't exist on Windows, hence the optional call. Installing through `apt-get` needs
  // root; everyone else gets Playwright's own download.
  const isDebianRoot = process.getuid?.() === 0 && findOnPath('apt-get')
  if (isDebianRoot) {
    execFileSync('apt-get', ['update', '-q'], { stdio: 'inherit' })
    execFileSync('apt-get', ['install', '-yq', '--no-install-recommends', 'chromium'], { stdio: 'inherit' })
    return findOnPath('chromium')
  }
  execFileSync('npx', ['playwright-core', 'install', 'chromium'], { stdio: 'inherit' })
  const { chromium } = await import('playwright-core')
  return chromium.executablePath()
}

/** The Chromium that journeys and benchmarks run in; a machine without one gets it here. */
export const findBrowser = async () => {
  const browser = findInstalled() ?? (await install())
  if (!browser) throw new Error('No Chromium found. Set CHROMIUM_PATH to one.')
  return browser
}
