import { betsHistoryProviderActions as actions } from './slice';

/** Actions to dispatch after a response with bets, by the purpose of the request. */
export const betsHistoryProviderSideEffects = {
  betsHistoryPage: {
    onSuccess: actions.fetchHistoryBetsPageSuccess,
    onError: actions.fetchHistoryBetsPageError,
  },
  /** Updates of the visible bets. Failures are ignored. */
  renewal: { onSuccess: actions.renewHistoryBetsSuccess },
};
