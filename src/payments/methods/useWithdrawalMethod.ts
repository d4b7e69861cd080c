import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { selectCurrentWithdrawalMethod } from '../state/selectors';

/**
 * Goes back from a withdrawal screen when its method isn't offered any more. The store selects another method then,
 * and the withdrawal would use that one.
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
