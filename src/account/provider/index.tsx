import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { globalConfig } from '@/core/config';
import {
  type RootState,
  useAppDispatch,
  useAppSelector,
  useInjectReducer,
  useInjectSaga,
} from '@/core/store';
import type { openEventSource } from '@/platform/event-source';
import { selectAccountId } from './selectors';
import { accountProviderActions as actions, reducer, sliceKey } from './slice';
import { useAccountProviderSSE } from './useAccountProviderSSE';
import { accountProviderSaga } from './workflows';

/**
 * Registers the slice and workflow for the user's data, and requests the profile, because the user may still be signed
 * in from the last visit.
 */
const useUser = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: accountProviderSaga });
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.getUser({})), [dispatch]);
};

const gameTokenRequests = [
  ['betGames', actions.getBetGamesToken],
  ['turboGames', actions.getTurboGamesToken],
  ['sportGames', actions.getSportGamesToken],
  ['liveGames', actions.getLiveGamesToken],
  ['twainGames', actions.getTwainGamesToken],
  ['casino', actions.getCasinoToken],
  ['cyberbetGames', actions.getCyberbetToken],
  ['vSportGames', actions.getVsportToken],
  ['frigg', actions.getFriggToken],
] as const;

interface Options {
  getEventSource: typeof openEventSource;
  /**
   * True while the first odds are loading. The app requests the tokens for external games only afterwards, because
   * browsers open few connections at a time.
   */
  areOddsAwaited: boolean;
}

/** Loads the signed-in user and the account, and keeps the balance current. */
export const useAccountProvider = ({ getEventSource, areOddsAwaited }: Options) => {
  useUser();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const accountId = useAppSelector(selectAccountId);
  const areGamesElsewhere = globalConfig.FEATURE_FLAGS.VIRTUAL_GAMES_PROVIDER_ENABLED;
  useAccountProviderSSE({ getEventSource, accountId });

  const lastAccountId = useRef(accountId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new account needs new game tokens
  useEffect(() => {
    // The server may assign a different account to the user without a log-out. The stored access tokens for games then
    // belong to the previous account.
    const isOtherAccount = !!lastAccountId.current && lastAccountId.current !== accountId;
    lastAccountId.current = accountId;
    if (!accountId || areGamesElsewhere || areOddsAwaited) return;
    const { virtualGamesTokens } = getState().accountProvider.data;
    for (const [vendor, request] of gameTokenRequests) {
      // Don't request a second access token for a vendor's games, because a game that is already open would restart.
      // This also applies after a failed request, because the game has then opened without a token.
      const { entry, fetchItem } = virtualGamesTokens[vendor];
      if (isOtherAccount || (!entry && !fetchItem.loading && !fetchItem.error))
        dispatch(request({ accountId }));
    }
  }, [dispatch, accountId, areOddsAwaited]);

  useEffect(() => {
    if (accountId) dispatch(actions.fetchLoyalty());
  }, [dispatch, accountId]);
};

/**
 * @kept Not used by this app, but by other apps that share this code. Loads the profile and the account, but no coupons
 * or game tokens.
 */
export const AccountProvider = ({ children }: PropsWithChildren) => {
  useUser();
  return children;
};

/**
 * @kept Not used by this app, but by other apps that share this code. Loads the user's promotions. Without it,
 * `selectBonuses` always returns an empty list.
 */
export const useGetBonuses = () => {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectAccountId);
  useEffect(() => {
    if (accountId) dispatch(actions.fetchBonuses());
  }, [dispatch, accountId]);
};
