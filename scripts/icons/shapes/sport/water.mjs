import { and, arc, blob, box, cut, disc, flip, grow, lens, limb, line, or, oval, poly, turn } from '../../draw/shapes.mjs';
import { wave } from '../../motifs/sports.mjs';

/** As much of a body as shows above the wave. */
const afloat = (body) => or(cut(body, grow(or(wave, box(-1, 20.4, 25, 25)), 0.9)), wave);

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
  oval(7.6, 9.2, 2.1, 2.4),
  afloat(poly(1.2, 3.9, 14.5, 9.7, 14.5, 8.8, 23, 5, 23)),
  limb('4.1 14.6 2.8, 2.9 8.6 2.1, 5 2.4 1.5'),
);

/** Folded at the hips, hands at the feet. */
const diver = or(
  oval(16.9, 5, 2, 2.3),
  limb(8.2, 2.2, 1.6, 8.4, 8.6, 2.4, 9.8, 15.4, 3.4),
  limb(9.9, 15.4, 3.4, 15, 9.8, 3),
  limb(15, 9.6, 2.2, 8.6, 4.2, 1.5),
);

const boat = or(
  and(disc(-3.2, 20.2, 24), box(12.2, 1, 24, 15.6)),
  poly(0.5, 10.1, 6.4, 10.1, 15.1, 4.6, 15.1),
  and(box(2, 17.3, 22, 30), disc(12, 9.2, 12.9)),
);

const paddle = or(line(1.5, 18.6, 3, 8, 17), limb(7.4, 17.8, 2.6, 5.4, 20.8, 3.6));
const canoe = and(cut(disc(12, 4.2, 13.4), disc(12, -9, 22.2)), box(1.2, 0, 22.8, 24));

const oar = or(
  line(1.7, 18.4, 4, 7.4, 16.8),
  line(1.7, 17, 2.8, 19.8, 5.2),
  poly(1, 7.8, 15, 9.2, 16.2, 5, 21.4, 2.6, 19.4),
);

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
  SportSynchronizedSwimming: { new: [[or(dancer, flip(dancer, 12)), '#14C4EB']] },
  SportDiving: { new: [[or(diver, wave), '#29B2FF']] },
  SportWaterPolo: { new: [[keeper, '#3777F9']] },
  SportSailing: { new: [[boat, '#6DABAF']] },
  SportRowing: { new: [[or(cut(canoe, grow(paddle, 1)), paddle), '#5BB0CB']] },
  SportRowingAcademic: { new: [[or(oar, cut(flip(oar, 12), grow(oar, 0.9))), '#3997F9']] },
  SportFishing: { new: [[fish, '#4EACE4']] },
};
