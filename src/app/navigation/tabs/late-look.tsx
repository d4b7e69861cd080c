import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { StandInProvider, useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { LookOfTab } from './look-of-tab';

/** Watches the focus in a component of its own, so that the whole tab doesn't render each time it becomes visible. */
const SightWatcher = ({ look }: { look: LookOfTab }) => {
  const isInSight = useIsFocused();
  useLayoutEffect(() => look.setInSight(isInSight), [look, isInSight]);
  return null;
};

/** Delays a new theme or language in hidden tabs, because changing all tabs at once would take a second. */
export const withLateLook = (Screen: ComponentType) => () => {
  const theme = useInject(ISubThemeServiceTid);
  const localization = useInject(ILocalizationServiceTid);
  const [look] = useState(() => new LookOfTab(theme, localization));
  useEffect(() => look.follow(), [look]);
  return (
    <StandInProvider standIns={look.standIns}>
      <SightWatcher look={look} />
      <Screen />
    </StandInProvider>
  );
};
