import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { StandInProvider, useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { TabAppearance } from './tab-appearance';

/**
 * Stores whether the tab is visible. This is a component of its own, so that the rest of the tab doesn't re-render when
 * the user opens it.
 */
const FocusWatcher = ({ appearance }: { appearance: TabAppearance }) => {
  const isVisible = useIsFocused();
  useLayoutEffect(() => appearance.setVisible(isVisible), [appearance, isVisible]);
  return null;
};

/**
 * Gives a tab its own copy of the theme and language. While the tab is hidden, its copy changes later than the app's
 * settings, because updating all tabs at once would take a second.
 */
export const withTabAppearance = (Screen: ComponentType) => () => {
  const theme = useInject(ISubThemeServiceTid);
  const localization = useInject(ILocalizationServiceTid);
  const [appearance] = useState(() => new TabAppearance(theme, localization));
  useEffect(() => appearance.follow(), [appearance]);
  return (
    <StandInProvider standIns={appearance.standIns}>
      <FocusWatcher appearance={appearance} />
      <Screen />
    </StandInProvider>
  );
};
