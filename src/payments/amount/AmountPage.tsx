import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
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
  const hasBegun = useRef(false);
  // What was typed in the last form would be added to. Who comes back from the payment page finds this one as it was.
  useLayoutEffect(() => {
    // A screen that was frozen runs this again, under a withdrawal that still needs its amount.
    if (hasBegun.current) return;
    hasBegun.current = true;
    deleteAmount();
  }, [deleteAmount]);

  return type === 'Deposit' ? (
    <AmountDepositFormContainer paymentMethodId={paymentMethodId} />
  ) : (
    <AmountWithdrawForm />
  );
};
