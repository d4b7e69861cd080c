import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  getMessagesPageFetchItems,
  getMessagesPageHasMore,
  getMessagesPagePagination,
} from '../messages/selectors';
import { messagesProviderActions as actions } from '../messages/slice';
import { ENotificationLayouts } from '../messages/state';
import { PARTICULAR_FETCH_MESSAGE_PROPS } from './filters';

const layoutType = ENotificationLayouts.NOTIFICATIONS_PAGE;

/** Loads the first page of the user's messages, and returns a function that loads the next one. */
export const usePages = () => {
  const dispatch = useAppDispatch();
  const pagination = useAppSelector(getMessagesPagePagination);
  const hasMore = useAppSelector(getMessagesPageHasMore);
  const { loading, error } = useAppSelector(getMessagesPageFetchItems);

  const fetchPage = useCallback(() => {
    const { offset, limit } = pagination;
    const req = { offset, limit, from: '', to: '', ...PARTICULAR_FETCH_MESSAGE_PROPS.ALL };
    dispatch(actions.fetchMessages({ layoutType, req }));
  }, [dispatch, pagination]);

  useEffect(() => void dispatch(actions.clearMessages({ layoutType })), [dispatch]);
  // When the user opens the screen again, this effect runs twice: first with the old `pagination`, and then with the
  // one that `clearMessages` has reset. The second request, for the first page, cancels the first one.
  useEffect(fetchPage, [fetchPage]);

  return () => {
    if (loading) return;
    if (error) fetchPage();
    else if (hasMore) dispatch(actions.setPaginationPage({ offset: pagination.offset + pagination.limit }));
  };
};
