import { defaultTransition } from '@/ui/theme/motion';

/** Animates all style changes when the event page's header collapses or expands. */
export const collapsing = { transitionProperty: 'all', ...defaultTransition } as const;
