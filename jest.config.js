module.exports = {
  preset: 'jest-expo',
  resolver: './jest.resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/dist', '/e2e/', '/.gallery/'],
  modulePathIgnorePatterns: ['/dist/', '/.gallery/'],
}
