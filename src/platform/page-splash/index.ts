import type { PageSplash } from './types';

export type { GrowingShape } from './types';

/** Undefined on phones, whose splash screen is a static picture of the system. */
export const pageSplash: PageSplash | undefined = undefined;
