import { observer } from 'mobx-react-lite';
import { formatAmountLocaleString } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { ModalAction } from '@/ui/overlays/modal';
import { selectCurrentCashout } from '../cash-out/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';

/** Asks the user to confirm the cash-out of a bet at the visible price. */
export const CashoutModal = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const currency = useGetCurrencyIcon();
  const value = useAppSelector(selectCurrentCashout)?.amount;
  return (
    <ModalAction
      title={get('sale bet')}
      subtitle={get('sale bet suggestion', { amount: formatAmountLocaleString({ value, currency }) })}
      buttons={[
        { text: get('sell bet'), type: 'DEFAULT', onPress: () => dispatch(actions.makeCashout()) },
        { text: get('cancel'), type: 'DEFAULT', onPress: () => dispatch(actions.unsetCurrentCashout()) },
      ]}
    />
  );
});
