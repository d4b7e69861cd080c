import { selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import type { GameVendorKey } from '../state';
import { selectData } from './data';

const selectRequest = (vendor: GameVendorKey) => (state: RootState) =>
  selectData(state).virtualGamesTokens[vendor].fetchItem;

export const selectFetchBetGamesTokenRequest = selectRequest('betGames');
export const selectFetchTurboGamesTokenRequest = selectRequest('turboGames');
export const selectFetchSportGamesTokenRequest = selectRequest('sportGames');
export const selectFetchLiveGamesTokenRequest = selectRequest('liveGames');
export const selectFetchTwainGamesTokenRequest = selectRequest('twainGames');
/**
 * @kept Not used by this app, but by other apps that share this code and have casino games. Returns whether the token
 * for these games is loading, or has failed to load.
 */
export const selectFetchCasinoTokenRequest = selectRequest('casino');
/**
 * @kept Not used by this app, but by other apps that share this code and have games of the vendor `frigg`. Returns
 * whether the token for these games is loading, or has failed to load.
 */
export const selectFetchFriggTokenRequest = selectRequest('frigg');

const selectToken = (vendor: GameVendorKey) => (state: RootState) =>
  selectData(state).virtualGamesTokens[vendor].entry;

export const selectBetGamesToken = selectToken('betGames');
export const selectTurboGamesToken = selectToken('turboGames');
export const selectSportGamesToken = selectToken('sportGames');
export const selectLiveGamesToken = selectToken('liveGames');
export const selectTwainGamesToken = selectToken('twainGames');
/** @kept Not used by this app, but by other apps that share this code and have casino games. */
export const selectCasinoToken = selectToken('casino');
/** @kept Not used by this app, but by other apps that share this code and have games of the vendor `vSportGames`. */
export const selectVsportGamesToken = selectToken('vSportGames');
/** @kept Not used by this app, but by other apps that share this code and have games of the vendor `frigg`. */
export const selectFriggToken = selectToken('frigg');

const selectCyberbetEntry = selectToken('cyberbetGames');
/**
 * @kept Not used by this app, but by other apps that share this code and have games of the vendor `cyberbetGames`.
 * Returns undefined if the feature flag `VIRTUAL_GAMES_PROVIDER_ENABLED` is on, because these apps then keep the token
 * in a slice of their own.
 */
export const getCyberbetToken = (state: RootState) => {
  const isElsewhere = selectFeatureFlags(state).VIRTUAL_GAMES_PROVIDER_ENABLED;
  return isElsewhere ? undefined : selectCyberbetEntry(state)?.token;
};

/** @kept Not used by this app, but by other apps that share this code and use the older selector names. */
export {
  selectBetGamesToken as getBetGamesToken,
  selectCasinoToken as getCasinoToken,
  selectFetchBetGamesTokenRequest as getFetchBetGamesTokenRequest,
  selectFetchCasinoTokenRequest as getFetchCasinoTokenRequest,
  selectFetchFriggTokenRequest as getFetchFriggTokenRequest,
  selectFetchLiveGamesTokenRequest as getFetchLiveGamesTokenRequest,
  selectFetchSportGamesTokenRequest as getFetchSportGamesTokenRequest,
  selectFetchTurboGamesTokenRequest as getFetchTurboGamesTokenRequest,
  selectFetchTwainGamesTokenRequest as getFetchTwainGamesTokenRequest,
  selectFriggToken as getFriggToken,
  selectLiveGamesToken as getLiveGamesToken,
  selectSportGamesToken as getSportGamesToken,
  selectTurboGamesToken as getTurboGamesToken,
  selectTwainGamesToken as getTwainGamesToken,
  selectVsportGamesToken as getVsportGamesToken,
};
