import type { Event } from '@/api/models/events';
import type { HotMarketCell } from '@/sports-data/vocabulary';

/** What either form of the card is drawn from. */
export interface CardLayoutProps {
  event: Event;
  cells: readonly HotMarketCell[];
  onPress: () => void;
  isHomePage: boolean;
}

/** The room for the odds in a card of one row, the space around them included. */
export const RIGHT_BLOCK_WIDTH = 173;
export const COMPACT_CARD_HEIGHT = 74;
export const ODDS_ROW_HEIGHT = 36;
/** Around the odds. */
export const ODDS_SPACE = 4;
