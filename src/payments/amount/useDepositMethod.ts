import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { isNumeric } from '@/core/amounts/numbers';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectPaymentMethods } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';

/** "12" and "card-12" are both the method 12. */
const readMethodId = (text?: string) => {
  const id = text?.split('-').at(-1);
  return id && isNumeric(id) ? Number(id) : undefined;
};

/** For a screen that makes a deposit by the given method, or by the one chosen before. It takes its payment along. */
export const useDepositMethod = (paymentMethodId?: string) => {
  const { goBack } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const given = readMethodId(paymentMethodId);
  // By its id: the methods themselves come anew with each token.
  const methodId = useAppSelector((state) => {
    const { items, selectedId } = selectPaymentMethods(state);
    return items.find(({ id }) => id === (given ?? selectedId))?.id;
  });

  useEffect(() => {
    if (given !== undefined) dispatch(actions.handleChangePaymentMethod(given));
  }, [dispatch, given]);

  useFocusEffect(
    useCallback(() => {
      if (methodId === undefined) goBack();
      return () => {
        dispatch(actions.resetPaymentData());
      };
    }, [dispatch, goBack, methodId]),
  );
};
