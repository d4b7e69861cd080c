import { defaultTransition } from '@/ui/theme/motion';

/** For styles that differ between the two forms of the banner: whatever changes moves to its new value. */
export const collapsing = { transitionProperty: 'all', ...defaultTransition } as const;
