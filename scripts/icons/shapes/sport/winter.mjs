/*
 * Draws icons for skiing, skating, sledding and curling. People come partly from shared motifs and
 * partly from limbs given as points with a thickness. Skates combine a boot, supports and a blade
 * from small helpers, and sleds combine a body with runners. Figures on a slope are drawn level
 * and turned by `downhill` at the end. `old` versions reuse the shapes but often drop fine detail.
 */
import {
  box,
  cut,
  disc,
  fitted,
  grow,
  limb,
  line,
  move,
  or,
  oval,
  poly,
  thread,
  turn,
} from '../../draw/shapes.mjs';
import { jumper, skier, skierHead } from '../../motifs/people.mjs';
import { filling, plain } from '../../motifs/sports.mjs';

const downhill = (shape, degrees = 16) => turn(shape, degrees, 12, 12);

/**
 * The ski is flat up to 4 units before its right end, then rises by 1.3 in total. For 2.6 to 22.6
 * at y 18.4, it bends at 18.6 and its tip ends at y 17.1. It must be longer than 4 units, or the
 * line would double back.
 */
const ski = (left, right, y) => thread(1.3, left, y, right - 4, y, right - 1.4, y - 0.3, right, y - 1.3);

const tucked = or(
  ski(2.6, 22.6, 18.4),
  ski(5, 19.6, 20.9),
  limb('6 9.4 3.8, 14 7.2 3.2'),
  limb('6.2 10 3.4, 12.6 12.6 2.8, 9.4 17.4 2'),
  limb('14.4 7.8 2.2, 15.8 12 1.8, 20.2 10.4 1.5'),
  line(1.1, 7, 7.6, -0.6, 6),
);

const crossCountry = or(skier, skierHead);
/**
 * Separate from the skier so that the biathlon icon can cut a margin of 0.9 around it.
 */
const rifle = limb(10.8, 1.8, 1.2, 8.2, 7.8, 1.4, 6.6, 11.6, 2.7);

const crouching = or(
  limb('9.6 13 3.4, 13.4 8.2 3.2'),
  limb('9.6 13.2 3.2, 15.2 13.6 2.4, 12 18 1.8'),
  limb('13.8 8.6 2.1, 17.4 11 1.8, 20.8 9.4 1.5'),
);
/**
 * Not part of `crouching`, because the old freestyle icon uses a different arm here.
 */
const raised = limb('13 8 2.1, 11.8 4.6 1.8, 12.2 1.6 1.5');
const skis = [line(1.5, 2, 21.6, 22, 15.4), line(1.5, 3, 15.2, 21.4, 21.8)];

/**
 * The crossing ski is cut by the body and by the other ski, both grown by 0.9, so it appears to
 * pass behind them.
 */
const behind = or(disc(17.6, 4.8, 2.2), cut(skis[1], grow(or(crouching, skis[0]), 0.9)));

const rider = or(
  disc(8.2, 4.2, 2.2),
  limb(9.4, 8.2, 3.2, 11.6, 13, 3),
  limb('9 8.2 2.1, 5.4 9.4 1.8, 1.8 7.6 1.5'),
  limb('9.6 8 2.1, 14.4 7.6 1.8, 18.6 4.4 1.5'),
  limb('11.4 13 2.8, 7.6 14.8 2.2, 8 19 1.7'),
  limb('11.8 13 2.8, 15.6 13 2.2, 16 16.6 1.7'),
  line(2, 4, 21.8, 21, 16.4),
);

/** A boot with a level sole whose toe points to the right. */
const boot = (top, left, right, sole) =>
  poly(
    0.9,
    `${left + 1.3} ${top + 0.9}, ${left + 6.7} ${top + 1.5}, ${left + 7} ${sole - 6.2}, ${right - 4.4} ${sole - 4.4}, ${right - 1} ${sole - 2.2}, ${right - 0.9} ${sole - 0.9}, ${left + 0.9} ${sole - 0.9}`,
  );
/**
 * The blade stays level until 3.6 before its right end, then curls up by 3. From 4 to 21.2 at y
 * 20.8, it starts to rise at 17.6 and ends at y 17.8.
 */
const blade = (width, left, right, y) =>
  thread(width, left, y, right - 3.6, y, right - 1, y - 0.8, right, y - 3);
const posts = (width, top, bottom, ...places) => or(...places.map((x) => line(width, x, top, x, bottom)));

/**
 * The posts start at 14, above the boot's sole at 15.4, and reach the blade's top edge at 20, so
 * the three parts join.
 */
const figureSkate = or(boot(1.6, 4, 19.4, 15.4), posts(2.1, 14, 20, 7.6, 15.4), blade(1.6, 4, 21.2, 20.8));

/**
 * The holder starts at y 14, inside the boot, and ends at 19, where the blade's upper edge lies.
 * Its two short cuts form slots.
 */
