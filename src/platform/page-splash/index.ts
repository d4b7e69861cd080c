import type { PageSplash } from './types';

export type { GrowingShape } from './types';

/** Undefined on phones, because the operating system shows their splash screen. */
export const pageSplash: PageSplash | undefined = undefined;
