import type { HotProbabilityMarketType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';

/** Titles of the market columns in event lists. */
export const MARKET_LABELS: Partial<Record<HotProbabilityMarketType, TextKey>> = {
  MATCH_WINNER_X3: 'outcome',
  MATCH_WINNER_X2: 'outcome',
  DOUBLE_CHANCE: '1X-2X',
  HANDICAP: 'handicap full',
  HANDICAP_WITH_OT: 'handicap with OT full',
  TOTAL: 'total',
  TOTAL_WITH_OT: 'total with OT full',
};
