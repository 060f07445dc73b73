/*
 * Sets the lint rules that keep the source in layers, besides the usual TypeScript and React
 * checks. The folder lists become zones for import-x/no-restricted-paths, which govern imports
 * between folders of src, while no-restricted-imports governs packages and aliases by pattern. The
 * resolver reads tsconfig.json, so aliased imports are resolved to files before the zones are
 * applied.
 */
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import importX from 'eslint-plugin-import-x'
import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

// Only an adapter knows the native library behind it.
const NATIVE_LIBRARIES = [
  'expo-*',
  '@react-native-async-storage/*',
  '@sentry/*',
  '@stripe/*',
  '@code-push-next/*',
  'mixpanel-react-native',
  'react-native-blob-util',
  'react-native-keychain',
  'react-native-maps',
  'react-native-pdf',
]
// What the component library draws with.
const DRAWING_LIBRARIES = [
  'expo-blur',
  'expo-clipboard',
  'expo-haptics',
  'expo-image',
  'expo-navigation-bar',
  'expo-screen-orientation',
  'expo-video',
]

// Each layer may import those before it, and no feature another one. The app itself knows all of them.
const GROUND = [
  ...['config', 'customizations', 'storage', 'platform', 'i18n', 'api', 'permissions', 'navigation'],
  ...['components', 'updates'],
]
/**
 * A feature's folder has to be named here to be kept apart from the others; the zones are built
 * from this list and not from the disk.
 */
const FEATURES = [
  ...['auth', 'sessions', 'checkout', 'appointments', 'memberships', 'home', 'feed', 'inbox', 'account'],
  ...['ondemand', 'workouts'],
]
const toZone = (names, forbidden) => ({
  target: names.map(name => `./src/${name}/**/*`),
  from: forbidden.map(name => `./src/${name}/**/*`),
})
/**
 * Each feature gets a zone of its own that leaves its own name out of the forbidden ones, or its
 * files could not import each other. hostPage is barred only from app, so it may bring features
 * together.
 */
const LAYERS = [
  toZone(GROUND, ['host', 'bookings', 'app', ...FEATURES]),
  toZone(['host'], ['hostPage', 'bookings', 'app', ...FEATURES]),
  toZone(['bookings'], ['hostPage', 'app', ...FEATURES]),
  ...FEATURES.map(name => toZone([name], ['hostPage', 'app', ...FEATURES.filter(other => other !== name)])),
  toZone(['hostPage'], ['app']),
]

// The React compiler remembers by itself, and an effect event within either keeps its first values for ever.
const NEEDLESS = {
  name: 'react',
  importNames: ['memo', 'forwardRef'],
  message: 'The React compiler does it.',
}

/**
 * When several config blocks match a file, the last one's options for a rule replace the earlier
 * ones and are not merged. Building them here keeps the ban on memo and forwardRef in each block
 * that sets this rule.
 */
const restrictImports = patterns => ['error', { paths: [NEEDLESS], patterns }]

/**
 * Order matters here: the blocks for single folders come last, so their options win. Within the
 * component library's patterns the names with "!" follow the native ones, because a later negation
 * takes back an earlier match. So 'expo-*' forbids expo-blur and '!expo-blur' allows it again,
 * while an expo package outside the drawing list stays forbidden. src/platform is left out of the
 * native ban, as the adapters there need those libraries.
 */
export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', '.gallery', 'ios', 'android', '*.config.js', 'jest.*.js'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: 'tsconfig.json' })],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
      'import-x/extensions': ['.ts', '.tsx', '.js', '.json'],
    },
    rules: {
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-require-imports': ['error', { allow: ['\\.(png|jpg|ttf|otf)$'] }],
      'import-x/no-cycle': ['error', { ignoreExternal: true, includeTypes: true }],
      'import-x/no-restricted-paths': ['error', { zones: LAYERS }],
      'import-x/no-duplicates': ['error', { 'prefer-inline': false }],
    },
  },
  {
    files: ['src/**', 'libs/**'],
    ignores: ['src/platform/**', 'libs/ui-components/**'],
    rules: {
      'no-restricted-imports': restrictImports([
        { group: NATIVE_LIBRARIES, message: 'Native libraries stay inside src/platform.' },
      ]),
    },
  },
  {
    files: ['libs/ui-components/**'],
    rules: {
      'no-restricted-imports': restrictImports([
        { group: ['@/*'], message: 'The component library knows no feature and no server.' },
        {
          group: [...NATIVE_LIBRARIES, ...DRAWING_LIBRARIES.map(name => `!${name}`)],
          message: 'Not a drawing library.',
        },
      ]),
    },
  },
  {
    files: ['libs/shared/**'],
    rules: {
      'no-restricted-imports': restrictImports([
        { group: ['@/*', '@ui/*'], message: 'libs/shared imports nothing of ours.' },
      ]),
    },
  },
)
