/*
 * Draws icons for water sports. Swimmers pass through `afloat`, which hides what is under water
 * and adds the wave, so the export must not add it again. The diver skips that step and gets the
 * wave in the export. Boats and oars are built from intersected discs, boxes and lines.
 */
import {
  and,
  arc,
  box,
  cut,
  disc,
  flip,
  grow,
  lens,
  limb,
  line,
  move,
  or,
  oval,
  poly,
  turn,
} from '../../draw/shapes.mjs';
import { wave } from '../../motifs/sports.mjs';

/** Hides the part of a swimmer's body that is under water, and adds the wave. */
const afloat = (body) => or(cut(body, grow(or(wave, box(-1, 20.4, 25, 25)), 0.9)), wave);

/**
 * The head and the ball stay outside `afloat`; the limbs inside it run down to y 22 and are
 * trimmed at the water.
 */
const keeper = or(
  oval(12.6, 11, 2.1, 2.5),
  disc(12, 4.6, 2.8),
  afloat(
    or(
      limb('9.6 16.2 4, 15.4 16.2 4, 15.4 22 4, 9.6 22 4'),
      limb(8.9, 15.8, 2.7, 5.6, 11.6, 2.2, 6.6, 5.6, 1.7),
      limb(15.8, 15.6, 2.7, 19.4, 13.8, 2, 22.2, 10.8, 1.6),
    ),
  ),
);

const crawler = or(
  oval(17.4, 13.5, 2.5, 2.3),
  limb(10.6, 12, 3.6, 12.6, 5.3, 2.8, 20.6, 7.8, 1.9),
  afloat(limb(10.6, 12.4, 4.2, 3.4, 18.6, 4)),
);

const dancer = or(
  oval(7.5, 9, 2.2, 2.5),
  poly(1.4, 4, 14.9, 8.4, 14.9, 7.6, 23, 4.8, 23),
  limb('3.8 14.9 2.8, 2.7 9 2.2, 4.2 2.8 1.7'),
);

/** A diver who bends at the hips and touches the legs. */
const diver = or(
  oval(17, 5.4, 2.2, 2.5),
  limb(8.4, 2, 1.7, 9, 8.6, 2.6, 9.8, 15, 3.8),
  limb(9.9, 15.2, 3.6, 15.6, 10.4, 3.2),
  limb(15.6, 10, 2.2, 9, 6.6, 1.7),
);

/**
 * The big disc curves the right sail's outer edge, which meets the mast side x 12.2 near y 1.8.
 * The hull is the part of a disc below y 17.3.
 */
const boat = or(
  and(disc(-3.2, 20.2, 24), box(12.2, 1, 24, 15.6)),
  poly(0.5, 10.1, 6.4, 10.1, 15.1, 4.6, 15.1),
  and(box(2, 17.3, 22, 30), disc(12, 9.2, 12.9)),
);

const paddle = or(line(1.5, 18.8, 3.2, 8, 17.4), limb(7.4, 18.2, 2.6, 5.4, 20.9, 3.6));
/**
 * One disc cut from another leaves a crescent 4.4 deep in the middle. The box trims its thin tips
 * before the outline grows by 0.5.
 */
const canoe = grow(and(cut(disc(12, 2.6, 13.6), disc(12, -14.4, 26.2)), box(1.7, 0, 22.3, 24)), 0.5);

const oar = or(
  line(1.7, 18.4, 4, 7.4, 16.8),
  line(1.7, 17, 2.8, 19.8, 5.2),
  poly(1, 7.8, 15, 9.2, 16.2, 5, 21.4, 2.6, 19.4),
);

/**
 * The body grows before the eye and gill are cut, so those keep their own sizes.
 */
const fish = turn(
  cut(
    grow(or(lens(12.8, 12, 7.4, 3.7), poly(0, 6.6, 12, 3.8, 9.2, 3.8, 14.8)), 0.5),
    disc(17, 11, 0.9),
    arc(1, 20, 12, 6.2, 140, 220),
  ),
  -45,
  12,
  12,
);

export default {
  SportSwimming: { new: [[crawler, '#1596D7']] },
  SportSynchronizedSwimming: { new: [[afloat(or(dancer, move(dancer, 11.2, 0))), '#14C4EB']] },
  SportDiving: { new: [[or(diver, wave), '#29B2FF']] },
  SportWaterPolo: { new: [[keeper, '#3777F9']] },
  SportSailing: { new: [[boat, '#6DABAF']] },
  SportRowing: { new: [[or(cut(canoe, grow(paddle, 1)), paddle), '#5BB0CB']] },
  SportRowingAcademic: { new: [[or(oar, cut(flip(oar, 12), grow(oar, 0.9))), '#3997F9']] },
  SportFishing: { new: [[fish, '#4EACE4']] },
};
