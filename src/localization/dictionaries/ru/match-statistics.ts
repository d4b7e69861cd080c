import type { matchStatistics as english } from '../en/match-statistics';
import type { Texts } from '../texts';

export const matchStatistics: Texts<typeof english> = {
  'corner kicks': 'Угловые удары',
  'yellow card shorted': 'ЖК',
  'woodwork shorted': 'Штанги',
  'free-kicks': 'Штрафные удары',
  offside: 'Офсайд',
  freeKicks: 'Штрафные удары',
  yellowCards: 'Желтые карточки',
  shotsOnTarget: 'Удары в створ',
  corners: 'Угловые',
  offsides: 'Офсайд',
};
