import { MarketLink } from '@/core/wire';

/**
 * The text keys that distinguish the two outcomes of a total or yes/no market. Without them, both outcomes have the
 * same name, such as "Total (2.5)".
 */
export const SIDE_NAMES: Partial<Record<MarketLink, 'no' | 'yes' | 'over' | 'under'>> = {
  [MarketLink.No]: 'no',
  [MarketLink.Yes]: 'yes',
  [MarketLink.TotalOver]: 'over',
  [MarketLink.TotalUnder]: 'under',
};
