import { gameVendorSettings, launchToken, type NewVirtualGamesToken } from '../models/games';
import { body, get, post } from '../request/operation';
import { resource } from '../request/resource';

export class GameVendorSettingsApi extends resource({
  getGameVendorSettings: get('/game-vendor-settings', {}, gameVendorSettings),
}) {}

export class VirtualGamesApi extends resource({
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
