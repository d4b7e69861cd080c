import { useInterval } from '@/core/hooks/useInterval';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { useIsUserKnown } from '../useIsUserKnown';
import { messagesProviderActions, reducer, sliceKey } from './slice';
import { messagesProviderSaga } from './workflow';

const COUNTS_INTERVAL_MS = 120_000;

/** Stores the user's messages, and requests the number of unread ones every two minutes. */
export const useMessagesProvider = (intervalMs = COUNTS_INTERVAL_MS) => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: messagesProviderSaga });
  const dispatch = useAppDispatch();
  const isUserKnown = useIsUserKnown();
  useInterval(
    () => void dispatch(messagesProviderActions.fetchCountNotifications()),
    isUserKnown ? intervalMs : null,
    isUserKnown,
  );
};
