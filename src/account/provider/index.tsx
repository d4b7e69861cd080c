import { type PropsWithChildren, useEffect } from 'react';
import { globalConfig } from '@/core/config';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import type { openEventSource } from '@/platform/event-source';
import { selectAccountId } from './selectors';
import { accountProviderActions as actions, reducer, sliceKey } from './slice';
import { useAccountProviderSSE } from './useAccountProviderSSE';
import { accountProviderSaga } from './workflows';

/** Registers the account's slice and workflow, and requests the user, because a stored token may still be valid. */
const useUser = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: accountProviderSaga });
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.getUser({})), [dispatch]);
};

const requestGameTokens = [
  actions.getBetGamesToken,
  actions.getTurboGamesToken,
  actions.getSportGamesToken,
  actions.getLiveGamesToken,
  actions.getTwainGamesToken,
  actions.getCasinoToken,
  actions.getCyberbetToken,
  actions.getVsportToken,
  actions.getFriggToken,
];

/** Loads the signed-in user and the account, and keeps the balance current. */
export const useAccountProvider = ({ getEventSource }: { getEventSource: typeof openEventSource }) => {
  useUser();
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectAccountId);
  const areGamesElsewhere = globalConfig.FEATURE_FLAGS.VIRTUAL_GAMES_PROVIDER_ENABLED;
  useAccountProviderSSE({ getEventSource, accountId });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new account needs new game tokens
  useEffect(() => {
    if (!accountId || areGamesElsewhere) return;
    for (const request of requestGameTokens) dispatch(request({ accountId }));
  }, [dispatch, accountId]);

  useEffect(() => {
    if (accountId) dispatch(actions.fetchLoyalty());
  }, [dispatch, accountId]);
};

/** Loads the user only, for components that are shown without the rest of the app. */
export const AccountProvider = ({ children }: PropsWithChildren) => {
  useUser();
  return children;
};

export const useGetBonuses = () => {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectAccountId);
  useEffect(() => {
    if (accountId) dispatch(actions.fetchBonuses());
  }, [dispatch, accountId]);
};
