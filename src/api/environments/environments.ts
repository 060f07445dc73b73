/*
 * Turns a chosen environment into the full set of addresses and the client secret. The choice is
 * first matched to given parameters, from the build, a preset or the user, and the gaps in them
 * are then filled from the build's configuration. Presets are read once, on loading, so malformed
 * JSON in them throws before any environment can be opened.
 */
import { buildConfig } from '@/config/buildConfig'
import { pageOrigin } from '@/platform/device/device'

// The order in which a test app offers them.
export const EnvironmentType = {
  DEFAULT: 'default',
  LOCAL: 'local',
  PRODUCTION: 'production',
  PREVIEW: 'preview',
  CUSTOM: 'custom',
} as const
export type EnvironmentType = (typeof EnvironmentType)[keyof typeof EnvironmentType]

export type EnvironmentParams = {
  serverUrl: string
  serverReadonlyUrl: string
  mobileClientSecret: string
  wsEndpoint: string
  webUrl: string
}

/** What is missing comes from the build. */
export type GivenEnvironmentParams = Pick<EnvironmentParams, 'serverUrl' | 'mobileClientSecret'> &
  Partial<EnvironmentParams>

/**
 * The `type` decides what else is present: only a preview carries a number and only a custom
 * environment its own parameters.
 */
export type AppEnvironment =
  | {
      type: typeof EnvironmentType.DEFAULT | typeof EnvironmentType.LOCAL | typeof EnvironmentType.PRODUCTION
    }
  | { type: typeof EnvironmentType.PREVIEW; prNumber: string }
  | { type: typeof EnvironmentType.CUSTOM; params: Omit<GivenEnvironmentParams, 'serverReadonlyUrl'> }

type PresetName = 'local' | 'production' | 'preview'
const presets: Partial<Record<PresetName, Partial<EnvironmentParams>>> = buildConfig.ENVIRONMENT_PRESETS
  ? JSON.parse(buildConfig.ENVIRONMENT_PRESETS)
  : {}

const defaultEnvironment: GivenEnvironmentParams = {
  // A web app without a configured server talks to the one that served its page.
  serverUrl: buildConfig.SERVER_URL || pageOrigin,
  serverReadonlyUrl: buildConfig.SERVER_READONLY_URL,
  mobileClientSecret: buildConfig.MOBILE_CLIENT_SECRET,
  wsEndpoint: buildConfig.WS_ENDPOINT || pageOrigin,
}

/**
 * The configured preset is spread last, so its entries replace these. Without one, the spread adds
 * nothing.
 */
const localEnvironmentPreset: GivenEnvironmentParams = {
  serverUrl: 'http://localhost:1337',
  mobileClientSecret: '',
  wsEndpoint: 'ws://localhost:1340',
  webUrl: 'https://localhost:3000',
  ...presets.local,
}

const prodEnvironmentPreset: GivenEnvironmentParams = {
  serverUrl: '',
  mobileClientSecret: '',
  ...presets.production,
}

/** The preset's addresses hold "{prNumber}" where the number of the pull request belongs. */
const createPreviewEnvironment = (prNumber: string): GivenEnvironmentParams => {
  const { serverUrl = '', wsEndpoint = '', webUrl = '', mobileClientSecret = '' } = presets.preview ?? {}
  const fill = (address: string) => address.replace('{prNumber}', encodeURIComponent(prNumber))
  return {
    serverUrl: fill(serverUrl),
    mobileClientSecret,
    wsEndpoint: fill(wsEndpoint),
    webUrl: fill(webUrl),
  }
}

/**
 * Uses `||` rather than `??`, so that an empty string counts as missing too, as with an address
 * that the preview preset leaves out. The server's address and the secret have no fallback and
 * stay empty if given so.
 */
export const addFallbackEnvironmentParams = (params: GivenEnvironmentParams): EnvironmentParams => ({
  serverUrl: params.serverUrl,
  serverReadonlyUrl: params.serverReadonlyUrl || params.serverUrl,
  mobileClientSecret: params.mobileClientSecret,
  wsEndpoint: params.wsEndpoint || buildConfig.WS_ENDPOINT,
  webUrl: params.webUrl || buildConfig.WEB_URL,
})

/**
 * Has no default case, so that under strict checks a new environment type fails to compile until
 * it's handled here.
 */
const findGivenParams = (environment: AppEnvironment): GivenEnvironmentParams => {
  switch (environment.type) {
    case EnvironmentType.DEFAULT:
      return defaultEnvironment
    case EnvironmentType.LOCAL:
      return localEnvironmentPreset
    case EnvironmentType.PRODUCTION:
      return prodEnvironmentPreset
    case EnvironmentType.PREVIEW:
      return createPreviewEnvironment(environment.prNumber)
    case EnvironmentType.CUSTOM:
      return environment.params
  }
}

export const getEnvironmentParamsForEnvironment = (environment: AppEnvironment) =>
  addFallbackEnvironmentParams(findGivenParams(environment))
