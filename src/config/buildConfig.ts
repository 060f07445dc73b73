import { startValues } from '@shared/startValues'

/**
 * Values that belong to each build; an absent one is the empty text.
 * The bundler replaces only expressions written out like these.
 */
const builtConfig = {
  SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL ?? '',
  SERVER_READONLY_URL: process.env.EXPO_PUBLIC_SERVER_READONLY_URL ?? '',
  MOBILE_CLIENT_ID: process.env.EXPO_PUBLIC_MOBILE_CLIENT_ID ?? '',
  MOBILE_CLIENT_SECRET: process.env.EXPO_PUBLIC_MOBILE_CLIENT_SECRET ?? '',
  /** The path segment after "/mobile/" in every path of the member interface. */
  API_VERSION: process.env.EXPO_PUBLIC_API_VERSION ?? '',
  UNIQUE_WHITELABEL_ID: process.env.EXPO_PUBLIC_UNIQUE_WHITELABEL_ID ?? '',
  WS_ENDPOINT: process.env.EXPO_PUBLIC_WS_ENDPOINT ?? '',
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL ?? '',
  // Spelled this way in every build's configuration.
  SENTRY_DNS: process.env.EXPO_PUBLIC_SENTRY_DNS ?? '',
  MIXPANEL_TOKEN: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN ?? '',
  IP_FIND_API_KEY: process.env.EXPO_PUBLIC_IP_FIND_API_KEY ?? '',
  APP_SCHEME: process.env.EXPO_PUBLIC_APP_SCHEME ?? '',
  STRIPE_PUBLISH_KEY: process.env.EXPO_PUBLIC_STRIPE_PUBLISH_KEY ?? '',
  APPLE_PAY_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID ?? '',
  /** An SVG picture for a blue ground. */
  YAPPY_LOGO_URL: process.env.EXPO_PUBLIC_YAPPY_LOGO_URL ?? '',
  SPLASH_SCREEN_BACKGROUND_COLOR: process.env.EXPO_PUBLIC_SPLASH_SCREEN_BACKGROUND_COLOR ?? '',
  FIREBASE_PROJECT_NAME: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_NAME ?? '',
  PRIVACY_POLICY_URL: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? '',
  /** Where the platform answers members. */
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
  CONTACT_URL: process.env.EXPO_PUBLIC_CONTACT_URL ?? '',

  /** Base addresses of the outside look-ups. */
  API_ITUNES: process.env.EXPO_PUBLIC_API_ITUNES ?? '',
  API_GOOGLE_PLAY: process.env.EXPO_PUBLIC_API_GOOGLE_PLAY ?? '',
  API_IP_FIND: process.env.EXPO_PUBLIC_API_IP_FIND ?? '',

  /** White-label ids of the test apps, joined by commas. */
  TESTING_WHITELABEL_IDS: process.env.EXPO_PUBLIC_TESTING_WHITELABEL_IDS ?? '',
  /** JSON: the servers that a test app can switch to. */
  ENVIRONMENT_PRESETS: process.env.EXPO_PUBLIC_ENVIRONMENT_PRESETS ?? '',
}

export const buildConfig: typeof builtConfig = { ...builtConfig, ...startValues }
