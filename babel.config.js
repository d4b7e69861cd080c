/** Turns `import()` into `require()`, because Jest can't load modules dynamically. */
const requireDynamicImports = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

/** Leaves the source text of worklets out of browser builds. Only phones need it, to run worklets on another thread. */
const workletsInBrowser = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // By default, Expo's Babel preset would compile private fields (`#name`) for tests in a way that breaks observable
  // MobX classes.
  const profile = isTest ? { unstable_transformProfile: 'hermes-stable' } : {};
  return {
    presets: [['babel-preset-expo', { ...profile, web: { reanimated: false, worklets: false } }]],
    plugins: [...(isTest ? [requireDynamicImports] : []), ...(isWeb ? [workletsInBrowser] : [])],
  };
};
