const worklets = require('react-native-worklets/jest/resolver.js')

const isPlatformFile = (request, basedir) =>
  request.includes('/platform/') || (request.startsWith('.') && basedir.includes('/platform'))

// Tests run on the browser halves of the platform folders: no native module needs a mock.
module.exports = (request, options) => {
  const isOurs = !options.basedir.includes('node_modules') && /^[./]/.test(request)

  if (isOurs && isPlatformFile(request, options.basedir)) {
    try {
      return options.defaultResolver(`${request}.web`, options)
    } catch {
      // One file serves phones and browser alike.
    }
  }
  return worklets(request, options)
}
