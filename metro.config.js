const { createHash } = require('node:crypto')
const { unstableBeforeAssetSerializationDebugIdPlugin: markBundle } = require('@sentry/react-native/metro')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Reading the app's configuration hands the build's values over to the bundler.
getConfig(__dirname)
const config = getDefaultConfig(__dirname, {
  // By its mark the error service finds the source map of a phone's bundle, and tells readable lines.
  unstable_beforeAssetSerializationPlugins: [
    bundle => (bundle.graph.transformOptions.platform === 'web' ? bundle.premodules : markBundle(bundle)),
  ],
})

// Modules run at first use: the first screen comes 15 % sooner. A module with a side effect
// (registered sheets, Intl) therefore needs a bare import, `import './sheets'`.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Build values are written into the code while it is transformed, so a cached file belongs to its values.
const buildValues = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort()
config.cacheVersion = createHash('sha256').update(JSON.stringify(buildValues)).digest('hex')

// `npm run bench` builds pages of its own to measure against.
const benchEntry = process.env.BENCH_ENTRY
if (benchEntry) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './src/app/entry' ? `./dev/bench/${benchEntry}` : name, platform)
}

/**
 * The bundler makes a piece of every `import()`, and has the browser load at the start what two pieces share:
 * most of the app. Joined with the pieces that the start itself asks for, that comes behind the first screen.
 */
const loadSharedCodeLater = artifacts => {
  const shared = artifacts.find(({ filename }) => filename.includes('/__common-'))
  const start = shared && artifacts.find(({ metadata }) => metadata.requires?.includes(shared.filename))
  if (!start) return artifacts

  // A language needs no other code, and most members need no other language.
  const isLanguage = ({ originFilename }) => /\blocales?\b/.test(originFilename)
  const isAskedFor = ({ metadata, filename }) => metadata.isAsync && start.source.includes(filename)
  const joined = [shared, ...artifacts.filter(piece => isAskedFor(piece) && !isLanguage(piece))]

  const source = joined.map(piece => piece.source).join('\n')
  const version = createHash('md5').update(source).update(start.source).digest('hex')
  const next = {
    ...shared,
    filename: shared.filename.replace(/__common-\w+/, `next-${version}`),
    source,
    metadata: { ...shared.metadata, isAsync: true },
  }
  start.filename = start.filename.replace(/-\w+\.js$/, `-${version}.js`)
  start.metadata.requires = start.metadata.requires.filter(filename => filename !== shared.filename)

  return [...artifacts.filter(piece => !joined.includes(piece)), next].map(piece => ({
    ...piece,
    source: joined.reduce((text, { filename }) => text.replaceAll(filename, next.filename), piece.source),
  }))
}

const { customSerializer } = config.serializer
config.serializer.customSerializer = async (...input) => {
  const output = await customSerializer(...input)
  return output.artifacts ? { ...output, artifacts: loadSharedCodeLater(output.artifacts) } : output
}

module.exports = config
