/*
 * Draws icons for sports played with rackets, bats, sticks and tables. Long implements are mostly
 * drawn upright around x 12, where they are easy to measure, and then leaned by 45 degrees as a
 * whole. Upright parts may therefore run past the 24 unit grid and still land inside it after the
 * turn. The export adds balls and colours, and gives cricket a separate `old` form.
 */
import {
  and,
  arc,
  box,
  cut,
  disc,
  grow,
  limb,
  line,
  or,
  oval,
  poly,
  rim,
  tendril,
  turn,
} from '../../draw/shapes.mjs';
import { contrast, filling, puck } from '../../motifs/sports.mjs';
import { cog } from '../../motifs/things.mjs';

const blade = cut(turn(box(3.6, 1.4, 16.4, 16.6, 6.4), -45, 10, 9.4), disc(8.4, 7.6, 1.7));
/**
 * The blade is cut by a diagonal stripe. The handle loses both that stripe and the blade, so only
 * the part beyond the stripe remains.
 */
const paddle = or(
  cut(blade, line(1.2, 7.6, 21.4, 20.6, 8.4)),
  cut(line(3.8, 13.4, 13.4, 20, 20), line(1.2, 7.6, 21.4, 20.6, 8.4), blade),
);

/** The feathers of a shuttlecock, drawn upright. The whole shuttlecock is tilted later. */
const vanes = cut(
  poly(0.9, '10 14.4, 14 14.4, 18.2 4.4, 15 3.4, 12 4.4, 9 3.4, 5.8 4.4'),
  line(1, 11, 17, 9.2, 1.6),
  line(1, 13, 17, 14.8, 1.6),
);
const shuttlecock = turn(or(vanes, and(disc(12, 16.9, 3.5), box(0, 16.5, 24, 24))), 45, 12, 11.4);

const leaned = (shape) => turn(shape, 45, 12, 12);
/**
 * Returns the square holes of a net, not its strings; cutting them from a shape leaves strings 0.9
 * wide.
 */
const grid = (left, top, right, bottom, step) => {
  const holes = [];
  // Only a hole's start is checked against the edge, so the last one can overshoot. With a bottom
  // of 12.4, the lacrosse row starting at 11.3 ends at 13.9. Both callers therefore clip the grid
  // to the shape inside the frame.
  for (let x = left; x < right; x += step) {
    for (let y = top; y < bottom; y += step) holes.push(box(x, y, x + step - 0.9, y + step - 0.9, 0.2));
  }
  return or(...holes);
};

const racketHead = oval(12, 4.6, 5.2, 6.6);
/**
 * Shrinking the head by 1.3 before clipping the holes keeps a solid frame of that width.
 */
const strung = cut(racketHead, and(grow(racketHead, -1.3), grid(7, -1.4, 17, 12, 3.5)));
const racket = leaned(or(strung, limb(12, 11, 4.4, 12, 15, 2), line(2.4, 12, 15.4, 12, 24)));

/** A ball with a seam on each side. */
const sewn = (x, y, radius, degrees) =>
  turn(
    cut(
      disc(x, y, radius),
      rim(disc(x - radius * 1.5, y, radius * 1.1), 0.9),
      rim(disc(x + radius * 1.5, y, radius * 1.1), 0.9),
    ),
    degrees,
    x,
    y,
  );

const bat = or(limb('20.6 3.6 4.4, 17.6 10 4, 13.6 18.6 1.8, 12.8 20.4 1.8'), line(1.8, 11.4, 20.8, 14, 22));

/**
 * The handle stops at 7.7 - gap and the rounded blade begins at about 7.7. A gap of 1 leaves them
 * apart, while -1 pushes the handle 1 unit into the blade and joins them.
 */
const cricketBat = (gap) =>
  leaned(
    or(
      poly(0.9, 9.6, 8.6, 14.4, 8.6, 14.4, 22.6, 12, 24.2, 9.6, 22.6),
      cut(line(2.3, 12, 0, 12, 10), box(0, 7.7 - gap, 24, 12)),
    ),
  );

const longBat = leaned(or(limb('12 0 4.6, 12 6 4.2, 12 19.6 1.9'), line(3.4, 11.2, 23.4, 12.8, 23.4)));

