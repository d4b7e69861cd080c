import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectAccountUser } from '../account-state';
import { favouritesProviderActions as actions, reducer, sliceKey } from './slice';
import { favouritesProviderSaga } from './workflow';

/** Keeps the signed-in user's favourite events. */
export const useFavouritesProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: favouritesProviderSaga });
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectAccountUser);
  const userId = user?.id;

  useEffect(() => {
    if (userId) return () => void dispatch(actions.forgetFavouriteEvents());
  }, [dispatch, userId]);

  useEffect(() => {
    if (user) dispatch(actions.fetchFavouriteEventsIds());
  }, [dispatch, user]);
};
