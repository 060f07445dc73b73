const expo = require('jest-expo/jest-preset')

const SCRIPTS = '\\.[jt]sx?$'
const [transformer, babel] = expo.transform[SCRIPTS]

const shared = {
  preset: 'jest-expo',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist', '/e2e/', '/.gallery/'],
  modulePathIgnorePatterns: ['/dist/', '/.gallery/'],
  // With the React compiler, as the app is built.
  transform: {
    [SCRIPTS]: [transformer, { ...babel, caller: { ...babel.caller, supportsReactCompiler: true } }],
  },
}

module.exports = {
  testTimeout: 30_000,
  projects: [
    { ...shared, displayName: 'browser', resolver: './jest.resolver.js' },
    // Components once more, with the library's phone halves.
    { ...shared, displayName: 'phone', resolver: './jest.phoneResolver.js', testMatch: ['**/*.test.tsx'] },
  ],
}
