import { phrase, words } from '../names/names';
import type { NumberName, Tally } from '../odds/tally';
import type { Names, TemplateId } from '../types';
import type { OutcomeType, Parameters, Price } from './market';

/**
 * A kind of market, such as "Odd or even". The simulation offers the same kind for goals and for corners, and for a
 * whole match and for each half.
 */
interface Kind {
  name: Names;
  /**
   * How the match page arranges the odds. Choose a template whose name begins with L, because only these show the
   * market's title. Users need the title to distinguish similar markets, such as the totals of both halves.
   */
  template: TemplateId;
  types: readonly OutcomeType[];
  price(tally: Tally, step: number, asked?: Parameters): Price[];
}

const LINES = 3;

export const home = words('{$competitor1}', '{$competitor1}');
export const away = words('{$competitor2}', '{$competitor2}');
export const total = words('Total', 'Тотал', 'Тотал', 'Total', '总数');
export const handicap = words('Handicap', 'Фора', 'Фора', 'Fora', '让分');

export const handicapSides: [OutcomeType, OutcomeType] = [
  { name: words('H1', 'Ф1', 'Ф1', 'F1', '让1'), link: 'HANDICAP_HOME' },
  { name: words('H2', 'Ф2', 'Ф2', 'F2', '让2'), link: 'HANDICAP_AWAY' },
];

const plain = (name: string): OutcomeType => ({ name: words(name, name) });

const overAndUnder = (name: Names): OutcomeType[] => [
  { name, shortName: total, link: 'TOTAL_OVER' },
  { name, shortName: total, link: 'TOTAL_UNDER' },
];

const linesAround = (mean: number, step: number) => {
  const centre = Math.round((mean - 0.5) / step) * step + 0.5;
  return Array.from({ length: LINES }, (_, index) => centre + (index - (LINES - 1) / 2) * step);
};

/**
 * Returns a handicap with both signs, such as 1.5 and -1.5, because a handicap of 1.5 for one side is -1.5 for the
 * other.
 */
export const parameterLines = ({ VALUE }: Parameters) => [Number(VALUE), -Number(VALUE)];

const isHomeWin = (mine: number, theirs: number) => mine > theirs;
const isAwayWin = (mine: number, theirs: number) => mine < theirs;
const isLevel = (mine: number, theirs: number) => mine === theirs;

const overOrUnder = (name: Names, number: NumberName): Kind => ({
  name,
  template: 'LG2Template',
  types: overAndUnder(name),
  price(tally, step, asked) {
    const spread = tally.spread(number);
    return (asked ? parameterLines(asked) : linesAround(spread.mean, step))
      .filter((line) => line > 0)
      .flatMap((line): Price[] => {
        const over = spread.above(line);
        return [
          [0, over, { VALUE: line }],
          [1, 1 - over, { VALUE: line }],
        ];
      });
  },
});

/**
 * Creates a kind of market about an exact number, such as 3 corners. The first and the last outcome also include all
 * numbers beyond them, such as "5+".
 */
const exactly = (name: Names, number: NumberName): Kind => ({
  name,
  template: 'LK3Template',
  types: [{ name, shortName: words('', '') }],
  price(tally, _, asked) {
    const spread = tally.spread(number);
    const first = Math.max(0, Math.round(spread.mean) - 2);
    const offered = Array.from({ length: 6 }, (_, index) => {
      const value = first + index;
      return index === 0 && first > 0 ? `0-${value}` : index === 5 ? `${value}+` : String(value);
    });
    return (asked ? [String(asked.EXACT)] : offered).map((text): Price => {
      const [least = '', most = least] = text.split('-');
      const above = spread.above(Number.parseInt(least, 10) - 0.5);
      return [0, text.endsWith('+') ? above : above - spread.above(Number(most) + 0.5), { EXACT: text }];
    });
  },
});

const exactNumber = words('Exact number', 'Точное число', 'Нақты саны', 'Aniq soni', '准确数');

const ofSide = (side: Names, what: Names) => phrase((name) => `${name(side)}. ${name(what)}`);

export const kinds = {
  result: {
    name: words('Result', 'Исход', 'Нәтиже', 'Natija', '赛果'),
    template: 'LK3Template',
    types: [plain('1'), plain('X'), plain('2')],
    price: (tally) => [
      [0, tally.chance(isHomeWin)],
      [1, tally.chance(isLevel)],
      [2, tally.chance(isAwayWin)],
    ],
  },
  winner: {
    name: words('Winner', 'Победитель', 'Жеңімпаз', 'G‘olib', '获胜方'),
    template: 'LK2Template',
    types: [{ name: home }, { name: away }],
    // After a draw, users get their stakes back. So calculate each side's chance as if draws were impossible.
    price(tally) {
      const [first, second] = [tally.chance(isHomeWin), tally.chance(isAwayWin)];
      const decided = first + second;
      return [
        [0, first / decided],
        [1, second / decided],
      ];
    },
  },
  doubleChance: {
    name: words('Double chance', 'Двойной шанс', 'Қос мүмкіндік', 'Qo‘sh imkoniyat', '双重机会'),
    template: 'LK3Template',
    types: [plain('1X'), plain('12'), plain('X2')],
    price(tally, _, asked) {
      const against = [isAwayWin, isLevel, isHomeWin].map((holds) => tally.chance(holds));
      // If one result is almost certain, two of the three outcomes have the lowest odd, although they should have even
      // lower ones. Users could then bet on all three and always win.
      if (!asked && Math.max(...against) > 0.98) return [];
      return against.map((chance, type): Price => [type, 1 - chance]);
    },
  },
  handicap: {
    name: handicap,
    template: 'LH2Template',
    types: handicapSides,
    price(tally, step, asked) {
      const lead = tally.spread('lead');
      return (asked ? parameterLines(asked) : linesAround(lead.mean, step)).flatMap((line): Price[] => {
        const above = lead.above(line);
        return [
          [0, above, { VALUE: -line }],
          [1, 1 - above, { VALUE: line }],
        ];
      });
    },
  },
  total: overOrUnder(total, 'total'),
  homeTotal: overOrUnder(ofSide(home, total), 'home'),
  awayTotal: overOrUnder(ofSide(away, total), 'away'),
  exact: exactly(exactNumber, 'total'),
  homeExact: exactly(ofSide(home, exactNumber), 'home'),
  awayExact: exactly(ofSide(away, exactNumber), 'away'),
  parity: {
    name: words('Odd or even', 'Чёт или нечет', 'Жұп не тақ', 'Juft yoki toq', '单双'),
    template: 'LK2Template',
    types: [
      { name: words('Odd', 'Нечет', 'Тақ', 'Toq', '单') },
      { name: words('Even', 'Чёт', 'Жұп', 'Juft', '双') },
    ],
    price(tally) {
      const odd = tally.chance((mine, theirs) => (mine + theirs) % 2 === 1);
      return [
        [0, odd],
        [1, 1 - odd],
      ];
    },
  },
} satisfies Record<string, Kind>;

export type KindName = keyof typeof kinds;
