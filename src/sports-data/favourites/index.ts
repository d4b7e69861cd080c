import { useEffect } from 'react';
import { selectAccountUser } from '@/account/provider/selectors';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { favouritesProviderActions as actions, reducer, sliceKey } from './slice';
import { favouritesProviderSaga } from './workflow';

/** Registers the Redux slice for favourite events, and loads these events after a log-in. */
export const useFavouritesProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: favouritesProviderSaga });
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectAccountUser);

  useEffect(() => {
    if (user) dispatch(actions.fetchFavouriteEventsIds());
  }, [dispatch, user]);
};
