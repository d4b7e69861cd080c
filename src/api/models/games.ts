import type { VirtualGameVendor } from '@/core/wire';

export interface GameVendorSetting {
  gameVendor: VirtualGameVendor;
  available: boolean;
}

export interface NewVirtualGamesToken {
  accountId: string;
  languageCode?: string;
  gameVendor?: VirtualGameVendor;
}

/** Opens a game of an outside vendor. */
export interface LaunchToken {
  token: string;
}
