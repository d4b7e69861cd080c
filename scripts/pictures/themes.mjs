import { sketchOf } from '../../src/profile/appearance/theme-sketch.ts';

/** The sketch without the room for its frame, three times as large as it is shown. */
export const themes = ['light', 'dark'].map((theme) => ({
  path: `themes/${theme}.png`,
  width: 228,
  height: 372,
  svg: `<svg width="228" height="372" viewBox="4 4 76 124">${sketchOf(theme, theme)
    .shapes.map(([path, color]) => `<path d="${path}" fill="${color}"/>`)
    .join('')}</svg>`,
}));
