// Drawn by scripts/icons/shapes/sport/games-and-rest.mjs.
import { drawing } from '../frame';

/**
 * A list with a play mark: four rounded bars and a triangle. The bars at y 12 and 16 are 9 units
 * long, against 16 and 20 for the others, which leaves room for the triangle from x 15. All five
 * shapes repeat the same colours, so a colour change must be made in each.
 */
export const IconSportSelect = drawing(24, 24, [
  [
    'M2 4l16 0c1.28 0 1.34 1.9 0 2l-16 0c-1.28 0-1.34-1.9 0-2z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M2 12l9 0c1.28 0 1.34 1.9 0 2l-9 0c-1.28 0-1.34-1.9 0-2z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M2 16l9 0c1.28 0 1.34 1.9 0 2l-9 0c-1.28 0-1.34-1.9 0-2z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M2 8l20 0c1.28 0 1.34 1.9 0 2l-20 0c-1.28 0-1.34-1.9 0-2z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
  [
    'M16 12c.14 0 .28 .02 .4 .08l4.64 2.02c.74 .32 .74 1.48 0 1.8l-4.64 2.02c-.12 .06-.26 .08-.4 .08-.54 0-1-.46-1-1l0-4c0-.54 .46-1 1-1z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } },
  ],
]);
