import { and, arc, box, cut, disc, line, or, poly, rim, ring, turn } from '../draw/shapes.mjs';
import { panel } from '../motifs/sports.mjs';

const ink = { color: 'Content.Primary' };

const smallBall = (x, y, radius) =>
  or(
    cut(
      disc(x, y, radius),
      panel(5, x, y, radius * 0.36, -90),
      ring(panel(5, x, y - radius * 0.98, radius * 0.34, 90), 5, x, y),
    ),
    rim(disc(x, y, radius - 0.5), 1),
  );

const offsideFlag = or(
  rim(box(6, 3.5, 20, 13.5, 0.6), 2),
  box(6, 3.5, 13, 8.5),
  box(13, 8.5, 20, 13.5),
  line(2, 6, 3.5, 6, 21.5),
);

const whistle = cut(or(disc(8.6, 15, 6.4), box(8, 8.6, 22.6, 13, 0.8)), disc(8.6, 15, 2.4));

export default {
  StatFootballCorner: [
    24,
    24,
    [
      or(
        poly(1, 6, 3, 17.5, 7, 6, 11),
        line(2, 6, 3, 6, 21),
        line(2, 3, 21, 21, 21),
        arc(2, 6, 21, 9, -68, 0),
      ),
      ink,
    ],
  ],
  StatFootballFouls: [
    24,
    24,
    [or(whistle, line(1.8, 9, 2.4, 9, 5), line(1.8, 13.4, 3, 12.6, 5.4), line(1.8, 4.6, 3, 5.4, 5.4)), ink],
  ],
  StatFootballOffside: [24, 24, [turn(offsideFlag, 12, 12, 12), ink]],
  StatFootballShot: [
    24,
    24,
    [
      or(
        smallBall(15.5, 8.5, 6.8),
        line(2, 2.5, 21.5, 8.5, 15.5),
        line(2, 2.5, 15, 5.5, 12),
        line(2, 9, 21.5, 12, 18.5),
      ),
      ink,
    ],
  ],
  StatFootballShotOnGoal: [
    24,
    24,
    [
      or(
        and(rim(box(2.5, 4, 21.5, 60, 0.6), 2.4), box(0, 0, 24, 21)),
        cut(
          or(
            ...[7.25, 12, 16.75].map((x) => line(1, x, 4, x, 17)),
            ...[8.5, 13].map((y) => line(1, 2.5, y, 21.5, y)),
          ),
          disc(12, 15.7, 6.4),
        ),
        smallBall(12, 15.7, 5.3),
      ),
      ink,
    ],
  ],
  StatFootballYellowCard: [24, 24, [turn(box(5.5, 2.5, 18.5, 21.5, 2), 10, 12, 12), '#FFC400']],
};
