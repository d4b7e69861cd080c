import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import type { ErrorPayload } from '@/api/errors';
import { useInject } from '@/core/ioc';
import { IKeyboardVMTid } from '@/ui/controls/amount-keyboard';
import type { EBalanceFlowTypes } from '../balance-flow-types';
import { AmountDepositFormContainer } from './AmountDepositForm';
import { AmountWithdrawForm } from './AmountWithdrawForm';

interface AmountParams {
  type?: EBalanceFlowTypes;
  paymentMethodId?: string;
  /** Why the server has refused the withdrawal that the user has just tried to make. */
  refusal?: ErrorPayload;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    Amount: AmountParams;
  }
}

type AmountRoute = RouteProp<{ Amount?: AmountParams }>;

export const AmountPage = () => {
  const { type, paymentMethodId, refusal } = useRoute<AmountRoute>().params ?? {};
  const { deleteAmount } = useInject(IKeyboardVMTid);
  const hasBegun = useRef(false);
  // Delete the amount that was typed for an earlier deposit or withdrawal. Keep the amount if the user returns to this
  // form from the payment company's page.
  useLayoutEffect(() => {
    // React also runs this effect when the user returns from a screen that covered this one. Don't delete the amount
    // then.
    if (hasBegun.current) return;
    hasBegun.current = true;
    deleteAmount();
  }, [deleteAmount]);

  return type === 'Deposit' ? (
    <AmountDepositFormContainer paymentMethodId={paymentMethodId} />
  ) : (
    <AmountWithdrawForm refusal={refusal} />
  );
};
