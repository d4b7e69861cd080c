import type { matchStatistics as english } from '../en/match-statistics';
import type { Texts } from '../texts';

export const matchStatistics: Texts<typeof english> = {
  'corner kicks': '角球',
  'yellow card shorted': '黄牌',
  'woodwork shorted': '中框',
  'free-kicks': '任意球',
  offside: '越位',
  freeKicks: '任意球',
  yellowCards: '黄牌',
  shotsOnTarget: '射正',
  corners: '角球',
  offsides: '越位',
};
