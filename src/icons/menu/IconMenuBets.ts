// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * A ticket that changes shape as well as colour with props.isActive. When active, one piece with
 * slits along the tear line is selected. When idle, two halves meeting at x 9.5 replace it, the
 * right one carrying 0.32 and the left one 1. An undefined isActive is falsy, so it selects the
 * halves too.
 */
export const IconMenuBets = drawing(24, 24, [
  [
    'M8.76 2.26l0 3.74c0 .96 1.5 .96 1.5 0l0-3.74 8.24 0c3.2 0 4.74 1.38 4.74 4.64l.02 2.84c-2.98 .04-2.98 4.48 0 4.52l-.02 2.84c0 3.16-1.48 4.64-4.64 4.64l-6 .02-2.34 0 0-3.76c0-.96-1.5-.96-1.5 0l0 3.76-2.36-.02c-3.16 0-4.64-1.48-4.64-4.64l0-2.84c2.96-.04 2.96-4.48 0-4.52l0-2.84c0-3.16 1.48-4.64 4.64-4.64l2.36 0zM9.5 9.26c-.4 0-.74 .34-.74 .74l0 4c0 .4 .34 .76 .74 .76 .4 0 .76-.36 .76-.76l0-4c0-.4-.36-.74-.76-.74z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
    1,
    (props) => props.isActive,
  ],
  [
    'M9.5 2.26l9 0c3.2 0 4.74 1.38 4.74 4.64l.02 2.84c-2.98 .04-2.98 4.48 0 4.52l-.02 2.84c0 3.16-1.48 4.64-4.64 4.64l-6 .02-3.1 0 0-19.5z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
    0.32,
    (props) => !props.isActive,
  ],
  [
    'M9.5 2.26l0 19.5-3.1-.02c-3.16 0-4.64-1.48-4.64-4.64l0-2.84c2.96-.04 2.96-4.48 0-4.52l0-2.84c0-3.16 1.48-4.64 4.64-4.64l3.1 0z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
    1,
    (props) => !props.isActive,
  ],
]);
