// Signs that several drawings share, so that sisters look alike.

import { and, arc, box, disc, line, or, poly, rim, ring, thread, turn } from '../draw/shapes.mjs';

const { cos, PI, sin } = Math;

/** A diagonal cross, its arms reaching so far from the middle to each side, stroke ends not counted. */
export const cross = (width, x, y, reach) =>
  or(
    line(width, x - reach, y - reach, x + reach, y + reach),
    line(width, x - reach, y + reach, x + reach, y - reach),
  );

export const plus = (width, x, y, reach) =>
  or(line(width, x, y - reach, x, y + reach), line(width, x - reach, y, x + reach, y));

/** Five points, the first one up. */
export const star = (x, y, outer, inner, rounding) =>
  poly(
    rounding,
    ...Array.from({ length: 10 }, (_, i) => {
      const angle = (i / 5 - 0.5) * PI;
      const radius = i % 2 ? inner : outer;
      return [x + radius * cos(angle), y + radius * sin(angle)];
    }).flat(),
  );

/** A corner pointing down: its arms go so far to each side and half as far up and down. */
export const chevron = (width, x, y, reach, degrees = 0) =>
  turn(line(width, x - reach, y - reach / 2, x, y + reach / 2, x + reach, y - reach / 2), degrees, x, y);

/** Down, from the top of its shaft to its tip, the head's arms reaching so far to each side. */
export const arrow = (width, x, top, tip, reach) =>
  or(line(width, x, top, x, tip), line(width, x - reach, tip - reach, x, tip, x + reach, tip - reach));

export const exclamation = (width, x, top, bottom, dotY, dotRadius) =>
  or(line(width, x, top + width / 2, x, bottom - width / 2), disc(x, dotY, dotRadius));

/** A clock's hands, up and towards four o'clock. */
export const hands = (width, x, y, up, right) => line(width, x, y - up, x, y, x + right, y + right * 0.7);

/** On 24 units, about its middle. */
export const question = or(
  arc(2, 12, 9.2, 3, 180, 400),
  thread(2, 14.3, 11.13, 12.7, 12.3, 12, 14),
  disc(12, 17.2, 1.4),
);

/** On 24 units. */
export const bolt = poly(1, '13.6 2.4, 5 13.1, 11.2 13.1, 10.4 21.6, 19 10.9, 12.8 10.9');

/** On 24 units: one way through the upper link and back, open where the lower one passes. */
const link = or(
  arc(2, 14.4, 12, 2.68, 90, 200),
  line(2, 14.4, 14.68, 19.76, 14.68),
  arc(2, 19.76, 12, 2.68, -90, 90),
  line(2, 19.76, 9.32, 17.3, 9.32),
);
export const chain = (degrees) => or(...[0, 180].map((half) => turn(link, half - degrees, 12, 12)));

/** Two arrows that chase each other round the middle of 24 units. */
export const refresh = (radius) => {
  const [x, y] = [12 + radius * 0.82, 12 - radius * 0.57];
  const half = or(arc(2, 12, 12, radius, 180, 325), line(2, x - radius * 0.4, y, x, y, x, y - radius * 0.45));
  return or(half, turn(half, 180, 12, 12));
};

/** The corners of a frame round a square, so far from its edge. */
export const brackets = (width, size, edge, radius, reach) => {
  const corner = and(
    rim(box(edge, edge, 99, 99, radius), width),
    or(box(0, 0, reach, reach), disc(edge, reach, width / 2), disc(reach, edge, width / 2)),
  );
  return ring(corner, 4, size / 2, size / 2);
};

/** On 24 units: waves over a dot, struck through. Left of the stroke they touch it, right of it they stand free. */
export const noWifi = or(
  line(2, 3.3, 3.3, 20.7, 20.7),
  disc(12, 18, 1.5),
  arc(2, 12, 18, 4.5, -142, -60),
  arc(2, 12, 18, 9, -142, -107),
  arc(2, 12, 18, 9, -78, -38),
  arc(2, 12, 18, 13.5, -142, -117),
  arc(2, 12, 18, 13.5, -101, -38),
);

/** A face between the corners of a frame, its lines 2 wide at any size. */
export const face = (size) => {
  const at = (place) => (place * size) / 24;
  return or(
    brackets(2, size, 2, at(5), at(7.3)),
    line(2, at(7.9), at(8), at(7.9), at(9.8)),
    line(2, at(16.1), at(8), at(16.1), at(9.8)),
    thread(2, at(12.4), at(8), at(12.4), at(11.6), at(11.3), at(13)),
    arc(2, size / 2, at(12.2), at(5), 40, 140),
  );
};

/** Ridges 2 wide at any size: two loops round a short one, and pieces of a third. */
export const fingerprint = (size) => {
  const at = (place) => (place * size) / 24;
  const arch = (radius, spread) => arc(2, at(12), at(10.7), at(radius), -90 - spread, -90 + spread);
  const ridge = (...points) => thread(2, ...points.map(at));
  return or(
    arch(8.8, 60),
    ridge(3.2, 9.9, 3.2, 11.6, 2.9, 13.4),
    ridge(20.8, 9.9, 20.8, 13.4, 20.2, 17.2),
    arch(5.9, 90),
    ridge(6.1, 10.7, 5.9, 14.6, 4.9, 18.2),
    ridge(17.9, 10.7, 17.7, 15.8, 16.7, 20.6),
    arch(2.95, 90),
    ridge(9.05, 10.7, 8.8, 16.4, 7.8, 20.8),
    ridge(14.95, 10.7, 14.7, 16.4, 13.4, 21.8),
    ridge(12, 10.9, 11.9, 14.3, 11.4, 17.4),
  );
};
