// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * A house whose arched doorway is part of the outer outline, open at the bottom, so it needs no
 * separate cut-out; both colours are given by name.
 */
export const IconMenuHome = drawing(24, 24, [
  [
    'M15.1 22.76l0-6.76c0-1.64-1.36-3-3-3-1.64 0-3 1.36-3 3l0 6.76-6.2-.02c-.82 0-1.54-.72-1.54-1.54l0-11.6c0-.82 .34-1.62 .94-2.2l6.1-5.7c.54-.5 1.28-.76 2-.76l3.4 0c.72 0 1.46 .26 2 .76l6.1 5.7c.6 .58 .96 1.38 .96 2.2l-.02 11.6c0 .82-.72 1.54-1.54 1.54l-6.2 .02z',
    { active: 'Surface.AccentPrimary', idle: 'Content.Light' },
  ],
]);