const skate = or(
  boot(2.4, 7.6, 22, 14.6),
  cut(
    poly(0.6, 8.8, 14, 20.2, 14, 19.2, 19, 9.8, 19),
    line(2, 12, 16.8, 13.2, 16.8),
    line(2, 15.8, 16.8, 17, 16.8),
  ),
  blade(1.6, 7.6, 23, 19.8),
);
const speed = or(line(1.3, 4, 5.8, 6, 5.8), line(1.3, 2.8, 9.6, 6, 9.6), line(1.3, 1, 13.4, 6, 13.4));

const shortTrack = or(
  boot(3.6, 4.4, 19.2, 15),
  posts(2.2, 14, 18.6, 8, 15.6),
  line(1.7, 1.6, 19.2, 22.4, 19.2),
);

/**
 * The box cuts a cockpit down to y 11.7. The helmets, centred at y 8 with radius 2.6, end at 10.6
 * and so clear its floor by 1.1.
 */
const bob = cut(
  poly(1.2, '2.2 9, 14.4 9, 18.8 10.6, 22 14.2, 21 15.8, 3.8 15.8'),
  box(3.4, 0, 16.4, 11.7, 1.4),
);
/** A helmet that faces right. */
const helmet = (x, y) =>
  cut(disc(x, y, 2.6), poly(0.2, x + 1.3, y + 0.2, x + 4, y - 0.4, x + 4, y + 1.4, x + 1.4, y + 1.1));
const runners = or(line(1.5, 3.4, 19.4, 9, 19.4), line(1.5, 13.4, 19.4, 20.6, 19.4, 22, 18.4));

const slider = or(
  limb('1.8 10 2, 8.2 9.8 3.6, 14 8.8 5.2'),
  line(1.6, 7, 10, 7, 16),
  line(1.6, 14.4, 10, 14.4, 16),
  thread(1.9, 2.6, 16.4, 17.4, 16.4, 21.2, 15.6, 22.2, 13.2),
);

const sled = or(
  box(2, 5.6, 17, 9.6, 1),
  line(1.8, 5, 9, 5, 17),
  line(1.8, 14, 9, 14, 17),
  thread(2, '1 17.6, 14 17.6, 19.4 17, 22.4 13.6, 21.6 9.4, 18.9 9.6, 19.4 12'),
);

const stone = or(line(2, 8.6, 9, 8.6, 5.6, 10, 4.4, 18, 4.4), box(1.4, 9, 22.6, 21, 5));

/**
 * In the old bobsled and skeleton icons, plain discs replace the helmets at the same centres and
 * radius, so a moved helmet needs its disc moved too.
 */
export default {
  SportSkiing: {
    new: fitted(24, 24, downhill(tucked), downhill(oval(17.8, 5, 2.4, 2.1))).map((shape) => [
      shape,
      '#4B93D7',
    ]),
  },
  SportBiathlon: {
    new: [
      [or(skierHead, rifle), '#408FC5'],
      [cut(skier, grow(rifle, 0.9)), '#408FC5'],
    ],
  },
  SportNordicCombined: {
    old: filling(or(move(crossCountry, 0, 0, 0.6), move(crossCountry, 10, 9.6, 0.6))),
    new: [
      [or(move(jumper, 0, -0.8, 0.78), move(skierHead, 11, 11, 0.54)), '#6A97B4'],
      [move(skier, 11, 11, 0.54), '#6A97B4'],
    ],
  },
  SportSkiJumping: { new: [[jumper, '#708EDC']] },
  SportFreestyle: {
    new: [
      [or(crouching, raised, skis[0]), '#1C7AE8'],
      [behind, '#1C7AE8'],
    ],
    old: filling(or(crouching, limb('13 8 2.1, 9.4 5.8 1.8, 6 2.6 1.5'), skis[0]), behind),
  },
  SportSnowboarding: { new: [[rider, '#9F55CD']] },
  SportFigureSkating: { new: [[figureSkate, '#7F85A1']] },
  SportSkating: { new: [[or(skate, speed), '#6D77E5']], old: filling(skate) },
  SportShortTrack: { new: [[shortTrack, '#6A9FC7']] },
  SportBobsled: {
    new: [[or(bob, runners, helmet(6.8, 8), helmet(13, 8)), '#7B53ED']],
    old: filling(or(bob, runners, disc(6.8, 8, 2.6), disc(13, 8, 2.6))),
  },
  SportSkeleton: {
    new: [[downhill(or(slider, helmet(19.6, 9)), 12), '#4B6FE8']],
    old: filling(downhill(or(slider, disc(19.6, 9, 2.6)), 12)),
  },
  SportSleigh: [24, 24, [sled, plain]],
  SportCurling: {
    new: [[cut(stone, line(1.1, 0, 14.4, 24, 14.4)), '#8B899B']],
    old: filling(stone),
  },
};
