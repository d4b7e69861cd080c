import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useInject } from '@/core/ioc';
import { IKeyboardVMTid } from '@/ui/controls/amount-keyboard';
import type { EBalanceFlowTypes } from '../balance-flow-types';
import { AmountDepositFormContainer } from './AmountDepositFormContainer';
import { AmountWithdrawForm } from './AmountWithdrawForm';

interface AmountParams {
  type?: EBalanceFlowTypes;
  paymentMethodId?: string;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    Amount: AmountParams;
  }
}

type AmountRoute = RouteProp<{ Amount?: AmountParams }>;

export const AmountPage = () => {
  const { type, paymentMethodId } = useRoute<AmountRoute>().params ?? {};
  const { deleteAmount } = useInject(IKeyboardVMTid);
  // What was typed in the last form would be added to. Who comes back from the payment page finds this one as it was.
  useLayoutEffect(deleteAmount, [deleteAmount]);

  return type === 'Deposit' ? (
    <AmountDepositFormContainer paymentMethodId={paymentMethodId} />
  ) : (
    <AmountWithdrawForm />
  );
};
