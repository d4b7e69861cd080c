import { phrase, words } from '../names/names';
import type { Names } from '../types';
import { away, home } from './kinds';
import type { Market, Price } from './market';
import { bothHalves } from './questions';

const signOf = (mine: number, theirs: number) => Math.sign(theirs - mine);

/** The possible results. `sign` is -1 if the home side wins, 0 for a draw, and 1 if the away side wins. */
const results: { sign: number; mark: string; name: Names }[] = [
  {
    sign: -1,
    mark: '1',
    name: phrase((name) => `${name(home)} ${name(words('wins', 'победит', 'жеңеді', 'yutadi', '获胜'))}`),
  },
  { sign: 0, mark: 'X', name: words('Draw', 'Ничья', 'Тең ойын', 'Durang', '平局') },
  {
    sign: 1,
    mark: '2',
    name: phrase((name) => `${name(away)} ${name(words('wins', 'победит', 'жеңеді', 'yutadi', '获胜'))}`),
  },
];

const halfAndMatch: Market = {
  id: 120,
  category: 'combinations',
  template: 'LK3Template',
  title: words('Half-time / full-time', 'Тайм / матч', 'Тайм / матч', 'Taym / o‘yin', '半场/全场'),
  types: results.flatMap((half) =>
    results.map((match) => ({ name: words(`${half.mark} / ${match.mark}`, `${half.mark} / ${match.mark}`) })),
  ),
  price: (book) =>
    results.flatMap((half, row) =>
      results.map((match, column): Price => {
        const chance = bothHalves(
          ([a, b], [c, d]) => signOf(a, b) === half.sign && signOf(a + c, b + d) === match.sign,
        )(book);
        return [row * results.length + column, chance];
      }),
    ),
};

const LINE = 2.5;

interface Condition {
  name: Names;
  holds(home: number, away: number): boolean;
}

const over: Condition = {
  name: words('over', 'больше', 'артық', 'ko‘p', '大于'),
  holds: (mine, theirs) => mine + theirs > LINE,
};
const under: Condition = {
  name: words('under', 'меньше', 'кем', 'kam', '小于'),
  holds: (mine, theirs) => mine + theirs < LINE,
};
const both: Condition = {
  name: words('both score', 'обе забьют', 'екеуі де соғады', 'ikkalasi ham uradi', '双方进球'),
  holds: (mine, theirs) => mine > 0 && theirs > 0,
};
const notBoth: Condition = {
  name: words('not both score', 'обе не забьют', 'екеуі бірдей соқпайды', 'ikkalasi urmaydi', '非双方进球'),
  holds: (mine, theirs) => mine === 0 || theirs === 0,
};

/**
 * Creates a market that combines each result with each condition, such as "Draw, under 2.5". The match page shows each
 * outcome in a row of its own, because the names are long.
 */
const resultWith = (id: number, conditions: readonly Condition[], line?: number): Market => {
  const pairs = results.flatMap(({ sign, name }) =>
    conditions.map((condition) => ({ sign, name, condition })),
  );
  return {
    id,
    category: 'combinations',
    template: 'K1Template',
    title: words('Result and more', 'Исход и не только', 'Нәтиже және тағы', 'Natija va yana', '赛果组合'),
    types: pairs.map(({ name, condition }) => ({
      name: phrase((nameOf) => `${nameOf(name)}, ${nameOf(condition.name)}`),
    })),
    price(book) {
      const tally = book.tally('score');
      return pairs.map(({ sign, condition }, type): Price => {
        const chance = tally.chance(
          (mine, theirs) => signOf(mine, theirs) === sign && condition.holds(mine, theirs),
        );
        return [type, chance, line === undefined ? undefined : { VALUE: line }];
      });
    },
  };
};

export const combinations: readonly Market[] = [
  halfAndMatch,
  resultWith(121, [over, under], LINE),
  resultWith(122, [both, notBoth]),
];
