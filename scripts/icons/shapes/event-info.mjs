import { and, box, cut, disc, line, or, rim } from '../draw/shapes.mjs';
import { player, scoreboard, tags } from '../motifs/things.mjs';

const white = { color: '#FFFFFF' };

const cup = and(box(15, 13, 21, 30, 0.6), box(15, -9, 21, 18.6, 2.6));
const smallTrophy = or(
  cup,
  cut(rim(box(13.3, 14, 22.7, 17, 1.4), 1.1), cup),
  box(17.4, 18, 18.6, 21),
  box(15.4, 20.6, 20.6, 22.4, 0.8),
);

export default {
  EventInfo: [12, 12, [disc(6, 6, 6), '#808080']],
  EventH2H: [24, 24, [tags, white]],
  EventStat: [24, 24, [scoreboard[0], white], [scoreboard[1], white]],
  EventStream: [24, 24, [player(1.25, 3.25, 22.75, 20.75, 4.5, 7.4), white]],
  EventTable: [
    24,
    24,
    [
      or(
        cut(rim(box(3.5, 4, 21.5, 20, 2), 2), box(12, 12, 24, 24)),
        line(2, 3.5, 9, 20.5, 9),
        line(2, 9, 4, 9, 19),
        line(2, 3.5, 14, 8, 14),
        smallTrophy,
      ),
      '#FFFFFF',
    ],
  ],
};
