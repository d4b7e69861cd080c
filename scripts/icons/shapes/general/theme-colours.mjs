import { and, arc, box, cut, disc, line, move, or, oval, poly, rim, turn } from '../../draw/shapes.mjs';
import { exclamation } from '../../motifs/signs.mjs';
import { calendar, flames, heart, receipt, ticket } from '../../motifs/things.mjs';

const primary = 'Content.Primary';
const coupon = ticket(2.17, 3, 30.83, 29, 6.5, 3);

const fire = (from, to) => ({
  from,
  to,
  stops: [
    [0, '#EF5107'],
    [1, '#971102'],
  ],
});

const checks = [2.92, 9.58, 16.25].map((y) =>
  or(line(1.67, 1.67, y + 0.4, 2.9, y + 1.25, 5, y - 1.25), line(1.67, 9.17, y + 0.42, 18.33, y + 0.42)),
);

export default {
  TopGradient: [
    20,
    20,
    [move(flames[0], 0, 0, 20 / 24), fire([10, -2.966], [21.21, 17.89]), 0.32],
    [move(flames[1], 0, 0, 20 / 24), fire([10, 2.22], [17.209, 19.785])],
  ],
  Bets: [
    32,
    32,
    [and(coupon, box(12.5, 0, 32, 32)), primary, 0.32],
    [and(coupon, box(0, 0, 12.5, 32)), primary],
  ],
  CurrencyFrame: [
    32,
    32,
    [cut(or(disc(16, 16, 16), box(16, 0, 32, 32)), disc(16, 16, 15)), { color: undefined }],
  ],
  MarkAsRead: [20, 20, [or(...checks), '#999999']],
  Gift: [
    16,
    16,
    [
      or(
        rim(turn(oval(5.7, 2.9, 1.9, 1.45), 20, 5.7, 2.9), 1.2),
        rim(turn(oval(10.3, 2.9, 1.9, 1.45), -20, 10.3, 2.9), 1.2),
        box(0.83, 4.17, 15.17, 7.17, 1.5),
      ),
      '#FFFFFF',
    ],
    [cut(and(box(2.17, 0, 13.83, 15.17, 2.4), box(0, 8.17, 16, 16)), line(1, 8, 6, 8, 10.83)), '#FFFFFF'],
  ],
  Restart: [
    16,
    16,
    [
      or(arc(1.333, 8.5, 8.5, 6.667, 0, 317), line(1.333, 15.17, 3.17, 15.17, 5.5, 12.83, 5.5)),
      'Content.Inverse',
    ],
  ],
  Receipt: [32, 32, [receipt, 'Content.Secondary']],
  ConfirmationWarning: [
    32,
    32,
    [
      cut(poly(4, 16.5, 5.43, 28.13, 26.83, 4.87, 26.83), exclamation(2.667, 16.5, 11.17, 19.17, 22.5, 2)),
      primary,
    ],
  ],
  Heart: [24, 24, [heart, { color: 'Content.Secondary' }]],
  Date: [24, 24, [calendar[0], primary, 0.32], [calendar[1], primary]],
};
