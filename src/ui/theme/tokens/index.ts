import type { SettledTheme } from '../themes';
import { dark } from './dark';
import { type ColorTokenSet, light } from './light';

/**
 * The colours of both themes. Their objects never change, so code that caches styles can compare them to detect a
 * change of the theme.
 */
export const ColorTokens: Record<SettledTheme, ColorTokenSet> = { LIGHT: light, DARK: dark };

export { colors } from './colors';
export { GlobalColors } from './global-colors';
export type { ColorTokenSet } from './light';
export { SPORT_COLORS } from './sport-colors';
export { fonts, graphicsSize } from './typography';
