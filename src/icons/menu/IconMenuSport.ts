// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * The side pieces and stand form the first shape, the main body the second. Both take the same
 * colours, but the first also switches its third value, 1 when active and 0.32 when idle, so it
 * can differ from the body.
 */
export const IconMenuSport = drawing(24, 24, [
  [
    'M2.5 5c.84-.06 1.8 .16 1.8 1.2l0 3.6c0 .68-.54 1.16-1.2 1.2-.84 .06-1.8-.16-1.8-1.2l0-3.6c0-.68 .54-1.16 1.2-1.2zM21.5 5c.84-.06 1.8 .16 1.8 1.2l0 3.6c0 .68-.54 1.16-1.2 1.2-.84 .06-1.8-.16-1.8-1.2l0-3.6c0-.68 .54-1.16 1.2-1.2zM11.3 14.76l2 0 0 4 1.2 0c1.36 0 2.54 1.18 2.54 2.54l.02 1.46-9.5 0 0-1.46c0-1.36 1.18-2.54 2.54-2.54l1.2 0 0-4z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
    { active: 1, idle: 0.32 },
  ],
  [
    'M8.6 1.26l7.5 0c1.58 0 2.94 1.36 2.94 2.94l0 5c.02 3.12-2.58 5.52-5.64 5.56l-2.3-.02c-3 0-5.54-2.54-5.54-5.54l0-5c0-1.68 1.42-2.92 3.04-2.94z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
  ],
]);
