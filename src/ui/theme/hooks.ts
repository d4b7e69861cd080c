import { useInject } from '@/core/ioc';
import { ISubThemeServiceTid } from './sub-theme-service';
import type { SettledTheme } from './themes';

/** The colours of the settled theme. Its reader is an `observer`, or it keeps the old ones after a switch. */
export const useTokenSubTheme = () => useInject(ISubThemeServiceTid).colorMap;

/** The settled theme's row of a component's table of ready-made styles. */
export const useSubTheme = <Row>(table: Record<SettledTheme, Row>): Row =>
  table[useInject(ISubThemeServiceTid).currentSubThemeSettled];
