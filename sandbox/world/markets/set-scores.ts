import { phrase, words } from '../names/names';
import type { Book } from '../odds/book';
import { Tally } from '../odds/tally';
import { type KindName, kinds } from './kinds';
import type { Market, Price } from './market';

/** Returns the chance of each possible number of sets won, such as 2:1. Cybersport has maps instead of sets. */
const setsWon = (book: Book): Tally => {
  const { rules } = book.view;
  return rules.kind === 'rallies' ? book.setsWon(rules) : Tally.of([]);
};

const matchScore = words('Match score', 'Счёт матча', 'Матч есебі', 'O‘yin hisobi', '总比分');

const ofSets = (id: number, kindName: KindName): Market => {
  const { name, template, types, price } = kinds[kindName];
  return {
    id,
    category: 'scores',
    template,
    title: phrase((nameOf) => `${nameOf(matchScore)}. ${nameOf(name)}`),
    types,
    price: (book, asked) => price(setsWon(book), 1, asked),
  };
};

export const setScores: readonly Market[] = [
  {
    id: 210,
    category: 'scores',
    template: 'SK2Template',
    title: words('Correct score', 'Точный счёт', 'Дәл есеп', 'Aniq hisob', '正确比分'),
    types: [{ name: words('Score', 'Счёт', 'Есеп', 'Hisob', '比分') }],
    price(book, asked) {
      const tally = setsWon(book);
      if (asked) {
        const isRequested = (home: number, away: number) =>
          home === Number(asked.HOME_SCORE) && away === Number(asked.AWAY_SCORE);
        return [[0, tally.chance(isRequested), asked]];
      }
      return tally
        .endings()
        .map(([home, away, chance]): Price => [0, chance, { HOME_SCORE: home, AWAY_SCORE: away }]);
    },
  },
  ofSets(211, 'total'),
  ofSets(212, 'handicap'),
];
