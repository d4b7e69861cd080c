import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectFilterIsTop } from './selectors';
import { liveContainerActions } from './slice';

/** Lifts the filter of live events; nothing when it isn't set. */
export const useResetLiveFilter = () => {
  const dispatch = useAppDispatch();
  const isTop = useAppSelector(selectFilterIsTop);
  return isTop ? () => void dispatch(liveContainerActions.toggleFilterIsTop()) : undefined;
};
