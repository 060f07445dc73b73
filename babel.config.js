module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  const isTest = api.env('test')

  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}]],
    plugins: [
      // In a browser worklets run in place: leave out their source text (300 KB).
      // Not under Jest: the plugin writes into its options, which defeats Jest's transform cache.
      isWeb && ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
      // Jest cannot run import().
      isTest && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  }
}
