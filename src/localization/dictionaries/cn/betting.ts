import { betSlip } from './bet-slip';
import { betSlipNotices } from './bet-slip-notices';
import { betSlipSettings } from './bet-slip-settings';
import { betsHistory } from './bets-history';
import { bonusCoupons } from './bonus-coupons';
import { cashOut } from './cash-out';
import { events } from './events';
import { favourites } from './favourites';
import { games } from './games';
import { markets } from './markets';
import { matchStatistics } from './match-statistics';
import { outcomeNames } from './outcome-names';
import { quickBet } from './quick-bet';
import { search } from './search';
import { sharing } from './sharing';

export const bettingTexts = {
  ...markets,
  ...outcomeNames,
  ...betSlip,
  ...betSlipSettings,
  ...betSlipNotices,
  ...quickBet,
  ...bonusCoupons,
  ...betsHistory,
  ...cashOut,
  ...events,
  ...matchStatistics,
  ...search,
  ...favourites,
  ...sharing,
  ...games,
};
