import { defaultTransition } from '@/ui/theme/motion';

/** Animates all style changes when the banner collapses or expands. */
export const collapsing = { transitionProperty: 'all', ...defaultTransition } as const;
