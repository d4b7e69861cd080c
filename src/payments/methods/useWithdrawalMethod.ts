import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { describeMethod } from '../state/methods';
import { selectWithdrawalMethods } from '../state/selectors';

/**
 * Closes a withdrawal screen if its payment method isn't offered any more, or asks for something else. Otherwise, the
 * withdrawal would use another method, because the store selects one by itself.
 */
export const useWithdrawalMethod = () => {
  const { goBack } = useInject(INavigationServiceTid);
  const method = useAppSelector((state) => describeMethod(selectWithdrawalMethods(state)));
  const [ownMethod] = useState(method);
  useFocusEffect(
    useCallback(() => {
      if (method !== ownMethod) goBack();
    }, [method, ownMethod, goBack]),
  );
};
