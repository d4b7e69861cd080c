import { betsHistoryProviderActions as actions } from './slice';

/** The actions to dispatch when a request for bets has succeeded or failed. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /**
   * For requests that update the visible bets. There is no `onError`, because the old bets stay visible after a failed
   * request.
   */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
