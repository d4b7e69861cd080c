import { words } from '../names/names';
import type { Market, Price } from './market';
import { ofEachSide, question } from './questions';

const ROUNDS = 12;
const LINES = [4.5, 6.5, 8.5];
/** The share of all fights that end before the last round. */
const EARLY = 0.55;

const early = ofEachSide(
  'wins before the final bell',
  'победит досрочно',
  'мерзімінен бұрын жеңеді',
  'muddatidan oldin yutadi',
  '提前获胜',
);
const onPoints = ofEachSide(
  'wins on points',
  'победит по очкам',
  'ұпаймен жеңеді',
  'ochkolar bilan yutadi',
  '点数获胜',
);

export const fightMarkets: readonly Market[] = [
  {
    id: 520,
    category: 'fight',
    template: 'K1Template',
    title: words('Way to win', 'Способ победы', 'Жеңіс тәсілі', 'G‘alaba usuli', '获胜方式'),
    types: [...early, ...onPoints].map((name) => ({ name })),
    price(book) {
      const { home } = book.outlook();
      const ended = book.decide(EARLY);
      return [home * ended, (1 - home) * ended, home * (1 - ended), (1 - home) * (1 - ended)].map(
        (chance, type): Price => [type, chance],
      );
    },
  },
  question(
    521,
    'fight',
    words(
      'All rounds fought',
      'Бой пройдёт все раунды',
      'Барлық раунд өтеді',
      'Barcha raund o‘tadi',
      '打满全部回合',
    ),
    (book) => 1 - book.decide(EARLY),
  ),
  {
    id: 522,
    category: 'fight',
    template: 'G2Template',
    title: words('Rounds', 'Раунды', 'Раундтар', 'Raundlar', '回合'),
    types: (['TOTAL_OVER', 'TOTAL_UNDER'] as const).map((link) => ({
      name: words('Rounds', 'Раунды', 'Раундтар', 'Raundlar', '回合'),
      link,
    })),
    price: (book) =>
      LINES.flatMap((line): Price[] => {
        const longer = 1 - book.decide(1 - (1 - EARLY) ** (line / ROUNDS));
        return [
          [0, longer, { VALUE: line }],
          [1, 1 - longer, { VALUE: line }],
        ];
      }),
  },
];
