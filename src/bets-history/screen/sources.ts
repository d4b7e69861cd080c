import { VirtualGameVendor } from '@/core/wire';
import type { IconName } from '@/ui/icon';

interface Source {
  /** The game's name, which is the same in all languages. */
  title: string;
  value: VirtualGameVendor;
  icon: IconName;
  isActiveIcon: IconName;
}

const source = (title: string, value: VirtualGameVendor, icon: IconName): Source => ({
  title,
  value,
  icon,
  isActiveIcon: icon,
});

/** The filter options of the bet history: bets on sports, or bets on the games of one vendor. */
export const BET_HISTORY_SOURCES: readonly Source[] = [
  source('Sport', VirtualGameVendor.Sportsbook, 'QuelmarGames'),
  source('Bet games', VirtualGameVendor.BetGames, 'BetGames'),
  source('Live games', VirtualGameVendor.LiveGames, 'LiveGames'),
  source('Sport games', VirtualGameVendor.SportGames, 'SportGames'),
  source('Fast games', VirtualGameVendor.TurboGames, 'FastGames'),
  source('Twain sport', VirtualGameVendor.TwainSport, 'TwainSport'),
];
