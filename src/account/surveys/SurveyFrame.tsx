import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NavBar, NavigationBack } from '@/ui/header';
import { NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';

type SurveyFrameProps = PropsWithChildren<{ hasTopInset?: boolean }>;

export const SurveyFrame = observer(({ hasTopInset, children }: SurveyFrameProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const backgroundColor = useTokenSubTheme().Surface.BgSecondary;
  return (
    <ScreenContainer
      hasTopInset={hasTopInset}
      topInsetColor={backgroundColor}
      hasBottomInset
      bottomInsetColor={backgroundColor}
      style={{ backgroundColor }}
    >
      <NavBar
        leftComponent={<NavigationBack exit />}
        centerComponent={<NavigationTitleHeader title={get('quiz')} />}
      />
      {children}
    </ScreenContainer>
  );
});
