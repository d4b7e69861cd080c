import type { BuildValues } from './types';

/** Keeps values such as "/api" unchanged, because browsers add the address of the page's own server. */
export const placeOnServer = (values?: BuildValues) => values;
