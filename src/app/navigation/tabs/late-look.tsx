import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { StandInProvider, useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { LookOfTab } from './look-of-tab';

/** By itself, or the whole tab would be drawn each time it comes in sight. */
const SightWatcher = ({ look }: { look: LookOfTab }) => {
  const isInSight = useIsFocused();
  useLayoutEffect(() => look.setInSight(isInSight), [look, isInSight]);
  return null;
};

/** All tabs at once would take a second to change their theme or language: those out of sight do it afterwards. */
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
