jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))

// The device log.
console.info = () => {}

const i18next = require('i18next')
const { initReactI18next } = require('react-i18next')

// Most keys are the English texts themselves. A test that needs the others imports `@/i18n/setUp`.
i18next.use(initReactI18next).init({
  lng: 'en',
  initAsync: false,
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  showSupportNotice: false,
})

// A busy machine may need longer than the usual second.
require('@testing-library/react-native/pure').configure({ asyncUtilTimeout: 15_000 })