const net = poly(1.6, 9.2, 1.8, 14.8, 1.8, 15.8, 5, 13, 11, 11, 11, 8.2, 5);
const lacrosse = leaned(
  or(cut(net, and(grow(net, -1.3), grid(7, 0.8, 17, 12.4, 3.5))), line(1.9, 12, 12, 12, 25)),
);

const floorballBlade = limb(11.6, 14.2, 3.4, 8.9, 17.7, 5.2, 4.3, 18.7, 4.6);
/**
 * Each pair becomes a hole of 1 by 1 placed slightly above its point: [9.9, 15.5] gives a box from
 * (9.7, 14.3) to (10.7, 15.3).
 */
const holes = [
  [9.9, 15.5],
  [11.2, 16.7],
  [8.2, 17.3],
  [9.2, 19],
  [5.9, 18.2],
  [6.3, 20.2],
  [3.6, 18.4],
  [3.6, 20.4],
].map(([x, y]) => box(x - 0.2, y - 1.2, x + 0.8, y - 0.2));
const floorball = cut(disc(6.2, 7, 4), cog(6.2, 7, 2.9, 1.1));

/**
 * The arc's centre lies far below the icon, at y 36, so a radius of 24 gives a shallow curve that
 * peaks at y 12.
 */
const teqTable = or(
  arc(2.2, 12, 36, 24, -114, -66),
  line(2, 12, 8.4, 12, 11),
  line(1.6, 4.2, 14, 8, 21.6, 12, 14.6, 16, 21.6, 19.8, 14),
);

const fieldStick = tendril('21 3 2, 14 11.8 2.2, 9.6 17.4 2.8, 6.6 20.2 3.2, 3.8 18.8 2.6, 3.4 16 2');
const bandyStick = tendril('21 2.4 2, 18.6 11 2, 16.4 18 2.6, 12.6 20.6 3.2, 7.4 20.4 3, 2.8 18 2');

export default {
  SportTableTennis: { new: [[paddle, contrast]] },
  SportBadminton: { new: [[shuttlecock, '#71BDB9']] },
  SportSquash: { new: [[or(racket, disc(19, 18.8, 2.2)), '#C68646']] },
  SportBaseball: {
    new: [
      [sewn(7.6, 8, 6, 20), '#DF9A53'],
      [bat, '#DF9A53'],
    ],
  },
  SportCricket: {
    new: [
      [disc(5.8, 6, 3), '#A1575C'],
      [cricketBat(1), '#A1575C'],
    ],
    old: filling(or(disc(5.8, 6, 3), cricketBat(-1))),
  },
  SportPesapallo: { new: [[or(longBat, sewn(18.2, 17.8, 4.2, -30)), '#A2CA2F']] },
  SportLacrosse: { new: [[lacrosse, '#71BA13']] },
  SportHurling: [
    24,
    24,
    [or(tendril('21 3 1.6, 14.6 10.6 2.2, 9 16 3.6, 5.6 18.4 6.4'), disc(18.4, 18, 3)), { brand: '#FAB267' }],
  ],
  PelotaBasket: [
    16,
    16,
    [or(tendril('1.6 1.6 2, 2.2 7.4 3, 6 12 3.2, 13.6 14 2.2'), disc(11.6, 4.4, 2.6)), { brand: '#FE7F00' }],
  ],
  SportTeqball: { new: [[or(teqTable, sewn(18.4, 5.4, 3.6, 20)), '#F76235']] },
  SportHockey: { new: [[puck(12, 8.6, 10, 6.8), '#4675AA']] },
  SportShortHockey: {
    new: [[or(puck(7, 5.6, 5, 3.6), line(2.6, 18.6, 3.4, 16.4, 18.4, 14.6, 20, 5.4, 20)), '#4675AA']],
  },
  SportFloorball: {
    new: [
      [or(line(1.9, 21.05, 3.95, 12, 14.2), cut(floorballBlade, ...holes)), '#4AC2D4'],
      [floorball, '#4AC2D4'],
    ],
  },
  SportFieldHockey: { new: [[or(fieldStick, disc(5.4, 5.4, 3.4)), '#819B5E']] },
  SportBandy: { new: [[or(bandyStick, disc(7, 8, 4)), '#F03B71']] },
};
