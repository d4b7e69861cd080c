import type { SettledTheme } from '../themes';
import { dark } from './dark';
import { type ColorTokenSet, light } from './light';

/** Two fixed objects: whoever keeps something made from a set compares the set itself to see a theme change. */
export const ColorTokens: Record<SettledTheme, ColorTokenSet> = { LIGHT: light, DARK: dark };

export { colors } from './colors';
export { GlobalColors } from './global-colors';
export type { ColorTokenSet } from './light';
export { SPORT_COLORS } from './sport-colors';
export { fonts, graphicsSize } from './typography';
