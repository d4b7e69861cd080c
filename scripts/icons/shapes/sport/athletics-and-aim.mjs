import { and, blob, box, cut, disc, fitted, line, or } from '../../draw/shapes.mjs';
import { runner } from '../../motifs/people.mjs';

const horse = cut(
  and(
    blob(
      '5.2 24, 5.6 15, 7.4 9.6, 10 6, 10.2 3, 10.2 3, 12.4 4.7, 15.2 6, 17.4 9.6, 20.2 13.4, 19.8 16, 17.4 16.9, 15 15.3, 12.9 14.9, 13.1 17.6, 15.6 24',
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

export default {
  SportAthletics: {
    new: [
      [runner, '#F5B800'],
      [speed, '#F5B800'],
    ],
    old: fitted(24, 16, runner, disc(15.6, 4, 2.3)).map((shape) => [shape]),
  },
  SportGymnastic: { new: [] },
  SportWeightlifting: { new: [] },
  SportHorseRacing: { new: [[horse, '#A5512F']] },
  SportModernPentathlon: { new: [] },
  SportOlympiad: { new: [] },
  SportBowShooting: { new: [] },
  SportPistolShooting: { new: [] },
  SportBulletShooting: [16, 16],
  SportDarts: { new: [] },
};
