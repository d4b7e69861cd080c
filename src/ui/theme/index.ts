export { useSubTheme, useTokenSubTheme } from './hooks';
export { makeStyleSheetFromTheme } from './style-factory';
export { makeSubThemeTable } from './sub-theme-table';
export { type SettledTheme, StatusBarTheme } from './themes';
export {
  type ColorTokenSet,
  ColorTokens,
  colors,
  fonts,
  GlobalColors,
  graphicsSize,
  SPORT_COLORS,
} from './tokens';
