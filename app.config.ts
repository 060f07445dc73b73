import type { ExpoConfig } from 'expo/config'
import { AndroidConfig, withStringsXml } from 'expo/config-plugins'

const env = (name: string) => process.env[name] ?? ''

// What the app reads at run time. The bundler only takes names with this prefix into the app, so the
// plain names of the build configuration are copied; a name that isn't listed never reaches a bundle.
const BUILD_VALUES = [
  'SERVER_URL',
  'SERVER_READONLY_URL',
  'API_VERSION',
  'MOBILE_CLIENT_ID',
  'MOBILE_CLIENT_SECRET',
  'UNIQUE_WHITELABEL_ID',
  'TESTING_WHITELABEL_IDS',
  'ENVIRONMENT_PRESETS',
  'WS_ENDPOINT',
  'WEB_URL',
  'SENTRY_DNS',
  'MIXPANEL_TOKEN',
  'IP_FIND_API_KEY',
  'APP_SCHEME',
  'STRIPE_PUBLISH_KEY',
  'APPLE_PAY_MERCHANT_ID',
  'SPLASH_SCREEN_BACKGROUND_COLOR',
  'FIREBASE_PROJECT_NAME',
  'WHITELABEL_CONFIG',
  'API_ITUNES',
  'API_GOOGLE_PLAY',
  'API_IP_FIND',
  'PRIVACY_POLICY_URL',
  'SUPPORT_EMAIL',
  'CONTACT_URL',
  'STORE_REVIEW_ACCOUNT',
  'TINDREL_HOST_ID',
  'MARVISH_HOST_ID',
  'OMBREL_CLUB_HOST_ID',
  'OMBREL_CLUB_FAQ_URL',
  'CORVANE_HOST_ID',
  'CORVANE_RESERVATION_URL',
  'HOME_LOCATION_DISABLED_HOST_ID',
  'HALVORN_CORPORATE_ID',
  'HALVORN_ARIZONA_HOST_ID',
  'HALVORN_CALIFORNIA_HOST_ID',
  'TEACHER_TRAINING_HOST_ID',
  'VIDEO_ON_DEMAND_HOST_ID',
]
for (const name of BUILD_VALUES) {
  const value = process.env[name]
  if (value !== undefined) process.env[`EXPO_PUBLIC_${name}`] = value
}

const version = '1.0.0'
const applicationId = 'app.plavern.member'
const name = 'Plavern'
// A browser has no installed app to ask.
process.env.EXPO_PUBLIC_APP_NAME = name
process.env.EXPO_PUBLIC_APP_VERSION = version
process.env.EXPO_PUBLIC_APPLICATION_ID = applicationId

const splashBackground = env('SPLASH_SCREEN_BACKGROUND_COLOR') || '#151121'
const scheme = env('APP_SCHEME') || 'plavern'

// Links to the web app open the installed app, as far as it can show what they lead to.
const webHost = env('WEB_URL') && new URL(env('WEB_URL')).hostname
const linkedPaths = ['/s/', '/m/', '/checkout/', '/reset-password']

// With it the app runs only those updates that were signed for it.
const updateKey = env('CODEPUSH_PUBLIC_KEY')

// A malformed record must not ship as the generic edition.
JSON.parse(env('WHITELABEL_CONFIG') || '{}')

const googleFont = (family: string, style: string) =>
  `node_modules/@expo-google-fonts/${family}/${style}/${family[0]?.toUpperCase()}${family.slice(1)}_${style}.ttf`

const iconFont = 'assets/fonts/plavern-icons.ttf'
// Families as the texts name them, with their weights.
const textFonts = {
  Inter: {
    400: googleFont('inter', '400Regular'),
    500: googleFont('inter', '500Medium'),
    600: googleFont('inter', '600SemiBold'),
    700: googleFont('inter', '700Bold'),
  },
  'Epilogue-Medium': {
    500: googleFont('epilogue', '500Medium'),
    700: googleFont('epilogue', '700Bold'),
  },
  'Caveat-Regular': { 400: googleFont('caveat', '400Regular') },
}

const config: ExpoConfig = {
  name,
  slug: 'plavern',
  scheme,
  version,
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  ios: {
    bundleIdentifier: applicationId,
    ...(webHost && { associatedDomains: [`applinks:${webHost}`] }),
    infoPlist: {
      LSApplicationQueriesSchemes: ['comgooglemaps', 'waze', 'citymapper', 'message'],
      ...(updateKey && { CodePushPublicKey: updateKey }),
    },
  },
  android: {
    package: applicationId,
    // Push messages to Android come through the project that this file names.
    googleServicesFile: env('GOOGLE_SERVICES_FILE') || undefined,
    ...(webHost && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: linkedPaths.map(pathPrefix => ({ scheme: 'https', host: webHost, pathPrefix })),
        },
      ],
    }),
  },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    [
      'expo-splash-screen',
      { backgroundColor: splashBackground, image: './assets/icon.png', imageWidth: 200 },
    ],
    ['expo-notifications', { color: '#6360E1' }],
    ['expo-location', { locationWhenInUsePermission: 'Plavern shows you businesses near you.' }],
    [
      'expo-calendar',
      { calendarPermission: 'Plavern adds your bookings to your calendar.', writeOnlyAccess: true },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose your profile picture.',
        cameraPermission: 'Take your profile picture.',
        microphonePermission: false,
      },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    'expo-video',
    'expo-localization',
    'expo-navigation-bar',
    [
      'expo-font',
      {
        ios: { fonts: [iconFont, ...Object.values(textFonts).flatMap(weights => Object.values(weights))] },
        android: {
          fonts: [
            iconFont,
            ...Object.entries(textFonts).map(([fontFamily, weights]) => ({
              fontFamily,
              fontDefinitions: Object.entries(weights).map(([weight, path]) => ({
                path,
                weight: Number(weight),
              })),
            })),
          ],
        },
      },
    ],
    'expo-image',
    '@react-native-community/datetimepicker',
    ['react-native-maps', { androidGoogleMapsApiKey: env('GOOGLE_MAPS_KEY') }],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: env('APPLE_PAY_MERCHANT_ID') || undefined, enableGooglePay: true },
    ],
    ['@sentry/react-native/expo', { organization: env('SENTRY_ORG'), project: env('SENTRY_PROJECT') }],
    [
      '@code-push-next/react-native-code-push/expo.js',
      {
        ios: { CodePushDeploymentKey: env('CODEPUSH_KEY_IOS'), CodePushServerURL: env('CODEPUSH_URL') },
        android: {
          CodePushDeploymentKey: env('CODEPUSH_KEY_ANDROID'),
          CodePushServerURL: env('CODEPUSH_URL'),
        },
      },
    ],
  ],
}

// The update service's own plugin writes this one for neither system.
const withUpdateKey = (app: ExpoConfig) =>
  withStringsXml(app, strings => {
    const item = AndroidConfig.Resources.buildResourceItem({ name: 'CodePushPublicKey', value: updateKey })
    AndroidConfig.Strings.setStringItem([item], strings.modResults)
    return strings
  })

export default updateKey ? withUpdateKey(config) : config
