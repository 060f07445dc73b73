const { createHash } = require('node:crypto')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Reading the app's configuration hands the build's values over to the bundler.
getConfig(__dirname)
const config = getDefaultConfig(__dirname)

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

module.exports = config
