// Node can't load the packages that reach a device. What is measured uses none, but its imports may ask for some.
const Module = require('node:module');

/** Whatever is read from it or called on it gives itself. */
const nothing = new Proxy(() => nothing, {
  get: (_target, name) => (name === '__esModule' ? undefined : nothing),
});

const load = Module._load;
Module._load = (name, ...rest) =>
  /(^|\/)(expo|react-native)(\/|-|$)/.test(name) ? nothing : load(name, ...rest);
