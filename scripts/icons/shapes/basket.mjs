import { and, box, cut, disc, line, move, or, tile, turn } from '../draw/shapes.mjs';
import { arrow, chain, exclamation, refresh } from '../motifs/signs.mjs';
import { ticket, wallet } from '../motifs/things.mjs';

const ink = { color: '#0D0D0D' };
const red = '#F2200D';

const coupon = ticket(1.67, 3, 30.33, 29, 6.5, 3);
const body = move(wallet.body, 0.18, 0.18, 0.6515);
const clasp = move(wallet.clasp, 0.18, 0.18, 0.6515);

export default {
  ArrowRight: [16, 16, [turn(arrow(1.33, 8, 3.33, 12.43, 4.2), -90, 8, 8), '#40BF40']],
  BasketCoupon: [
    20,
    20,
    [
      cut(
        ticket(1.04, 1.875, 18.96, 18.125, 4, 1.875),
        line(1.25, 7.5, 0, 7.5, 4.9),
        line(1.25, 7.5, 8.33, 7.5, 11.67),
        line(1.25, 7.5, 15.1, 7.5, 20),
      ),
      { color: 'Content.Inverse' },
    ],
  ],
  BasketMyBets: [
    32,
    32,
    [and(coupon, box(12.5, 0, 32, 32)), ink, 0.32],
    [and(coupon, box(0, 0, 12.5, 32)), ink],
  ],
  BasketSettings: [
    16,
    16,
    [
      or(
        line(1.33, 1.33, 4, 5.33, 4),
        line(1.33, 12.67, 4, 14.67, 4),
        line(1.33, 1.33, 12, 3.33, 12),
        line(1.33, 10.67, 12, 14.67, 12),
      ),
      ink,
      0.32,
    ],
    [or(tile(7, 1, 13, 7, 2.4), tile(3, 9, 9, 15, 2.4)), ink],
  ],
  Calculator: [
    16,
    16,
    [
      cut(
        box(2.25, 0, 13.75, 16, 1),
        line(1.8, 4.9, 2.6, 11.1, 2.6),
        ...[4.9, 8, 11.1].flatMap((x) => [7.2, 10.3, 13.4].map((y) => disc(x, y, 0.914))),
      ),
      { color: '#171A1C' },
    ],
  ],
  DependentOutcomes: [
    32,
    20,
    [box(0, 0, 32, 20, 10), '#FBE9E9'],
    [move(chain(45), 8.14, 2.14, 0.655), '#FF3333'],
  ],
  BasketRefresh: [24, 24, [or(refresh(7), exclamation(2, 12, 7, 13, 15, 1.5)), ink]],
  BasketChevronUp: [16, 16, [line(1.33, 4, 10, 8, 6, 12, 10), '#FFC400']],
  BasketWallet: [16, 16, [or(body, clasp), red, 0.32], [or(clasp, and(body, box(0, 9.33, 16, 16))), red]],
};
