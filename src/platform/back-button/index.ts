import type { WayBack } from './types';

/** On a phone the navigation container listens to the system's own way back. */
export const watchBrowserBack = (_wayBack: WayBack) => () => {};
