import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ModalAction } from '@/ui/overlays/modal';
import { IQuickBetServiceTid } from '../services/quick-bet-service';
import { basketProviderActions } from '../state/slice';

/**
 * Asks the user whether to clear the bet slip and turn on quick bets, which are placed by a long press on an odds
 * button.
 */
export const EnableQuickBet = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { toggleQuickBet } = useInject(IQuickBetServiceTid);
  const dispatch = useAppDispatch();
  const clear = () => {
    dispatch(basketProviderActions.deleteBasket());
    toggleQuickBet();
  };
  return (
    <ModalAction
      title={get('clear basket')}
      subtitle={get('clear basket for quick bet')}
      buttons={[
        { text: get('clear basket'), type: 'DEFAULT', onPress: clear },
        { text: get('cancel'), type: 'NEGATIVE' },
      ]}
    />
  );
});
