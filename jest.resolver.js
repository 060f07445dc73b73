const { resolve } = require('node:path')
const worklets = require('react-native-worklets/jest/resolver.js')

const COMPONENT_LIBRARY = resolve(__dirname, 'libs/ui-components')

/** Files in platform folders have a half for phones and one for the browser. */
const resolveHalves = usesBrowserHalf => (request, options) => {
  const isOurs = !options.basedir.includes('node_modules') && /^[./]/.test(request)
  const path = isOurs && resolve(options.basedir, request)

  if (path && /[\\/]platform[\\/]/.test(path) && usesBrowserHalf(path)) {
    try {
      return options.defaultResolver(`${request}.web`, options)
    } catch {
      // One file serves phones and browser alike.
    }
  }
  return worklets(request, options)
}

module.exports = resolveHalves(() => true)

// The app's own adapters stay the browser's, so that no native module needs a mock.
module.exports.phone = resolveHalves(path => !path.startsWith(COMPONENT_LIBRARY))
