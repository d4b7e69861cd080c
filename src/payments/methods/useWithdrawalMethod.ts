import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { selectCurrentWithdrawalMethod } from '../state/selectors';

/**
 * Closes a withdrawal screen if its payment method isn't offered any more. Otherwise, the withdrawal would use another
 * method, because the store selects one by itself.
 */
export const useWithdrawalMethod = () => {
  const { goBack } = useInject(INavigationServiceTid);
  const methodId = useAppSelector((state) => selectCurrentWithdrawalMethod(state)?.id);
  const [ownId] = useState(methodId);
  useFocusEffect(
    useCallback(() => {
      if (methodId !== ownId) goBack();
    }, [methodId, ownId, goBack]),
  );
};
