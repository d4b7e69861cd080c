// Signs that several icons share, such as an arrow or a question mark.

import { and, arc, box, disc, line, or, poly, rim, ring, thread, turn } from '../draw/shapes.mjs';

const { cos, PI, sin } = Math;

/** A diagonal cross. `reach` is the horizontal distance from its centre to the ends of its arms. */
export const cross = (width, x, y, reach) =>
  or(
    line(width, x - reach, y - reach, x + reach, y + reach),
    line(width, x - reach, y + reach, x + reach, y - reach),
  );

export const plus = (width, x, y, reach) =>
  or(line(width, x, y - reach, x, y + reach), line(width, x - reach, y, x + reach, y));

/** A star with five points, the first of them at the top. */
export const star = (x, y, outer, inner, rounding) =>
  poly(
    rounding,
    ...Array.from({ length: 10 }, (_, i) => {
      const angle = (i / 5 - 0.5) * PI;
      const radius = i % 2 ? inner : outer;
      return [x + radius * cos(angle), y + radius * sin(angle)];
    }).flat(),
  );

/**
 * Two lines that form a wide V. `width` is the thickness of the lines. `reach` is the height of the V, and half the
 * distance between its upper ends.
 */
export const chevron = (width, x, y, reach, degrees = 0) =>
  turn(line(width, x - reach, y - reach / 2, x, y + reach / 2, x + reach, y - reach / 2), degrees, x, y);

/** An arrow that points down from `top` to `tip`. `reach` is half the width of its head. */
export const arrow = (width, x, top, tip, reach) =>
  or(line(width, x, top, x, tip), line(width, x - reach, tip - reach, x, tip, x + reach, tip - reach));

export const exclamation = (width, x, top, bottom, dotY, dotRadius) =>
  or(line(width, x, top + width / 2, x, bottom - width / 2), disc(x, dotY, dotRadius));

/** The hands of a clock that shows four o'clock. */
export const hands = (width, x, y, up, right) => line(width, x, y - up, x, y, x + right, y + right * 0.7);

/** A question mark, on a 24×24 canvas. */
export const question = or(
  arc(2, 12, 9.2, 3, 180, 400),
  thread(2, 14.3, 11.13, 12.7, 12.3, 12, 14),
  disc(12, 17.2, 1.4),
);

/** A lightning bolt, on a 24×24 canvas. */
export const bolt = poly(1, '13.6 2.4, 5 13.1, 11.2 13.1, 10.4 21.6, 19 10.9, 12.8 10.9');

/** A chain link, with a gap where the second link passes. Drawn on a 24×24 canvas. */
const link = or(
  arc(2, 14.4, 12, 2.68, 90, 200),
  line(2, 14.4, 14.68, 19.76, 14.68),
  arc(2, 19.76, 12, 2.68, -90, 90),
  line(2, 19.76, 9.32, 17.3, 9.32),
);
export const chain = (degrees) => or(...[0, 180].map((half) => turn(link, half - degrees, 12, 12)));

/** Two arrows that form a circle, in the centre of a 24×24 canvas. */
export const refresh = (radius) => {
  const [x, y] = [12 + radius * 0.82, 12 - radius * 0.57];
  const half = or(arc(2, 12, 12, radius, 180, 325), line(2, x - radius * 0.4, y, x, y, x, y - radius * 0.45));
  return or(half, turn(half, 180, 12, 12));
};

/** The four corners of a square frame. `edge` is their distance from the edge of the canvas. */
export const brackets = (width, size, edge, radius, reach) => {
  const corner = and(
    rim(box(edge, edge, 99, 99, radius), width),
    or(box(0, 0, reach, reach), disc(edge, reach, width / 2), disc(reach, edge, width / 2)),
  );
  return ring(corner, 4, size / 2, size / 2);
};

/** Crossed-out Wi-Fi waves over a dot, on a 24×24 canvas. */
export const noWifi = or(
  line(2, 3.3, 3.3, 20.7, 20.7),
  disc(12, 18, 1.5),
  arc(2, 12, 18, 4.5, -142, -60),
  arc(2, 12, 18, 9, -142, -107),
  arc(2, 12, 18, 9, -78, -38),
  arc(2, 12, 18, 13.5, -142, -117),
  arc(2, 12, 18, 13.5, -101, -38),
);

/** A face between the four corners of a square frame. Its lines have the same width at any `size`. */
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

/** A fingerprint. Its lines have the same width at any `size`. */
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
