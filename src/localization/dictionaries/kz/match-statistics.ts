import type { matchStatistics as english } from '../en/match-statistics';
import type { Texts } from '../texts';

export const matchStatistics: Texts<typeof english> = {
  'corner kicks': 'Бұрыштама соққылар',
  'yellow card shorted': 'СК',
  'woodwork shorted': 'Бағана',
  'free-kicks': 'Айып соққылары',
  offside: 'Офсайд',
  freeKicks: 'Айып соққысы',
  yellowCards: 'Сары қағаз',
  shotsOnTarget: 'Дәл соққы',
  corners: 'Бұрышт.',
  offsides: 'Офсайд',
};
