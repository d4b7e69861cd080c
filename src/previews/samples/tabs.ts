import { VirtualGameVendor } from '@/core/wire';
import type { TabEntry } from '@/ui/controls/tabs';
import { FOOTBALL } from './events';

export const games: TabEntry[] = [
  { id: VirtualGameVendor.BetGames, textLabel: 'bet games' },
  { id: VirtualGameVendor.LiveGames, textLabel: 'live games' },
];

export const football: TabEntry = { id: String(FOOTBALL) };
