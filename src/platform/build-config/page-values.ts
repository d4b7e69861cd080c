import type { BuildValues } from './types';

/** Always empty on phones. Only a web page can contain values that were added after the build. */
export const pageValues: BuildValues = {};
