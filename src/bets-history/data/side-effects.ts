import { betsHistoryProviderActions as actions } from './slice';

/** What follows the answer to a request for bets, by who asked. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /** Its failure changes nothing. */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
