import { MarketLink } from '@/core/wire';

/** Text keys for the sides of totals and yes/no markets, whose outcomes share one name. */
export const SIDE_NAMES: Partial<Record<MarketLink, 'no' | 'yes' | 'over' | 'under'>> = {
  [MarketLink.No]: 'no',
  [MarketLink.Yes]: 'yes',
  [MarketLink.TotalOver]: 'over',
  [MarketLink.TotalUnder]: 'under',
};
