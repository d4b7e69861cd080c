import { and, box, cut, disc, limb, line, or, poly, turn } from '../../draw/shapes.mjs';
import { contrast, puck } from '../../motifs/sports.mjs';
import { cog } from '../../motifs/things.mjs';

const blade = cut(turn(box(3.6, 1.4, 16.4, 16.6, 6.4), -45, 10, 9.4), disc(8.4, 7.6, 1.7));
const paddle = or(
  cut(blade, line(1.2, 7.6, 21.4, 20.6, 8.4)),
  cut(line(3.8, 13.4, 13.4, 20, 20), line(1.2, 7.6, 21.4, 20.6, 8.4), blade),
);

/** Drawn upright, then leaned to the right. */
const vanes = cut(
  poly(0.9, '10 14.4, 14 14.4, 18.2 4.4, 15 3.4, 12 4.4, 9 3.4, 5.8 4.4'),
  line(1, 11, 17, 9.2, 1.6),
  line(1, 13, 17, 14.8, 1.6),
);
const shuttlecock = turn(or(vanes, and(disc(12, 16.9, 3.5), box(0, 16.5, 24, 24))), 45, 12, 11.4);

const floorballBlade = limb(11.4, 14.8, 3.4, 8.6, 18.4, 5.2, 3.9, 19.4, 4.6);
const holes = [
  [9.9, 15.5],
  [11.2, 16.7],
  [8.2, 17.3],
  [9.2, 19],
  [5.9, 18.2],
  [6.3, 20.2],
  [3.6, 18.4],
  [3.6, 20.4],
].map(([x, y]) => box(x - 0.5, y - 0.5, x + 0.5, y + 0.5));
const floorball = cut(disc(6.2, 7, 4), cog(6.2, 7, 2.9, 1.1));

export default {
  SportTableTennis: { new: [[paddle, contrast]] },
  SportBadminton: { new: [[shuttlecock, '#71BDB9']] },
  SportSquash: { new: [] },
  SportBaseball: { new: [] },
  SportCricket: { new: [] },
  SportPesapallo: { new: [] },
  SportLacrosse: { new: [] },
  SportHurling: [24, 24],
  SportPelota: [16, 16],
  SportTeqball: { new: [] },
  SportHockey: { new: [[puck(12, 8.6, 10, 6.8), '#4675AA']] },
  SportShortHockey: {
    new: [[or(puck(7, 5.6, 5, 3.6), line(2.6, 18.6, 3.4, 16.4, 18.4, 14.6, 20, 5.4, 20)), '#4675AA']],
  },
  SportFloorball: {
    new: [
      [or(line(1.9, 20.8, 3, 12, 14.4), cut(floorballBlade, ...holes)), '#4AC2D4'],
      [floorball, '#4AC2D4'],
    ],
  },
  SportFieldHockey: { new: [] },
  SportBandy: { new: [] },
};
