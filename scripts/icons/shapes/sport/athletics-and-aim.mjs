import {
  and,
  blob,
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
  ring,
  thread,
  turn,
} from '../../draw/shapes.mjs';
import { runner } from '../../motifs/people.mjs';
import { contrast, filling, panel, plain } from '../../motifs/sports.mjs';

const horse = cut(
  and(
    blob(
      '5.2 24, 5.6 15, 7.4 9.6, 10 6, 10.3 3, 12.4 4.7, 15.2 6, 17.4 9.6, 20.2 13.4, 19.8 16, 17.4 16.9, 15 15.3, 12.9 14.9, 13.1 17.6, 15.6 24',
    ),
    box(0, 0, 24, 21.2),
  ),
  line(0.9, 10.8, 7.4, 14.4, 14.6),
  line(0.9, 15.6, 13.3, 18.4, 10.9),
);

const speed = or(
  disc(15.6, 4, 2.2),
  line(1.2, 1, 7, 5.4, 7),
  line(1.2, 2.2, 10.6, 4.8, 10.6),
  line(1.2, 0.8, 14.2, 6, 14.2),
);

const gymnast = or(
  disc(4.6, 5.2, 2.1),
  limb(7.8, 7.4, 3.2, 13, 8.6, 3),
  limb('7.8 7.8 2.2, 8 14.4 1.7'),
  limb('12.8 8.2 2.8, 17.4 6 2.1, 21.6 2.8 1.5'),
  limb('12.8 9 2.8, 17.8 10.8 2.1, 22.4 11 1.5'),
);
const pommel = (x) => and(rim(box(x - 2.2, 13.6, x + 2.2, 30, 1.4), 1.2), box(0, 0, 24, 17));
const pommelHorse = or(
  pommel(8),
  pommel(16),
  box(2.4, 16, 21.6, 19.6, 1.4),
  line(1.5, 6.4, 19, 5.4, 22.6),
  line(1.5, 17.6, 19, 18.6, 22.6),
);

const plates = or(box(5.6, 4, 9.2, 20, 1.2), box(3, 6.6, 8, 17.4, 1.2), box(0.8, 10.4, 4, 13.6, 0.8));
const dumbbell = (reach) =>
  or(plates, turn(plates, 180, 12, 12), box(12 - reach, 10.6, 12 + reach, 13.4, 0.4));

/** The edge of one of the five blades of a camera shutter. The first one is at the bottom. */
const bladeEdge = (i) => turn(disc(12, 0, 14.6), i * 72, 12, 12);
const shutter = Array.from({ length: 5 }, (_, i) =>
  cut(and(panel(5, 12, 12, 10.4, 90), grow(bladeEdge(i + 2), -0.45)), grow(bladeEdge(i + 1), 0.45)),
);

const rings = (radius, width) =>
  or(
    ...[
      [4.9, 9.4],
      [12, 9.4],
      [19.1, 9.4],
      [8.45, 14],
      [15.55, 14],
    ].map(([x, y]) => rim(disc(x, y, radius), width)),
  );

const archer = or(
  disc(8.6, 4, 2.2),
  limb(8.6, 8, 3.3, 8.8, 13.6, 3),
  limb('8.8 13.4 2.9, 6.8 17.8 2.1, 5.6 22 1.7'),
  limb('9 13.4 2.9, 11.4 17.6 2.1, 12.6 22 1.7'),
  limb('9 8.2 2.1, 18.6 8.4 1.6'),
  limb('8.2 8.2 2.1, 3.6 9.6 1.8, 7 11 1'),
  thread(1.6, '15.6 1.9, 18.6 4.5, 19.6 8.4, 18.6 12.3, 15.6 14.9'),
);

const pistol = or(
  box(1.6, 5, 22.4, 9.4, 1),
  poly(0.8, '2.8 8, 20 8, 20 12, 15.6 12.6, 9.4 12.6, 8 19.6, 2.4 19.6, 4.4 12'),
  rim(box(8, 11, 14.8, 16.2, 2), 1.5),
);

const crosshair = or(rim(disc(8, 8, 5.2), 1.5), ring(box(7.25, 0, 8.75, 4.2), 4, 8, 8), disc(8, 8, 1.4));

const dart = or(
  line(1.3, 11.4, 12.6, 18, 6),
  poly(0.5, 16.6, 7.4, 17, 4.4, 20.4, 1.6, 20.6, 3.4, 22.4, 3.6, 19.6, 7),
);
const around = (radius) => cut(rim(disc(10.4, 13.6, radius), 1.8), grow(dart, 0.9));

export default {
  SportAthletics: {
    new: fitted(24, 24, runner, speed).map((shape) => [shape, '#F5B800']),
    old: filling(runner, disc(15.6, 4, 2.3)),
  },
  SportGymnastic: { new: [[or(gymnast, pommelHorse), '#D37851']] },
  SportWeightlifting: {
    new: [[dumbbell(1.8), '#A4958D']],
    old: filling(dumbbell(4)),
  },
  SportHorseRacing: { new: [[move(horse, -2.12, 0.04, 1.135, 0.989), '#A5512F']] },
  SportModernPentathlon: {
    new: ['#A5512F', '#F5B800', '#9199A0', '#A029CE', '#1596D7'].map((colour, i) => [shutter[i], colour]),
    old: fitted(24, 16, ...shutter).map((shape, i) => [shape, [0.4, 0.2, 1, 0.8, 0.6][i]]),
  },
  SportOlympiad: {
    new: [[rings(3.4, 1.3), contrast]],
    old: filling(rings(3.4, 1.7)),
  },
  SportBowShooting: { new: [[archer, '#DF4141']] },
  SportPistolShooting: {
    new: [[cut(pistol, line(0.9, 0, 9.9, 24, 9.9)), '#9199A0']],
    old: filling(pistol),
  },
  SportBulletShooting: [16, 16, [crosshair, plain]],
  SportDarts: {
    new: [
      [dart, '#C5504B'],
      [around(5), '#C5504B'],
      [disc(10.4, 13.6, 1.9), '#C5504B'],
      [around(8.5), '#C5504B'],
    ],
  },
};
