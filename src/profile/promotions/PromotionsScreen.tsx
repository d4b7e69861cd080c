import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { TitledPage } from '../page/TitledPage';

/** Where current promotions will stand. */
export const PromotionsScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <TitledPage title="promotions">
      <NoDataComponent icon="GiftFilled" title={get('display of current promotions')} />
    </TitledPage>
  );
});
