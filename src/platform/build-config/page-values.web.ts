import type { BuildValues } from './types';

const PREFIX = 'build:';

const metas = document.querySelectorAll<HTMLMetaElement>(`meta[name^="${PREFIX}"]`);

/**
 * The values that the web server has added to the page, such as `<meta name="build:FEATURE_FLAGS" content="CASHOUT">`.
 */
export const pageValues: BuildValues = Object.fromEntries(
  Array.from(metas, ({ name, content }) => [name.slice(PREFIX.length), content || undefined]),
);
