import { phrase, words } from '../names/names';
import type { Names } from '../types';
import { type KindName, kinds } from './kinds';
import type { Market } from './market';

const counted = [
  'corners',
  'yellowCards',
  'shotsOnTarget',
  'shotsOffTarget',
  'offsides',
  'freeKicks',
] as const;

const parts: { name?: Names; from: number; to: number }[] = [
  { from: 0, to: 1 },
  { name: words('1st half', '1-ый тайм', '1-тайм', '1-taym', '上半场'), from: 0, to: 0.5 },
  { name: words('2nd half', '2-ой тайм', '2-тайм', '2-taym', '下半场'), from: 0.5, to: 1 },
];

const kindNames: KindName[] = [
  ...(['result', 'doubleChance', 'winner', 'total', 'handicap'] as const),
  ...(['homeTotal', 'awayTotal', 'parity', 'exact'] as const),
];

/**
 * Markets about corners, yellow cards and so on. There is one for each combination of what is counted, the part of the
 * match and the kind of market, such as "Corners. 1st half. Total".
 */
export const counterMarkets: readonly Market[] = counted.flatMap((counter, counterPlace) =>
  parts.flatMap(({ name: part, from, to }, partPlace) =>
    kindNames.map((kindName, kindPlace): Market => {
      const { name, template, types, price } = kinds[kindName];
      return {
        id: 300 + counterPlace * 30 + partPlace * 10 + kindPlace,
        category: counter,
        template,
        title: part ? phrase((nameOf) => `${nameOf(part)}. ${nameOf(name)}`) : name,
        types,
        price: (book, asked) => price(book.tally(counter, from, to), 1, asked),
      };
    }),
  ),
);
