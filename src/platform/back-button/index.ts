import type { BackNavigation } from './types';

/** Does nothing on phones, where the navigation library handles the system's back button. */
export const watchBrowserBack = (_navigation: BackNavigation) => () => {};
