import { LayoutTheme } from '@/core/wire';

/** The themes that can be drawn. `UNKNOWN` has already been replaced by the system's theme. */
export type SettledTheme = typeof LayoutTheme.Light | typeof LayoutTheme.Dark;

/** The colour of the status bar's texts and icons for each theme. */
export const StatusBarTheme: Record<SettledTheme, 'light-content' | 'dark-content'> = {
  [LayoutTheme.Dark]: 'light-content',
  [LayoutTheme.Light]: 'dark-content',
};
