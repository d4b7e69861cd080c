import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { TopBar } from '@/ui/header';
import { ScreenContainer } from '@/ui/screen';

/** Stands where a feature's screen will be. */
export const ComingScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { canGoBack } = useInject(INavigationServiceTid);
  return (
    <ScreenContainer hasTopInset>
      <TopBar back={canGoBack} />
      <AlertComponent
        type="SECONDARY"
        icon="Wrench"
        title={get('page under development')}
        subtitle={get('page under development and will be available later')}
        containerStyle={{ justifyContent: 'center' }}
      />
    </ScreenContainer>
  );
});
