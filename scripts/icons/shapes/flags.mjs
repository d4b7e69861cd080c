import { and, box, cut, disc, flip, line, or, poly, rim, ring, tendril, turn } from '../draw/shapes.mjs';
import { star } from '../motifs/signs.mjs';

const field = box(-1, -1, 21, 16);
const below = (y) => box(-1, y, 21, 16);

/** The white diagonals of the Union Flag. */
const diagonals = or(line(3, -4, -3, 24, 18), line(3, -4, 18, 24, -3));
const redArms = or(
  poly(0, -4, -3, 10, 7.5, 9.4, 8.3, -4.6, -2.2),
  poly(0, -4, 18, 10, 7.5, 10.6, 8.3, -3.4, 18.8),
);
const cross = (width) =>
  or(box(10 - width / 2, -1, 10 + width / 2, 16), box(-1, 7.5 - width / 2, 21, 7.5 + width / 2));

const sun = or(disc(11, 5.8, 1.9), ring(poly(0, 10.75, 3.5, 11, 2.4, 11.25, 3.5), 24, 11, 5.8));
const wing = tendril('11 10.3 1.6, 8.6 9.9 1.4, 6.8 8.4 0.9, 5.9 6.4 0.2');
const ornament = and(
  box(0.8, -1, 2.6, 16),
  or(
    ...[0, 3, 6, 9, 12].map((y) =>
      cut(rim(turn(box(0.85, y + 0.65, 2.55, y + 2.35), 45, 1.7, y + 1.5), 0.55)),
    ),
  ),
);

/** A pointed star of a flag, turned by the given angle. */
const flagStar = (x, y, radius, degrees = 0) => turn(star(x, y, radius, radius * 0.4, 0), degrees, x, y);

const rows = [
  [1, [7.5, 8.7, 9.9]],
  [2.3, [6.3, 7.5, 8.7, 9.9]],
  [3.6, [5.1, 6.3, 7.5, 8.7, 9.9]],
];

export default {
  RUFlag: [20, 15, [field, '#F7FCFF'], [below(5), '#3D58DB'], [below(10), '#C51918']],
  UKFlag: [
    20,
    15,
    [field, '#2E42A5'],
    [diagonals, '#FFFFFF'],
    [or(redArms, turn(redArms, 180, 10, 7.5)), '#F50100'],
    [cross(5), '#FFFFFF'],
    [cross(3), '#F50100'],
  ],
  KZFlag: [20, 15, [field, '#4EC7EE'], [or(ornament, sun, wing, flip(wing, 11)), '#FFE402']],
  CNFlag: [
    16,
    16,
    [box(-1, 3, 17, 13.9474), '#EE1C25'],
    [
      or(
        flagStar(2.67, 5.74, 1.65),
        flagStar(5.33, 4.1, 0.6, 22),
        flagStar(6.4, 5.2, 0.6, 46),
        flagStar(6.4, 6.84, 0.6, 0),
        flagStar(5.33, 7.93, 0.6, 20),
      ),
      '#FFFF00',
    ],
  ],
  UZFlag: [
    20,
    15,
    [field, '#0099B5'],
    [below(10), '#14DC5A'],
    [box(-2, 5, 22, 10), '#F7FCFF'],
    [rim(box(-2, 5, 22, 10), 0.938), '#C51918'],
    [
      or(
        cut(disc(2.8, 2.3, 1.6), disc(3.4, 2.3, 1.4)),
        ...rows.flatMap(([y, places]) => places.map((x) => flagStar(x, y, 0.5))),
      ),
      '#F7FCFF',
    ],
  ],
};
