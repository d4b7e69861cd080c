import { useAppDispatch } from '@/core/store';
import { lineProviderActions } from './slice';

/** Lifts the filters of coming events. */
export const useResetLineFilter = () => {
  const dispatch = useAppDispatch();
  return () => void dispatch(lineProviderActions.resetLineFilter());
};
