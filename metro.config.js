const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const keys = require('./src/platform/build-config/keys.json');

const config = getDefaultConfig(__dirname);

// The build's values are written into a module that the cache would otherwise keep as it was.
const given = Object.keys(keys).map((key) => process.env[key] ?? '');
config.cacheVersion = [...given, readFileSync(`${__dirname}/app.config.ts`, 'utf8')].join('\n');

const isOurs = (path) => !/[\\/]node_modules[\\/]/.test(path);

// A module of ours runs when something in it is first used, not when a screen that imports it is defined.
const blockList = new Proxy({}, { has: (_, path) => !isOurs(path) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});
// For that, imports become requires. Packages that have a build for each would come twice, with a state of their own.
config.resolver.resolveRequest = ({ resolveRequest, ...context }, name, platform) => {
  // A page can be made one for development later, a phone's app can't: there nobody would reach the gallery.
  if (platform !== 'web' && !process.env.DEVELOPMENT && name.startsWith('@/previews/')) {
    return { type: 'empty' };
  }
  const isESMImport = context.isESMImport || isOurs(context.originModulePath);
  return resolveRequest({ ...context, resolveRequest, isESMImport }, name, platform);
};

// Two bytes a letter instead of six.
config.transformer.minifierConfig.output.ascii_only = false;

// At the first caught error, a browser reads the whole script again that called the code: it must not be this one.
config.serializer.getRunModuleStatement = (id) =>
  `globalThis.document?queueMicrotask(()=>__r(${id})):__r(${id});`;

module.exports = config;
