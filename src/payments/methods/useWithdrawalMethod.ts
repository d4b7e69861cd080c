import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { selectCurrentWithdrawalMethod } from '../state/selectors';

/**
 * For a screen of a withdrawal: goes back once its method is no longer offered. Another one is chosen by then, and the
 * money would leave by that.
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
