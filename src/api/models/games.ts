import type { VirtualGameVendor } from '@/core/wire';
import { flag, list, oneOf, optional, record, type TypeOf, text } from '../records';

const gameVendorSetting = record({ gameVendor: oneOf<VirtualGameVendor>(), available: flag });

/**
 * If the response contains no list of game vendors, `items` is undefined. An empty list would mean that no vendor is
 * available.
 */
export const gameVendorSettings = record({ items: optional(list(gameVendorSetting)) });
export type GameVendorSettings = TypeOf<typeof gameVendorSettings>;

export interface NewVirtualGamesToken {
  accountId: string;
  languageCode?: string;
  gameVendor?: VirtualGameVendor;
}

/** The token that opens a game of an external vendor. */
export const launchToken = record({ token: text });
export type LaunchToken = TypeOf<typeof launchToken>;
