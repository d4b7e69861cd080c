import type { BuildValues } from './types';

/**
 * Settings that a web server has added to the app's page, such as feature flags. Always empty on phones, because the
 * app isn't a web page there.
 */
export const pageValues: BuildValues = {};
