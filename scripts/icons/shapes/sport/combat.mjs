import { box, cut, line, or, thread, turn } from '../../draw/shapes.mjs';
import { plain } from '../../motifs/sports.mjs';

const glove = cut(
  or(box(7, 2, 20, 15.4, 5.6), box(3.6, 6.6, 12, 15.4, 3.8), box(7.6, 12, 18.6, 22, 1.6)),
  thread(1, 9.6, 6.4, 12.2, 8.2, 12.6, 10.6, 10.8, 12.6),
  line(1, 4, 16.4, 21, 16.4),
  line(0.9, 11.8, 18.2, 14.4, 20.4),
  line(0.9, 11.8, 20.4, 14.4, 18.2),
);

/** A fist in a hand wrap, drawn upright, then leaned to the right. */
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

export default {
  SportBox: { new: [[glove, '#CC2724']] },
  SportMMA: { new: [] },
  SportMixedMartialArts: [24, 24, [wrapped, plain]],
  SportFistFights: [24, 24],
  SportSlap: [16, 16],
  SportKarate: [16, 16],
  SportKabaddi: { new: [] },
  SportWrestling: [24, 24],
  SportFreestyleWrestling: { new: [] },
  SportGrecoromanWrestling: { new: [] },
};
