import type { BuildValues } from './types';

/** The page's own server is meant, and what a phone needs changes nothing. */
export const placeOnServer = (values?: BuildValues) => values;
