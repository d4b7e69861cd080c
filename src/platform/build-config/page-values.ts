import type { BuildValues } from './types';

/** Only a page can be changed after the build. */
export const pageValues: BuildValues = {};
