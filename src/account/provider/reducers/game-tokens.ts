import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { LaunchToken } from '@/api/models/games';
import type { PayloadAction } from '@/core/store';
import { type AccountState, type GameVendorKey, initialState } from '../state';

const ask =
  (vendor: GameVendorKey) =>
  ({ data }: AccountState, _action: PayloadAction<{ accountId: string }>) =>
    startRequest(data.virtualGamesTokens[vendor].fetchItem);

const keep = ({ data }: AccountState, vendor: GameVendorKey, token: Partial<LaunchToken>) => {
  endRequest(data.virtualGamesTokens[vendor].fetchItem);
  data.virtualGamesTokens[vendor].entry = token;
};

const keepToken =
  (vendor: GameVendorKey) =>
  (state: AccountState, { payload }: PayloadAction<{ token: Partial<LaunchToken> }>) =>
    keep(state, vendor, payload.token);

/** For those that tell the token's text alone. */
const keepText =
  (vendor: GameVendorKey) =>
  (state: AccountState, { payload }: PayloadAction<LaunchToken>) =>
    keep(state, vendor, payload);

const fail =
  (vendor: GameVendorKey) =>
  ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.virtualGamesTokens[vendor].fetchItem, payload);

export const gameTokenReducers = {
  getBetGamesToken: ask('betGames'),
  getBetGamesTokenSuccess: keepToken('betGames'),
  getBetGamesTokenError: fail('betGames'),

  getTurboGamesToken: ask('turboGames'),
  getTurboGamesTokenSuccess: keepToken('turboGames'),
  getTurboGamesTokenError: fail('turboGames'),
  /** A token opens one game. */
  resetTurboGames: ({ data }: AccountState) => {
    data.virtualGamesTokens.turboGames = initialState.data.virtualGamesTokens.turboGames;
  },

  getSportGamesToken: ask('sportGames'),
  getSportGamesTokenSuccess: keepToken('sportGames'),
  getSportGamesTokenError: fail('sportGames'),

  getLiveGamesToken: ask('liveGames'),
  getLiveGamesTokenSuccess: keepToken('liveGames'),
  getLiveGamesTokenError: fail('liveGames'),

  getTwainGamesToken: ask('twainGames'),
  getTwainGamesTokenSuccess: keepToken('twainGames'),
  getTwainGamesTokenError: fail('twainGames'),

  getCasinoToken: ask('casino'),
  getCasinoTokenSuccess: keepToken('casino'),
  getCasinoTokenError: fail('casino'),

  getFriggToken: ask('frigg'),
  getFriggTokenSuccess: keepToken('frigg'),
  getFriggTokenError: fail('frigg'),

  getCyberbetToken: ask('cyberbetGames'),
  getCyberbetTokenSuccess: keepText('cyberbetGames'),
  getCyberbetTokenError: fail('cyberbetGames'),

  getVsportToken: ask('vSportGames'),
  getVsportTokenSuccess: keepText('vSportGames'),
  getVsportTokenError: fail('vSportGames'),
};
