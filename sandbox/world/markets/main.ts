import { words } from '../names/names';
import type { Book } from '../odds/book';
import { adjustChances } from '../odds/fair';
import type { Spread } from '../odds/spread';
import type { Names } from '../types';
import { categories } from './categories';
import { away, handicap, handicapSides, home, parameterLines, total } from './kinds';
import type { Market, OutcomeType, Parameters, Price } from './market';

const LINES = 5;
const LEAST_DIFFERENCE = 0.005;

function linesAround(spread: Spread, step: number, lowest = Number.NEGATIVE_INFINITY): number[] {
  const centre = Math.round((spread.mean - 0.5) / step) * step + 0.5;
  let first = centre - Math.floor(LINES / 2) * step;
  while (first < lowest) first += step;
  return Array.from({ length: LINES }, (_, index) => first + index * step);
}

/**
 * Returns the odds of both outcomes for each total or handicap on offer. Examples are over 2.5 and under 2.5 goals, or
 * -1.5 for the home side and +1.5 for the away side.
 */
function priceLines(book: Book, kind: 'total' | 'lead', asked?: Parameters): Price[] {
  const spread = book.outlook()[kind];
  const lowest = kind === 'total' ? book.made : undefined;
  const lines = asked ? parameterLines(asked) : linesAround(spread, book.lineStep, lowest);
  let before = Number.NaN;
  return lines.flatMap((line): Price[] => {
    const above = spread.above(line);
    const [first = 0, second = 0] = adjustChances([above, 1 - above], book.view.margin);
    // Leave out a line with the odds of the line before it. For example, nearly all totals are decided at the end of a
    // match.
    if (!asked && Math.abs(first - before) < LEAST_DIFFERENCE) return [];
    before = first;
    return [
      [0, first, { VALUE: kind === 'total' ? line : -line }],
      [1, second, { VALUE: line }],
    ];
  });
}

function priceResult(book: Book): [home: number, draw: number, away: number] {
  const { home, draw, away } = book.outlook();
  const [first = 0, level = 0, second = 0] = adjustChances([home, draw, away], book.view.margin);
  return [first, level, second];
}

/** Returns each side's chance to win, as if draws were impossible. After a draw, users get their stakes back. */
function priceWinner(book: Book): Price[] {
  const { home, away } = book.outlook();
  const decided = home + away;
  const chances = adjustChances([home / decided, away / decided], book.view.margin);
  return chances.map((chance, index): Price => [index, chance]);
}

const totalWithOvertime = words(
  'Total with OT',
  'Тотал с ОТ',
  'ОТ-пен тотал',
  'OT bilan total',
  '总数含加时',
);
const totalTypes = (name: Names, over: string, under: string): OutcomeType[] => [
  { name, link: 'TOTAL_OVER', code: over },
  { name, link: 'TOTAL_UNDER', code: under },
];
const coded = (name: string, code: string): OutcomeType => ({ name: words(name, name), code });

/**
 * The markets whose odds appear as columns in lists of matches. Clients find the markets by `id`, and their outcomes by
 * `code`. Never type a code, but copy it from this file, because some letters that look Latin are Cyrillic.
 */
export const mainMarkets: readonly Market[] = [
  {
    id: 102,
    category: 'result',
    template: 'K3Template',
    title: categories.result,
    types: [coded('1', 'П1'), coded('X', 'Х'), coded('2', 'П2')],
    price: (book) => priceResult(book).map((chance, index): Price => [index, chance]),
  },
  {
    id: 108,
    category: 'result',
    template: 'K3Template',
    title: words('Double chance', 'Двойной шанс', 'Қос мүмкіндік', 'Qo‘sh imkoniyat', '双重机会'),
    types: [coded('1X', '1Х'), coded('12', '12'), coded('X2', 'Х2')],
    price(book) {
      const [home, draw, away] = priceResult(book);
      return [
        [0, 1 - away],
        [1, 1 - draw],
        [2, 1 - home],
      ];
    },
  },
  {
    id: 105,
    category: 'result',
    // This template shows the title "Winner". Without it, users could confuse this market with "Result", which some
    // sports also have.
    template: 'LK2Template',
    title: words('Winner', 'Победитель', 'Жеңімпаз', 'G‘olib', '获胜方'),
    types: [coded('{$competitor1}', 'П1_x2'), coded('{$competitor2}', 'П2_x2')],
    includesOvertime: true,
    price: priceWinner,
  },
  {
    id: 109,
    category: 'result',
    template: 'LK2Template',
    title: words(
      'Winner, stake back on a draw',
      'Победа, при ничьей возврат',
      'Жеңіс, тең ойында қайтарым',
      'G‘alaba, durangda qaytariladi',
      '获胜（平局退款）',
    ),
    types: [{ name: home }, { name: away }],
    price: priceWinner,
  },
  {
    id: 101,
    category: 'totals',
    template: 'G2Template',
    title: total,
    types: totalTypes(total, 'ТотБ[]', 'ТотМ[]'),
    price: (book, asked) => priceLines(book, 'total', asked),
  },
  {
    id: 107,
    category: 'totals',
    template: 'G2Template',
    title: totalWithOvertime,
    types: totalTypes(totalWithOvertime, 'ТотБсОТ[]', 'ТотМсОТ[]'),
    includesOvertime: true,
    price: (book, asked) => priceLines(book, 'total', asked),
  },
  {
    id: 104,
    category: 'handicaps',
    template: 'H2Template',
    title: handicap,
    types: [
      { ...handicapSides[0], code: 'Ф1[]' },
      { ...handicapSides[1], code: 'Ф2[]' },
    ],
    price: (book, asked) => priceLines(book, 'lead', asked),
  },
  {
    id: 106,
    category: 'handicaps',
    template: 'H2Template',
    title: words(
      'Handicap with overtime',
      'Фора с овертаймом',
      'Овертайммен фора',
      'Overtaym bilan fora',
      '让分（含加时）',
    ),
    types: [
      { name: words('H1 OT', 'Ф1 ОТ', 'Ф1 ОТ', 'F1 OT', '让1 加时'), link: 'HANDICAP_HOME', code: 'Ф1сОТ[]' },
      { name: words('H2 OT', 'Ф2 ОТ', 'Ф2 ОТ', 'F2 OT', '让2 加时'), link: 'HANDICAP_AWAY', code: 'Ф2сОТ[]' },
    ],
    includesOvertime: true,
    price: (book, asked) => priceLines(book, 'lead', asked),
  },
];
