import { useInject } from '@/core/ioc';
import { ISubThemeServiceTid } from './sub-theme-service';
import type { SettledTheme } from './themes';

/**
 * Returns the colours of the current theme. The calling component must be an `observer` to re-render when the theme
 * changes.
 */
export const useTokenSubTheme = () => useInject(ISubThemeServiceTid).colorMap;

/** Returns a component's styles for the current theme. */
export const useSubTheme = <Row>(table: Record<SettledTheme, Row>): Row =>
  table[useInject(ISubThemeServiceTid).currentSubThemeSettled];
