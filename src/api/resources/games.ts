import { gameVendorSettings, launchToken, type NewVirtualGamesToken } from '../models/games';
import { body, get, post } from '../request/operation';
import { privateResource, publicResource } from '../request/resource';

/** @kept Not used by this app, but by other apps that share this code and hide the games of unavailable vendors. */
export class GameVendorSettingsApi extends publicResource({
  getGameVendorSettings: get('/game-vendor-settings', {}, gameVendorSettings),
}) {}

export class VirtualGamesApi extends privateResource({
  createBetGamesToken: post(
    '/virtual-games/betgames/token',
    { newVirtualGamesToken: body<Omit<NewVirtualGamesToken, 'gameVendor'>>() },
    launchToken,
  ),
  createVirtualGamesToken: post(
    '/virtual-game-tokens',
    { newVirtualGamesToken: body<NewVirtualGamesToken>() },
    launchToken,
  ),
}) {}
