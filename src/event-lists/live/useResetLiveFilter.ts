import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectFilterIsTop } from './selectors';
import { liveContainerActions } from './slice';

/** Returns a function that resets the filter of live events. Undefined if the filter isn't set. */
export const useResetLiveFilter = () => {
  const dispatch = useAppDispatch();
  const isTop = useAppSelector(selectFilterIsTop);
  return isTop ? () => void dispatch(liveContainerActions.toggleFilterIsTop()) : undefined;
};
