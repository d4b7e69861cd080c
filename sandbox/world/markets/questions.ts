import { words } from '../names/names';
import type { Book } from '../odds/book';
import type { Pair } from '../rules';
import type { Names } from '../types';
import type { Category } from './categories';
import type { Market } from './market';

/**
 * Creates a market with the answers "yes" and "no". The app combines successive markets of this kind into a table with
 * one row for each question.
 */
export const question = (
  id: number,
  category: Category,
  name: Names,
  chanceOfYes: (book: Book) => number,
): Market => ({
  id,
  category,
  template: 'G2Template',
  title: name,
  types: [
    { name, link: 'YES' },
    { name, link: 'NO' },
  ],
  price(book) {
    const chance = chanceOfYes(book);
    return [
      [0, chance],
      [1, 1 - chance],
    ];
  },
});

export const bothHalves = (holds: (first: Pair, second: Pair) => boolean) => (book: Book) => {
  const endings = book.tally('score', 0.5, 1).endings();
  return book
    .tally('score', 0, 0.5)
    .endings()
    .reduce(
      (sum, [home, away, weight]) =>
        sum +
        endings.reduce(
          (all, [mine, theirs, chance]) =>
            holds([home, away], [mine, theirs]) ? all + chance * weight : all,
          0,
        ),
      0,
    );
};

/**
 * Returns the names of two markets with the answers "yes" and "no", one for each side, such as "Oslo to score" and
 * "Bergen to score".
 */
export const ofEachSide = (en: string, ru: string, kz: string, uz: string, cn: string): [Names, Names] => {
  const about = (side: string) =>
    words(`${side} ${en}`, `${side} ${ru}`, `${side} ${kz}`, `${side} ${uz}`, `${side}${cn}`);
  return [about('{$competitor1}'), about('{$competitor2}')];
};

const toScore = ofEachSide('to score', 'забьёт', 'гол соғады', 'gol uradi', '进球');
const toNil = ofEachSide('to win to nil', 'победит всухую', 'құрғақ жеңеді', 'quruq yutadi', '零封获胜');
const winBoth = ofEachSide(
  'to win both halves',
  'выиграет оба тайма',
  'екі таймды да жеңеді',
  'ikkala taymni yutadi',
  '赢得两个半场',
);
const winEither = ofEachSide(
  'to win a half',
  'выиграет хотя бы тайм',
  'кемінде бір таймды жеңеді',
  'kamida bir taymni yutadi',
  '赢得任一半场',
);
const scoreInBoth = ofEachSide(
  'to score in both halves',
  'забьёт в обоих таймах',
  'екі таймда да гол соғады',
  'ikkala taymda gol uradi',
  '两个半场均进球',
);

export const goalQuestions: readonly Market[] = [
  question(
    110,
    'goals',
    words('Both teams to score', 'Обе забьют', 'Екеуі де гол соғады', 'Ikkalasi ham gol uradi', '双方进球'),
    (book) => book.tally('score').chance((home, away) => home > 0 && away > 0),
  ),
  question(111, 'goals', toScore[0], (book) => book.tally('score').chance((home) => home > 0)),
  question(112, 'goals', toScore[1], (book) => book.tally('score').chance((_, away) => away > 0)),
  question(113, 'goals', toNil[0], (book) =>
    book.tally('score').chance((home, away) => home > 0 && away === 0),
  ),
  question(114, 'goals', toNil[1], (book) =>
    book.tally('score').chance((home, away) => away > 0 && home === 0),
  ),
];

export const halfQuestions: readonly Market[] = [
  question(
    150,
    'halves',
    winBoth[0],
    bothHalves(([a, b], [c, d]) => a > b && c > d),
  ),
  question(
    151,
    'halves',
    winBoth[1],
    bothHalves(([a, b], [c, d]) => a < b && c < d),
  ),
  question(
    152,
    'halves',
    winEither[0],
    bothHalves(([a, b], [c, d]) => a > b || c > d),
  ),
  question(
    153,
    'halves',
    winEither[1],
    bothHalves(([a, b], [c, d]) => a < b || c < d),
  ),
  question(
    154,
    'halves',
    scoreInBoth[0],
    bothHalves(([a], [c]) => a > 0 && c > 0),
  ),
  question(
    155,
    'halves',
    scoreInBoth[1],
    bothHalves(([, b], [, d]) => b > 0 && d > 0),
  ),
  question(
    156,
    'halves',
    words(
      'Goals in both halves',
      'Голы в обоих таймах',
      'Екі таймда да гол',
      'Ikkala taymda gol',
      '两个半场均有进球',
    ),
    bothHalves(([a, b], [c, d]) => a + b > 0 && c + d > 0),
  ),
];

export const cardQuestion = question(
  119,
  'yellowCards',
  words(
    'Red card in the match',
    'Удаление в матче',
    'Матчта қызыл карточка',
    'O‘yinda qizil kartochka',
    '红牌',
  ),
  (book) => book.tally('redCards').chance((home, away) => home + away > 0),
);
