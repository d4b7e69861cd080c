// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * Three chart bars, the middle one tallest, share one path and so change colour together: one
 * yellow when active, a grey per LIGHT or DARK theme when idle.
 */
export const IconMenuAnalytics = drawing(25, 24, [
  [
    'M11.5 1l2 0c1.1 0 2 .9 2 2l0 18c0 1.12-.92 1.96-2 2l-2 0c-1.1 0-2-.9-2-2l0-18c0-1.12 .92-1.96 2-2zM3.5 7l2 0c1.1 0 2 .9 2 2l0 12c0 1.12-.92 1.96-2 2l-2 0c-1.1 0-2-.9-2-2l0-12c0-1.12 .92-1.96 2-2zM19.5 9l2 0c1.1 0 2 .9 2 2l0 10c0 1.12-.92 1.96-2 2l-2 0c-1.1 0-2-.9-2-2l0-10c0-1.12 .92-1.96 2-2z',
    { active: '#FFC400', idle: { LIGHT: '#B3B3B3', DARK: '#808080' } },
  ],
]);
