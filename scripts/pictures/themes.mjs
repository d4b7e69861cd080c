import { sketchOf } from '../../src/profile/appearance/theme-sketch.ts';

/** A sketch of the app in each theme, three times as large as the settings show it. */
export const themes = ['light', 'dark'].map((theme) => ({
  path: `themes/${theme}.png`,
  width: 228,
  height: 372,
  svg: `<svg width="228" height="372" viewBox="4 4 76 124">${sketchOf(theme, theme)
    .shapes.map(([path, color]) => `<path d="${path}" fill="${color}"/>`)
    .join('')}</svg>`,
}));
