/** Makes Jest, which can't load modules later, require them. */
const requireLaterModules = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

/** For browsers it leaves out the source texts that phones need to run worklets on another thread. */
const workletsInBrowser = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // The default in Jest turns private fields into something that MobX can't make observable classes of.
  const profile = isTest ? { unstable_transformProfile: 'hermes-stable' } : {};
  return {
    presets: [['babel-preset-expo', { ...profile, web: { reanimated: false, worklets: false } }]],
    plugins: [...(isTest ? [requireLaterModules] : []), ...(isWeb ? [workletsInBrowser] : [])],
  };
};
