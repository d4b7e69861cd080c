import { and, box, disc, flop, line, move, or, poly } from '../draw/shapes.mjs';
import { arrow, cross, exclamation } from '../motifs/signs.mjs';
import { heart } from '../motifs/things.mjs';

const ink = '#0D0D0D';
const inkOr = { color: ink };

export default {
  AlertStatus: [28, 28, [exclamation(5.6, 14, 1.6, 17, 22.75, 3.6), inkOr]],
  HeartStatus: [28, 28, [move(heart, 0.05, -0.03, 1.1628, 1.169), ink]],
  CheckStatus: [28, 28, [line(4, 4.7, 14.3, 11, 21, 23.3, 7), inkOr]],
  ArrowUpStatus: [28, 28, [flop(arrow(4, 14, 3.5, 24.5, 8), 14), inkOr]],
  CloseStatus: [28, 28, [cross(4, 14, 14, 7), ink]],
  // Despite its name, this icon doesn't show a whole wrench, but only a narrow strip: the edge of a wrench's head.
  WrenchStatus: [
    28,
    28,
    [
      and(
        or(disc(17.5, 10.5, 9.042), box(8.5, 10.5, 20, 20)),
        poly(0, 17.5, 1.458, 8.566, 12.712, -9, 12.712, -9, -9, 17.5, -9),
      ),
      ink,
    ],
  ],
};
