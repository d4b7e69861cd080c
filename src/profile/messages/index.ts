import { useInterval } from '@/core/hooks/useInterval';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { useIsUserKnown } from '../useIsUserKnown';
import { messagesProviderActions, reducer, sliceKey } from './slice';
import { messagesProviderSaga } from './workflow';

const COUNTS_PERIOD = 120_000;

/** Keeps the user's messages, and asks now and then how many are unread. */
export const useMessagesProvider = (period = COUNTS_PERIOD) => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: messagesProviderSaga });
  const dispatch = useAppDispatch();
  const isUserKnown = useIsUserKnown();
  useInterval(
    () => void dispatch(messagesProviderActions.fetchCountNotifications()),
    isUserKnown ? period : null,
    isUserKnown,
  );
};
