import { brandLogo, brandWord } from '../draw/brand-letters.mjs';
import { word } from '../draw/letters.mjs';
import { box, cut, disc, grow, limb, line, move, or, rim, slant } from '../draw/shapes.mjs';

const white = '#FFFFFF';
const main = { LIGHT: '#CCCCCC', DARK: '#4D4D4D' };
const second = { LIGHT: '#B3B3B3', DARK: '#666666' };
const ground = { LIGHT: white, DARK: '#1A1A1A' };
const strong = { LIGHT: '#1A1A1A', DARK: white };

const paint = (active, idle = main) => ({ active, idle });
const shade = (from, to, first, last, lastAt = 1) => ({
  from,
  to,
  stops: [
    [0, first],
    [lastAt, last],
  ],
});

/**
 * The default properties of the games companies' logos. A screen that sets `isActive` to false shows them in grey
 * instead of colour.
 */
const unlessIdle = { isActive: true };

const capsule = line(2.766, 10.05, 10.94, 13.09, 17.75);

const sport = slant(word('SPORT', 6.6, 11, 38, 19, 1.8), 0.15, 19);
const speedLines = or(
  line(1.1, 4.4, 12.6, 9, 12.6),
  line(1.1, 3.4, 14.9, 8, 14.9),
  line(1.1, 2.6, 17.2, 4.6, 17.2),
);
const panel = slant(box(5.2, 19.4, 38.1, 28.9, 1.2), 0.15, 24.15);

const letterV = line(5.2, 7.2, 10.7, 12.55, 22.3, 17.9, 10.7);
const letterG = or(
  cut(box(15.9, 14.5, 36.4, 32.2, 7.6), box(21, 19.3, 31.3, 27.4, 3.2), box(27, 19.3, 40, 22.4)),
  box(26.2, 22.4, 36.4, 26.4),
);
const virtual = [
  40,
  40,
  [or(letterG, cut(letterV, grow(letterG, 0.9))), shade([20.5, 8.103], [20.5, 32.174], '#002368', '#29A329')],
];

const reels = [
  ['F', 2, 9.2, 1],
  ['A', 9.5, 17.3, 0],
  ['S', 17.6, 25.4, 0],
  ['T', 25.7, 32.9, 1],
].map(([letter, left, right, inset]) =>
  or(
    cut(
      box(left, 9 + inset, right, 25 - inset, 1.4),
      box(left + 1.1, 10.1 + inset, right - 1.1, 23.9 - inset, 0.5),
    ),
    word(letter, left + 2, 12.6, right - 2, 21.4, 1.7),
  ),
);
const lever = or(line(1.5, 33, 19, 37, 17.4, 35.3, 9.4), cut(disc(35, 8.7, 1.7), disc(34.5, 8.1, 0.4)));

const propeller = cut(
  or(
    limb(34.7, 20, 0.9, 37.4, 17.2, 2.4, 39.4, 15.6, 0.8),
    limb(34.7, 20, 0.9, 32, 22.8, 2.4, 30, 24.4, 0.8),
  ),
  line(0.4, 36.2, 18.5, 38.4, 16.4),
  line(0.4, 33.2, 21.5, 31, 23.6),
  disc(34.7, 20, 1.4),
);

export default {
  BetGames: [
    40,
    40,
    [word('betgames', 2.8, 22.2, 38.8, 28.9, 1.3), paint({ LIGHT: '#0A2B61', DARK: white })],
    [
      or(cut(disc(20.786, 14.344, 5.11), disc(20.786, 14.344, 2.269)), capsule, move(capsule, 18.432, 0)),
      paint(shade([20.786, 19.616], [20.786, 9.923], '#FF8C1A', '#F7AD1C')),
    ],
    unlessIdle,
  ],
  Casino: [
    40,
    40,
    [brandLogo(0, 13, 34.2, 19.4, 0), strong],
    [brandWord('CASINO', 0, 20.6, 40, 27), '#FFA217'],
  ],
  Aviator: [40, 40, [slant(word('Aviator', 0, 15, 38, 25, 1.3), 0.2, 25), '#E50539']],
  LiveGames: [
    40,
    40,
    [or(box(7.643, 5, 29.643, 16, 2), box(4.643, 12, 37.643, 23, 2)), paint('#7F00FE')],
    [
      or(word('LIVE', 11, 7, 26.3, 12.6, 1.5), word('GAMES', 7.6, 14.8, 34.7, 20.9, 1.5)),
      paint(white, ground),
    ],
    [
      or(word('3', 14.6, 24.2, 23, 34, 1.7), word('7', 24.4, 24.2, 33, 34, 1.7)),
      paint(strong, { LIGHT: '#B3B3B3', DARK: '#666666' }),
    ],
    unlessIdle,
  ],
  VirtualGames: virtual,
  VirtualGamesDark: virtual,
  SportGames: [
    40,
    40,
    [panel, paint(shade([4.059, 19.433], [9.393, 39.52], '#39A0FF', '#0047FF'))],
    [rim(panel, 0.25), paint(ground)],
    [slant(word('GAMES', 9, 21.3, 34.4, 27, 1.7), 0.15, 24.15), paint(white, ground)],
    [or(sport, speedLines), paint(shade([1.358, 10.975], [3.094, 23.84], '#FF7E36', '#FF1D1D'))],
    unlessIdle,
  ],
  QuelmarGames: [40, 40, [brandLogo(1.4, 15.7, 38.6, 22.9), paint(strong)]],
  Aviatrix: [
    40,
    40,
    [
      or(
        slant(word('Aviatri', 0, 15.6, 30.4, 22.4, 1.5), 0.15, 22.4),
        propeller,
        rim(disc(34.7, 20, 0.85), 0.85),
        line(1.3, 32.4, 17.6, 33.9, 19.2),
        line(1.3, 35.5, 20.8, 36.6, 21.9),
      ),
      paint({ LIGHT: '#000000', DARK: white }),
    ],
    unlessIdle,
  ],
  FastGames: [
    40,
    40,
    [box(5, 24.974, 32, 31.974), paint(white, ground)],
    [
      cut(box(4, 23.974, 34, 32.974, 1.3), word('GAMES', 8, 26.3, 30, 31.3, 1.6)),
      paint(shade([19, 23.974], [19, 32.974], '#8F003B', '#DD015B', 0.214)),
    ],
    [or(...reels, lever), paint({ LIGHT: '#04122F', DARK: white })],
    unlessIdle,
  ],
  TwainSport: [
    40,
    40,
    [
      or(
        word('TWAIN', 0, 13, 40, 17.8, 0.9),
        cut(box(0, 19.66, 40, 27, 0.6), word('SPORT', 3, 21, 37, 25.7, 1.6)),
      ),
      paint(strong),
    ],
    unlessIdle,
  ],
  Korvalin: [103, 18, [brandWord('KORVALIN', 0, 0, 102.8, 18), paint(strong, second)]],
};
