import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { LaunchToken } from '@/api/models/games';
import type { PayloadAction } from '@/core/store';
import { type AccountState, type GameVendorKey, initialState } from '../state';

const start =
  (vendor: GameVendorKey) =>
  ({ data }: AccountState, _action: PayloadAction<{ accountId: string; timeout?: number }>) =>
    startRequest(data.virtualGamesTokens[vendor].fetchItem);

const storeToken = ({ data }: AccountState, vendor: GameVendorKey, token: Partial<LaunchToken>) => {
  const { fetchItem } = data.virtualGamesTokens[vendor];
  endRequest(fetchItem);
  fetchItem.respondedAt = Date.now();
  data.virtualGamesTokens[vendor].entry = token;
};

const storeTokenOf =
  (vendor: GameVendorKey) =>
  (state: AccountState, { payload }: PayloadAction<{ token: Partial<LaunchToken> }>) =>
    storeToken(state, vendor, payload.token);

/**
 * Creates a reducer that stores the token of a game vendor. The payload of its action is the token itself, not an
 * object that contains the token.
 */
const storePayloadOf =
  (vendor: GameVendorKey) =>
  (state: AccountState, { payload }: PayloadAction<LaunchToken>) =>
    storeToken(state, vendor, payload);

const fail =
  (vendor: GameVendorKey) =>
  ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.virtualGamesTokens[vendor].fetchItem, payload);

export const gameTokenReducers = {
  getBetGamesToken: start('betGames'),
  getBetGamesTokenSuccess: storeTokenOf('betGames'),
  getBetGamesTokenError: fail('betGames'),

  getTurboGamesToken: start('turboGames'),
  getTurboGamesTokenSuccess: storeTokenOf('turboGames'),
  getTurboGamesTokenError: fail('turboGames'),
  /**
   * Deletes the token that identifies the user to the company Turbo Games, because each of its games needs a new one.
   */
  resetTurboGames: ({ data }: AccountState) => {
    data.virtualGamesTokens.turboGames = initialState.data.virtualGamesTokens.turboGames;
  },

  getSportGamesToken: start('sportGames'),
  getSportGamesTokenSuccess: storeTokenOf('sportGames'),
  getSportGamesTokenError: fail('sportGames'),

  getLiveGamesToken: start('liveGames'),
  getLiveGamesTokenSuccess: storeTokenOf('liveGames'),
  getLiveGamesTokenError: fail('liveGames'),

  getTwainGamesToken: start('twainGames'),
  getTwainGamesTokenSuccess: storeTokenOf('twainGames'),
  getTwainGamesTokenError: fail('twainGames'),

  getCasinoToken: start('casino'),
  getCasinoTokenSuccess: storeTokenOf('casino'),
  getCasinoTokenError: fail('casino'),

  getFriggToken: start('frigg'),
  getFriggTokenSuccess: storeTokenOf('frigg'),
  getFriggTokenError: fail('frigg'),

  getCyberbetToken: start('cyberbetGames'),
  getCyberbetTokenSuccess: storePayloadOf('cyberbetGames'),
  getCyberbetTokenError: fail('cyberbetGames'),

  getVsportToken: start('vSportGames'),
  getVsportTokenSuccess: storePayloadOf('vSportGames'),
  getVsportTokenError: fail('vSportGames'),
};
