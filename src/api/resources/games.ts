import type { GameVendorSetting, LaunchToken, NewVirtualGamesToken } from '../models/games';
import type { ItemList } from '../models/lists';
import { answer, body, get, post } from '../request/operation';
import { resource } from '../request/resource';

export class GameVendorSettingsApi extends resource({
  getGameVendorSettings: get('/game-vendor-settings', {}, answer<ItemList<GameVendorSetting>>()),
}) {}

export class VirtualGamesApi extends resource({
  createBetGamesToken: post(
    '/virtual-games/betgames/token',
    { newVirtualGamesToken: body<Omit<NewVirtualGamesToken, 'gameVendor'>>() },
    answer<LaunchToken>(),
  ),
  createVirtualGamesToken: post(
    '/virtual-game-tokens',
    { newVirtualGamesToken: body<NewVirtualGamesToken>() },
    answer<LaunchToken>(),
  ),
}) {}
