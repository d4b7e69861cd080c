import { MarketLink } from '@/core/wire';

/** The words that a total or a question goes by, whose two sides have one name. */
export const SIDE_NAMES: Partial<Record<MarketLink, 'no' | 'yes' | 'over' | 'under'>> = {
  [MarketLink.No]: 'no',
  [MarketLink.Yes]: 'yes',
  [MarketLink.TotalOver]: 'over',
  [MarketLink.TotalUnder]: 'under',
};
