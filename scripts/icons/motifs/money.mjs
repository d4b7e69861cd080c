// Pictures of payment methods, on a 24×24 canvas. If a picture consists of two shapes, the first is the pale
// background, and the second is the solid foreground.

import { and, box, cut, disc, line, move, or, poly, tile, turn } from '../draw/shapes.mjs';
import { wallet } from './things.mjs';

const rightOf = (x) => box(x, -9, 99, 99);

/** The sign of Bitcoin before it is tilted: a letter B with two short strokes above it and two below. */
const letterB = cut(
  or(
    and(or(box(-9, 6.4, 15.4, 12.6, 3), box(-9, 11.2, 16.2, 17.6, 3.1)), rightOf(8.6)),
    box(7.2, 6.4, 12, 8.4, 0.3),
    box(7.2, 15.6, 12, 17.6, 0.3),
    ...[10.9, 13.3].flatMap((x) => [box(x - 0.75, 4.6, x + 0.75, 8), box(x - 0.75, 16, x + 0.75, 19.4)]),
  ),
  and(box(-9, 8.5, 13.2, 10.9, 1.1), rightOf(10.9)),
  and(box(-9, 12.9, 13.9, 15.5, 1.2), rightOf(10.9)),
);
export const bitcoin = turn(letterB, 14, 12, 12);

const frontCoin = disc(14.5, 14.5, 8.5);
export const coinPair = [
  cut(disc(9.5, 9.5, 8.5), frontCoin),
  cut(frontCoin, move(bitcoin, 4.66, 4.66, 0.82)),
];

const card = tile(1.25, 2.25, 22.75, 21.75, 5);
export const cardPair = [
  and(card, box(0, 9.75, 24, 24)),
  or(and(card, box(0, 0, 24, 8.25)), line(1.5, 6, 13.5, 9, 13.5)),
];

export const phonePair = [
  tile(4.25, 1.25, 19.75, 22.75, 5),
  or(disc(12, 6, 1.25), line(1.5, 10, 19, 14, 19)),
];

/** The two parts of the wallet in things.mjs, made slightly smaller. */
const [body, clasp] = [wallet.body, wallet.clasp].map((part) => move(part, 0.39, 0.45, 0.9677));
export const purse = { body, clasp, lowerHalf: and(body, box(0, 14, 24, 24)) };

/** The sign of Ethereum: a diamond made of six triangles. `x` is its horizontal centre. */
export const diamond = (x, top, bottom) => {
  const size = (bottom - top) / 16;
  const facet = (...points) =>
    poly(0, ...points.map((place, i) => (i % 2 ? top + place * size : x + place * size)));
  return [
    facet(0, 0, 5, 8.2, 0, 6),
    facet(0, 0, -5, 8.2, 0, 6),
    facet(5, 9.2, 0, 16, 0, 12.1),
    facet(-5, 9.2, 0, 16, 0, 12.1),
    facet(0, 6, 5, 8.2, 0, 11.1),
    facet(0, 6, -5, 8.2, 0, 11.1),
  ];
};
