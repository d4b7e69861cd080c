import { MarketLink } from '@/core/wire';

/**
 * The translation keys of the words that are added to the names of some outcomes, such as "over" in "Total (2.5) over".
 * Without this word, the outcomes for "over" and "under" would have the same name.
 */
export const SIDE_NAMES: Partial<Record<MarketLink, 'no' | 'yes' | 'over' | 'under'>> = {
  [MarketLink.No]: 'no',
  [MarketLink.Yes]: 'yes',
  [MarketLink.TotalOver]: 'over',
  [MarketLink.TotalUnder]: 'under',
};
