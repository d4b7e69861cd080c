// Replaces the packages that need a phone, which Node can't load. The measured code imports some of them, but doesn't
// use them.
const Module = require('node:module');

// Metro defines this variable in the app.
globalThis.__DEV__ = false;

/** Stands for any value: each property and each call returns this placeholder again. */
const nothing = new Proxy(() => nothing, {
  get: (_target, name) => (name === '__esModule' ? undefined : nothing),
});

const load = Module._load;
Module._load = (name, ...rest) =>
  /(^|\/)(expo|react-native)(\/|-|$)/.test(name) ? nothing : load(name, ...rest);
