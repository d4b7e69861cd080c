import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { TitledPage } from '../page/TitledPage';

/** The page for current promotions. It is still empty. */
export const PromotionsScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <TitledPage title="promotions">
      <NoDataComponent icon="GiftFilled" title={get('display of current promotions')} />
    </TitledPage>
  );
});
