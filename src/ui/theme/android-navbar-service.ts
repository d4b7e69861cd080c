import { createToken } from '@/core/ioc';
import { paintNavigationBar, setNavigationBarHidden } from '@/platform/system-bars';
import type { SettledTheme } from './themes';
import { GlobalColors } from './tokens';

const barColors: Record<SettledTheme, [color: string, buttons: 'light' | 'dark']> = {
  DARK: [GlobalColors.$Base[90], 'light'],
  LIGHT: [GlobalColors.$Base[0], 'dark'],
};

export class AndroidNavbarService {
  setNavbarBgc = (theme: SettledTheme) => paintNavigationBar(...barColors[theme]);
  hideNavbar = () => setNavigationBarHidden(true);
  showNavbar = () => setNavigationBarHidden(false);
}

export const IAndroidNavbarServiceTid = createToken<AndroidNavbarService>('IAndroidNavbarService');
