import type { BuildValues } from './types';

/** Leaves paths as they are, because browsers resolve them relative to the page. */
export const placeOnServer = (values?: BuildValues) => values;
