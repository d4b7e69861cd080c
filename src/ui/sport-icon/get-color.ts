import { LayoutTheme } from '@/core/wire';
import type { SettledTheme } from '@/ui/theme';
import { SPORT_COLOR_GROUPS } from './color-groups';
import {
  ESportIconColorView,
  SPORT_ICON_COLORS_VIEW_DARK_THEME,
  SPORT_ICON_COLORS_VIEW_LIGHT_THEME,
} from './color-tables';

const getSportIconColorsView = (theme: SettledTheme) =>
  theme === LayoutTheme.Dark ? SPORT_ICON_COLORS_VIEW_DARK_THEME : SPORT_ICON_COLORS_VIEW_LIGHT_THEME;

/** Returns the colours of a sport by its code. Unknown sports are brown. */
export const getColor = (code?: string, theme: SettledTheme = LayoutTheme.Light) =>
  getSportIconColorsView(theme)[SPORT_COLOR_GROUPS[code ?? ''] ?? ESportIconColorView.BROWN];
