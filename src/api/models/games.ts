import type { VirtualGameVendor } from '@/core/wire';
import { flag, list, oneOf, optional, record, type TypeOf, text } from '../records';

const gameVendorSetting = record({ gameVendor: oneOf<VirtualGameVendor>(), available: flag });

/** An answer without a list tells nothing, not that there are no vendors. */
export const gameVendorSettings = record({ items: optional(list(gameVendorSetting)) });
export type GameVendorSettings = TypeOf<typeof gameVendorSettings>;

export interface NewVirtualGamesToken {
  accountId: string;
  languageCode?: string;
  gameVendor?: VirtualGameVendor;
}

/** Opens a game of an outside vendor. */
export const launchToken = record({ token: text });
export type LaunchToken = TypeOf<typeof launchToken>;
