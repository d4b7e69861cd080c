import { words } from '../names/names';
import { type Category, categories } from './categories';
import { away, home, type KindName, kinds } from './kinds';
import type { Market, Price } from './market';

/** Creates a market about the score of the whole match. */
const ofScore = (id: number, category: Category, kindName: KindName): Market => {
  const { name, template, types, price } = kinds[kindName];
  return {
    id,
    category,
    template,
    title: name,
    types,
    price: (book, asked) => price(book.tally('score'), book.lineStep, asked),
  };
};

export const teamTotals: readonly Market[] = [
  ofScore(140, 'teams', 'homeTotal'),
  ofScore(141, 'teams', 'awayTotal'),
];

export const scoreParity = ofScore(115, 'totals', 'parity');

/** Markets about exact numbers of goals, for sports with few goals. */
export const goalNumbers: readonly Market[] = [
  ofScore(116, 'goals', 'exact'),
  ofScore(142, 'teams', 'homeExact'),
  ofScore(143, 'teams', 'awayExact'),
];

const MARGINS = [1, 2, 3];
const marginType = (side: string) => ({
  name: words(side, side),
  shownAs: words(`${side} +{$PARAMETER_WINNING_MARGIN}`, `${side} +{$PARAMETER_WINNING_MARGIN}`),
});

export const winningMargin: Market = {
  id: 117,
  category: 'result',
  template: 'LK3Template',
  title: words('Winning margin', 'Победа с разницей', 'Жеңіс айырмасы', 'G‘alaba farqi', '净胜数'),
  types: [marginType('{$competitor1}'), marginType('{$competitor2}')],
  price(book) {
    const tally = book.tally('score');
    const step = book.lineStep;
    return [1, -1].flatMap((sign, type) =>
      MARGINS.map((margin): Price => {
        const [from, to] = [(margin - 1) * step + 1, margin === 3 ? Number.POSITIVE_INFINITY : margin * step];
        const chance = tally.chance((mine, theirs) => {
          const lead = (mine - theirs) * sign;
          return lead >= from && lead <= to;
        });
        const text = to === Number.POSITIVE_INFINITY ? `${from}+` : from === to ? from : `${from}-${to}`;
        return [type, chance, { WINNING_MARGIN: text }];
      }),
    );
  },
};

export const nextGoal: Market = {
  id: 118,
  category: 'goals',
  template: 'LK3Template',
  title: words(
    'Goal {$PARAMETER_GOAL_NUMBER}',
    '{$#orderRu1}{$PARAMETER_GOAL_NUMBER}{$/orderRu1} гол',
    '{$PARAMETER_GOAL_NUMBER}-гол',
    '{$PARAMETER_GOAL_NUMBER}-gol',
    '第{$PARAMETER_GOAL_NUMBER}球',
  ),
  types: [{ name: home }, { name: words('None', 'Не будет', 'Болмайды', 'Bo‘lmaydi', '无') }, { name: away }],
  groupedBy: ['GOAL_NUMBER'],
  price(book, asked) {
    const { state, rates, incidents } = book.view;
    if (asked) {
      const goal = incidents.score?.[Number(asked.GOAL_NUMBER) - 1];
      return [0, undefined, 1].map((side, type): Price => [type, Number(goal?.side === side), asked]);
    }
    const made = state ? state.score[0] + state.score[1] : 0;
    const none = book.tally('score').chance((mine, theirs) => mine + theirs === made);
    const share = rates[0] / (rates[0] + rates[1]);
    return [(1 - none) * share, none, (1 - none) * (1 - share)].map(
      (chance, type): Price => [type, chance, { GOAL_NUMBER: made + 1 }],
    );
  },
};

const MOST_GOALS = 4;

/**
 * Returns the chance of each final score that users can bet on, such as 2:1. The score -1:-1 means "any other score".
 */
function priceScores(
  book: Parameters<Market['price']>[0],
  isOffered: (home: number, away: number) => boolean,
) {
  const tally = book.tally('score');
  const { state, taken = state } = book.view;
  const [homeMade, awayMade] = taken?.score ?? [0, 0];
  const prices: Price[] = [];
  let listed = 0;
  for (let mine = homeMade; mine <= homeMade + MOST_GOALS; mine += 1) {
    for (let theirs = awayMade; theirs <= awayMade + MOST_GOALS; theirs += 1) {
      if (!isOffered(mine, theirs)) continue;
      const chance = tally.chance((one, other) => one === mine && other === theirs);
      listed += chance;
      prices.push([0, chance, { HOME_SCORE: mine, AWAY_SCORE: theirs }]);
    }
  }
  const all = tally.chance(isOffered);
  const others: Price = [0, all - listed, { HOME_SCORE: -1, AWAY_SCORE: -1 }];
  return [...prices, others].map(([type, chance, parameters]): Price => [type, chance / all, parameters]);
}

export const correctScores: readonly Market[] = [
  {
    id: 130,
    category: 'scores',
    template: 'SK3Template',
    title: words('Correct score', 'Точный счёт', 'Дәл есеп', 'Aniq hisob', '正确比分'),
    types: [{ name: words('Score', 'Счёт', 'Есеп', 'Hisob', '比分') }],
    price: (book) => priceScores(book, () => true),
  },
  {
    id: 131,
    category: 'scoresWithWinner',
    template: 'SK2Template',
    title: categories.scoresWithWinner,
    types: [{ name: words('Score', 'Счёт', 'Есеп', 'Hisob', '比分') }],
    price: (book) => priceScores(book, (mine, theirs) => mine !== theirs),
  },
];
