import { betsHistoryProviderActions as actions } from './slice';

/** The actions to dispatch after a request for bets: either for a single page, or for an update of all visible bets. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /** For updates of all visible bets. Failures are ignored. */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
