import { and, box, cut, disc, line, or, poly, rim, tile } from '../../draw/shapes.mjs';
import { cross, exclamation, face, fingerprint, hands } from '../../motifs/signs.mjs';
import { sheets } from '../../motifs/things.mjs';

const white = '#FFFFFF';
const ink = { color: '#0D0D0D' };
const dots = or(...[5, 9, 13].map((x) => disc(x, 6, 1)));

const key = rim(and(box(-9, 4, 21.5, 20, 1.4), poly(0.6, 2.6, 12, 8, 4.6, 40, 4.6, 40, 19.4, 8, 19.4)), 2);

export default {
  InfoTriangleInCircle: [
    33,
    32,
    [disc(16.5, 16, 16), '#FFC400'],
    [
      cut(poly(1.9, 16.5, 7.9, 24.3, 22.18, 8.7, 22.18), exclamation(1.5, 16.5, 11.67, 16.91, 19.04, 1)),
      white,
    ],
  ],
  CheckInCircle: [
    33,
    32,
    [disc(16.5, 16, 16), '#40BF40'],
    [line(2, 11.2, 15.2, 15.6, 19.6, 22.8, 12.4), white],
  ],
  KeyboardBack: [25, 24, [or(key, cross(2, 13.5, 12, 2.5)), { LIGHT: '#0D0D0D', DARK: white }]],
  FaceID: [32, 32, [face(32), 'Content.Primary']],
  TouchID: [32, 32, [fingerprint(32), ink]],
  More: [18, 12, [box(0, 0, 18, 12, 2), '#E6E6E6'], [dots, '#808080']],
  MoreDark: [18, 12, [box(0, 0, 18, 12, 2), '#333333'], [dots, '#B3B3B3']],
  KeyboardHide: [
    24,
    24,
    [
      cut(
        tile(1.25, 1.25, 22.75, 16.75, 5.2),
        ...[6, 10, 14, 18].map((x) => disc(x, 7, 1)),
        disc(6, 11, 1),
        disc(18, 11, 1),
        line(1.5, 10, 11, 14, 11),
      ),
      ink,
    ],
    [line(1.5, 9.2, 19.9, 12, 21.9, 14.8, 19.9), ink],
  ],
  SemiCircle: [
    8,
    14,
    [disc(0, 7, 7), { LIGHT: white, DARK: '#1A1A1A' }],
    [rim(disc(0, 7, 7), 1), { LIGHT: '#F2F2F2', DARK: '#333333' }],
  ],
  Clock: [
    24,
    24,
    [disc(12, 12, 10.75), { color: '#2F384C' }, 0.32],
    [
      or(line(1.5, 4, 1.75, 1.75, 4), line(1.5, 20, 1.75, 22.25, 4), hands(1.5, 12, 12, 3.25, 2.4)),
      { color: '#2F384C' },
    ],
  ],
  CouponApplied: [
    16,
    16,
    [
      cut(
        box(2, 3.5, 14, 12.5, 1.8),
        disc(2, 8, 1.85),
        line(1.333, 7.167, 0, 7.167, 4.37),
        line(1.333, 7.167, 7.167, 7.167, 8.833),
        line(1.333, 7.167, 11.67, 7.167, 16),
      ),
      {
        from: [2, 2.771],
        to: [12.075, 21.401],
        stops: [
          [0, '#875EFF'],
          [1, '#492CC1'],
        ],
      },
    ],
  ],
  CouponArrow: [
    16,
    16,
    [or(line(2, 9.875, 4.219, 13, 7.969, 9.875, 11.719), line(2, 13, 7.969, 3, 7.969)), '#3AAC3A'],
  ],
  Copy: [21, 20, [sheets[0], ink, 0.32], [sheets[1], ink]],
  Yandex: [
    20,
    20,
    [disc(10, 10, 10), '#FC3F1D'],
    [
      or(
        poly(0, '5 4.3, 7.2 4.3, 11.05 11.6, 11.05 16.3, 9 16.3, 9 12.1'),
        poly(0, 12.8, 4.3, 15, 4.3, 12.4, 10.1, 10.3, 10.1),
      ),
      white,
    ],
  ],
};
