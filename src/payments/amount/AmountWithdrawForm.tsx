import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { ErrorPayload } from '@/api/errors';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useWithdrawalMethod } from '../methods/useWithdrawalMethod';
import { selectCurrentCurrencyListWithdrawalMethod } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { AmountPageBody } from './AmountPageBody';
import { useAmountForm } from './useAmountForm';
import { WithdrawalRefusal } from './WithdrawalRefusal';

export const AmountWithdrawForm = observer(({ refusal }: { refusal?: ErrorPayload }) => {
  useWithdrawalMethod();
  const { navigate } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const { minWithdraw, maxWithdraw } = useAppSelector(selectCurrentCurrencyListWithdrawalMethod);
  const [hiddenRefusal, hideRefusal] = useState<ErrorPayload>();
  const store = (amount: string) => {
    hideRefusal(refusal);
    dispatch(actions.setWithdrawalFormData({ amount }));
  };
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
    >
      {refusal && refusal !== hiddenRefusal && (
        <WithdrawalRefusal refusal={refusal} onVerify={() => hideRefusal(refusal)} />
      )}
    </AmountPageBody>
  );
});
