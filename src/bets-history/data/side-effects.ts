import { betsHistoryProviderActions as actions } from './slice';

/** The actions to dispatch after a request for bets: either for a single page, or for an update of all visible bets. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /** Used when the app requests all visible bets again. If this fails, the bets stay as they are. */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
