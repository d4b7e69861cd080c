import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ModalAction } from '@/ui/overlays/modal';
import { useClearBasket } from './useClearBasket';

/** Asks for confirmation before the whole bet slip is cleared. */
export const DeleteBasketEvents = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const clear = useClearBasket();
  return (
    <ModalAction
      title={get('delete events title')}
      subtitle={get('delete events subtitle')}
      buttons={[
        { text: get('delete all events'), type: 'NEGATIVE', onPress: clear },
        { text: get('cancel'), type: 'DEFAULT' },
      ]}
    />
  );
});
