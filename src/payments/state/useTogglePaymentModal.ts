import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { balanceProviderActions } from './slice';
import type { EPaymentModalTypes } from './vocabulary';

export const useTogglePaymentModal = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (paymentModalType: EPaymentModalTypes | null) =>
      dispatch(balanceProviderActions.togglePaymentModal({ paymentModalType })),
    [dispatch],
  );
};
