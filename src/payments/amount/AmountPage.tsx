import { type RouteProp, useRoute } from '@react-navigation/native';
import type { EBalanceFlowTypes } from '../balance-flow-types';
import { AmountDepositFormContainer } from './AmountDepositFormContainer';
import { AmountWithdrawForm } from './AmountWithdrawForm';

type AmountRoute = RouteProp<{ Amount?: { type?: EBalanceFlowTypes; paymentMethodId?: string } }>;

export const AmountPage = () => {
  const { type, paymentMethodId } = useRoute<AmountRoute>().params ?? {};
  return type === 'Deposit' ? (
    <AmountDepositFormContainer paymentMethodId={paymentMethodId} />
  ) : (
    <AmountWithdrawForm />
  );
};
