import type { PageSplash } from './types';

export type { GrowingMark } from './types';

/** A phone's own splash is a picture that stands still. */
export const pageSplash: PageSplash | undefined = undefined;
