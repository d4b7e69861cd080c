import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ErrorPayload } from '@/api/errors';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { InputMessage } from '@/ui/controls/input';
import { useWithdrawalMethod } from '../methods/useWithdrawalMethod';
import { selectCurrentCurrencyListWithdrawalMethod } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { RefusalHelp, useFailureText } from '../withdrawal/explain-failure';
import { AmountPageBody } from './AmountPageBody';
import { useAmountForm } from './useAmountForm';

interface WithdrawalRefusalProps {
  refusal: ErrorPayload;
  /** Called when the user starts to verify their identity. */
  onVerify: () => void;
}

/** Explains below the amount why the server has refused the withdrawal. */
const WithdrawalRefusal = observer(({ refusal, onVerify }: WithdrawalRefusalProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const text = useFailureText(refusal);
  return (
    <View style={styles.block}>
      <View role="alert" style={styles.reason}>
        <InputMessage isError message={text && get(text.subtitle ?? text.title)} />
      </View>
      <RefusalHelp refusal={refusal} onVerify={onVerify} />
    </View>
  );
});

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

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 12 },
  reason: { alignItems: 'center' },
});
