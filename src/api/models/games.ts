import type { VirtualGameVendor } from '@/core/wire';
import { flag, oneOf, record, type TypeOf, text } from '../records';

export const gameVendorSetting = record({ gameVendor: oneOf<VirtualGameVendor>(), available: flag });
export type GameVendorSetting = TypeOf<typeof gameVendorSetting>;

export interface NewVirtualGamesToken {
  accountId: string;
  languageCode?: string;
  gameVendor?: VirtualGameVendor;
}

/** Opens a game of an outside vendor. */
export const launchToken = record({ token: text });
export type LaunchToken = TypeOf<typeof launchToken>;
