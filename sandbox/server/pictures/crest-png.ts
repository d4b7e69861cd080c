import type { Competitor } from '../../world';
import { type Colour, drawPng } from './png';

const SIZE = 112;

const parse = (colour: string): Colour => {
  const [red = 0, green = 0, blue = 0] = (colour.match(/[\da-f]{2}/gi) ?? []).map((part) =>
    parseInt(part, 16),
  );
  return [red, green, blue, 255];
};

type Shape = (x: number, y: number) => boolean;

/** Outlines of crests. The centre is 0:0, and the width is 1. */
const outlines: Shape[] = [
  (x, y) => Math.hypot(x, y) < 0.47,
  (x, y) => Math.abs(x) < (y < 0 ? 0.42 : 0.42 * Math.sqrt(1 - (y / 0.48) ** 2)) && y > -0.46 && y < 0.48,
  (x, y) => Math.abs(x) < 0.42 && Math.abs(y) + Math.abs(x) * 0.58 < 0.48,
];

const patterns: Shape[] = [
  (x) => Math.floor((x + 0.5) * 7) % 2 === 0,
  (_, y) => Math.floor((y + 0.5) * 6) % 2 === 0,
  (x, y) => Math.floor((x + y + 1) * 5) % 2 === 0,
  (x) => x > 0,
];

const isStar: Shape = (x, y) => {
  const turn = (Math.atan2(x, -y) / (2 * Math.PI) + 1) * 5;
  const fromTip = Math.abs((turn % 1) - (turn % 1 > 0.5 ? 1 : 0)) * 2;
  return Math.hypot(x, y) < 0.21 - fromTip * 0.13;
};

/** Draws a crest as a pixel image, with stripes and a star but no letters. */
export function drawCrestPng({ id, colours: [main, second] }: Competitor): Buffer {
  const outline = outlines[id % outlines.length] ?? outlines[0];
  const pattern = patterns[Math.floor(id / 3) % patterns.length] ?? patterns[0];
  const [first, other] = [parse(main), parse(second)];
  return drawPng(SIZE, (column, row) => {
    const [x, y] = [column - 0.5, row - 0.5];
    if (!outline?.(x, y)) return undefined;
    if (!outline(x * 1.13, y * 1.13)) return other;
    if (Math.hypot(x, y) < 0.235) return isStar(x, y) ? other : first;
    return pattern?.(x, y) ? other : first;
  });
}
