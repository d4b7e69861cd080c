// Shapes for the icons of the bottom menu and their animations, on a 24×24 canvas.

import { and, box, cut, disc, grow, line, or, poly, turn } from '../draw/shapes.mjs';
import { ticket } from './things.mjs';

export const house = cut(
  or(
    poly(3, '4.35 9.6, 10.4 3.94, 13.8 3.94, 19.85 9.6, 19.85 14, 4.35 14'),
    box(1.35, 9, 22.85, 22.75, 1.6),
  ),
  disc(12.1, 16, 3),
  box(9.1, 16, 15.1, 25),
);
export const roof = and(house, disc(12.1, 1.25, 7.78));

export const trophy = {
  bowl: and(box(5.55, 1.25, 19.05, 24, 3), box(5.55, -9, 19.05, 14.75, 5.6)),
  rest: or(
    box(1.3, 5, 4.3, 11, 1.2),
    box(20.3, 5, 23.3, 11, 1.2),
    box(11.3, 14.75, 13.3, 20),
    and(box(7.55, 18.75, 17.05, 26, 2.6), box(7, 18, 18, 22.75)),
  ),
};

const coupon = ticket(1.75, 2.25, 23.25, 21.75, 5, 2.25);
export const stake = {
  stub: and(coupon, box(0, 0, 9.5, 24)),
  rest: and(coupon, box(9.5, 0, 24, 24)),
  perforated: cut(
    coupon,
    line(1.5, 9.5, 0, 9.5, 6),
    line(1.5, 9.5, 10, 9.5, 14),
    line(1.5, 9.5, 18, 9.5, 24),
  ),
};

const frontDie = turn(box(8.32, 6.45, 22.47, 22.1, 3), 15, 15.395, 14.275);
const backDie = turn(box(2.85, 1.81, 15.95, 16.3, 2.8), -12, 9.4, 9.055);
const pips = (...places) => places.map(([x, y]) => turn(disc(x, y, 1.2), 15, 15.395, 14.275));
export const dice = [
  cut(frontDie, ...pips([11.6, 10.3], [15.4, 14.28], [19.2, 18.25])),
  cut(backDie, grow(frontDie, 1), disc(6.6, 6.8, 1.2)),
];
