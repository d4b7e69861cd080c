import { brandLogo, brandWord } from '../draw/brand-letters.mjs';
import { word } from '../draw/letters.mjs';
import { box, cut, disc, grow, limb, line, move, or, poly, tendril, tile, turn } from '../draw/shapes.mjs';
import { chain } from '../motifs/signs.mjs';
import { cards } from '../motifs/things.mjs';

const category = { active: '#FF9E00', idle: { color: 'Content.Ghost' } };

const seven = line(1.1, 3.9, 10.36, 6.12, 10.36, 4.6, 13.64);
const reel = cut(box(2, 7, 8, 17, 1), disc(2, 12.5, 0.498), disc(8, 12.5, 0.498), seven);
const cabinet = cut(box(0, 5, 24, 19, 3), box(1, 6, 23, 18, 2));

const frontDie = turn(box(8.67, 7.74, 22.83, 21.91, 2.195), 15, 15.75, 14.825);
const backDie = turn(box(1.9, 2.9, 16.06, 17.06, 2.195), -30, 8.98, 9.98);
const pips = [11.3, 20.2].flatMap((x) =>
  [10.4, 14.825, 19.25].map((y) => turn(disc(x, y, 1.428), 15, 15.75, 14.825)),
);

const logo = [
  [brandLogo(0, 13.02, 34.19, 19.38, 0), '#1A1A1A'],
  [brandWord('CASINO', 0, 20.67, 40, 27.03), '#FFA217'],
];

const back = disc(9, 12, 9);

export default {
  CasinoSlots: [
    24,
    24,
    [or(reel, move(reel, 7.007, 0), move(reel, 14.014, 0)), category],
    [cabinet, category],
  ],
  CasinoBoard: [
    24,
    24,
    [cut(frontDie, ...pips), category],
    [cut(backDie, grow(frontDie, 1.1), disc(4.693, 8.288, 1.428)), category],
  ],
  CasinoFast: [
    24,
    24,
    [
      or(
        limb('1.3 1.3 0.6, 17.5 17.3 11'),
        limb('2.8 8.8 0.5, 15.6 17.6 8'),
        limb('6.6 15.6 0.5, 16.4 18.3 9'),
      ),
      category,
    ],
  ],
  CasinoLive: [
    24,
    24,
    [word('LIVE', 3.275, 17.105, 20.392, 23, 1.5), category],
    [cut(tile(2.834, 1, 21.167, 14.895, 5), poly(0, 9.71, 4.473, 9.71, 11.42, 15.439, 7.946)), category],
  ],
  CasinoLottery: [
    24,
    24,
    [cut(back, disc(15, 12, 10.987)), category],
    [
      cut(disc(15, 12, 9), word('3', 9.47, 8.37, 14.47, 15.09, 1.6), word('3', 15.4, 8.37, 20.4, 15.09, 1.6)),
      category,
    ],
  ],
  CasinoVSport: [
    24,
    24,
    [
      or(
        tendril(
          '1.3 15.6 0.6, 5.6 20.2 2.4, 12 21.4 3.2, 17.6 19.6 4, 20.8 14.6 4.2, 20.4 8.8 4, 16.4 4.6 3.6, 11 4.8 3.2, 7.4 8.6 3, 7.4 13.2 2.6, 10.6 16.2 2.2, 14.4 15.2 1.6, 15.8 12 0.8',
        ),
        tendril('9.6 1.4 0.5, 6 4 1.2, 3.9 8.4 1.4, 3.9 14.6 0.5'),
      ),
      category,
    ],
  ],
  CasinoLogo: [40, 40, ...logo],
  CasinoLogoDark: [40, 40, ...logo],
  CasinoCards: [20, 20, [cards[0], { color: '#999999' }], [cards[1], { color: '#999999' }]],
  Chain: [24, 24, [chain(35.5), { color: '#0D0D0D' }]],
};
