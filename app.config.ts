import { readdirSync } from 'node:fs'
import { join, parse } from 'node:path'

import { loadProjectEnv } from '@expo/env'
import type { ExpoConfig } from 'expo/config'
import {
  AndroidConfig,
  CodeGenerator,
  withInfoPlist,
  withMainActivity,
  withStringsXml,
} from 'expo/config-plugins'

// Expo reads this file, and keeps what it says, before it looks for a .env file itself.
loadProjectEnv(__dirname, { silent: true })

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
  'YAPPY_LOGO_URL',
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

// By these a phone and its store tell the editions apart.
const name = env('APP_NAME') || 'Plavern'
const applicationId = env('APPLICATION_ID') || 'app.plavern.member'
const version = env('APP_VERSION') || '1.0.0'
// The stores refuse a release whose number isn't higher than that of the last one.
const build = Number(env('APP_BUILD') || 1)
if (!Number.isInteger(build) || build < 1) throw new Error('APP_BUILD is no whole number')

const icon = env('APP_ICON') || './assets/icon.png'
// Android cuts it to a shape of its own: only what lies in the inner two thirds is sure to show.
const androidIcon = env('ANDROID_ICON') || (env('APP_ICON') ? undefined : './assets/android-icon.png')
// A browser has no installed app to ask.
process.env.EXPO_PUBLIC_APP_NAME = name
process.env.EXPO_PUBLIC_APP_VERSION = version
process.env.EXPO_PUBLIC_APPLICATION_ID = applicationId

const splashBackground = env('SPLASH_SCREEN_BACKGROUND_COLOR') || '#151121'
// Banks and links lead back by the scheme that the phone knows.
const scheme = env('APP_SCHEME') || 'plavern'
process.env.EXPO_PUBLIC_APP_SCHEME = scheme

// Android's maps break down without a key.
const mapsKey = env('GOOGLE_MAPS_KEY')
process.env.EXPO_PUBLIC_HAS_ANDROID_MAPS = mapsKey && 'yes'

// Links to the web app open the installed app, as far as it can show what they lead to.
const webHost = env('WEB_URL') && new URL(env('WEB_URL')).hostname
const linkedPaths = ['/s/', '/m/', '/checkout/', '/reset-password']

// With it the app runs only those updates that were signed for it.
const updateKey = env('CODEPUSH_PUBLIC_KEY')
if (!updateKey && (env('CODEPUSH_KEY_IOS') || env('CODEPUSH_KEY_ANDROID'))) {
  throw new Error('CODEPUSH_PUBLIC_KEY is missing: the app would run updates that nobody has signed')
}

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

// Its build step fails a build from which it can't upload.
const sourceMapUpload: [string, object][] = env('SENTRY_ORG')
  ? [['@sentry/react-native/expo', { organization: env('SENTRY_ORG'), project: env('SENTRY_PROJECT') }]]
  : []

// The app speaks those that have a table.
const languages = readdirSync(join(__dirname, 'src/i18n/locales')).map(table => parse(table).name)

const calendarReason = `${name} adds your bookings to your calendar.`

const config: ExpoConfig = {
  name,
  slug: 'plavern',
  scheme,
  version,
  orientation: 'portrait',
  icon,
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: icon },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber: String(build),
    ...(webHost && { associatedDomains: [`applinks:${webHost}`] }),
    infoPlist: {
      LSApplicationQueriesSchemes: ['comgooglemaps', 'waze', 'citymapper', 'message'],
      ...(updateKey && { CodePushPublicKey: updateKey }),
    },
  },
  android: {
    package: applicationId,
    versionCode: build,
    ...(androidIcon && { adaptiveIcon: { foregroundImage: androidIcon } }),
    // Push messages to Android come through the project that this file names.
    googleServicesFile: env('GOOGLE_SERVICES_FILE') || undefined,
    // To draw over other apps: only the developers' menu does.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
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
      { backgroundColor: splashBackground, image: './assets/logo.png', imageWidth: 180 },
    ],
    [
      'expo-notifications',
      {
        icon: env('NOTIFICATION_ICON') || './assets/notification-icon.png',
        color: '#6360E1',
        defaultChannel: 'expo_notifications_fallback_notification_channel',
      },
    ],
    // The App Store refuses a build that lacks a text for what a library could ask for, though the app never
    // does: motion, reminders and the place in the background keep the libraries' own texts.
    ['expo-location', { locationWhenInUsePermission: `${name} shows you businesses near you.` }],
    [
      'expo-calendar',
      {
        calendarPermission: calendarReason,
        writeOnlyCalendarPermission: calendarReason,
        writeOnlyAccess: true,
      },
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
    // An iPhone writes its own texts, such as "Paste", only in languages that the app names.
    ['expo-localization', { supportedLocales: { ios: languages } }],
    // Dark buttons on a light strip.
    ['expo-navigation-bar', { style: 'dark' }],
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
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey }],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: env('APPLE_PAY_MERCHANT_ID') || undefined, enableGooglePay: true },
    ],
    ...sourceMapUpload,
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

// Android doesn't compile without the first text, even an empty one; the update service's own plugin leaves
// that out, and always the second.
const withUpdateKeys = (app: ExpoConfig) =>
  withStringsXml(app, strings => {
    const items = [
      { name: 'CodePushDeploymentKey', value: env('CODEPUSH_KEY_ANDROID') },
      ...(updateKey ? [{ name: 'CodePushPublicKey', value: updateKey }] : []),
    ].map(AndroidConfig.Resources.buildResourceItem)
    AndroidConfig.Strings.setStringItem(items, strings.modResults)
    return strings
  })

// expo-task-manager declares it by itself, for Android's tasks too. The App Store refuses a mode without a use.
const withoutBackgroundFetch = (app: ExpoConfig) =>
  withInfoPlist(app, plist => {
    const modes = plist.modResults.UIBackgroundModes?.filter(mode => mode !== 'fetch')
    plist.modResults.UIBackgroundModes = modes?.length ? modes : undefined
    return plist
  })

// Android restores an app that it had closed together with the link that once opened it, and tells of a newer
// link before React Native can hear it.
const FORGET_OLD_LINK = '    if (savedInstanceState != null) intent = android.content.Intent()'
const KEEP_NEW_LINK = `  override fun onNewIntent(intent: android.content.Intent) {
    if (this.intent.action == null) this.intent = intent
    super.onNewIntent(intent)
  }
`

const withoutOldLinks = (app: ExpoConfig) =>
  withMainActivity(app, activity => {
    const insert = (tag: string, newSrc: string, anchor: RegExp) => {
      const place = { src: activity.modResults.contents, anchor, offset: 0, comment: '//' }
      activity.modResults.contents = CodeGenerator.mergeContents({ ...place, tag, newSrc }).contents
    }
    insert('old-link', FORGET_OLD_LINK, /super\.onCreate\(/)
    insert('new-link', KEEP_NEW_LINK, /override fun onCreate\(/)
    return activity
  })

export default withoutOldLinks(withoutBackgroundFetch(withUpdateKeys(config)))
