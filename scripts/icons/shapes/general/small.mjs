import { and, box, cut, disc, flop, line, or, rim, ring, turn } from '../../draw/shapes.mjs';
import { cross, exclamation, hands, plus } from '../../motifs/signs.mjs';
import { bin, padlock } from '../../motifs/things.mjs';

const secondaryOr = { color: 'Content.Secondary' };

const spokes = (top) => ring(line(1.667, 10, top, 10, top + 2.786), 4, 10, 10);

const ringed = (radius) => disc(8, 8, radius);
const inputInk = { color: '#999999' };
const isError = (props) => props.isError;
const isHint = (props) => !props.isError;

export default {
  Spinner: [20, 20, [or(spokes(1.667), turn(spokes(1.323), 45, 10, 10)), 'Content.Secondary']],
  Plus: [16, 16, [plus(2, 8, 8, 4.667), { color: '#FFFFFF' }]],
  Time: [
    24,
    24,
    [disc(12, 12, 10.75), { color: '#0D0D0D' }, 0.32],
    [hands(1.5, 12, 12, 3.25, 2.4), { color: '#0D0D0D' }],
  ],
  InputInfo: [
    16,
    16,
    [ringed(7.167), inputInk, 0.32],
    [exclamation(1, 8, 4.167, 9.167, 11, 0.833), inputInk, 1, isError],
    [flop(exclamation(1, 8, 4.833, 9.167, 10.667, 0.833), 8), inputInk, 1, isHint],
  ],
  Profile: [
    16,
    16,
    [disc(8, 4, 3.167), { color: undefined }, 0.32],
    [and(box(2.167, 8.833, 13.833, 30, 3.8), box(2.167, -9, 13.833, 15.167, 2.53)), { color: undefined }],
  ],
  Trash: [16, 16, [bin, { color: { active: 'Content.Primary', idle: 'Content.Secondary' } }]],
  Lock: [16, 16, [padlock, { color: '#999999' }]],
  SmallClose: [16, 16, [cross(1.333, 8, 8, 2.4), { color: '#999999' }]],
  BigPlus: [20, 20, [plus(1.667, 10, 10, 5.833), secondaryOr]],
  ChevronUp: [24, 24, [line(2, 6.7, 14.3, 12, 9, 17.3, 14.3), { color: '#0D0D0D' }]],
  CheckMark: [16, 16, [line(1.33, 3.33, 8.67, 6, 11.33, 12.67, 4.67), { color: 'Content.Primary' }]],
  Company: [
    12,
    12,
    [
      cut(
        or(
          and(rim(box(4.04, 1, 7.96, 20, 1.4), 0.75), box(0, 0, 12, 3)),
          box(0.625, 2.625, 11.375, 6.375, 1.2),
          and(box(1.2, 2, 10.8, 11.375, 1.6), box(0, 7.125, 12, 12)),
        ),
        line(0.75, 4, 5.6, 4, 7.9),
        line(0.75, 8, 5.6, 8, 7.9),
      ),
      { color: '#FFFFFF' },
    ],
  ],
};
