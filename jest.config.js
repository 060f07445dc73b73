// As CI has it, wherever the tests run.
process.env.TZ = 'UTC'

const expo = require('jest-expo/jest-preset')

const SCRIPTS = '\\.[jt]sx?$'
const [transformer, babel] = expo.transform[SCRIPTS]

// With the React compiler, as the app is built.
const transformFor = platform => ({
  [SCRIPTS]: [transformer, { ...babel, caller: { ...babel.caller, platform, supportsReactCompiler: true } }],
})

const shared = {
  preset: 'jest-expo',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist', '/e2e/', '/.gallery/', '\\.phones\\.test'],
  modulePathIgnorePatterns: ['/dist/', '/.gallery/'],
  transform: transformFor(),
}

/** The app as a phone has it: all phone halves with their libraries, on fakes of the native modules. */
const startOn = (displayName, system) => ({
  ...shared,
  displayName,
  setupFiles: [...shared.setupFiles, './jest.nativeModules.js'],
  resolver: 'react-native-worklets/jest/resolver.js',
  haste: { defaultPlatform: system, platforms: [system, 'native'] },
  moduleFileExtensions: [system, 'native', ''].flatMap(half =>
    ['ts', 'tsx', 'js', 'jsx', 'json'].map(type => (half ? `${half}.${type}` : type)),
  ),
  transform: transformFor(system),
  // These libraries bring modules that Node can't read.
  transformIgnorePatterns: expo.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', '(?!(@code-push-next|@stripe|mixpanel|uuid|'),
  ),
  testMatch: ['**/*.phones.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/'],
})

module.exports = {
  testTimeout: 30_000,
  projects: [
    { ...shared, displayName: 'browser', resolver: './jest.resolver.js' },
    // Components once more, with the library's phone halves.
    { ...shared, displayName: 'phone', resolver: './jest.phoneResolver.js', testMatch: ['**/*.test.tsx'] },
    startOn('iPhone', 'ios'),
    startOn('Android', 'android'),
  ],
}
