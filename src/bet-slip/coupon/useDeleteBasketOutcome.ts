import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { basketProviderActions } from '../state/slice';

export const useDeleteBasketOutcome = (outcomeId: string) => {
  const dispatch = useAppDispatch();
  return useCallback(
    () => dispatch(basketProviderActions.deleteBasketOutcome({ outcomeId })),
    [dispatch, outcomeId],
  );
};
