/*
 * Draws icons for cycling, skating, motor sports and flying. Cyclists and runners come from shared
 * motifs and are scaled to fit, while vehicles are built here from polygons, lines and discs.
 * Wheels are usually cut out of the body with a margin and then drawn back in. Tilted figures are
 * drawn straight first and turned or slanted at the end.
 */
import {
  and,
  box,
  cut,
  disc,
  fitted,
  grow,
  limb,
  line,
  move,
  or,
  poly,
  rim,
  slant,
  tendril,
  thread,
  turn,
} from '../../draw/shapes.mjs';
import { cyclist, cyclistHead, rearWheel, runner } from '../../motifs/people.mjs';
import { filling, panel, plain } from '../../motifs/sports.mjs';

/**
 * Joined into one shape so that the duathlon icon can shrink the rider and the bicycle together.
 */
const onBike = or(cyclist, cyclistHead, rearWheel);

/**
 * These parts already sit at their final places, so the export doesn't scale them along with the
 * runner.
 */
const chasing = or(
  disc(20.4, 12.7, 1.25),
  line(1.1, 12, 16.4, 14, 16.4),
  line(1.1, 9.95, 18.5, 14.6, 18.5),
  line(1.1, 11, 20.2, 12.2, 20.2),
);

/**
 * The small runner in the older duathlon icon, in front of a cyclist. The app shows the older icon if `NEW_SPORT_ICONS`
 * is off.
 */
const ahead = or(move(runner, -1.7, 4.8, 0.5), disc(5, 7, 1));

const drop = tendril('11.4 6.4 8.8, 15 6 5.6, 17.8 7.4 2.6, 19 9.6 .5');
/**
 * The order matters: the export matches colours and strengths to these drops by position. In the
 * old icon the drop turned by 240 degrees gets 0.32 and the one turned by 120 gets 0.64.
 */
const drops = [0, 240, 120].map((degrees) => turn(drop, degrees, 12, 12.6));

const skater = or(
  disc(12.6, 3.6, 2.2),
  limb(12.4, 7.8, 3.3, 11, 13, 3),
  limb('12 7.6 2.1, 7.8 8.6 1.8, 4.4 6.6 1.5'),
  limb('12.8 7.6 2.1, 16.6 9.6 1.8, 20.4 8 1.5'),
  limb('11.4 13 2.9, 15 14.6 2.3, 14.6 18.4 1.7'),
  limb('11 13 2.9, 7.8 16.4 2.2, 3.4 18.4 1.7'),
  line(1.6, 8.6, 18.6, 10, 19.4, 19.8, 19.4, 21.4, 18.6),
  disc(11.6, 21.8, 1.2),
  disc(18.2, 21.8, 1.2),
);

const bike = cut(
  poly(
    0.7,
    '1.4 6.6, 7.8 9.6, 9.6 7.6, 13.2 7.4, 15.6 4.2, 17 4.4, 20 9.4, 18.4 12, 14.8 17.4, 9.2 17.4, 7 12.8, 5 10.4',
  ),
  line(1, 11, 13.6, 15.6, 10.6),
);
const tyres = [disc(4.8, 17.4, 3.9), disc(19.2, 17.4, 3.9)];
/**
 * Growing each tyre by 0.9 before the cut leaves a gap around it; the tyres are then added at
 * their real size.
 */
const moto = or(cut(bike, ...tyres.map((tyre) => grow(tyre, 0.9))), ...tyres);

const speedway = or(
  ...[4.9, 19.1].map((x) => rim(panel(8, x, 16.6, 3.8, 22.5), 1.5)),
  poly(0.8, '2.8 9.2, 8 10.2, 10 8.4, 14.6 8.2, 15.4 10.6, 13.4 16.8, 8.4 16.8, 9 12.4'),
  line(1.5, 13.4, 5.4, 16.2, 5.4, 19.1, 16.6),
);

/**
 * The left and right parts mirror each other about x 12, for example the threads starting at 3 and
 * 21. Change both sides together to keep the car symmetrical.
 */
