/*
 * Draws icons for fighting sports from rounded boxes, limbs and lines, then cuts thin strokes out
 * of them to mark fingers, seams and folds. Symmetrical garments are drawn as one half and
 * flipped. Exported entries take two forms: an object with `new` and sometimes `old` layers, or an
 * array that starts with width and height and continues with layers.
 */
import {
  and,
  box,
  cut,
  disc,
  flip,
  grow,
  limb,
  line,
  move,
  or,
  poly,
  rim,
  thread,
  turn,
} from '../../draw/shapes.mjs';
import { filling, plain } from '../../motifs/sports.mjs';

const glove = cut(
  or(box(7, 2, 20, 15.4, 5.6), box(3.6, 6.6, 12, 15.4, 3.8), box(7.6, 12, 18.6, 22, 1.6)),
  thread(1, 9.6, 6.4, 12.2, 8.2, 12.6, 10.6, 10.8, 12.6),
  line(1, 4, 16.4, 21, 16.4),
  line(0.9, 11.8, 18.2, 14.4, 20.4),
  line(0.9, 11.8, 20.4, 14.4, 18.2),
);

/** A fist in a fighter's bandages, drawn upright and then tilted to the right. */
const wrapped = turn(
  cut(
    or(box(5.4, 1.6, 18.6, 13, 3.6), box(7, 9, 17, 23, 1.8), box(3.6, 6, 9, 13.4, 2.6)),
    ...[8.9, 12, 15.1].map((x) => line(0.9, x, 0, x, 6)),
    ...[11.2, 14.6, 18].map((y) => line(1, 3, y + 1.6, 21, y - 1.6)),
  ),
  45,
  12,
  12,
);

/**
 * Neighbouring fingers touch or overlap slightly: the first ends at 8.6 + 1.7 = 10.3, where the
 * second begins. The lines at 10.3, 13.7 and 17 part them, and stop at y 6.6 so that the fingers
 * stay joined to the palm.
 */
const fingerless = cut(
  or(
    ...[8.6, 12, 15.4, 18.6].map((x, i) => box(x - 1.7, [3, 2, 2.4, 3.6][i], x + 1.7, 12, 0.9)),
    box(6.9, 6, 20.3, 17, 2.4),
    limb('9 14 4.4, 5.2 11.4 3.4, 4.4 8.6 2.6'),
    box(8.2, 15, 18.8, 22, 1.4),
  ),
  ...[10.3, 13.7, 17].map((x) => line(0.9, x, 0, x, 6.6)),
  thread(1, 5, 16.6, 13.5, 18, 22, 16.6),
);

const fist = cut(
  or(
    ...[5, 9.6, 14.2, 18.8].map((x, i) => box(x - 2.3, [4.4, 3, 3.4, 4.8][i], x + 2.3, 15, 2.2)),
    box(2.7, 10, 21.1, 17, 3),
    box(5.2, 14, 18.2, 21.8, 1.6),
  ),
  ...[7.3, 11.9, 16.5].map((x) => line(0.9, x, 0, x, 10.6)),
);
/**
 * Kept apart from the fist because the export cuts its grown outline out of the fist and then
 * draws it as a second layer.
 */
const thumb = limb('19.4 14.4 3.8, 12.4 15.4 3.6');

/**
 * Some strokes start above y 0, but the turn here and the shrink and shift in the export bring
 * them back onto the 16 by 16 grid.
 */
const slap = turn(
  or(
    line(1.7, 5, 4.6, 5.6, 9),
    line(1.7, 7, 3.2, 7.2, 9),
    line(1.7, 9.1, 3.2, 8.9, 9),
    line(1.7, 11.2, 4.6, 10.5, 9),
    box(4.7, 7.6, 11.4, 14.6, 2.6),
    limb('6 12.6 2.4, 2.8 9.4 1.7'),
    line(0.9, 4.6, 1.8, 4.2, 0.2),
    line(0.9, 8.1, 0.8, 8.1, -1),
    line(0.9, 11.6, 1.8, 12, 0.2),
  ),
  38,
  8,
  8,
);

const lapel = poly(0.3, '6.3 1.7, 4.4 2.2, .9 8.2, 3 9.4, 4.6 7.4, 4.6 9.5, 7.3 9.5, 7.3 6.6');
const skirt = cut(
  poly(0.3, 4.7, 11.1, 11.3, 11.1, 12, 15, 4, 15),
  line(0.9, 8, 10.6, 6.6, 13.4),
  line(0.9, 8, 10.6, 9.4, 13.4),
);

/**
 * This half reaches x 11, past the mirror line at 12, so it overlaps its flipped copy and leaves
 * no seam.
 */
const side = poly(
  0.6,
  '14.6 2.2, 16.4 2.2, 16.2 6.4, 18.2 9.8, 17.8 14, 18.6 21.6, 13.2 21.6, 12 18.4, 11 18.4, 11 10.6, 12 10, 14 6.4',
);
const singlet = or(side, flip(side, 12));
const stripe = and(singlet, disc(26.4, 16, 10.5), box(0, 10, 24, 24));
const stripes = or(stripe, flip(stripe, 12));
const sash = thread(1, 4, 17, 12, 15.4, 20, 11.4);

const slots = (count, left, right, top, bottom, rounding = 0.5) =>
  Array.from({ length: count }, (_, i) => {
    // The extra 1.5 makes up for the gap that the last slot doesn't need. Six slots from 3 to 21
    // get a pitch of 19.5 / 6 = 3.25, so each is 1.75 wide and the last ends exactly at 21.
    const width = (right - left + 1.5) / count;
    return box(left + i * width, top, left + (i + 1) * width - 1.5, bottom, rounding);
  });
/**
 * The rounding applies to the top and bottom rows only; the middle row keeps the default 0.5.
 * Those rows are 1.8 high, so 0.9 gives them fully round ends.
 */
const court = (rounding) =>
  cut(
    box(1, 4, 23, 20, 2),
    ...slots(2, 3, 21, 5.8, 7.6, rounding),
    ...slots(6, 3, 21, 9.2, 14.8),
    ...slots(2, 3, 21, 16.4, 18.2, rounding),
  );

export default {
  SportBox: { new: [[glove, '#CC2724']] },
  SportMMA: { new: [[fingerless, '#C03D30']] },
  SportMixedMartialArts: [24, 24, [wrapped, plain]],
  SportFistFights: [
    24,
    24,
    [cut(fist, grow(thumb, 0.9)), { brand: '#C03D30' }],
    [thumb, { brand: '#C03D30' }],
  ],
  SlappingHand: [16, 16, [move(slap, 0.2, 2.4, 0.84), { brand: '#E51A1A' }]],
  KarateJacket: [16, 16, [or(lapel, flip(lapel, 8)), { brand: '#E51A1A' }], [skirt, { brand: '#E51A1A' }]],
  SportKabaddi: { new: [[court(0.5), '#EE6D18']], old: filling(court(0.9)) },
  SportWrestling: [24, 24, [cut(singlet, grow(stripes, 0.9)), plain], [stripes, plain]],
  SportFreestyleWrestling: {
    new: [[cut(singlet, rim(stripes, 0.9)), '#2B6AE8']],
    old: filling(singlet),
  },
  SportGrecoromanWrestling: {
    new: [[cut(singlet, sash, move(sash, 0, 3)), '#BA2448']],
    old: filling(cut(singlet, sash)),
  },
};
