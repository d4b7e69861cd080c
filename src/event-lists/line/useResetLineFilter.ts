import { useAppDispatch } from '@/core/store';
import { lineProviderActions } from './slice';

/** Returns a function that resets the filters of upcoming events. */
export const useResetLineFilter = () => {
  const dispatch = useAppDispatch();
  return () => void dispatch(lineProviderActions.resetLineFilter());
};