const racer = cut(
  or(
    line(2, 1, 3.4, 23, 3.4),
    line(1.6, 5.6, 3.4, 7, 8),
    line(1.6, 18.4, 3.4, 17, 8),
    poly(1, 7.4, 8, 16.6, 8, 20, 14, 4, 14),
    box(0.6, 12.6, 23.4, 19.6, 2.6),
    box(0.6, 16, 5.8, 22.6, 1.2),
    box(18.2, 16, 23.4, 22.6, 1.2),
  ),
  poly(0.5, 8, 9.6, 16, 9.6, 17, 11.8, 7, 11.8),
  thread(1.4, 3, 14.8, 4.8, 16.4, 7.6, 16.7),
  thread(1.4, 21, 14.8, 19.2, 16.4, 16.4, 16.7),
);

const coupe = poly(0.6, '.6 8.4, 4.6 8.6, 8 7.6, 13.4 7.6, 17.4 10, 22.6 11.2, 23.4 14, .6 14');
/**
 * Wheel centres shared by the arches, the wheels and the small holes that the export cuts in the
 * new icon.
 */
const hubs = [5.3, 18.7];
/**
 * Arches of radius 3 around wheels of 2.15 leave a gap of 0.85.
 */
const rally = [cut(coupe, ...hubs.map((x) => disc(x, 13.8, 3))), or(...hubs.map((x) => disc(x, 13.8, 2.15)))];

const leaning = (shape) => slant(shape, 0.36, 17.4);
/**
 * Cutting one large box from another leaves a stem and a top bar, both 3 thick. The boxes run to
 * 40 so that only their upper left corners survive the clip to 13.4 by 17.4. With the short bar
 * and the separate upright, the result reads as F1.
 */
const f1 = [
  or(
    and(cut(box(1.2, 6.6, 40, 40, 4), box(4.2, 9.6, 40, 40, 1.6)), box(0, 0, 13.4, 17.4)),
    box(5.6, 11.2, 12, 14),
  ),
  box(15, 6.6, 18, 17.4),
].map(leaning);

const banked = (shape) => turn(shape, -14, 12, 12);
const fin = banked(box(11.7, 4.2, 12.3, 9));
const cabin = banked(and(disc(12, 14.2, 3), box(0, 0, 24, 15)));
/**
 * The struts run from y 9 to 16, far enough to overlap the wing lines at 9.6 and 15.4 and join
 * them.
 */
const wings = banked(
  or(
    line(1.5, 1.4, 9.6, 21.4, 9.6, 22.8, 8),
    line(1.5, 1.4, 15.4, 21.4, 15.4, 22.8, 13.8),
    line(1.1, 5, 9, 5, 16),
    line(1.1, 19, 9, 19, 16),
  ),
);

export default {
  SportBiking: { new: [[onBike, '#4EB483']] },
  SportDuathlon: {
    new: [
      [move(runner, 11.5, 10, 0.58), '#F5B800'],
      [chasing, '#F5B800'],
      [move(onBike, 0, -2.2, 0.737, 0.757), '#4EB483'],
    ],
    old: [
      [move(cyclistHead, 0.65, -1.9, 0.64)],
      [cut(move(cyclist, 0.65, -1.9, 0.64), grow(ahead, 0.7))],
      [ahead, 0.64],
    ],
  },
  SportTriathlon: {
    new: [
      [drops[0], '#1596D7', 0.2],
      [drops[1], '#4EB483'],
      [drops[2], '#F5B800', 0.2],
    ],
    old: fitted(24, 16, ...drops).map((shape, i) => [shape, [1, 0.32, 0.64][i]]),
  },
  SportSkateboarding: { new: [[skater, '#CC2C8C']] },
  SportMoto: { new: [[moto, '#F8513A']] },
  SportSpeedway: {
    new: [[cut(speedway, disc(11.6, 13, 1.3)), '#A28253']],
    old: filling(speedway),
  },
  SportCar: [24, 24, [racer, plain]],
  SportRally: {
    new: [
      [rally[0], '#D32E2E'],
      [cut(rally[1], ...hubs.map((x) => disc(x, 13.8, 0.7))), '#D32E2E'],
    ],
    old: rally.map((shape) => [move(shape, 0, 0.3, 0.667)]),
  },
  SportFormula1: {
    new: [
      [f1[0], '#FC3232'],
      [f1[1], '#FC3232'],
    ],
  },
  SportBiplane: [24, 24, [or(fin, cabin), plain], [or(rim(fin, 1.5), rim(cabin, 1.5), wings), plain]],
};
