/*
 * Decides once, on loading, whether this is a test app: its id must be a whole entry of the
 * comma-separated list. An empty id is ruled out first, because ''.split(',') gives [''], which
 * would include it.
 */
import { buildConfig } from '@/config/buildConfig'

export const BuildVariant = { TESTING: 'testing', PRODUCTION: 'production' } as const
export type BuildVariant = (typeof BuildVariant)[keyof typeof BuildVariant]

const { UNIQUE_WHITELABEL_ID, TESTING_WHITELABEL_IDS } = buildConfig

/** A test app may switch between servers while it runs. */
export const isTest =
  UNIQUE_WHITELABEL_ID !== '' && TESTING_WHITELABEL_IDS.split(',').includes(UNIQUE_WHITELABEL_ID)
export const isProduction = !isTest

export const appBuildVariant: BuildVariant = isTest ? BuildVariant.TESTING : BuildVariant.PRODUCTION
