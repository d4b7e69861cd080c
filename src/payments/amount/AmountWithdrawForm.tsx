import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useWithdrawalMethod } from '../methods/useWithdrawalMethod';
import { selectCurrentCurrencyListWithdrawalMethod } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { AmountPageBody } from './AmountPageBody';
import { useAmountForm } from './useAmountForm';

export const AmountWithdrawForm = observer(() => {
  useWithdrawalMethod();
  const { navigate } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const { minWithdraw, maxWithdraw } = useAppSelector(selectCurrentCurrencyListWithdrawalMethod);
  const store = (amount: string) => dispatch(actions.setWithdrawalFormData({ amount }));
  const form = useAmountForm(store);

  const send = () =>
    form.submit(({ amount }) => {
      store(amount);
      dispatch(actions.fetchVerificationIdentifier());
      navigate(CommonScreenName.OtpCode);
    });
  return (
    <AmountPageBody
      type="Withdraw"
      title="withdrawal"
      button="withdraw funds"
      control={form}
      minValue={minWithdraw}
      maxValue={maxWithdraw}
      onPress={send}
    />
  );
});
