import { and, arc, box, cut, disc, line, move, or, poly } from '../../draw/shapes.mjs';
import { arrow, exclamation, noWifi, plus, star } from '../../motifs/signs.mjs';
import { bell, ticket } from '../../motifs/things.mjs';

const ink = { color: '#0D0D0D' };
const white = { color: '#FFFFFF' };

/** A clock with an arrow that runs backwards, on a 20×20 canvas. */
const reversed = or(
  arc(1.67, 10.83, 10, 8.33, -137, 180),
  line(1.67, 2.5, 2.5, 2.5, 5.83, 5.42, 5.83),
  line(1.67, 10.83, 6.67, 10.83, 10, 13.33, 11.67),
);

const favourite = move(star(10.5, 10.5, 8.9, 4.6, 1.13), 0, -0.42, 1, 1.025);

export default {
  ProfileMonotone: [
    12,
    12,
    [
      or(disc(6, 3, 2.375), and(box(1.625, 6.625, 10.375, 30, 2.85), box(1.625, -9, 10.375, 11.375, 1.9))),
      white,
    ],
  ],
  NotificationsBell: [20, 20, [bell[0], { color: '#999999' }, 0.32], [bell[1], { color: '#999999' }]],
  MyBets: [
    32,
    32,
    [
      cut(
        ticket(2.17, 3, 30.83, 29, 6.5, 3),
        line(2, 12.5, 0, 12.5, 8),
        line(2, 12.5, 13.33, 12.5, 18.67),
        line(2, 12.5, 24, 12.5, 32),
      ),
      { color: '#999999' },
    ],
  ],
  Cup: [
    16,
    16,
    [
      or(
        and(box(4, 1.33, 13, 30, 2), box(4, -9, 13, 10.33, 3.33)),
        box(8, 9, 9, 13),
        and(box(5.33, 12.67, 11.67, 30, 2.18), box(5, 12, 12, 15.67)),
        box(1.17, 3.83, 3.17, 7.83, 0.8),
        box(13.83, 3.83, 15.83, 7.83, 0.8),
      ),
      ink,
    ],
  ],
  CirclePlus: [16, 16, [cut(disc(8, 8.5, 6.667), plus(1.333, 8, 8.5, 2.667)), ink]],
  Wrench: [
    36,
    36,
    [
      cut(
        or(disc(22.5, 14, 11.625), line(8.6, 19, 17.5, 6, 30.5)),
        poly(1.6, 22, 9.3, 26.7, 2, 36, -2, 36, 12, 27, 14),
      ),
      white,
    ],
  ],
  NotificationsBellActive: [
    16,
    16,
    [disc(13.667, 2.333, 2.333), '#F2200D'],
    [cut(move(or(...bell), 0, 0, 0.8), disc(13.667, 2.333, 3.3)), white],
  ],
  Favourite: [21, 20, [favourite, ink, 0.32], [and(favourite, disc(10.5, 39.17, 30)), ink]],
  Alert: [
    16,
    16,
    [disc(8, 8, 7.167), { color: '#F2200D' }, 0.32],
    [exclamation(1, 8, 4.167, 9.167, 11, 0.833), { color: '#F2200D' }],
  ],
  ToolTipArrow: [8, 4, [poly(0, 0, 0, 8, 0, 4, 4), { color: '#333333' }]],
  NoWifi: [16, 16, [move(noWifi, 0, 0, 2 / 3), { color: '#F2200D' }]],
  ReverseTime: [20, 20, [reversed, ink]],
  LineArrowDown: [20, 20, [arrow(1.67, 10.5, 4.35, 15.66, 5.3), ink]],
  Bug: [
    16,
    16,
    [
      or(
        and(disc(8, 3.33, 2.67), box(0, 0, 16, 2.6)),
        cut(box(4.3, 3.4, 11.7, 15.36, 3.7), line(1, 8, 11.33, 8, 18)),
        ...[8.6, 11.2].flatMap((y, isLower) =>
          [
            [4.6, 1.33],
            [11.4, 14.67],
          ].map(([inner, outer]) => line(1.33, inner, y, outer, y, outer, isLower ? 14 : 2)),
        ),
      ),
      { color: '#D9D9D9' },
    ],
  ],
  SearchHistory: [16, 16, [move(reversed, -0.67, 0, 0.8), { color: '#999999' }]],
};
