import { betsHistoryProviderActions as actions } from './slice';

/** The actions to dispatch when a request for bets has succeeded or failed. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /** Used when the app requests all visible bets again. If this fails, the bets stay as they are. */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
