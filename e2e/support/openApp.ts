import { join } from 'node:path'
import { type Browser, type Page, chromium } from 'playwright-core'

import type { SimulationChoices } from '@/platform/simulation'
import type { StoredValues } from '@/storage/storageKeys'

import { DEFAULT_CLIENT, startServer } from '../../dev/server/createServer'
import type { LocalServer } from '../../dev/server/localServer'
import { ACCOUNT, DEMO_MEMBER } from '../../dev/server/world/people'
import { findBrowser } from '../../scripts/findBrowser'
import { CLOCK_SHIFT_MS, setClocksForward } from './journeyClock'

const PHONE = { width: 390, height: 844 }
const WEB_BUILD = process.env.WEB_BUILD ?? join(__dirname, '../../dist/web')

// The local server runs in this process.
setClocksForward(CLOCK_SHIFT_MS)

type AppOptions = {
  /** Build values of this journey's edition, such as WHITELABEL_CONFIG. */
  values?: Record<string, string>
  /** Where the app is opened, as a link would. */
  path?: string
  locale?: string
  timezoneId?: string
  position?: { latitude: number; longitude: number }
  /** What the phone's own services do. */
  simulation?: SimulationChoices
  /** What the device kept from earlier starts. */
  stored?: Partial<StoredValues>
}

// The demo member isn't new here: nothing is left to ask.
const USUALLY_STORED: Partial<StoredValues> = { AGREEMENTS: { [ACCOUNT.ROBIN]: true } }

/** Has less than the demo member: a member of two hosts, with a card. */
export const KIM = { email: 'kim@plavern.test', password: 'Welcome1' }

export type OpenedApp = { page: Page; server: LocalServer }

let sharedBrowser: Promise<Browser> | undefined
const launch = async () => chromium.launch({ executablePath: await findBrowser() })

/** Opens the built app on a phone-sized page, with a local server and a world of its own. */
export const openApp = async (
  test: { after: (close: () => Promise<void>) => void },
  options: AppOptions = {},
): Promise<OpenedApp> => {
  const browser = await (sharedBrowser ??= launch())
  const server = await startServer({ staticDir: WEB_BUILD })
  const context = await browser.newContext({
    viewport: PHONE,
    hasTouch: true,
    locale: options.locale ?? 'en-US',
    timezoneId: options.timezoneId ?? 'Europe/Rome',
    geolocation: options.position,
    permissions: options.position ? ['geolocation'] : [],
    storageState: {
      cookies: [],
      origins: [
        {
          origin: server.url,
          localStorage: Object.entries({ ...USUALLY_STORED, ...options.stored }).map(([name, value]) => ({
            name,
            value: JSON.stringify(value),
          })),
        },
      ],
    },
  })
  // Compiled functions call it on their inner ones.
  await context.addInitScript('globalThis.__name = inner => inner')
  await context.addInitScript(setClocksForward, CLOCK_SHIFT_MS)
  await context.addInitScript(values => Object.assign(globalThis, { plavernValues: values }), {
    API_VERSION: 'v1',
    MOBILE_CLIENT_ID: DEFAULT_CLIENT.id,
    MOBILE_CLIENT_SECRET: DEFAULT_CLIENT.secret,
    UNIQUE_WHITELABEL_ID: 'plavern',
    API_ITUNES: server.outsideUrl,
    API_GOOGLE_PLAY: server.outsideUrl,
    API_IP_FIND: server.outsideUrl,
    ...options.values,
  })

  await context.addInitScript(choices => {
    globalThis.plavernSimulation = choices
  }, options.simulation)

  const page = await context.newPage()
  // A busy machine takes its time; what never comes is told a little later.
  page.setDefaultTimeout(60_000)
  const faults: string[] = []
  page.on('pageerror', error => faults.push(error.message))

  test.after(async () => {
    await context.close()
    await server.close()
    // A call that the server didn't expect, or an error nobody caught, fails the journey.
    const found = [...faults, ...server.violations]
    if (found.length > 0) throw new Error(found.join('\n'))
  })

  await page.goto(server.url + (options.path ?? '/'))
  return { page, server }
}

export const fillInLogIn = async (page: Page, { email, password } = DEMO_MEMBER) => {
  await page.getByRole('button', { name: 'Log In' }).click()
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
}

export const sendLogIn = (page: Page) => page.getByRole('button', { name: 'Log In' }).last().click()

export const logIn = async (page: Page, member = DEMO_MEMBER) => {
  await fillInLogIn(page, member)
  await sendLogIn(page)
}

export const closeBrowser = async () => {
  const browser = await sharedBrowser
  sharedBrowser = undefined
  await browser?.close()
}
