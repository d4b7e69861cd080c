import type { BuildValues } from './types';

const PREFIX = 'build:';

const metas = document.querySelectorAll<HTMLMetaElement>(`meta[name^="${PREFIX}"]`);

/** What the page's server has written into it: `<meta name="build:FEATURE_FLAGS" content="CASHOUT">`. */
export const pageValues: BuildValues = Object.fromEntries(
  Array.from(metas, ({ name, content }) => [name.slice(PREFIX.length), content || undefined]),
);
