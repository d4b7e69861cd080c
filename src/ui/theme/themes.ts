import { LayoutTheme } from '@/core/wire';

/** What a screen is drawn in: the choice to follow the system is settled before anyone draws. */
export type SettledTheme = typeof LayoutTheme.Light | typeof LayoutTheme.Dark;

/** The status bar's content over each theme. */
export const StatusBarTheme: Record<SettledTheme, 'light-content' | 'dark-content'> = {
  [LayoutTheme.Dark]: 'light-content',
  [LayoutTheme.Light]: 'dark-content',
};
