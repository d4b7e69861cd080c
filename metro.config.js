const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { require: load } = require('tsx/cjs/api');
const keys = require('./src/platform/build-config/keys.json');

// If this token is set, releases upload source maps to Sentry, so that crash reports show the original code. Sentry's
// configuration gives each script and its source map the same id.
const getConfig = process.env.SENTRY_AUTH_TOKEN
  ? require('@sentry/react-native/metro').getSentryExpoConfig
  : getDefaultConfig;
const config = getConfig(__dirname);

// Modules in Metro's cache contain values from environment variables and configuration files. `cacheVersion` consists
// of these values, so that Metro builds all modules again when one of them changes.
const given = ['RELEASE_FOR', ...Object.keys(keys)].map((key) => process.env[key]);
const sources = ['app.config.ts', 'package.json', 'src/platform/build-config/keys.json'];
const texts = sources.map((path) => readFileSync(`${__dirname}/${path}`, 'utf8'));
config.cacheVersion = JSON.stringify([given, texts]);

const isOurs = (path) => !/[\\/]node_modules[\\/]/.test(path);

// To start the app faster, our modules load an import only when they first use it. The block list contains all packages
// in `node_modules`, which load their imports immediately.
const blockList = new Proxy({}, { has: (_, path) => !isOurs(path) });
const transform = { experimentalImportSupport: true, inlineRequires: { blockList } };
const { readBuildValues } = load('./src/platform/build-config/read-values.ts', __filename);
config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  // Refuse to bundle a release for phones if the addresses of its servers are missing.
  if (!dev && platform !== 'web') readBuildValues({ ...process.env, RELEASE_FOR: 'phones' });
  return { transform };
};

// Some packages have one build for `import` and another for `require`. Our modules must use the first one, although
// Metro turns their imports into `require`. Otherwise, the app would contain both builds, each with its own state.
config.resolver.resolveRequest = ({ resolveRequest, ...context }, name, platform) => {
  // Leave the component gallery out of phone builds for users, who can't open it. Browser builds keep it, because a web
  // server can turn on development mode by a tag in the app's HTML page.
  if (platform !== 'web' && !process.env.DEVELOPMENT && name.startsWith('@/previews/')) {
    return { type: 'empty' };
  }
  const isESMImport = context.isESMImport || isOurs(context.originModulePath);
  return resolveRequest({ ...context, resolveRequest, isESMImport }, name, platform);
};

// Don't escape non-Latin letters, because an escaped letter takes six bytes instead of two.
config.transformer.minifierConfig.output.ascii_only = false;

// Shorten the scripts twice, because the first pass makes more code unnecessary, which only a second one can remove.
config.transformer.minifierConfig.compress.passes = 2;

// Start the app in a microtask, not directly from the bundle's top-level code. Otherwise, this code would be part of
// the first error's stack trace, and to create it, browsers would parse the whole bundle again.
config.serializer.getRunModuleStatement = (id) =>
  `globalThis.document?queueMicrotask(()=>__r(${id})):__r(${id});`;

module.exports = config;
