import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { globalConfig } from '@/core/config';
import { LayoutTheme } from '@/core/wire';
import { restartApp } from '@/platform/restart';

/**
 * Restarts the app when the system switches between light and dark, because the app reads this setting only at the
 * start.
 */
export const useSystemThemeReloaderWithSubTheme = (chosen: LayoutTheme) => {
  const [schemeAtStart] = useState(Appearance.getColorScheme);
  useEffect(() => {
    if (!globalConfig.FEATURE_FLAGS.AUTOMATIC_THEME_UPDATE || chosen !== LayoutTheme.Unknown) return;
    const subscription = Appearance.addChangeListener(({ colorScheme }) => {
      if (colorScheme && colorScheme !== schemeAtStart) restartApp();
    });
    return () => subscription.remove();
  }, [chosen, schemeAtStart]);
};
