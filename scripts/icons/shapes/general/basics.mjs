import {
  and,
  blob,
  box,
  cut,
  disc,
  grow,
  lens,
  line,
  move,
  or,
  oval,
  poly,
  rim,
  tile,
} from '../../draw/shapes.mjs';
import { cross, plus, question, star } from '../../motifs/signs.mjs';
import { field, shield } from '../../motifs/things.mjs';

const grey = '#808080';
const dark = '#1A1A1A';
const darkOr = { color: dark };

const eye = grow(lens(10, 10, 8.2, 5.2), 0.9);
const belowSlash = poly(0, -9, -9, 29, 29, -9, 29);
const aboveSlash = poly(0, -5, -9, 29, 25, 29, -9);

const apple = or(
  cut(
    blob(
      '10 6.2, 12.2 5.2, 15 5.4, 17.2 7.6, 17.4 12, 15.6 16.6, 13.4 19.4, 11.4 19, 10 18.6, 8.6 19, 6.6 19.4, 4.2 16.6, 2.6 12, 3 7.6, 5.2 5.4, 8 5.2',
    ),
    disc(19, 9.7, 3.4),
  ),
  and(disc(13.9, 4.6, 4), disc(9.6, 0.9, 4)),
);

const tooth = (angle) => [8 + 6.1 * Math.cos(angle), 8 + 6.1 * Math.sin(angle)];

