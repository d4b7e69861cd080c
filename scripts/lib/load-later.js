const load = require('expo/internal/async-require-module');

let isSharedHere = false;

/**
 * What `import()` becomes. The build tells in `sharedCode` which script holds the modules that several later ones
 * need, and which those are: it comes before them, not with the first script.
 */
const loadLater = (id, paths, name) => {
  const { script, users } = globalThis.sharedCode ?? {};
  const path = paths?.[id];
  if (isSharedHere || !script || (path && !users.includes(path))) return load(id, paths, name);
  load.prefetch(id, paths, name);
  return globalThis.__loadBundleAsync(script).then(() => {
    isSharedHere = true;
    return load(id, paths, name);
  });
};

module.exports = Object.assign(loadLater, load);
