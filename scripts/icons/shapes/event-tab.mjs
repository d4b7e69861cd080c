import { box, cut, line, or, poly } from '../draw/shapes.mjs';
import { comment, field } from '../motifs/things.mjs';

const white = { color: '#FFFFFF' };
const trend = or(
  line(1.6, 2.4, 14, 8.4, 6.4, 12.4, 10.3, 18.4, 3.6),
  line(1.6, 14.6, 3.4, 18.6, 3.4, 18.6, 7.4),
);

export default {
  EventH2H: [24, 24, [field[0], '#FFFFFF'], [field[1], '#FFFFFF']],
  EventComment: [16, 16, [comment, '#FFFFFF', 0.4]],
  EventStatistics: [
    22,
    16,
    [cut(box(0, 0, 22, 16, 2), trend), { active: 'Content.Primary', idle: 'Content.Secondary' }],
  ],
  EventLiveTracker: [24, 24, [field[0], white], [field[1], white]],
  EventVideoBroadcast: [24, 24, [cut(box(1, 4, 23, 20, 2), poly(0, 9, 8, 17, 12, 9, 16)), '#FFFFFF']],
};
