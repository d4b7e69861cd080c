import { and, arc, box, cut, disc, flop, line, move, or, rim, ring, tile, turn } from '../../draw/shapes.mjs';
import { arrow, cross, exclamation, star } from '../../motifs/signs.mjs';
import { bell, player, tags, wallet } from '../../motifs/things.mjs';

const ink = { color: '#0D0D0D' };
const panel = tile(1.25, 1.25, 22.75, 22.75, 7);
const inwards = or(line(2, 14, 4, 14, 10, 20, 10), line(2, 14, 10, 21, 3));

const tray = (width, left, top, right, bottom, radius) =>
  and(
    rim(box(left, -99, right, bottom, radius), width),
    or(box(0, top, 99, 99), disc(left, top, width / 2), disc(right, top, width / 2)),
  );

const waves = (radius, spread) =>
  or(arc(2, 12, 12, radius, -spread, spread), arc(2, 12, 12, radius, 180 - spread, 180 + spread));

export default {
  Statistic: [
    24,
    24,
    [
      cut(panel, line(1.5, 8, 7, 14, 7), line(1.5, 8, 12, 16, 12), line(1.5, 8, 17, 12, 17)),
      { color: 'Content.Secondary' },
    ],
  ],
  Sport: [
    12,
    12,
    [
      or(
        and(box(3.13, 0.62, 9.88, 30, 1.5), box(3.13, -9, 9.88, 7.4, 2.7)),
        box(6, 7, 7, 9.5),
        and(box(4.1, 9.1, 8.9, 30, 1.5), box(0, 0, 12, 11.38)),
        box(1, 2.5, 2.5, 5.5, 0.6),
        box(10.5, 2.5, 12, 5.5, 0.6),
      ),
      ink,
    ],
  ],
  FilledClose: [24, 24, [cut(disc(12, 12, 10.75), cross(1.5, 12, 12, 3.25)), ink]],
  Minus: [24, 24, [line(2, 5, 12, 19, 12), ink]],
  CloseLarge: [36, 36, [cross(5.14, 18, 18, 9), { color: '#DA1D0B' }]],
  Share: [
    16,
    16,
    [
      or(flop(arrow(1.33, 8, 6.67, 14.67, 2.7), 8), tray(1.33, 1.33, 9.33, 14.67, 14.67, 2.6)),
      { color: '#FFFFFF' },
    ],
    { opacity: 0.75 },
  ],
  Translation: [16, 16, [player(0.83, 2.83, 15.17, 13.17, 3, 3.8), '#F2200D', 0.45]],
  H2H: [16, 16, [move(tags, 0, 4 / 3, 2 / 3, 5 / 9), '#3D7AF5', 0.45]],
  Purse: [24, 24, [or(wallet.body, wallet.clasp), { color: '#B3B3B3' }]],
  Notification: [24, 24, [move(or(...bell), 0, 0, 1.2), { color: '#666666' }]],
  AlertStatus: [36, 36, [exclamation(7.2, 18, 2.1, 21.9, 29.25, 4.65), ink]],
  ArrowUp: [36, 36, [flop(arrow(5.14, 18, 4.5, 31.5, 10.5), 18), ink]],
  Expand: [
    24,
    24,
    [
      or(line(2, 3, 21, 21, 3), line(2, 15, 3, 21, 3, 21, 9), line(2, 3, 15, 3, 21, 9, 21)),
      { color: 'Content.Primary' },
    ],
  ],
  LivePoint: [
    24,
    24,
    [disc(12, 12, 2), { color: '#F2200D' }],
    [waves(5, 42), { color: '#F2200D' }],
    [waves(9, 40), { color: '#F2200D' }],
  ],
  Loader: [24, 24, [cut(panel, ring(line(2, 12, 6, 12, 8), 8, 12, 12)), ink]],
  Trophy: [
    20,
    20,
    [
      or(
        cut(
          and(box(3.33, 0.83, 16.67, 40, 2.2), box(3.33, -9, 16.67, 12.5, 5)),
          and(box(5, 2.5, 15, 40, 0.6), box(5, -9, 15, 10.83, 3.5)),
        ),
        cut(box(0, 3.33, 5, 10, 2), box(1.67, 5, 3.42, 8.33, 0.5), box(3.42, 0, 9, 20)),
        cut(box(15, 3.33, 20, 10, 2), box(16.58, 5, 18.33, 8.33, 0.5), box(9, 0, 16.58, 20)),
        line(1.67, 10, 12, 10, 15),
        cut(box(5.83, 14.17, 14.17, 19.17, 2), box(7.5, 15.83, 12.5, 17.5, 0.6)),
      ),
      ink,
    ],
  ],
  SearchNew: [24, 24, [or(rim(disc(11, 11, 8), 3), line(3, 16.7, 16.7, 21, 21)), ink]],
  ChevronRightNew: [24, 24, [line(3, 10, 6, 16, 12, 10, 18), ink]],
  Export: [24, 24, [or(flop(arrow(3, 12, 10, 22, 4), 12), tray(3, 2, 14, 22, 22, 4)), ink]],
  StarNew: [24, 24, [rim(star(12, 12.9, 8.8, 4.5, 1.4), 3), ink]],
  Collapse: [24, 24, [or(inwards, turn(inwards, 180, 12, 12)), { color: 'Content.Primary' }]],
};