export default {
  WhiteStar: [16, 16, [rim(star(8, 8.6, 5.9, 3.1, 0.8), 1.3), { color: 'Content.Light' }]],
  Star: [24, 24, [star(12, 13, 10.2, 5.2, 1.3), { color: 'Content.Ghost' }]],
  Magnifier: [24, 24, [or(rim(disc(11, 11, 7), 3), line(3, 16.2, 16.2, 20.5, 20.5)), grey]],
  AddCircle: [20, 20, [cut(disc(10, 10, 10), plus(2, 10, 10, 4)), grey]],
  Services: [
    24,
    24,
    [disc(6, 6, 4), grey],
    [disc(6, 18, 4), '#FFFFFF'],
    [disc(18, 6, 4), '#FFFFFF'],
    [disc(18, 18, 4), grey],
  ],
  LiveTracker: [16, 16, [move(or(...field), 0, 0, 2 / 3), '#40BF40', 0.45]],
  Eye: [
    20,
    20,
    [disc(10, 10, 1.875), { color: '#0D0D0D' }],
    [cut(eye, disc(10, 10, 3.125)), { color: '#0D0D0D' }],
  ],
  EyeOff: [
    20,
    20,
    [
      or(line(1.67, 2.2, 2.2, 17.8, 17.8), cut(and(eye, belowSlash), disc(10, 10, 3.125))),
      { color: '#0D0D0D' },
    ],
    [and(rim(grow(eye, -0.8), 1.67), aboveSlash), { color: '#0D0D0D' }],
  ],
  Google: [
    20,
    20,
    [
      or(and(rim(disc(10, 10, 7.7), 3.6), poly(0, 10, 10, 30, 10, 30, 24, 18, 24)), box(10, 8.1, 19.4, 11.9)),
      '#4285F4',
    ],
    [and(rim(disc(10, 10, 7.7), 3.6), poly(0, 10, 10, 18, 24, -4, 24, -4, 17.4)), '#34A853'],
    [and(rim(disc(10, 10, 7.7), 3.6), poly(0, 10, 10, -4, 17.4, -4, 2.6)), '#FBBC05'],
    [and(rim(disc(10, 10, 7.7), 3.6), poly(0, 10, 10, -4, 2.6, -4, -9, 22, -9, 22, -2.4)), '#EA4335'],
  ],
  Facebook: [
    9,
    18,
    [
      or(
        cut(and(box(2.6, 0, 20, 30, 4), box(0, 0, 9, 18)), box(5.9, 3.1, 20, 40, 1.2), box(0, 18, 9, 40)),
        box(0, 6.4, 8.8, 9.6),
      ),
      '#4F66A5',
    ],
  ],
  VK: [
    20,
    20,
    [tile(0, 0, 20, 20, 6.5), '#0077FF'],
    [or(line(1.9, 3.6, 6.7, 6.4, 13, 9, 13, 9, 6.7), line(1.9, 15.9, 6.7, 10.5, 9.9, 16.4, 13.4)), '#FFFFFF'],
  ],
  Apple: [20, 20, [apple, { LIGHT: '#0D0D0D', DARK: '#FFFFFF' }]],
  Close: [24, 24, [cross(2, 12, 12, 6), { color: 'Content.Secondary' }]],
  Tick: [10, 6, [line(1, 1, 2, 4.43, 5, 9, 1), { color: '#FFFFFF' }]],
  Stats: [
    12,
    13,
    [or(line(2, 2, 6.97, 2, 10.22), line(2, 6, 2.22, 6, 10.22), line(2, 10, 4.72, 10, 10.22)), '#D9D9D9'],
  ],
  Emblem: [
    28,
    28,
    [shield, '#B3B3B3'],
    [and(shield, box(14, 0, 28, 28)), '#999999'],
    [star(14, 13.6, 4.6, 2.3, 0.7), '#FFFFFF'],
  ],
  ChevronLeft: [24, 24, [line(2, 15.25, 5.5, 8.75, 12, 15.25, 18.5), { color: '#0D0D0D' }]],
  HelpCenter: [
    20,
    20,
    [disc(10, 10, 8.96), { color: 'Content.Primary' }],
    [move(question, 1.0, 0.4, 0.75), 'Content.Inverse'],
  ],
  HeadMic: [
    20,
    20,
    [
      cut(or(disc(8, 8, 7), poly(0.6, 1.7, 14.4, 2, 9, 8, 14.4)), disc(14.4, 14, 5.4)),
      { color: 'Content.Light' },
    ],
    [or(disc(14.4, 14, 4.4), poly(0.5, 18.3, 17.9, 18.2, 14, 14.4, 17.9)), { color: 'Content.Light' }],
  ],
  Rules: [
    16,
    16,
    [
      cut(
        blob('8 0, 8 0, 11.4 2, 15 2.3, 15 8.4, 12.6 13, 8 16, 8 16, 3.4 13, 1 8.4, 1 2.3, 4.6 2'),
        line(1.7, 4.9, 8.1, 7.2, 10.4, 11.3, 6),
      ),
      darkOr,
    ],
  ],
  ChevronRight: [24, 24, [line(2, 10, 6, 16, 12, 10, 18), { color: '#0D0D0D' }]],
  Person: [
    16,
    16,
    [oval(8, 3.95, 2.85, 3.05), darkOr],
    [and(or(box(1, 8.7, 15, 22, 5), box(1, 12, 15, 15, 1)), box(0, 0, 16, 15)), darkOr],
  ],
  Coins: [
    16,
    16,
    [
      or(
        oval(8, 4, 7, 3),
        ...[5.4, 9.4].map((y) =>
          and(cut(oval(8, y + 2.6, 7, 3), oval(8, y, 7.6, 3.1)), box(1, y - 0.4, 15, 16)),
        ),
      ),
      dark,
    ],
  ],
  History: [
    16,
    16,
    [
      cut(
        box(0, 2.5, 16, 14.5, 2),
        disc(0, 8.5, 1.78),
        disc(16, 8.5, 1.78),
        ...[5.5, 8.5, 11.5].map((y) => disc(6, y, 1)),
      ),
      dark,
    ],
  ],
  Promotion: [
    16,
    16,
    [
      cut(
        or(disc(8, 8, 6.9), ...Array.from({ length: 10 }, (_, i) => disc(...tooth((i / 5) * Math.PI), 1.8))),
        line(1.8, 10.6, 4.6, 5.4, 11.4),
        disc(5.6, 5.4, 1.1),
        disc(10.4, 10.6, 1.1),
      ),
      darkOr,
    ],
  ],
  InfoCircleFilled: [16, 16, [cut(disc(8, 8, 7), disc(8, 5, 1), line(2, 8, 8, 8, 11)), darkOr]],
  Exit: [
    16,
    16,
    [
      or(
        cut(box(0, 0, 9, 16, 1), disc(6.5, 8, 2.5), box(6.5, 5.5, 12, 10.5)),
        line(2, 6, 8, 14.6, 8),
        line(2, 12, 5.2, 14.8, 8, 12, 10.8),
      ),
      darkOr,
    ],
  ],
  ChevronDown: [16, 16, [line(1.33, 4, 6, 8, 10, 12, 6), { color: grey }]],
  GooglePlay: [
    16,
    17,
    [
      poly(0.3, 1.3, 1, 8.6, 8.5, 1.3, 16),
      {
        from: [8.5, 1.6],
        to: [-1.5, 11.6],
        stops: [
          [0, '#008EFF'],
          [0.01, '#008FFF'],
          [0.26, '#00ACFF'],
          [0.51, '#00C0FF'],
          [0.76, '#00CDFF'],
          [1, '#00D1FF'],
        ],
      },
    ],
    [
      poly(0.3, 11.4, 5.8, 15.2, 8, 15.2, 9, 11.4, 11.2, 8.7, 8.5),
      {
        from: [15.8, 8.5],
        to: [0.8, 8.5],
        stops: [
          [0, '#FFD800'],
          [1, '#FF8A00'],
        ],
      },
    ],
    [
      poly(0.3, 1.3, 16, 8.6, 8.7, 11.3, 11.3),
      {
        from: [10, 10],
        to: [0, 20],
        stops: [
          [0, '#FF3A44'],
          [1, '#B11162'],
        ],
      },
    ],
    [
      poly(0.3, 1.3, 1, 11.3, 5.7, 8.6, 8.3),
      {
        from: [-1, -3],
        to: [6, 5],
        stops: [
          [0, '#328E71'],
          [0.07, '#2D9571'],
          [0.48, '#15BD74'],
          [0.8, '#06D575'],
          [1, '#00DE76'],
        ],
      },
    ],
    [and(poly(0.3, 1.3, 16, 11.3, 11.3), line(0.5, 1.3, 16.1, 11.4, 11.4)), '#000000', 0.1],
    [box(1, 15.6, 1.8, 16.1), '#000000', 0.07],
    [line(0.25, 11.6, 11.3, 15.3, 9.2), '#000000', 0.07],
    [line(0.25, 1.6, 0.95, 11.3, 5.5), '#FFFFFF', 0.3],
  ],
  SmallApple: [16, 16, [move(apple, 0, 0, 0.8), dark]],
};
