module.exports = (api) => {
  // The default in Jest turns private fields into something that MobX can't make observable classes of.
  const profile = api.env('test') ? { unstable_transformProfile: 'hermes-stable' } : {};
  return { presets: [['babel-preset-expo', profile]] };
};
