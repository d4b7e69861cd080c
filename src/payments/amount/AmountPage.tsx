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
  // Clear the amount of the previous form. A user who returns from the payment page is still in the same form, and
  // keeps the amount.
  useLayoutEffect(() => {
    // React also runs this effect when the user returns from a screen that covered this one. Keep the amount then.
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
